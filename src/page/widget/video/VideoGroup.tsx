import {http} from '../../../core/http/http';
import {playVideo} from './videos';
import {UIVideoThumPostItem} from './UIVideoThumPostItem';

/** An uploaded video. */
export class PeopleVehicleVideoArr {
  videoUrl = '';
}

interface VideoGroupProps {
  videos: PeopleVehicleVideoArr[];
  max: number;
  edit?: boolean;
  /** Answers where a new video is stored, if there is one: `() => recordVideo(60, uploadVideo)`. */
  add: () => Promise<string | undefined>;
  /** Gets the change, since videos may be added while others are still uploaded. */
  change: (next: (before: PeopleVehicleVideoArr[]) => PeopleVehicleVideoArr[]) => void;
}

/** Videos that the user takes, watches and deletes. Its owner keeps the list. */
export const VideoGroup = ({videos, max, edit = true, add, change}: VideoGroupProps) => (
  <UIVideoThumPostItem
    choosePic={async () => {
      const videoUrl = await add();
      if (videoUrl) change(before => (before.length < max ? [...before, {videoUrl}] : before));
    }}
    delPic={(_position, deleted) =>
      change(before => before.filter(({videoUrl}) => videoUrl !== deleted.videoUrl))
    }
    edit={edit}
    items={videos}
    lookImagePage={({videoUrl}) => playVideo(http.imagUrl(videoUrl))}
    max={max}
    transformUrl={({videoUrl}) => http.imagUrl(videoUrl)}
  />
);
