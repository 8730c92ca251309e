import { RightShape } from '@/components';

export const HeartBackground = () => (
  <RightShape fill="#fdf7ff" style={{ position: 'absolute', top: 122, right: 0 }} />
);
