/*
 * Shows how the image widgets treat different kinds of source, such as a bare name, a web address
 * and a file path, and how a background image carries a child. The grey backdrop of fixed size
 * keeps a box visible even where no picture loads.
 */
import {Text, View} from 'react-native';
import {UIImage} from '../../../../../src/page/widget/picture/UIImage';
import {UIImageBackGround} from '../../../../../src/page/widget/picture/UIImageBackGround';
import type {WidgetExample} from '../../WidgetExample';

/**
 * The .invalid domain is reserved and never resolves, so the web address is sure to fail. The
 * strings also serve as React keys and must differ.
 */
const sources = ['base_tip_success', 'https://pictures.invalid/1.jpg', 'file:///gone.jpg', ''];

const Example = () => (
  <View style={{flexDirection: 'row', gap: 10, paddingHorizontal: 15}}>
    {sources.map(source => (
      <UIImage key={source} source={source} style={{width: 52, height: 52, backgroundColor: '#eff0f3'}} />
    ))}
    <UIImageBackGround
      resizeMode="stretch"
      source="order_pick_offer_coupn_icon"
      style={{width: 52, height: 52, borderRadius: 12, alignItems: 'center', justifyContent: 'center'}}
    >
      <Text>VIP</Text>
    </UIImageBackGround>
  </View>
);

export const example: WidgetExample = {title: 'UIImage, UIImageBackGround', render: Example};
