import {useImperativeHandle, useMemo, useState} from 'react';
import {DialogNewBuilder, sUIDilaogRef, type ButtonHandler, type DialogHandle} from './DialogNewBuilder';
import {leadToLatest} from '../leadToLatest';
import {MessageCard} from './MessageCard';
import {ModalFrame} from './ModalFrame';

const holdDialogHost = leadToLatest(sUIDilaogRef);

/** Shows the dialog that `DialogNewBuilder` describes. There is one at a time: the latest takes the place. */
export function UIDialogHost() {
  const [shown, setShown] = useState(false);
  // In a record of its own, since a builder may be changed and shown again.
  const [{builder, turn}, setCurrent] = useState(() => ({builder: new DialogNewBuilder(), turn: 0}));

  const handle = useMemo<DialogHandle>(
    () => ({show: () => setShown(true), dismiss: () => setShown(false)}),
    [],
  );

  useImperativeHandle(
    holdDialogHost,
    () => ({
      createDialog: next => {
        setCurrent(before => ({builder: next, turn: before.turn + 1}));
        return handle;
      },
    }),
    [handle],
  );

  if (!shown) {
    return null;
  }

  const cancel = () => {
    if (builder.cancel) {
      handle.dismiss();
      builder.dismiss?.();
    }
  };

  const button = (text: string, onClick: ButtonHandler = handle.dismiss) => ({
    text,
    onPress: () => onClick(handle),
  });
  const right = button(builder.rightTxt, builder.rightOnClick);
  const buttons = builder.model === 2 ? [button(builder.leftTxt, builder.leftOnClick), right] : [right];

  return (
    <ModalFrame backdropOpacity={0.2} onBackdropPress={cancel} onRequestClose={cancel}>
      <MessageCard
        // Each dialog has new buttons: a finger still down on the one before does not answer this one.
        key={turn}
        fromTop
        buttons={buttons}
        msg={builder.msg}
        textAlign={builder.textAlign ?? 'center'}
        title={builder.title}
        views={builder.views}
      />
    </ModalFrame>
  );
}
