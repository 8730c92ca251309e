// Runs in the page: records the time of each frame.
window.frameTimes = [];
(function note(at) {
  if (at) window.frameTimes.push(at);
  requestAnimationFrame(note);
})();
