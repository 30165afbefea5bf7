import {createRoot} from 'react-dom/client';
import type {HostApp} from '../HostApp';
import type {PreviewAddress} from './address';
import {ScreenList} from './list/ScreenList';

export const showList = ({language, user, conditions}: PreviewAddress, host?: HostApp) =>
  createRoot(document.getElementById('root')!).render(
    <ScreenList hasOptions={Boolean(host)} start={{language, user, conditions}} />,
  );
