import {type ReactElement, useState} from 'react';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {ANSWERED_LATE} from '../lateAnswer';
import {signedReceiptTabs, useSignedReceiptTabs} from './signedReceiptTabs';
import {TabTags} from './TabTags';

interface ReceiptListProps<Row> {
  kind: number;
  path: string;
  params: object;
  /** By state, with what asks for it. */
  tabs: {label: string; filter: object}[];
  /** How many await the carrier. */
  waiting?: number;
  /** The rows load, at first or anew. */
  onLoad: () => void;
  /** Another list begins. */
  onTab: () => void;
  renderItemView: (row: Row) => ReactElement;
}

const WAITING = 1;

/** The signed papers of one kind, by their state. */
export const ReceiptList = <Row extends object>({
  kind,
  path,
  params,
  tabs,
  waiting,
  onLoad,
  onTab,
  renderItemView,
}: ReceiptListProps<Row>) => {
  const state = useSignedReceiptTabs().states[kind];
  const [presses, setPresses] = useState(0);
  const show = (next: number) => {
    signedReceiptTabs.showState(kind, next);
    onTab();
    setPresses(presses + 1);
  };
  return (
    <>
      <TabTags
        index={state}
        tabs={tabs.map(({label}, place) => ({label, badge: place === WAITING ? waiting : undefined}))}
        onPress={show}
      />
      <UIFlatListView
        key={`${state} ${presses}`}
        autoRefresh
        reloadOnFocus
        reloadOn={ANSWERED_LATE}
        params={{...params, ...tabs[state]?.filter}}
        path={path}
        renderItemView={renderItemView}
        onLoad={onLoad}
      />
    </>
  );
};
