import {StyleSheet, Text, View} from 'react-native';
import {getTimeDifference} from '../../../core/utils/DateUtils';
import {useCountdown} from '../../widget/form/useCountdown';
import {isOn, type RspRecommendSourceItem} from './RspRecommendSourceItem';
import {look} from '../../widget/look';

interface SourceCountdownProps {
  itemData: RspRecommendSourceItem;
  /** 2天 03:15:20 in place of 02天 03 15 20. */
  asClock?: boolean;
}

const secondsUntil = (time: number) => Math.max(0, Math.floor((time - Date.now()) / 1000));

/** The seconds left to take the order; 0 once it can't be taken, or when nothing says until when. */
export const useTimeLeft = (source: RspRecommendSourceItem) =>
  useCountdown(secondsUntil(source.endTime())).left;

/** The time left to take the order, while there is any. Only this is rendered again each second, not the card. */
export const SourceCountdown = ({itemData, asClock = false}: SourceCountdownProps) => {
  const left = useTimeLeft(itemData);
  if (!left) return null;

  const {day, hour, min, second} = getTimeDifference(left * 1000, 0);
  const colon = asClock ? ':' : '';
  return (
    <View style={styles.block}>
      <Text style={look.hint}>{isOn(itemData.specifyFlag) ? '距结束' : '还剩'}</Text>
      {Number(day) > 0 && (
        <View style={styles.row}>
          <Text style={styles.box}>{asClock ? Number(day) : day}</Text>
          <Text style={look.hint}>天</Text>
        </View>
      )}
      <View style={styles.row}>
        <Text style={styles.box}>{hour + colon}</Text>
        <Text style={styles.box}>{min + colon}</Text>
        <Text style={styles.box}>{second}</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: {alignItems: 'flex-end', gap: 2},
  row: {flexDirection: 'row', alignItems: 'center', gap: 2},
  box: {
    paddingHorizontal: 2,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: '#FFEEEE',
    color: '#F00000',
    fontSize: 12,
    // The digits keep their places while they change.
    fontVariant: ['tabular-nums'],
  },
});
