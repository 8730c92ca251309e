import { Pressable } from '../pressing/Pressable';
import type { ButtonAreaProps } from './buttonProps';

export const ButtonArea = ({ rect: _rect, ...area }: ButtonAreaProps) => (
  <Pressable {...area} button />
);
