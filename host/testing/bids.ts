import {users} from '../backEnd/story/people';
import {sampleSource, type SourceKind} from '../backEnd/story/sources';
import {openScreen, press, type as typeInto, wait} from './openScreen';
import {webPage} from './webPage';

/** Opens a pick or bid form for such an order, as the host's list of cargo does. */
export const openSource = (page: string, kind: SourceKind, more?: object) =>
  openScreen(page, {data: JSON.stringify(sampleSource(kind)), scene: 1, ...more}, () => {});

/** Takes the first choice of a row: its wheel stands there. */
export const chooseFirst = async (row: string) => {
  await press(row);
  await press('确定');
};

export const chooseBidder = async (name = users.carrier.memberName) => {
  await press('报价人');
  await press(name);
  await press('确定');
};

export const fillInBid = async (price: string) => {
  await typeInto('单价(不含税)', price);
  await chooseFirst('报价有效期');
};

/** Asks for more than the price of the order. */
export const offerPremium = async () => {
  for (const words of ['我要加价', '+3元/吨', '加价有效时间', '2小时', '确认加价']) await press(words);
};

/** Signs the contract that comes up after the press. */
export const signContract = async () => {
  await webPage.say('signContract');
  await wait(600);
};
