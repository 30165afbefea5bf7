import {useImperativeHandle, useMemo, useState} from 'react';
import {ScrollView, StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Constant} from '../Constant';
import {gScreen_height, gScreen_width} from '../device/screen';
import {DialogNewBuilder, sUIDilaogRef, type ButtonHandler, type DialogHandle} from './DialogNewBuilder';
import {leadToLatest} from '../leadToLatest';
import {ModalFrame} from './ModalFrame';

const holdDialogHost = leadToLatest(sUIDilaogRef);

/** Shows the dialog that `DialogNewBuilder` describes. There is one at a time: the latest takes the place. */
export function UIDialogHost() {
  const [shown, setShown] = useState(false);
  // In a record of its own, since a builder may be changed and shown again.
  const [{builder}, setCurrent] = useState(() => ({builder: new DialogNewBuilder()}));

  const handle = useMemo<DialogHandle>(
    () => ({show: () => setShown(true), dismiss: () => setShown(false)}),
    [],
  );

  useImperativeHandle(
    holdDialogHost,
    () => ({
      createDialog: next => {
        setCurrent({builder: next});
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

  const button = (label: string, onClick: ButtonHandler = handle.dismiss) => (
    <TouchableOpacity style={styles.button} accessibilityRole="button" onPress={() => onClick(handle)}>
      <Text style={styles.buttonText}>{label}</Text>
    </TouchableOpacity>
  );

  return (
    <ModalFrame backdropOpacity={0.2} onBackdropPress={cancel} onRequestClose={cancel}>
      <View style={styles.box}>
        <View style={styles.title}>
          <Text style={styles.titleText}>{builder.title}</Text>
        </View>
        {builder.views ?? (
          <ScrollView style={styles.message}>
            <Text style={[styles.messageText, {textAlign: builder.textAlign ?? 'center'}]}>
              {builder.msg}
            </Text>
          </ScrollView>
        )}
        <View style={styles.rule} />
        <View style={styles.buttons}>
          {builder.model === 2 && button(builder.leftTxt, builder.leftOnClick)}
          {builder.model === 2 && <View style={styles.divider} />}
          {button(builder.rightTxt, builder.rightOnClick)}
        </View>
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  box: {
    width: gScreen_width * 0.8,
    maxHeight: gScreen_height * 0.8,
    borderRadius: 6,
    backgroundColor: Constant.color_white,
    overflow: 'hidden',
  },
  title: {height: 45, justifyContent: 'center', alignItems: 'center'},
  titleText: {fontSize: 18, color: '#000000'},
  // A long message scrolls: the buttons must stay within reach.
  message: {flexGrow: 0},
  messageText: {
    paddingHorizontal: 15,
    paddingBottom: 15,
    fontSize: 16,
    color: '#4A4A4A',
  },
  rule: {height: 1, backgroundColor: '#eeeeee'},
  buttons: {height: 45, flexDirection: 'row'},
  button: {flex: 1, justifyContent: 'center', alignItems: 'center'},
  buttonText: {fontSize: 16, color: Constant.color_5086fc},
  divider: {width: 1, height: 45, backgroundColor: '#eeeeee'},
});
