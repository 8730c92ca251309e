// Runs in the page, before anything of the app does. `sought` is the selector of what the user waits for.
const look = () => {
  if (document.querySelector(window.sought)?.getBoundingClientRect().width)
    window.drawnAt = performance.now();
  else requestAnimationFrame(look);
};
look();
