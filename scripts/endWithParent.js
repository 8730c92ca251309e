// Preloaded into the programs that we start, so that they end with the process that
// started them, even when that was killed.
if (process.channel) {
  process.on('disconnect', () => process.exit());
  process.channel.unref();
}
