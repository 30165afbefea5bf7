import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {TextBox} from '../../widget/form/TextBox';
import {look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {type PeopleVehicleVideoArr, VideoGroup} from '../../widget/video/VideoGroup';
import {album, camera, uploadEvidence, VideoUploads} from '../../widget/video/videos';

interface ShipmentBillVideoDialogProps {
  data: PeopleVehicleVideoArr[];
  remark?: string;
  max: number;
  onClose: () => void;
  /** "保存". Closed in any other way, the sheet changes nothing. */
  onCallback: (remark: string, videos: PeopleVehicleVideoArr[]) => void;
}

/** The longest recording, in seconds. */
const LONGEST = 30;

/** The sheet in which the carrier writes a remark and adds videos to it. */
export const ShipmentBillVideoDialog = ({
  data,
  remark,
  max,
  onClose,
  onCallback,
}: ShipmentBillVideoDialogProps) => {
  const [text, setText] = useState(remark ?? '');
  const [videos, setVideos] = useState(data);
  const [uploads] = useState(() => new VideoUploads(uploadEvidence));
  const save = () => {
    if (uploads.check()) onCallback(text, videos);
  };

  return (
    <UIPopup title="备注说明" onClose={onClose}>
      <View style={styles.content}>
        <TextBox maxLength={50} placeholder="请输入备注信息" text={text} onChangeText={setText} />
        <Text style={look.text}>
          补充视频佐证 <Text style={look.hint}>{`最多上传${max}个`}</Text>
        </Text>
      </View>
      <View style={styles.videos}>
        <VideoGroup
          change={setVideos}
          max={max}
          sources={[camera(LONGEST, uploads.start), album(uploads.start)]}
          videos={videos}
        />
      </View>
      <UIButton style={styles.save} text="保存" onPress={save} />
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  content: {gap: 12, padding: 14, paddingBottom: 0},
  // With the margin of the tiles as far from the edge as the texts.
  videos: {paddingHorizontal: 7},
  save: {marginHorizontal: 14, marginTop: 8},
});
