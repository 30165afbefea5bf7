/*
 * Shows a follow-up question with options that can be ticked and, where the question allows it, a
 * field for free text. The choices and the text are kept here, and the parent collects them
 * through the ref at the moment it sends. A tick is stored as `select` on the option itself, in a
 * list that is replaced at each tap.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle} from 'react-native';
import {TextBox} from '../../widget/form/TextBox';
import {useFollowed} from '../../widget/form/useFollowed';
import type {ENPSItem, NpsTreeList} from './npsRequests';
import {colour} from '../../widget/look';

export interface NPSSelectContentHandle {
  /** The chosen options. */
  getItemList: () => ENPSItem[];
  /**
   * Empty when the question has no field for text.
   */
  getContent: () => string;
}

interface NPSSelectContentViewProps {
  npsTreeList: NpsTreeList;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<NPSSelectContentHandle>;
}

/** Asks for the reasons of a score. What was typed stays when another question takes the place of this one. */
export const NPSSelectContentView = ({npsTreeList, style, ref}: NPSSelectContentViewProps) => {
  const [children, setItems] = useFollowed(npsTreeList.children);
  // The back end sends null for a question without options.
  const items = children ?? [];
  const [content, setContent] = useState('');
  // Decides both whether the field is shown and whether its text is handed out.
  const isOpen = npsTreeList.hasAnswer === '1';

  // Without a dependency list the handle is renewed after each render, so the parent reads the
  // present ticks and text and not those of the first render.
  useImperativeHandle(ref, () => ({
    getItemList: () => items.filter(({select}) => select),
    // Text typed for an earlier question outlives it, and must not be sent with one that has no
    // field.
    getContent: () => (isOpen ? content : ''),
  }));

  // Options are compared as objects, so two with the same name still turn separately. The others
  // are carried over unchanged.
  const turn = (item: ENPSItem) =>
    setItems(items.map(each => (each === item ? {...each, select: !each.select} : each)));

  return (
    <View style={[styles.frame, style]}>
      <Text style={styles.stem}>{npsTreeList.stem}</Text>
      <View style={styles.options}>
        {items.map((item, position) => (
          <TouchableOpacity
            key={position}
            accessibilityRole="checkbox"
            accessibilityState={{checked: Boolean(item.select)}}
            style={[styles.option, item.select && styles.chosen]}
            onPress={() => turn(item)}
          >
            <Text style={[styles.optionText, item.select && styles.chosenText]}>{item.newsName}</Text>
          </TouchableOpacity>
        ))}
      </View>
      {isOpen && (
        <TextBox brackets maxLength={100} placeholder="请输入" text={content} onChangeText={setContent} />
      )}
    </View>
  );
};

/**
 * Two options of 48.5% fill 97% of a row and leave 3% between them; a third wraps to the next row.
 */
const styles = StyleSheet.create({
  frame: {gap: 10, paddingHorizontal: 12, paddingBottom: 12, backgroundColor: colour.card},
  stem: {fontSize: 13, color: colour.text},
  options: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8},
  option: {
    width: '48.5%',
    minHeight: 32,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colour.page,
  },
  chosen: {backgroundColor: '#D9ECFF'},
  optionText: {fontSize: 12, color: colour.label, textAlign: 'center'},
  chosenText: {color: colour.action},
});
