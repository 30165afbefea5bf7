/*
 * Renders up to two help links for a licence, depending on the flags handed in, whose names match
 * what `BehaviorGuideHelper` passes to `offer`. One link opens the online customer service, the
 * other the chapter of the web guide that belongs to the licence. Either tap is then reported for
 * the same licence through `CertificationEvent`.
 */
import {StyleSheet, Text, View} from 'react-native';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {HelpLinks} from './BehaviorGuideHelper';
import {CertificationEvent, licenceEvents} from './CertificationEvent';

/** The chapter of the guide for each licence. */
const chapters: Record<string, number> = {
  '1': 2,
  '2': 3,
  '3': 4,
  '4': 5,
  '5': 6,
  '6': 7,
  '7': 8,
  '8': 9,
  '9': 10,
  '10': 11,
  '20': 8,
};

interface CertificationGuideViewProps extends HelpLinks {
  /**
   * The code of the licence. It picks the chapter here and the counted page in
   * `CertificationEvent`, so a new code needs an entry in both tables to be guided and counted.
   */
  monitorScope?: string;
}

/** Help for a user who seems to need it: see `BehaviorGuideHelper`. */
export const CertificationGuideView = ({
  monitorScope = '',
  showCustomerService = false,
  showOperationGuide = false,
}: CertificationGuideViewProps) => {
  const openService = () => {
    Method.openLineServer();
    CertificationEvent.onEvent21088(monitorScope, licenceEvents.customerService);
  };
  // Scope "4" opens `contentType=5`. Scope "20" shares chapter 8 with "7", but has no page in
  // `CertificationEvent`, so its taps open the guide without being counted.
  const openGuide = () => {
    const uri = webPage('h5_mobile', `tutorialDisplay?contentType=${chapters[monitorScope]}`);
    void RouterUtils.skipRouter(RouterUrl.WebViewPage, {uri});
    CertificationEvent.onEvent21088(monitorScope, licenceEvents.guide);
  };
  // Without this the empty container would still take up its vertical padding.
  if (!showCustomerService && !showOperationGuide) return null;
  return (
    <View style={styles.links}>
      {showCustomerService && <Link text="认证有疑问？可联系在线客服处理 >" onPress={openService} />}
      {showOperationGuide && <Link text="不会操作？可参考操作指引 >" onPress={openGuide} />}
    </View>
  );
};

const Link = ({text, onPress}: {text: string; onPress: () => void}) => (
  <UITouchableOpacity style={styles.link} onPress={onPress}>
    <UIImage source="quarro_home_question_mark" style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  links: {alignItems: 'center', paddingVertical: 8},
  link: {minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 5},
  icon: {width: 14, height: 14},
  text: {fontSize: 14, color: '#FA6400'},
});
