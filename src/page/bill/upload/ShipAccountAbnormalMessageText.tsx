import type {StyleProp, TextStyle} from 'react-native';
import {Method} from '../../../core/Method';
import {look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';

const SERVICE = '在线客服';

/** The number of the hotline gives way to a link: the service can see the order. */
const formatDisplayMessage = (msg = '') => {
  const [start, ...rest] = msg.split('400');
  return rest.length ? start + SERVICE : msg;
};

interface ShipAccountAbnormalMessageTextProps {
  msg?: string | null;
  textStyle?: StyleProp<TextStyle>;
  textAlign?: TextStyle['textAlign'];
}

/** What the platform says of a shipper's account, with a way to have it sorted out. */
export const ShipAccountAbnormalMessageText = ({
  msg,
  textStyle,
  textAlign = 'center',
}: ShipAccountAbnormalMessageTextProps) => (
  <MarkedText
    markStyle={look.link}
    phrase={SERVICE}
    style={[look.text, textStyle, {textAlign}]}
    text={formatDisplayMessage(msg ?? '')}
    onPressMark={Method.openLineServer}
  />
);
