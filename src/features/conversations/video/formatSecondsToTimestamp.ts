/** Minutes and seconds, as "1:05". */
export function formatSecondsToTimestamp(seconds: number) {
  const whole = Math.floor(seconds) || 0;
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
