// Runs in the page before the app. Resolves with the time at which the first element that matches the selector
// can be pressed.
window.whenUsable = selector =>
  new Promise(resolve => {
    const look = () => {
      const control = document.querySelector(selector);
      const { x, y, width, height } = control?.getBoundingClientRect() ?? {};
      // An element that is covered by another one can't be pressed yet.
      const touched = width && document.elementFromPoint(x + width / 2, y + height / 2);
      if (touched && control.contains(touched)) resolve(performance.now());
      else requestAnimationFrame(look);
    };
    look();
  });
