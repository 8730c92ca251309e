import type { DotLottie } from '@lottiefiles/dotlottie-react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';

import { useOnChange } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';
import { useEffectEvent } from '@/lib/hooks';

import { isEngineStored, rememberEngine } from './engine';
import type { PlayerProps } from './playerProps';

type Command = (player: DotLottie) => void;

/** A higher resolution isn't visible in motion, but takes longer to draw. */
const rendering = { autoResize: true, devicePixelRatio: Math.min(window.devicePixelRatio, 2) };

const DotLottieView = lazyPart(() => import('./dotLottie.web').then(part => part.DotLottieView));

/** Loads the player for an animation that nobody should wait for. False if it would have to be fetched first. */
export const preparePlayer = async () =>
  (await isEngineStored()) &&
  DotLottieView.load().then(
    () => true,
    () => false,
  );

/** The engine takes a moment to load. Commands that come before are carried out afterwards. */
export function Player({ source, autoPlay, loop, progress, onReady, onEnd, ref }: PlayerProps) {
  const [player, setPlayer] = useState<DotLottie | null>(null);
  const waiting = useRef<Command>(undefined);

  const run = (command: Command) => {
    if (player?.isLoaded) command(player);
    else waiting.current = command;
  };
  const start = useEffectEvent((ready: DotLottie) => {
    rememberEngine();
    waiting.current?.(ready);
    onReady?.();
  });
  const finish = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    DotLottieView.load().catch(() => finish());
  }, []);
  useEffect(() => {
    if (!player) return;
    const { canvas } = player;
    const begin = () => start(player);
    const end = () => finish();
    player.addEventListener('load', begin);
    player.addEventListener('complete', end);
    // Screens wait for the end, so an animation that can't load has to report one too.
    player.addEventListener('loadError', end);
    return () => {
      player.removeEventListener('load', begin);
      player.removeEventListener('complete', end);
      player.removeEventListener('loadError', end);
      // The library never releases its canvas, which would keep the whole closed page in memory. If the animation is still
      // on the page, its next player draws on the same canvas.
      if (canvas instanceof HTMLCanvasElement && !canvas.isConnected) canvas.remove();
    };
  }, [player]);

  // The engine reads `autoplay` only once.
  useOnChange(autoPlay, isOn => run(ready => (isOn ? ready.play() : ready.pause())));

  const show = useEffectEvent((position: number) =>
    run(ready => ready.setFrame(position * (ready.totalFrames - 1))),
  );
  useEffect(() => {
    if (progress !== undefined) show(progress);
  }, [progress, player]);

  useImperativeHandle(ref, () => ({
    reset: () => run(ready => ready.stop()),
    play: (startFrame, endFrame) =>
      run(ready => {
        if (startFrame === endFrame) return void ready.setFrame(endFrame);
        ready.setSegment(startFrame, endFrame);
        ready.setFrame(startFrame);
        ready.play();
      }),
  }));

  return (
    <DotLottieView
      data={source as unknown as Record<string, unknown>}
      autoplay={autoPlay}
      loop={loop}
      renderConfig={rendering}
      dotLottieRefCallback={setPlayer}
    />
  );
}
