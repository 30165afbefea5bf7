/*
 * Renders controls after controlDefaults has replaced them in react-native, and reads the props
 * that come out. It covers the defaults, what a screen sets itself, and the base font.
 */
import './controlDefaults';
import {render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {FlatList, ScrollView, StyleSheet, Text, TextInput} from 'react-native';

// The stand-ins of the test preset are classes, unlike the real controls.
jest.unmock('react-native/Libraries/Text/Text');
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');

test('texts and inputs keep their size whatever the system font size, and scroll bars are hidden', () => {
  const list = createRef<FlatList>();
  render(
    <>
      <Text>运单</Text>
      <TextInput testID="input" />
      <ScrollView testID="scroll" />
      <FlatList ref={list} testID="list" data={[1]} renderItem={null} />
    </>,
  );

  expect(screen.getByText('运单').props.allowFontScaling).toBe(false);
  expect(screen.getByTestId('input').props).toMatchObject({allowFontScaling: false, autoCorrect: false});
  expect(screen.getByTestId('scroll').props.showsVerticalScrollIndicator).toBe(false);
  expect(screen.getByTestId('list').props.showsVerticalScrollIndicator).toBe(false);
  // The list is not one of the replaced controls: it gets its default through the ScrollView that
  // it draws, and its ref must still lead to the list's own methods.
  expect(list.current).toHaveProperty('scrollToIndex');
});

test('what a screen asks for itself holds', () => {
  render(
    <Text allowFontScaling style={{fontFamily: 'Digits', color: 'red'}}>
      12
    </Text>,
  );
  const {allowFontScaling, style} = screen.getByText('12').props;
  // The defaults stand before the spread props, so the screen's true replaces the default false.
  expect(allowFontScaling).toBe(true);
  expect(StyleSheet.flatten(style)).toMatchObject({fontFamily: 'Digits', color: 'red'});
});

test('a text without a font gets the system font of Android', () => {
  render(<Text style={{color: 'red'}}>运单</Text>);
  // The style is an array with the base first, so flattening keeps the base's font beside the
  // text's own colour.
  expect(StyleSheet.flatten(screen.getByText('运单').props.style)).toMatchObject({
    fontFamily: '',
    color: 'red',
  });
});
