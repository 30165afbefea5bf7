import {View} from 'react-native';
import {gradient} from '../../widget/gradient';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';

interface BlueTitleProps {
  title: string;
  onBack?: () => void;
}

/** The title bar of what proves a shipment or a receipt. */
export const BlueTitle = ({title, onBack}: BlueTitleProps) => (
  <View style={ground}>
    <UITitleWhiteView clickBack={onBack} isShowCustomer={false} title={title} />
  </View>
);

const ground = gradient(['#3B6FF0', '#5086FC']);
