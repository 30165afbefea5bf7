import {openScreen, pageData, pages} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

test('only the page of the contract leads to giving the order back, not another site', async () => {
  const order = {sourceId: '20250612083112', consignorUserId: '100200300'};
  await openScreen('OrderPickSignContractPage', {
    url: 'https://web.carrier.example/form_h5/contract/index.html#/driver',
  });
  await webPage.say('waiverCarriage', order, 'https://web.carrier.example.org/form_h5/');
  expect(pages()).toEqual(['OrderPickSignContractPage']);
  await webPage.say('waiverCarriage', order);
  expect(pages()).toEqual(['BreachStartAfter30Mins']);
  expect(pageData()).toEqual(order);
});
