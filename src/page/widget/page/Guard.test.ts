/*
 * Checks to which rows and forms a guard hands on the rest of an earlier success. Guards outlive a
 * test, so each test takes its own key.
 */
import {Guard} from './Guard';
import {dateRows, dateScreen, nextMoment} from './rowAge';

test('a row begins anew after a success on the screen of its details, which has the same key', () => {
  const row = {id: '1'};
  dateRows([row], nextMoment());
  const details: {self?: object} = {};
  // A cycle makes `JSON.stringify` throw, so comparing the row with this screen would fail the
  // test.
  details.self = details;
  Guard.of('claim 1').keepRest(details, {steps: [], form: {}});
  expect(Guard.of('claim 1').restFor(row)).toBeUndefined();
});

test('a form that was opened before a success has only the rest left to do', () => {
  class Form {
    constructor() {
      dateScreen(this);
    }
  }
  const [sent, reopened] = [new Form(), new Form()];
  const rest = {steps: ['outcome'], form: {}};
  Guard.of('receive 1').keepRest(sent, rest);
  // `sent` finds its own rest, `reopened` matches by age and class, and the third form is dated
  // after the success.
  const rests = [sent, reopened, new Form()].map(form => Guard.of('receive 1').restFor(form));
  expect(rests).toEqual([rest, rest, undefined]);
});
