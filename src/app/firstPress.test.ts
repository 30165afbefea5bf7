import {users} from '../../host/backEnd/story/people';
import {samples} from '../../host/preview/screens';
import {fillIn, preparations} from '../../host/testing/impatient/preparations';
import {topLayer, topModal} from '../../host/testing/layers';
import {host, isWaiting, openScreen, press, screen, typeCode, wait} from '../../host/testing/openScreen';
import {webPage} from '../../host/testing/webPage';
import {Guard} from '../page/widget/page/Guard';

/** Agrees to whatever the press asks, but does not press the form's button again. */
const agree = async () => {
  while (isWaiting()) await wait(500);
  if (screen.queryByTestId('webPage')) return webPage.say('signContract');
  if (screen.queryByLabelText('第1位')) return typeCode('135790');
  const yes = ['确定', '确认', '我已充分理解并同意'].find(words => topLayer().withWords(words).length);
  return topModal() && yes ? press(yes) : wait(1000);
};

/** What the services got on the way: "path: field field", with the fields that were not empty. */
const sentFields = new Set<string>();
const noteFields = () => {
  for (const {path, body} of host.requests) {
    const fields = Object.entries(body ?? {}).filter(([, value]) => String(value ?? '') !== '');
    sentFields.add(`${path}: ${fields.map(([name]) => name).join(' ')}`);
  }
};

/** From these the user goes on to pay, and the order is sent from there. */
const leadsToPayment = (name: string) => name.endsWith('PickingTMSPage');

test.each(Object.entries(preparations).filter(([name]) => !leadsToPayment(name)))(
  'a user who has filled in %s and changes nothing more sends it with one press',
  async (name, preparation) => {
    const sent = jest.spyOn(Guard.prototype, 'whileSending');
    const {data, user = 'carrier'} = samples[name] ?? {};
    host.login = {...users[user]};
    await openScreen(name, data, () => {});
    await fillIn(preparation);
    host.faults.late = 300;
    await press(preparation.aim, 0);
    for (let answers = 0; !sent.mock.calls.length && answers < 5; answers++) await agree();
    if (!sent.mock.calls.length) throw new Error(`Nothing was sent. The user sees: ${topLayer()}`);
    // On to the outcome, which sends something, too.
    for (let answers = 0; answers < 12; answers++) await agree();
    // He has changed nothing since.
    expect(host.toasts).not.toContain('提交成功，之后修改的内容未提交');
    noteFields();
  },
);

// "-" is what a service no longer gets. If that is meant, or a form is new: npm test -- firstPress -u
test('on the way to the outcome each service gets all that it got before', () => {
  expect([...sentFields].sort().join('\n')).toMatchSnapshot();
});
