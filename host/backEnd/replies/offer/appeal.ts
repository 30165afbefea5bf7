/*
 * Keeps the user's appeals in one array that submitting extends and that the counts and the list
 * read. It starts with three examples if the story has a past, otherwise empty. The attached
 * pictures are the same two for any appeal.
 */
import {paged, type Replies} from '../../reply';
import {day, now} from '../../story/dates';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';
import {vehicles} from '../../story/vehicles';

/** Appeals against a pick that was refused because the vehicle sent no position. */
export const appealReplies = (story: Story): Replies => {
  // Layers an appeal over the order at the given place, with later fields winning and those in
  // more last. The place also picks the vehicle and the number of days back: place 2 is two days
  // ago.
  const appeal = (appealId: string, appealState: string, place: number, more: object) => ({
    ...story.sources[place],
    appealId,
    appealState,
    plateNumber: vehicles[place].plateNumber,
    isWithVehicle: '1',
    locationDeviceType: '1',
    locationDeviceName: '',
    lastStartTime: day(-place, '06:00:00'),
    appealTime: day(-place, '07:32:18'),
    fileCount: '0',
    examineRemark: '',
    ...more,
  });
  // One for each state the counts know: "0" pending, "1" approved, "2" rejected.
  const stored = () => [
    appeal('5107', '0', 0, {fileCount: '2'}),
    appeal('5098', '1', 1, {examineRemark: '轨迹与装货地一致'}),
    appeal('5083', '2', 2, {
      isWithVehicle: '0',
      locationDeviceType: '2',
      locationDeviceName: '手机定位App',
      examineRemark: '截图中没有时间，无法核验',
    }),
  ];
  const appeals = story.hasPast ? stored() : [];
  const count = (state: string) => appeals.filter(({appealState}) => appealState === state).length;

  // The list shows all appeals when appealState is absent; otherwise it is turned into a string,
  // so a number 0 matches "0" too.
  return {
    'oms-app/delistLocationAppeal/submitAppeal': ({fileList, ...told}) => {
      // The fileList is split off beforehand, so only its length ends up in the appeal.
      const {orderId, plateNumber} = told;
      // The order named in the request replaces the fields borrowed from place 0, and the plate is
      // set after it so that the one sent survives. Going to the front makes it the latest. With
      // three appeals present the id becomes "5139".
      appeals.unshift({
        ...appeal(`51${appeals.length}9`, '0', 0, told),
        ...story.order(orderId),
        plateNumber,
        appealTime: now(),
        fileCount: String(fileList.length),
      });
      return {resultMsg: '申诉已提交，请等待审核'};
    },
    'oms-app/carrier/appealRecord/queryCarrierAppealRecordCount': () => ({
      pendingCount: count('0'),
      approvedCount: count('1'),
      rejectedCount: count('2'),
    }),
    'oms-app/carrier/appealRecord/queryCarrierAppealRecordList': body =>
      paged(
        body,
        appeals.filter(each => body.appealState === undefined || each.appealState === `${body.appealState}`),
      ),
    'oms-app/carrier/appealRecord/queryCarrierAppealRecordFiles': {
      rootArray: [
        {fileId: '1', fileUrl: photo('person-truck')},
        {fileId: '2', fileUrl: photo('truck-rear')},
      ],
    },
  };
};
