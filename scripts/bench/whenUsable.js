// Runs in the page, before anything of the app does.
const look = () => {
  const [control] = document.querySelectorAll('[role=button], [role=tab]');
  if (control?.getClientRects().length) window.usableAt = performance.now();
  else requestAnimationFrame(look);
};
look();
