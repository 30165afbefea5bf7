import type {ScreenSamples} from './ScreenSamples';

const bookNo = '6230580000417732095';

export const wallet: ScreenSamples = {
  RevenueRecordPage: {data: {bookNo}},
  FreezeRecordPage: {data: {bookNo, channelType: '1'}},
};
