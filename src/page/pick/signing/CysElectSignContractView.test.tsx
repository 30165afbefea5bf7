/*
 * Checks how an enterprise that opens the pick form is brought to sign its transport contract. The
 * state reply decides whether the dialog comes up, and the sign reply decides whether the way on
 * is a text message or a web page. Most tests start from a shared opening step with an unsigned
 * contract, then press or type and compare the one number that was sent.
 */
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const STATE = 'oms-app/bigCarrier/contract/queryCheckBigCarrierSignContract';
const SIGN = 'oms-app/bigCarrier/contract/bigCarrierSignContract';

/**
 * The state given by a test is spread last, so it adds to the unsigned state or overrides it.
 * Going back comes before the title is looked up, so the dialog has to outlast that.
 */
const openUnsigned = async (state: object) => {
  host.login = users.enterprise;
  host.backEnd.reply(STATE, {underWayContractSignState: '0', ...state});
  // An empty address stands for signing by text message; a test that wants the web page replaces
  // this reply before it presses the button.
  host.backEnd.reply(SIGN, {redirectUrl: ''});
  await openScreen('OrderCysPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});
  await goBack();
  screen.getByText('签署运输业务合同');
};

const named = {signUserMobile: '13805176642', signUserName: '钱志远'};
const userList = [{userRealName: '钱志远', mobile: '13805176642'}];

// Each row gives the state, the buttons pressed before the start, and the number expected. Where
// somebody was named before, the dialog has no start button until the request is begun anew. A
// null list of people has to work like an empty one.
test.each([
  ['himself, as long as he names nobody', {customerSignState: '0'}, [], users.enterprise.mobile],
  ['who was named before', {customerSignState: '0', ...named}, ['重新发起'], '13805176642'],
  ['himself among his people', {customerSignState: '1', userList}, [], users.enterprise.mobile],
  ['one of his people', {customerSignState: '1', userList}, ['钱志远 13805176642'], '13805176642'],
  ['himself, if nobody else is there', {customerSignState: '1', userList: null}, [], users.enterprise.mobile],
])('an enterprise has its contract signed first: by %s', async (_who, state, presses, carrierMobile) => {
  await openUnsigned(state);
  for (const each of presses) await press(each);
  await press('发起签署');
  expect(host.sent(SIGN)).toEqual([{carrierMobile}]);
  screen.getByText('发起签署成功，短信链接已发送到该手机号');
  await press('确定');
  expect(pages()).toEqual(['UnknownPage']);
});

test('the number of the signer can be typed, and not left out', async () => {
  await openUnsigned({customerSignState: '0'});
  await type('填写签署手机号', '13900001111');
  // Clearing the field must leave no number at all, not bring back the user's own, which was there
  // before he typed.
  await type('填写签署手机号', '');
  await press('发起签署');
  expect(host.toasts).toEqual(['请输入手机号']);
  await type('填写签署手机号', '13900001112');
  await press('发起签署');
  expect(host.sent(SIGN)).toEqual([{carrierMobile: '13900001112'}]);
});

test('a contract that only ends soon is not signed anew', async () => {
  host.login = users.enterprise;
  host.backEnd.reply(STATE, {underWayContractSignState: '2'});
  await openScreen('OrderCysPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});
  expect(screen.queryByText('签署运输业务合同')).toBeNull();
});

test('a user who signs on the web goes on with the form', async () => {
  await openUnsigned({customerSignState: '1'});
  // The address ends in "token=", since the token is appended directly to it.
  host.backEnd.reply(SIGN, {redirectUrl: 'https://sign.example/contract?token='});
  await press('发起签署');
  expect(host.called('Common.openX5WebViewNoTitle')).toEqual([
    [{url: 'https://sign.example/contract?token=e5b81f60c2d94a7f9b03&originFrom=app_android'}],
  ]);
  // The dialog is gone, while the form stays open beneath the web page.
  expect(screen.queryByText('签署运输业务合同')).toBeNull();
});

test('an enterprise without network at first is asked for its signature once it is back', async () => {
  host.login = users.enterprise;
  host.faults.network = 'down';
  await openScreen('OrderCysPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});
  // The reply is in place before the network returns, so that the next attempt finds it.
  host.backEnd.reply(STATE, {underWayContractSignState: '0'});
  host.faults.network = 'up';
  // Leaves time for the question to be asked again by itself; nothing is pressed here.
  await wait(2500);
  screen.getByText('签署运输业务合同');
});
