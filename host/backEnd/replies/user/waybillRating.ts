/*
 * Lets the driver rate finished waybills and read the ratings back. The item definitions are sent
 * to the form, and a submitted answer refers to them by id and tag code. Answers are stored raw
 * under the order number in the story's ratings, and joined with the definitions again when shown.
 * The same record decides whether a waybill counts as rated in the list and the count.
 */
import {paged, refuse, type Inputs, type Replies} from '../../reply';
import type {Story} from '../../story/Story';

const tag = (tagCode: string, tagName: string, tagScore: string) => ({tagCode, tagName, tagScore});

/** What can be rated about the service on a waybill. */
const items = [
  {
    itemId: '31',
    itemName: '货源真实性',
    evaluateType: '1',
    commentFlag: '1',
    fileFlag: '1',
    smartTagFlag: '1',
    tagConfigDtoList: [
      tag('3101', '货物与描述一致', '5'),
      tag('3102', '装货地址准确', '5'),
      tag('3103', '装货不用等', '5'),
      tag('3104', '重量有出入', '3'),
      tag('3105', '地址不准', '2'),
      tag('3106', '货物与描述不符', '1'),
    ],
  },
  {
    itemId: '32',
    itemName: '结算速度',
    evaluateType: '1',
    commentFlag: '0',
    fileFlag: '0',
    smartTagFlag: '1',
    tagConfigDtoList: [tag('3201', '到账快', '5'), tag('3202', '明细清楚', '5'), tag('3203', '到账慢', '2')],
  },
  {
    itemId: '33',
    itemName: '客服态度',
    evaluateType: '2',
    commentFlag: '1',
    fileFlag: '0',
    smartTagFlag: '1',
    tagConfigDtoList: [tag('3301', '有耐心', ''), tag('3302', '回复及时', ''), tag('3303', '解决问题', '')],
  },
  {itemId: '34', itemName: '其他建议', evaluateType: '0', commentFlag: '1', fileFlag: '0', smartTagFlag: '0'},
];

const storedItem = (answer: Inputs) => {
  // The answer must name an item defined above; an unknown id would throw here. Item 34 has no
  // tags, hence the empty default.
  const {itemName, tagConfigDtoList = []} = items.find(({itemId}) => itemId === answer.configItemId)!;
  // The answer's tags are reduced to codes, and the full tags then come from the definition, in
  // its order. Codes 3103 and 3101 come back as 3101, 3103, and a code of another item is dropped.
  const codes = (answer.evaluationTagList ?? []).map(({tagCode}: Inputs) => tagCode);
  return {
    itemName,
    itemScore: answer.score ?? '',
    level: answer.level ?? '',
    itemComment: answer.comment ?? '',
    fileDtoList: answer.evaluationFileList ?? [],
    tagDtoList: tagConfigDtoList.filter(({tagCode}) => codes.includes(tagCode)),
  };
};

export const waybillRatingReplies = (story: Story): Replies => {
  // This is the story's own object, not a copy, so a rating added below is stored in the story and
  // changes carrierHaveEvaluate at the next request.
  const {ratings} = story;

  /** `isEvaluation`: "0" still to be rated, "1" rated, "" both. */
  const waybills = ({isEvaluation, remark = ''}: Inputs) =>
    story.waybills
      .filter(({state}) => state === 'received' || state === 'paid')
      .map(({orderId, despatchCity, deliverCity, plateNumber, allCargoName, goodsSource}) => ({
        orderId,
        despatchCity,
        deliverCity,
        plateNumbers: plateNumber,
        allCargoName,
        goodsSource,
        carrierHaveEvaluate: ratings[orderId] ? '1' : '0',
      }))
      .filter(({carrierHaveEvaluate}) => !isEvaluation || carrierHaveEvaluate === isEvaluation)
      .filter(each => [each.allCargoName, each.despatchCity, each.deliverCity].join(' ').includes(remark));

  // List and count share one filter, so their totals agree. An isEvaluation of "0" is non-empty
  // text and therefore does filter, leaving the unrated waybills.
  return {
    'oms-app/order/evaluation/toEvaluationList': body => paged(body, waybills(body)),
    'oms-app/order/evaluation/countEvaluation': body => ({totalSize: waybills(body).length}),
    'oms-app/order/evaluation/toEvaluationAdd': {evaluationItemConfigDetailList: items},
    'oms-app/order/evaluation/evaluationAdd': ({businessId, evaluationItemList}) => {
      // One rating per waybill. Even an empty answer list is truthy, so it too blocks a second
      // submission.
      if (ratings[businessId]) return refuse('1111', '该运单已评价，请勿重复提交');
      ratings[businessId] = evaluationItemList;
      return {};
    },
    'oms-app/order/evaluation/toEvaluationPage': ({orderId}) =>
      ratings[orderId]
        ? {data: {businessEvaluationItemList: ratings[orderId].map(storedItem)}}
        : refuse('1111', '该运单还没有评价'),
  };
};
