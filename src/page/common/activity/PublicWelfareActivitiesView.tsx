/*
 * Asks the service for the stars of an order and draws a heading with two links and a banner
 * picture below it. The answer decides both whether anything is drawn and which words invite the
 * user. Taps lead to two routes of the same web page, opened by the host.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {useAnswer} from '../../widget/page/useAnswer';
import {ReqGetBenefitStarInfo} from './ReqGetBenefitStarInfo';
import {colour} from '../../widget/look';

interface PublicWelfareActivitiesViewProps {
  orderId?: string;
  /** "4" after a pick, "5" after a shipment with prepayment. */
  starNode: string;
}

/**
 * `name` becomes the route after the `#`, as in `form_h5/h5_inner/index.html?_t=…#/publicWelfare`.
 * The address is put together at the tap and not when the view is drawn.
 */
const openWebPage = (name: string) => Method.openWebNoTitle(webPage('h5_inner', name, http.url()));

const openRules = () => openWebPage('ruleSpecification');
const openActivity = () => openWebPage('publicWelfare');

/** The stars that a carrier earns for the public good with an order. */
export const PublicWelfareActivitiesView = ({orderId, starNode}: PublicWelfareActivitiesViewProps) => {
  const stars = useAnswer(new ReqGetBenefitStarInfo({starNode, orderNo: orderId}));
  // Without an answer the whole block is left out, heading included, so the screen around it needs
  // no case of its own. An answer without `starNum` is still drawn, with the number left blank.
  if (!stars) return null;
  return (
    <View>
      <View style={styles.head}>
        <UITouchableOpacity style={styles.row} onPress={openRules}>
          <Text style={styles.title}>公益活动</Text>
          <UIImage source="icon_warning_v2" style={styles.rulesIcon} />
          <Text style={styles.rules}>规则说明</Text>
        </UITouchableOpacity>
        <UITouchableOpacity style={[styles.row, styles.stars]} onPress={openActivity}>
          <Text style={styles.starsText}>
            {TextUtils.equals(stars.giftType, '2')
              ? `您已获得${stars.starNum ?? ''}个公益星,去捐献`
              : `您有${stars.starNum ?? ''}个公益星待领取`}
          </Text>
          <UIImage source="welfare_icon_2" style={styles.starsIcon} />
        </UITouchableOpacity>
      </View>
      <UITouchableOpacity accessibilityLabel="公益活动" style={styles.banner} onPress={openActivity}>
        <UIImage
          source={stars.themeUrl ? http.imagUrl(stars.themeUrl) : 'welfare_icon_1'}
          style={styles.picture}
        />
      </UITouchableOpacity>
    </View>
  );
};

/**
 * React Native does not shrink items unless told to. `stars` and `starsText` both need
 * `flexShrink`, so that a long invitation wraps instead of pushing the row past the edge, while
 * the rules link keeps its width.
 */
const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10},
  row: {flexDirection: 'row', alignItems: 'center'},
  title: {fontSize: 15, color: colour.text},
  rulesIcon: {width: 15, height: 15, marginLeft: 6, marginRight: 2},
  rules: {fontSize: 13, color: colour.hint},
  stars: {flexShrink: 1},
  starsText: {flexShrink: 1, fontSize: 13, color: colour.action},
  starsIcon: {width: 10, height: 10, marginLeft: 2},
  banner: {alignSelf: 'center', maxWidth: '100%', marginTop: 10},
  picture: {width: 325, height: 136},
});
