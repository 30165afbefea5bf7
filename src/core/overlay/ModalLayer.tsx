import type {ReactNode} from 'react';
import {Modal} from 'react-native';

interface ModalLayerProps {
  /** The back key. */
  onRequestClose: () => void;
  children: ReactNode;
}

/** A transparent layer above the whole app and above the layers opened before it. */
export const ModalLayer = ({onRequestClose, children}: ModalLayerProps) => (
  <Modal statusBarTranslucent transparent onRequestClose={onRequestClose}>
    {children}
  </Modal>
);
