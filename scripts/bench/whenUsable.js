// Runs in the page before the app.
const look = () => {
  const [control] = document.querySelectorAll('[role=button], [role=tab]');
  const { x, y, width, height } = control?.getBoundingClientRect() ?? {};
  // An element that is covered by another one can't be pressed yet.
  const touched = width && document.elementFromPoint(x + width / 2, y + height / 2);
  if (touched && control.contains(touched)) window.usableAt = performance.now();
  else requestAnimationFrame(look);
};
look();
