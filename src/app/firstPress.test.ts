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
  const yes = ['确定', '确认', '我已充分理解并同意', '我知道了'].find(
    words => topLayer().withWords(words).length,
  );
  return topModal() && yes ? press(yes) : wait(1000);
};

/** How many forms gave a service a field, by "path field". */
const senders: Record<string, number> = {};
const countFields = () => {
  const sent = host.requests.flatMap(({path, body}) => {
    const fields = Object.entries(body ?? {}).filter(([, value]) => String(value ?? '') !== '');
    return fields.length ? fields.map(([field]) => `${path} ${field}`) : path;
  });
  for (const each of new Set(sent)) senders[each] = (senders[each] ?? 0) + 1;
};

/** From these the user goes on to pay, and the order is sent from there. */
const leadsToPayment = (name: string) => name.endsWith('PickingTMSPage');

const forms = Object.entries(preparations).filter(([name]) => !leadsToPayment(name));
let sentForms = 0;

test.each(forms)(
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
    countFields();
    sentForms += 1;
  },
);

// A line that goes, or a smaller number, is what a service no longer gets. If that is meant, or a form is new:
// npm test -- firstPress -u
test('each service gets each field from as many forms as before', () => {
  if (sentForms < forms.length) throw new Error('Not all forms were sent: see above');
  expect(senders).toMatchSnapshot();
});
