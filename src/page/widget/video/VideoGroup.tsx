import {useState} from 'react';
import {http} from '../../../core/http/http';
import {ChoiceSheet} from '../form/ChoiceSheet';
import {playVideo, type VideoSource} from './videos';
import {UIVideoThumPostItem} from './UIVideoThumPostItem';

/** An uploaded video. */
export class PeopleVehicleVideoArr {
  videoUrl = '';
}

interface VideoGroupProps {
  videos: PeopleVehicleVideoArr[];
  max: number;
  edit?: boolean;
  /** Where a new video comes from: `[camera(60, uploadVideo), album(uploadVideo)]`. Of several the user chooses one. */
  sources: VideoSource[];
  /** Gets the change, since videos may be added while others are still uploaded. */
  change: (next: (before: PeopleVehicleVideoArr[]) => PeopleVehicleVideoArr[]) => void;
}

/** Videos that the user takes, watches and deletes. Its owner keeps the list. */
export const VideoGroup = ({videos, max, edit = true, sources, change}: VideoGroupProps) => {
  const [isChoosing, setChoosing] = useState(false);
  const add = async (take: VideoSource['value']) => {
    const videoUrl = await take();
    if (videoUrl) change(before => (before.length < max ? [...before, {videoUrl}] : before));
  };
  return (
    <>
      <UIVideoThumPostItem
        choosePic={() => (sources.length > 1 ? setChoosing(true) : void add(sources[0].value))}
        delPic={(_position, deleted) =>
          change(before => before.filter(({videoUrl}) => videoUrl !== deleted.videoUrl))
        }
        edit={edit}
        items={videos}
        lookImagePage={({videoUrl}) => playVideo(http.imagUrl(videoUrl))}
        max={max}
        transformUrl={({videoUrl}) => http.imagUrl(videoUrl)}
      />
      {isChoosing && (
        <ChoiceSheet
          centered
          options={sources}
          title="请选择"
          onChoose={add}
          onClose={() => setChoosing(false)}
        />
      )}
    </>
  );
};
