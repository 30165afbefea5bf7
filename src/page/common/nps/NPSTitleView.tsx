import {type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle} from 'react-native';
import {Constant} from '../../../core/Constant';
import type {RspNPSQuestionnaire} from './npsRequests';

interface NPSTitleViewProps {
  rspNPSQuestionnaire: RspNPSQuestionnaire;
  classification?: string;
  /** The chosen score, 0 for none. */
  score: number;
  onScores: (score: number) => void;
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
        <Text style={styles.tag}>评分</Text>
        <Text style={styles.stem}>{stem}</Text>
      </View>
    )}
    <View style={styles.scale}>
      {Array.from({length: Number(highest)}, (_, index) => index + 1).map(value => {
        const reached = value <= score;
        return (
          <TouchableOpacity
            key={value}
            accessibilityRole="button"
            style={[styles.score, reached && styles.reached]}
            onPress={() => onScores(value)}
          >
            <Text style={[styles.scoreText, reached && styles.reachedText]}>{value}</Text>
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
  frame: {padding: 12, backgroundColor: Constant.color_white},
  question: {flexDirection: 'row', alignItems: 'flex-start', marginBottom: 12},
  tag: {
    paddingHorizontal: 5,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: '#D9ECFF',
    fontSize: 11,
    lineHeight: 18,
    color: Constant.color_5086fc,
  },
  stem: {flex: 1, marginLeft: 6, fontSize: 13, lineHeight: 18, color: Constant.color_333333},
  scale: {flexDirection: 'row', gap: 4},
  score: {
    flex: 1,
    height: 34,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Constant.color_eff0f3,
  },
  reached: {backgroundColor: '#84d75b'},
  scoreText: {fontSize: 14, color: Constant.color_66666},
  reachedText: {color: Constant.color_white},
  ends: {flexDirection: 'row', justifyContent: 'space-between', gap: 20, marginTop: 6},
  start: {flexShrink: 1, fontSize: 12, color: Constant.color_999999},
  end: {flexShrink: 1, fontSize: 12, color: '#78c752', textAlign: 'right'},
});
