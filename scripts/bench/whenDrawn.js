// Runs in the page before the app. `sought` is the selector of the element to wait for.
const look = () => {
  if (document.querySelector(window.sought)?.getBoundingClientRect().width)
    window.drawnAt = performance.now();
  else requestAnimationFrame(look);
};
look();
