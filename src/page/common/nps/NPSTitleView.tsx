/*
 * Shows a survey question above a row of numbered buttons and reports the pressed number through
 * `onScores`. It holds no state: the parent must pass the new `score` back before the row lights
 * up. The texts and the length of the scale come from the fetched questionnaire.
 */
import {type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle} from 'react-native';
import {Constant} from '../../../core/Constant';
import type {RspNPSQuestionnaire} from './npsRequests';
import {colour, look} from '../../widget/look';

interface NPSTitleViewProps {
  rspNPSQuestionnaire: RspNPSQuestionnaire;
  /**
   * '1' hides the question and its tag; with any other value, or none, they are shown.
   */
  classification?: string;
  /** The chosen score, 0 for none. */
  score: number;
  /**
   * Gets the number on the button, from 1 up to the questionnaire's highest; pressing the current
   * score reports it again.
   */
  onScores: (score: number) => void;
  /**
   * Applied after the frame's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** The survey's question and its scale. */
export const NPSTitleView = ({
  rspNPSQuestionnaire: {stem, score: highest, startPosition, endPosition},
  classification,
  score,
  onScores,
  style,
}: NPSTitleViewProps) => (
  <View style={[styles.frame, style]}>
    {classification !== '1' && (
      <View style={styles.question}>
        <Text style={look.tag}>评分</Text>
        <Text style={styles.stem}>{stem}</Text>
      </View>
    )}
    <View style={styles.scale}>
      {Array.from({length: Number(highest)}, (_, index) => index + 1).map(value => {
        // The row fills up to the choice: with a score of 3 out of 5, buttons 1, 2 and 3 light up.
        // A score of 0 lights none.
        const reached = value <= score;
        return (
          <TouchableOpacity
            key={value}
            accessibilityRole="button"
            style={[styles.score, reached && styles.reached]}
            onPress={() => onScores(value)}
          >
            <Text style={[look.label, reached && styles.reachedText]}>{value}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
    <View style={styles.ends}>
      <Text style={styles.start}>{startPosition}</Text>
      <Text style={styles.end}>{endPosition}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: {padding: 12, backgroundColor: colour.card},
  question: {flexDirection: 'row', alignItems: 'flex-start', marginBottom: 12},
  stem: {flex: 1, marginLeft: 6, fontSize: 13, lineHeight: 18, color: colour.text},
  scale: {flexDirection: 'row', gap: 4},
  score: {
    flex: 1,
    height: 34,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colour.page,
  },
  reached: {backgroundColor: '#84d75b'},
  reachedText: {color: Constant.color_white},
  ends: {flexDirection: 'row', justifyContent: 'space-between', gap: 20, marginTop: 6},
  start: {...look.hint, flexShrink: 1},
  end: {flexShrink: 1, fontSize: 12, color: '#78c752', textAlign: 'right'},
});
