import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

export interface PortalHostProps {
  /** Its content stands in the middle. */
  center?: boolean;
  children?: ReactNode;
}

export interface ModalScopeProps extends ViewProps {
  active: boolean;
  onRequestClose?: () => void;
}
