/*
 * Draws one row for a licence or a vehicle, with icon, title and state, and works out the state of
 * a licence. The lists first turn a record into a RowState, by licenceState or by a function of
 * their own, and pass it in. The row takes words, colour and sign from that state and also picks
 * its ground picture by the colour, so it knows nothing of status codes.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Card} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import type {LicenseList} from '../records/LicenseList';

/**
 * What the right side of a row shows, already put into words.
 */
export interface RowState {
  text: string;
  /**
   * Serves as the key into grounds too. A row with hasGround therefore needs one of the three
   * colours listed there, or it finds no picture.
   */
  color: string;
  sign?: 'ic_warning' | 'ic_waiting';
  /** Under it: what more is wanted. */
  more?: string;
}

/** How far a licence is. Some can be looked at before they are updated. */
export const licenceState = (
  {licenseCode = '', licenseStatus, licenseStatusText = ''}: LicenseList,
  lookedAtFirst: string[],
): RowState => {
  // String() lets 0 and '0' meet the same case, since services send both.
  switch (String(licenseStatus)) {
    case '0':
      return {text: '查看 >', color: colour.action};
    case '6':
      // Status '6' is valid but can be renewed. With ['204'], code '204' reads 查看 and '202' reads
      // 可更新; the page's press handler has to make the same distinction.
      return {text: lookedAtFirst.includes(licenseCode) ? '查看 >' : '可更新 >', color: colour.action};
    case '7':
      // A licence under review stays open to a press, as more material can be handed in.
      return {text: '审核中...', color: colour.action, sign: 'ic_waiting', more: '资料补充 >'};
    case '5':
      return {text: '不通过 >', color: colour.refused, sign: 'ic_warning'};
    default:
      // Other statuses use the service's own words, so 即将过期 becomes 即将过期 >. With no words just the
      // arrow is left.
      return {text: `${licenseStatusText} >`, color: colour.refused, sign: 'ic_warning'};
  }
};

/** Behind a row, by the colour of its state. */
const grounds: Record<string, string> = {
  [colour.action]: 'img_mask_zc',
  [colour.label]: 'img_mask_zf',
  [colour.refused]: 'img_mask_yc',
};

/**
 * Title, mark and subtitle may be absent; an empty mark or subtitle takes no room.
 */
interface LicenceRowProps {
  icon: string;
  title?: string;
  /** In red behind the title. */
  mark?: string;
  subtitle?: string;
  /**
   * Its text and colour are needed, while sign and more add their parts only when given.
   */
  state: RowState;
  /**
   * Lays a stretched picture over the whole card. It is drawn first, so the words come to lie on
   * top of it.
   */
  hasGround?: boolean;
  onPress: () => void;
  /**
   * Stands below the row but inside the card, such as the hint about rejected proofs.
   */
  children?: ReactNode;
}

/** A licence, or a vehicle with its licences, in a list. */
export const LicenceRow = ({
  icon,
  title,
  mark,
  subtitle,
  state,
  hasGround = false,
  onPress,
  children,
}: LicenceRowProps) => (
  <Card onPress={onPress}>
    {hasGround && <UIImage resizeMode="stretch" source={grounds[state.color]} style={styles.ground} />}
    <View style={styles.row}>
      <UIImage source={icon} style={styles.icon} />
      <View style={styles.words}>
        <Text style={look.name}>
          {title}
          {mark ? <Text style={styles.mark}> {mark}</Text> : null}
        </Text>
        {subtitle ? <Text style={look.label}>{subtitle}</Text> : null}
      </View>
      <View style={styles.side}>
        <View style={styles.state}>
          {state.sign && <UIImage source={state.sign} style={styles.sign} />}
          <Text style={[look.state, {color: state.color}]}>{state.text}</Text>
        </View>
        {state.more ? <Text style={look.link}>{state.more}</Text> : null}
      </View>
    </View>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  ground: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  row: {minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14},
  icon: {width: 32, height: 32},
  words: {flex: 1, gap: 4},
  mark: {fontSize: 12, fontWeight: 'normal', color: colour.refused},
  side: {alignItems: 'flex-end', gap: 4},
  state: {flexDirection: 'row', alignItems: 'center', gap: 4},
  sign: {width: 14, height: 14},
});
