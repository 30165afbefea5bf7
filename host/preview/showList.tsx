/*
 * Shows the screen list as a page of its own and keeps the chosen options both in state and in the
 * page's address.
 */
import {useEffect, useState} from 'react';
import {createRoot} from 'react-dom/client';
import type {HostApp} from '../HostApp';
import {type PreviewAddress, writeAddress} from './address';
import './list/list.css';
import {ScreenList} from './list/ScreenList';

/**
 * The page must hold an element with the id root, or createRoot throws. The host only decides
 * whether options are offered.
 */
export const showList = (address: PreviewAddress, host?: HostApp) =>
  createRoot(document.getElementById('root')!).render(
    <ListPage hasOptions={Boolean(host)} start={address} />,
  );

const ListPage = ({start, hasOptions}: {start: PreviewAddress; hasOptions: boolean}) => {
  // Reads start on the first render only; afterwards ScreenList changes the options through
  // setOptions.
  const [options, setOptions] = useState(start);
  // Going back from a screen finds the same options again.
  useEffect(() => window.history.replaceState(null, '', writeAddress(options)), [options]);
  return <ScreenList hasOptions={hasOptions} onChange={setOptions} options={options} />;
};
