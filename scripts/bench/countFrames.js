// Runs in the page: notes when each frame comes.
window.frameTimes = [];
(function note(at) {
  if (at) window.frameTimes.push(at);
  requestAnimationFrame(note);
})();
