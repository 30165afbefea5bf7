/*
 * Draws a menu of two rows, each opening one screen of ratings. The page keeps no state and loads
 * nothing: `render` gives each `Entry` a caption and a screen name, and `Entry` hands that name to
 * `openPage` when pressed. Because the name has the type `ScreenName`, the compiler checks it
 * before it can lead nowhere.
 */
import {StyleSheet, Text} from 'react-native';
import {Constant} from '../../../core/Constant';
import {openPage} from '../../../core/navigation/openPage';
import type {ScreenName} from '../../../core/navigation/ScreenName';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/** Leads to the ratings of waybills and of fuel. */
export class EvaluateManagerPageNew extends BaseCommPage {
  render() {
    return (
      <PageFrame page={this} title="评价管理">
        <Entry screen="EvaluateManagerPage" text="运单评价" />
        <Entry screen="EvaluateManagerOilPage" text="油品评价" />
      </PageFrame>
    );
  }
}

/**
 * `Entry` and `styles` are constants declared below the class that uses them. That works because
 * `render` runs only once the module has been evaluated.
 */
const Entry = ({text, screen}: {text: string; screen: ScreenName}) => (
  <UITouchableOpacity style={styles.entry} onPress={() => openPage(screen)}>
    <Text style={styles.text}>{text}</Text>
    <UIImage source="base_right_arrow_white" style={styles.arrow} />
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  entry: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 10,
    marginTop: 8,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: colour.action,
  },
  text: {...look.heading, color: Constant.color_white},
  arrow: {width: 10, height: 18},
});
