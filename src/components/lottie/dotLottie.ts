import '../animations/engine';

/** Heavy, so it loads with the first animation. */
export { DotLottieReact } from '@lottiefiles/dotlottie-react';
