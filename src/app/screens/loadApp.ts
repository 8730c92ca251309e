/** All that is there once somebody is signed in. */
export const loadApp = () =>
  import('../navigators/AppWithDrawer').then(module => module.AppWithDrawer);
