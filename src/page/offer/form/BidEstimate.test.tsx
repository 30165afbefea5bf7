/*
 * Checks that a bid pressed straight after typing the price waits for the fee, though the back end
 * answers late; the loop first lets earlier requests finish, so that only what the new price sets
 * off is still open.
 */
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {host, isWaiting, openScreen, pages, press, typeKeys, wait} from '../../../../host/testing/openScreen';

test('a bid goes out with one press right after its price was typed, on which the platform’s fee depends', async () => {
  host.login = users.enterprise;
  host.faults.late = 1500;
  const data = JSON.stringify(sampleSource('offer'));
  await openScreen('OrderCysOfferPage', {data, scene: 1, action: 'offer_again'}, () => {});
  await wait(9000);
  await press('报价有效期');
  await press('确定');
  await press('我已阅读');
  while (isWaiting()) await wait(100);
  await typeKeys('单价(不含税)', '118');
  await press('提交期望运价');
  await wait(60_000);
  expect(pages().at(-1)).toBe('OrderOfferSuccessPage');
});
