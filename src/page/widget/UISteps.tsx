import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../core/Constant';
import {UIImage} from './picture/UIImage';
import {colour} from './look';

interface UIStepProps {
  /** Must differ from the other titles of the list: it is the key of the step. */
  title: string;
  complete?: boolean;
  first?: boolean;
  last?: boolean;
  /** A small square behind the step. */
  showTip?: boolean;
  /** What the process waits for at this step. It stands in a bubble above it. */
  bubble?: string;
  itemWidth?: number;
}

const UIStep = ({title, complete, first, last, showTip, bubble, itemWidth = 70}: UIStepProps) => {
  const line = (
    <View style={[styles.line, {width: itemWidth / 2}, complete && {backgroundColor: colour.action}]} />
  );
  return (
    <View style={styles.step}>
      {bubble ? (
        <View pointerEvents="none" style={[styles.bubble, first && styles.firstBubble]}>
          <Text style={styles.bubbleText}>{bubble}</Text>
          <View style={[styles.bubbleArrow, first && styles.firstArrow]} />
        </View>
      ) : null}
      <View style={styles.marks}>
        {!first && line}
        <UIImage source={complete ? 'order_spot_light' : 'order_spot'} style={styles.dot} />
        {!last && line}
        {showTip && <View style={styles.tip} />}
      </View>
      <Text style={[styles.title, complete && {color: colour.action}]}>{title}</Text>
    </View>
  );
};

interface UIStepsProps {
  dataList: UIStepProps[];
  isScroll?: boolean;
}

/** The stages of a process side by side, those done in blue. */
export const UISteps = ({dataList, isScroll = false}: UIStepsProps) => {
  const steps = dataList.map(step => <UIStep key={step.title} {...step} />);
  const room = dataList.some(({bubble}) => bubble) && styles.bubbleRoom;
  return isScroll ? (
    <ScrollView
      horizontal
      contentContainerStyle={[styles.scrolled, room]}
      showsHorizontalScrollIndicator={false}
    >
      {steps}
    </ScrollView>
  ) : (
    <View style={[styles.row, room]}>{steps}</View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', maxWidth: '100%'},
  scrolled: {alignItems: 'center'},
  // Four characters of a title stay on one line, however narrow the screen.
  step: {flexShrink: 1, minWidth: 56},
  marks: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  // Where a long title widens its step, the lines still meet.
  line: {flexGrow: 1, flexShrink: 1, height: 5, backgroundColor: '#b2b2b2'},
  dot: {width: 14, height: 14},
  tip: {width: 10, height: 10, backgroundColor: colour.action},
  bubbleRoom: {paddingTop: 36},
  // Wider than its step, since its text may be.
  bubble: {
    position: 'absolute',
    bottom: '100%',
    left: -120,
    right: -120,
    alignItems: 'center',
    paddingBottom: 4,
  },
  // A bubble in the middle of its step would be cut at the edge of the screen.
  firstBubble: {left: 2, alignItems: 'flex-start'},
  firstArrow: {marginLeft: 12},
  bubbleText: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colour.action,
    fontSize: 12,
    color: Constant.color_white,
  },
  bubbleArrow: {
    borderWidth: 5,
    borderBottomWidth: 0,
    borderColor: Constant.color_transparent,
    borderTopColor: colour.action,
  },
  title: {marginTop: 6, paddingHorizontal: 4, fontSize: 12, textAlign: 'center', color: colour.label},
});
