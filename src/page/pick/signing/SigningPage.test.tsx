import {Linking} from 'react-native';
import {host, openScreen, pageData, pages, press, screen} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

const url = 'https://web.carrier.example/form_h5/contract/index.html#/driver';

test('only the page of the contract leads to giving the order back, not another site', async () => {
  const order = {sourceId: '20250612083112', consignorUserId: '100200300'};
  await openScreen('OrderPickSignContractPage', {url});
  // This address begins with the whole host name of the platform but goes on with ".org", so
  // comparing beginnings would not tell the two apart.
  await webPage.say('waiverCarriage', order, 'https://web.carrier.example.org/form_h5/');
  expect(pages()).toEqual(['OrderPickSignContractPage']);
  // The same message, now from the page itself, is acted on.
  await webPage.say('waiverCarriage', order);
  expect(pages()).toEqual(['BreachStartAfter30Mins']);
  expect(pageData()).toEqual(order);
});

test('a contract that does not load can be loaded again, or left', async () => {
  await openScreen('OrderPickSignContractPage', {url}, () => {});
  await webPage.fail();
  await press('重新加载');
  expect(screen.queryByText('页面加载失败，请检查网络后重试')).toBeNull();
  // A page answered with an error status is treated like one that did not load at all.
  await webPage.refuse(502);
  await press('重新加载');
  expect(screen.queryByText('页面加载失败，请检查网络后重试')).toBeNull();
  await webPage.fail();
  await press('返回');
  expect(pages()).toEqual(['UnknownPage']);
});

test('a phone number on the page is for the phone', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openScreen('OrderPickSignContractPage', {url});
  expect(webPage.follow('https://web.carrier.example/form_h5/help.html')).toBe(true);
  // False keeps the web view from loading the link, which is handed to the system instead.
  expect(webPage.follow('tel:4008001234')).toBe(false);
  expect(open.mock.calls).toEqual([['tel:4008001234']]);
  // Without this the replaced function would stay in place for the tests that follow.
  open.mockRestore();
});

test('the log tells what the page and the app have said to each other, and not who the user is', async () => {
  await openScreen('OrderPickSignContractPage', {url});
  await webPage.say('getUserInfo');
  // The line about the answer has the method alone, without the login data that was sent along.
  expect(host.reports.slice(-2)).toEqual([
    'OrderPickSignContractPage----接受消息:{"method":"getUserInfo"}',
    'OrderPickSignContractPage----向H5消息:getUserInfo',
  ]);
});

test.each([
  ['OrderPickSignContractPage', 'signContract'],
  ['OrderPickSignETCPage', 'etcSuccess'],
  ['OrderPickSignAffiliationPage', 'affiliatedSuccess'],
])('another site that a link led to signs nothing on %s, and learns nothing', async (page, signed) => {
  const callBack = jest.fn();
  await openScreen(page, {url}, callBack);
  // Kept to compare with later: an unchanged script means that the page was given no answer.
  const earlier = webPage.script();
  await webPage.say('getUserInfo', {}, 'https://other.example');
  await webPage.say(signed, {}, 'https://other.example');
  // What stands before the @ is user information in a URL; the host here is other.example.
  await webPage.say(signed, {}, 'https://web.carrier.example@other.example');
  await webPage.say(signed, {}, 'unknown');
  expect(callBack).not.toHaveBeenCalled();
  expect(webPage.script()).toBe(earlier);

  await webPage.say('getUserInfo');
  // The answer checks the origin once more as it runs, since the view may have moved to another
  // site by then.
  expect(webPage.script()).toContain('window.location.origin === "https://web.carrier.example" && ');
  await webPage.say(signed);
  expect(callBack).toHaveBeenCalledTimes(1);
});
