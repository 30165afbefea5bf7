/*
 * Draws the rows of a vehicle form: a question with two answers, a choice that is made elsewhere,
 * and a paper to upload or correct. The rows keep no state of their own; what they show comes in
 * as props and a tap goes out through a callback, so a row changes only when its parent passes new
 * props. Titles and answers are translated here and have to come in untranslated, while a hint or
 * a value is passed on as it is.
 */
import {StyleSheet, Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {CardButton} from '../../widget/Card';
import {FormOptions, FormRow, FormValue} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface CarItemCheckViewProps {
  title: string;
  /**
   * The order carries the meaning: the first label reports true, the second false. Left out, 是 is
   * true and 否 is false.
   */
  options?: [string, string];
  /** The first option. */
  isFirst: boolean;
  edit?: boolean;
  /** Also for a tap on the chosen one. */
  onChange: (isFirst: boolean) => void;
}

/** A question about a vehicle with two answers. */
export const CarItemCheckView = ({
  title,
  options = ['是', '否'],
  isFirst,
  edit = true,
  onChange,
}: CarItemCheckViewProps) => (
  <FormRow label={LanguageType.getTxt(title)} required="after">
    <FormOptions
      disabled={!edit}
      options={options.map((label, place) => ({label: LanguageType.getTxt(label), value: place}))}
      selected={isFirst ? 0 : 1}
      onChange={place => onChange(place === 0)}
    />
  </FormRow>
);

interface CarItemSelectViewProps {
  title: string;
  value?: string;
  onClick: () => void;
}

export const CarItemSelectView = ({title, value, onClick}: CarItemSelectViewProps) => (
  <FormRow label={LanguageType.getTxt(title)} onPress={onClick}>
    <FormValue value={value} />
  </FormRow>
);

interface CarItemCertificateViewProps {
  title: string;
  hint?: string;
  /**
   * Counts only while the row is not locked: a paper that is there but locked shows the greyed
   * upload button, not the link to correct it.
   */
  isDone: boolean;
  isOptional?: boolean;
  /** Nothing can be uploaded yet; a tap tells why. */
  isLocked: boolean;
  /**
   * Also called while the row is locked, so the caller has to check that itself before it opens a
   * page.
   */
  onClick: () => void;
}

/** A paper of a vehicle: still to be uploaded, or there to be corrected. */
export const CarItemCertificateView = ({
  title,
  hint,
  isDone,
  isOptional = false,
  isLocked,
  onClick,
}: CarItemCertificateViewProps) => (
  <FormRow label={LanguageType.getTxt(title)} note={hint} required={isOptional ? undefined : 'after'}>
    {isDone && !isLocked ? (
      <UITouchableOpacity accessibilityLabel={`修改证件 ${title}`} style={styles.done} onPress={onClick}>
        <UIImage source="ic_right" style={styles.tick} />
        <Text style={look.link}>{LanguageType.getTxt('修改证件')}</Text>
        <UIImage source="base_arrow_right_blue" style={styles.arrow} />
      </UITouchableOpacity>
    ) : (
      <CardButton greyed={isLocked} text={LanguageType.getTxt('去上传')} onPress={onClick} />
    )}
  </FormRow>
);

const styles = StyleSheet.create({
  done: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5},
  tick: {width: 16, height: 16},
  arrow: {width: 8, height: 14},
});
