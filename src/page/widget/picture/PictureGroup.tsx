import {type ReactNode, type Ref, useImperativeHandle, useState} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Method} from '../../../core/Method';
import {FormPlace} from '../form/FormPlace';
import {useCheck} from '../form/useCheck';
import {EditablePictures, type ExampleIcons} from './EditablePictures';
import {type PictureSource, severalPictures} from './cameraAndAlbum';
import type {UIImagePostItemProps} from './UIImagePostItem';
import {type PicturesOptions, usePictures} from './usePictures';
import {colour, look} from '../look';
import type {Step} from '../page/Run';

export interface PictureGroupHandle<Entry> {
  /** A step of a press: waits for pictures that are still uploaded. False: something is wrong, as the user knows. */
  arrived: Step;
  getImages: () => Entry[];
  clear: () => void;
}

export interface PictureGroupProps<Entry> extends ExampleIcons, Omit<PicturesOptions<Entry>, 'source'> {
  title?: string;
  /** Marks before and behind the title. */
  before?: ReactNode;
  behind?: ReactNode;
  /** Stands in grey after the title. */
  toast?: string;
  /** Stands in red under the title. */
  warning?: string;
  /** Stands between the head and the pictures, or is the head of a group without title. */
  children?: ReactNode;
  /** Marks the title with a star, before or `after` it. Only a required group has to have any. */
  required?: boolean | 'after';
  /** The fewest pictures. */
  min?: number;
  /** What the user is told at the press. Without `tooMany` more than `max` pictures may pass. */
  messages?: {none?: string; tooFew?: string; tooMany?: string};
  source?: PictureSource;
  rowSize?: number;
  edit?: boolean;
  /** Writes the pictures into the form in which the group stands, once its button is pressed. */
  keep?: (form: never, pictures: Entry[]) => void;
  /** What a tap on a picture does, in place of showing it full screen. */
  lookImagePage?: UIImagePostItemProps<Entry>['lookImagePage'];
  frameOf?: UIImagePostItemProps<Entry>['frameOf'];
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PictureGroupHandle<Entry>>;
}

/**
 * The pictures of one kind in a form. They are uploaded while the user goes on: `arrived` leaves none of them behind.
 *
 *   <PictureGroup
 *     required max={5} ref={this.receipts} title="收据照片"
 *     transformData={({url}) => url} transformUrl={http.imagUrl}
 *   />
 *   ...
 *   const {current: receipts} = this.receipts;
 *   const claim = () => new ReqClaim({urlArr: receipts?.getImages()}).request();
 *   const done = await submit(this, `claim ${orderId}`, claim, {asked: receipts?.arrived});
 */
export const PictureGroup = <Entry,>({
  title = '',
  before,
  behind,
  toast,
  warning,
  children,
  required = false,
  min = 1,
  messages = {},
  source = severalPictures(),
  rowSize,
  edit,
  keep,
  lookImagePage,
  frameOf,
  exampleIcon,
  exampleToastIcon,
  style,
  ref,
  ...options
}: PictureGroupProps<Entry>) => {
  const {max, transformUrl} = options;
  const [refusal, setRefusal] = useState<string>();
  const pictures = usePictures({...options, source});
  const {list, uploads} = pictures;

  const findFault = (count: number) => {
    if (!required) return undefined;
    if (!count) return messages.none ?? `未上传${title}，请上传后再提交`;
    if (count < min) return messages.tooFew ?? `至少上传${min}张${title}后再提交`;
    return count > max ? messages.tooMany : undefined;
  };

  const isEnough = (count: number) => {
    const fault = findFault(count);
    if (fault) Method.showToast(fault);
    setRefusal(fault);
    return !fault;
  };
  const shown = () => [...list.entries.map(transformUrl), ...uploads.list.map(({file}) => file)].join();
  const check = () => uploads.check() && isEnough(list.entries.length);
  const willBeEnough = () => isEnough(list.entries.length + uploads.list.length);
  useCheck(
    (form, run) => {
      const finish = () => {
        // A user who can't change the pictures can't correct them either.
        if (edit !== false && !check()) return false;
        keep?.(form as never, list.entries);
        return true;
      };
      if (!uploads.isBusy) return finish();
      return willBeEnough() && (() => uploads.arrived(run, finish));
    },
    {holds: shown},
  );
  useImperativeHandle(ref, () => ({
    arrived: run => {
      run.shown.push(shown);
      return willBeEnough() && uploads.arrived(run, check);
    },
    getImages: () => list.entries,
    clear: () => {
      uploads.clear();
      list.clear();
    },
  }));

  const star = <Text style={look.star}>*</Text>;
  return (
    <FormPlace name={title} style={style}>
      {Boolean(title || toast) && (
        <View style={styles.head}>
          {before}
          {required === true && star}
          <Text style={styles.title}>{title}</Text>
          {behind}
          {required === 'after' && star}
          <Text style={look.hint}>{toast}</Text>
        </View>
      )}
      {warning ? <Text style={styles.warning}>{warning}</Text> : null}
      {refusal && <Text style={styles.warning}>{refusal}</Text>}
      {children}
      <EditablePictures
        choosePic={() => {
          setRefusal(undefined);
          uploads.choose();
        }}
        edit={edit}
        exampleIcon={exampleIcon}
        exampleToastIcon={exampleToastIcon}
        frameOf={frameOf}
        lookImagePage={lookImagePage}
        max={max}
        missing={Boolean(refusal)}
        pictures={pictures}
        rowSize={rowSize}
        transformUrl={transformUrl}
      />
    </FormPlace>
  );
};

const styles = StyleSheet.create({
  head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5, margin: 7, marginBottom: 0},
  title: {fontSize: 16, color: colour.text},
  warning: {...look.text, marginTop: 5, marginHorizontal: 7, color: colour.refused},
});
