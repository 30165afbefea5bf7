import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {colour, look} from '../../widget/look';
import type {Rating, RatingQuestion} from './Rating';
import {StarRow} from './StarRow';

const grades = ['好', '中', '差'];

interface EvaluateScoreViewProps {
  question: RatingQuestion;
  rating: Rating;
  /** Stands beside the stars before one is chosen. */
  unrated?: string;
  /** Without it the score only shows. */
  onChange?: (change: Rating) => void;
}

/** What is rated, and how well it did: in stars, or as good, middling or bad. */
export const EvaluateScoreView = ({question, rating, unrated, onChange}: EvaluateScoreViewProps) => {
  const {name, hasStars, hasGrades} = question;
  const {score, level} = rating;
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      {hasStars && (
        <View style={styles.answer}>
          <StarRow
            name={name}
            stars={score}
            // The tags belong to the number of stars.
            onChange={onChange && (stars => onChange({score: stars, tags: [], isPraised: false}))}
          />
          <Text style={look.label}>{score ? `${score}分` : unrated}</Text>
        </View>
      )}
      {hasGrades && (
        <View style={styles.answer}>
          {grades.map((grade, position) => (
            <TouchableOpacity
              key={grade}
              accessibilityRole="radio"
              accessibilityState={{checked: position === level, disabled: !onChange}}
              disabled={!onChange}
              style={[styles.grade, position === level && styles.chosen]}
              onPress={() => onChange?.({level: position})}
            >
              <Text style={[look.link, position === level && styles.chosenText]}>{grade}</Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // On a narrow screen the stars go under a long name.
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'},
  name: {...look.name, flexShrink: 1, marginRight: 10, paddingVertical: 8},
  answer: {flexDirection: 'row', alignItems: 'center', gap: 6},
  grade: {
    minWidth: 52,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#F4FAFF',
  },
  chosen: {backgroundColor: colour.action},
  chosenText: {color: Constant.color_white},
});
