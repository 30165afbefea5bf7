/*
 * Lets the carrier record videos of driver, vehicle and goods, starting from those already stored.
 * Recordings go through one `VideoUploads` object, which the form check asks first; after that the
 * check tests whether a required video is missing and writes the list into the form.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {useCheck} from '../../widget/form/useCheck';
import {colour, look} from '../../widget/look';
import {type PeopleVehicleVideoArr, VideoGroup} from '../../widget/video/VideoGroup';
import {camera, uploadVideo, VideoUploads} from '../../widget/video/videos';
import type {ShipmentsImgObj} from '../form/ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from '../form/ShipmentUI';

interface ShipVideoViewProps {
  /**
   * Its `limitCount` is read as a number; when it is missing, zero or not numeric, one video is
   * allowed.
   */
  rule: ShipmentsImgObj;
  /** Those that are stored. */
  data: PeopleVehicleVideoArr[];
}

/** The longest recording, in seconds. */
const LONGEST = 60;

/** Videos of driver, vehicle and goods. */
export const ShipVideoView = ({rule, data}: ShipVideoViewProps) => {
  const [videos, setVideos] = useState(data);
  // Created once and kept across renders, because the check has to ask the same object that the
  // camera gave its recordings to.
  const [uploads] = useState(() => new VideoUploads(uploadVideo));
  const title = rule.title || '人车货视频';

  useCheck(
    (form: ShipmentUI) => {
      // Leaves before the form is written, so the video field stays as it was while the uploads do
      // not pass.
      if (!uploads.check()) return false;
      const isMissing = rule.uploadFlag === '1' && !videos.length;
      if (isMissing) Method.showToast(`请选择上传${title}!`);
      // Written even when a required video is missing; the result alone stops the form.
      form.peopleVehicleVideoArrayObj = videos;
      return !isMissing;
    },
    {holds: () => videos},
  );

  return (
    <View style={styles.block}>
      <Text style={[look.text, styles.text]}>
        {rule.uploadFlag === '1' && <Text style={look.star}>*</Text>}
        {title}
      </Text>
      <Text style={[styles.text, styles.note]}>{rule.warningMsg || '可上传视频作为补充依据'}</Text>
      <VideoGroup
        change={setVideos}
        max={Number(rule.limitCount) || 1}
        sources={[camera(LONGEST, uploads.start)]}
        videos={videos}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: {padding: 7, backgroundColor: colour.card},
  text: {marginHorizontal: 7, marginTop: 5},
  note: {fontSize: 12, color: colour.waiting},
});
