import {photo} from '../../backEnd/story/photos';
import type {ScreenSamples} from './ScreenSamples';

export const certification: ScreenSamples = {
  ImagePreViewPage: {data: {urlList: ['truck', 'driving-licence'].map(photo), canDelete: true}},
};
