// Loaded into programs that know nothing of ours, so that they end with whoever started them,
// also when that was killed.
if (process.channel) {
  process.on('disconnect', () => process.exit());
  process.channel.unref();
}
