import { Pressable, type PressableProps } from '../pressing/Pressable';

export const ButtonArea = ({ rect: _rect, ...area }: PressableProps & { rect?: boolean }) => (
  <Pressable {...area} button />
);
