import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {FormPlace} from '../../widget/form/FormPlace';
import {colour, look} from '../../widget/look';
import {UILabel} from '../../widget/UILabel';

interface FormCardProps {
  title?: string;
  /** By this name a check leads the user here. */
  place?: string;
  /** Called with true before the user is led here: shows what is folded away. */
  unfold?: (isOpen: true) => void;
  children?: ReactNode;
}

/** Rows of a form that belong together. */
export const FormCard = ({title, place, unfold, children}: FormCardProps) => (
  <FormPlace name={place} unfold={unfold} style={styles.card}>
    {title && <UILabel style={styles.title} title={LanguageType.getTxt(title)} />}
    {children}
  </FormPlace>
);

/** The number of an order, where no address stands beside it. */
export const OrderNumber = ({label = '运单编号: ', number = ''}) => (
  <Text style={styles.number}>
    {label}
    {number}
  </Text>
);

const styles = StyleSheet.create({
  card: {marginTop: 7, gap: 1},
  title: {paddingHorizontal: 14},
  number: {...look.text, padding: 14, backgroundColor: colour.card},
});
