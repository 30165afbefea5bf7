/*
 * Shows and edits the photos and videos of a claim. Both views take a list of attachments and hand
 * back a whole new list after a change; without onChange they cannot be edited. The photos are
 * drawn from the list that the caller passes in, whereas the video view keeps its own state from
 * its first render on. Through the refs a form asks, before it sends, whether the uploads are
 * done.
 */
import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import {colour, look} from '../../widget/look';
import {type PictureSource, severalPictures} from '../../widget/picture/cameraAndAlbum';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {UIImage} from '../../widget/picture/UIImage';
import {type PeopleVehicleVideoArr, VideoGroup} from '../../widget/video/VideoGroup';
import {album, camera, unlessTooLarge, uploadVideo, VideoUploads} from '../../widget/video/videos';
import type {PolicyExtendAttachmentsDto} from './claimRequests';

/** What goes along with a claim. */
export interface ClaimFiles {
  imageList: PolicyExtendAttachmentsDto[];
  videoList: PolicyExtendAttachmentsDto[];
}

interface FilesProps {
  title?: string;
  files: PolicyExtendAttachmentsDto[];
  /** Gets the whole list after each change. Without it the files only show. */
  onChange?: (files: PolicyExtendAttachmentsDto[]) => void;
}

interface PhotosProps extends FilesProps {
  toast?: string;
  /** Asks for the first one. */
  asked?: string;
  ref?: Ref<PictureGroupHandle<string>>;
}

/**
 * Also the limit that ApplySupplementDataPage prints in its counter, so that text follows a change
 * made here.
 */
export const MOST_PHOTOS = 10;
const MOST_VIDEOS = 3;

/** In seconds. */
const LONGEST = 15;

/**
 * With || an empty fileUrl gives way as well: a photo stored as fileUrl '' and filePath 'b.jpg'
 * yields 'b.jpg'. With neither the result is ''.
 */
const addressOf = ({fileUrl, filePath}: PolicyExtendAttachmentsDto) => fileUrl || filePath || '';

const claimPhotos: PictureSource = {
  ...severalPictures(),
  // The upload answers with JSON text. Parsed, it is the object from which transformData below
  // picks the url.
  upload: async file => SafeJson.parse(await Method.upFileNewWithPath(file)),
};

/** The photos of a claim. */
export const ApplyInsuranceImageSelectView = ({title, toast, asked, files, onChange, ref}: PhotosProps) => (
  <PictureGroup
    edit={Boolean(onChange)}
    imgs={files.map(addressOf)}
    max={MOST_PHOTOS}
    messages={{none: asked}}
    ref={ref}
    required={Boolean(onChange)}
    source={claimPhotos}
    style={styles.group}
    title={title}
    toast={toast}
    transformData={({url}) => url}
    transformUrl={http.imagUrl}
    onChange={urls => onChange?.(urls.map(url => ({fileName: url, fileUrl: '', filePath: url})))}
  >
    {onChange && <UIImage source="apply_photo_template" style={styles.template} />}
  </PictureGroup>
);

/** Whether the form may be sent: see `VideoUploads`. */
export type VideosHandle = Pick<VideoUploads, 'check'>;

interface VideosProps extends FilesProps {
  ref?: Ref<VideosHandle>;
}

/** The videos of a claim. */
export const AppleSuppleDataVideoView = ({title, files, onChange, ref}: VideosProps) => {
  // Reads files on the first render only; a list that changes later from outside does not reach
  // this view. ClaimFormPage draws no rows before a stored claim is loaded, which is why its
  // videos are there in time.
  const [videos, setVideos] = useState(() => files.map(file => ({videoUrl: addressOf(file)})));
  // A video may be added while another one is still uploaded.
  const latest = useRef(videos);
  // Takes a function of the list instead of a finished list. If two uploads end before the next
  // render, [a] first becomes [a, b] and then [a, b, c]; working from the rendered list, the
  // second would drop b.
  const change = (next: (before: PeopleVehicleVideoArr[]) => PeopleVehicleVideoArr[]) => {
    latest.current = next(latest.current);
    setVideos(latest.current);
    // All three fields get the address here, while a changed photo keeps an empty fileUrl.
    onChange?.(
      latest.current.map(({videoUrl}) => ({fileName: videoUrl, fileUrl: videoUrl, filePath: videoUrl})),
    );
  };
  // One VideoUploads lives as long as the view. A new one on each render would know nothing of the
  // uploads already running, and check would miss them.
  const [uploads] = useState(() => new VideoUploads(unlessTooLarge(uploadVideo)));
  useImperativeHandle(ref, () => uploads);
  return (
    <View style={styles.group}>
      {title && (
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          <Text style={look.hint}>{`${videos.length}/${MOST_VIDEOS}`}</Text>
        </View>
      )}
      {title && <Text style={[look.hint, styles.hint]}>请上传15s以内，大小不超过200M的视频</Text>}
      <VideoGroup
        change={change}
        edit={Boolean(onChange)}
        max={MOST_VIDEOS}
        sources={[camera(LONGEST, uploads.start), album(uploads.start)]}
        videos={videos}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  group: {paddingHorizontal: 7, backgroundColor: colour.card},
  template: {alignSelf: 'center', width: 277, height: 133, marginTop: 7},
  head: {flexDirection: 'row', alignItems: 'center', gap: 5, margin: 7, marginBottom: 0},
  title: {fontSize: 16, color: colour.text},
  hint: {marginHorizontal: 7, marginTop: 4},
});
