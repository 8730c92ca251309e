import type { ViewProps } from 'react-native';

export interface ModalScopeProps extends ViewProps {
  active: boolean;
  onRequestClose?: () => void;
}
