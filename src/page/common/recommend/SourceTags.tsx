/*
 * Turns the flags of an order into a wrapping row of tags, some of them pictures and some short
 * texts. The order is fixed: priority, recommendation, texts, bulk cargo. Only the bulk cargo tag
 * answers a tap, with a toast that explains the term. The caller decides through the props whether
 * priority and the advance ratio are shown.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {isOn, type RspRecommendSourceItem} from './RspRecommendSourceItem';
import {colour} from '../../widget/look';

interface SourceTagsProps {
  itemData: RspRecommendSourceItem;
  /** Whether the tag of priority-selected orders belongs here. */
  withPriority?: boolean;
  /** Also how much is paid in advance. */
  withRatio?: boolean;
  /** What a tap on the tag of bulk cargo tells. */
  bulkCargoMeaning?: string;
}

/**
 * Used when the caller passes no bulkCargoMeaning.
 */
const BULK_CARGO_MEANING =
  '“大件”是指大件货物，是装载轮廓尺寸超过公路、公路桥梁、公路隧道的限界标准的不可解体货物';

/** What is special about the order. The row keeps its height without any tag. */
export const SourceTags = ({
  itemData,
  withPriority = false,
  withRatio = false,
  bulkCargoMeaning = BULK_CARGO_MEANING,
}: SourceTagsProps) => {
  const {priorSelectFlag, recommendFlag, returnSourceFlag, bulkCargoFlag, advanceRatio} = itemData;
  // A tag that doesn't apply leaves a falsy entry, which the map below passes on and React draws
  // as nothing. The texts differ from one another, so they can serve as keys. String() lets
  // oilCardType match as 2 or "2"; with withRatio and a ratio of 30 the last one reads 预付30%.
  const texts = [
    ['1', '2', '3'].includes(String(itemData.oilCardType)) && '能源',
    isOn(itemData.receiptFlag) && '回单付',
    isOn(itemData.advanceFlag) && (withRatio ? `预付${advanceRatio ?? ''}%` : '预付'),
  ];
  return (
    <View style={styles.row}>
      {withPriority && isOn(priorSelectFlag) && (
        <UIImage
          accessibilityLabel="优选货源"
          source={http.imagUrl(pictures.prioritySource)}
          style={styles.priority}
        />
      )}
      {(isOn(recommendFlag) || isOn(returnSourceFlag)) && (
        <UIImage
          accessibilityLabel="推荐"
          source="home_recommend_source_red_bg_new"
          style={styles.recommended}
        />
      )}
      {texts.map(
        text =>
          text && (
            <Text key={text} style={styles.text}>
              {text}
            </Text>
          ),
      )}
      {isOn(bulkCargoFlag) && (
        <UITouchableOpacity accessibilityLabel="大件" onPress={() => Method.showToast(bulkCargoMeaning)}>
          <UIImage source={http.imagUrl(pictures.bulkCargo)} style={styles.bulkCargo} />
        </UITouchableOpacity>
      )}
    </View>
  );
};

/**
 * Shared by the pictures, the text tags and the row's minimum, so an empty row is as high as one
 * line of tags. As lineHeight it also centres the text in its tag.
 */
const HEIGHT = 18;

const styles = StyleSheet.create({
  row: {minHeight: HEIGHT, flexDirection: 'row', flexWrap: 'wrap', gap: 4},
  priority: {width: 68, height: HEIGHT},
  recommended: {width: 57, height: HEIGHT},
  bulkCargo: {width: 46, height: HEIGHT},
  text: {
    height: HEIGHT,
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: colour.chosen,
    color: '#668CF6',
    fontSize: 11,
    lineHeight: HEIGHT,
  },
});
