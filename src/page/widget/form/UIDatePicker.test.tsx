/*
 * Runs the date wheels in three settings: the bare picker, the row with an earliest limit, and the
 * form row `TimeRow`. Each test fills `mockPicker` or `mockRow` where its page needs them, opens
 * that page by name and reads the wheels through their accessibility values. The expected times
 * count on a present of 12 June 2025, 8:30.
 */
import {fireEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {goBack, host, openScreen, press, pressQuickly, screen} from '../../../../host/testing/openScreen';
import {dateFormat} from '../../../core/utils/DateUtils';
import {TimeRow} from './TimeRow';
import {UIDatePicker, type UIDatePickerProps} from './UIDatePicker';
import {UIDatePickerItemView, type UIDatePickerItemViewProps} from './UIDatePickerItemView';

/**
 * Set these before the screen opens, since the pages read them while rendering.
 */
let mockPicker: UIDatePickerProps;
let mockRow: UIDatePickerItemViewProps;

const mockPages = {
  DatePage: () => {
    const [isOpen, setOpen] = useState(false);
    const [date, setDate] = useState<Date>();
    return (
      <>
        <Text onPress={() => setOpen(true)}>有效期</Text>
        <Text>{date && dateFormat(date, 'yyyy-MM-dd HH:mm:ss')}</Text>
        {isOpen && (
          <UIDatePicker {...mockPicker} onHideEvent={() => setOpen(false)} onSelectEvent={setDate} />
        )}
      </>
    );
  },
  RowPage: () => {
    const [, setChosen] = useState<Date>();
    // Each choice is a new `Date`, so setting it draws the page again. A row that took every new
    // `defaultTime` object for a new time would report without end.
    const onSelect = (date: Date) => {
      mockRow.onSelect?.(date);
      setChosen(date);
    };
    return <UIDatePickerItemView title="报价有效期" {...mockRow} onSelect={onSelect} />;
  },
  // The first row keeps its choice, and the last line shows the stored text, seconds included. The
  // second row drops its choice and only serves as another one to open.
  TimePage: () => {
    const [time, setTime] = useState('');
    return (
      <>
        <TimeRow isPast label="事故时间" shownAs="YYYY-MM-DD HH:mm" value={time} onChange={setTime} />
        <TimeRow label="报案时间" onChange={() => {}} />
        <Text>{`发送${time}`}</Text>
      </>
    );
  },
};

jest.mock('../../../app/RouteTable', () => ({
  // The mock is hoisted above `mockPages`, which has no value yet while the imports run. The
  // getter looks it up only when the table is read.
  get RouteTable() {
    return Object.entries(mockPages).map(([name, Page]) => ({title: name, name, component: () => Page}));
  },
}));

/** Where the wheels stand, for a screen reader. */
const wheels = () =>
  screen
    .getAllByRole('adjustable', {includeHiddenElements: true})
    .map(({props}) => props.accessibilityValue.text)
    .join(' ');

describe('UIDatePicker', () => {
  test('the day follows the month', async () => {
    // 31 January becomes 29 February, as 2028 is a leap year. In this mode the time of day is
    // dropped: 10:20:30 ends as 00:00:00.
    mockPicker = {mode: 'date', defaultTime: new Date('2025-01-31T10:20:30')};
    await openScreen('DatePage');
    await press('有效期');
    await press('2028年');
    await press('2月');
    expect(wheels()).toBe('2028年 2月 29日');
    await press('确定');
    screen.getByText('2028-02-29 00:00:00');
    expect(screen.queryByText('确定')).toBeNull();
  });

  test('a wheel that still turns gives what it shows, but nothing outside the bounds', async () => {
    mockPicker = {maxDate: new Date()};
    await openScreen('DatePage');
    // Day 1 stands at offset 0, so day 7 is at 6 * 44 = 264. No end of the movement is sent, so
    // the wheel still counts as turning when the user confirms.
    const turnDayTo = (day: number) =>
      fireEvent.scroll(screen.getByText('12日', {includeHiddenElements: true}), {
        nativeEvent: {contentOffset: {y: (day - 1) * 44}},
      });

    await press('有效期');
    turnDayTo(7);
    await press('确定');
    screen.getByText('2025-06-07 08:30:00');

    await press('有效期');
    // The 25th lies after `maxDate`, so the answer is the 12th.
    turnDayTo(25);
    await press('确定');
    screen.getByText('2025-06-12 08:30:00');
  });

  test('the back key leaves the date as it was', async () => {
    // An invalid date opens the wheels at the present time.
    mockPicker = {defaultTime: new Date(Number.NaN)};
    await openScreen('DatePage');
    await press('有效期');
    expect(wheels()).toBe('2025年 6月 12日 8时 30分');
    await press('2077年');
    await goBack();
    expect(screen.queryByText(/2077/)).toBeNull();
    await press('有效期');
    await press('取消');
    expect(screen.queryByText('确定')).toBeNull();
  });
});

describe('UIDatePickerItemView', () => {
  // Source 0 goes on to the next whole hour, even from 10:00 sharp. Without a source the steps are
  // five minutes: 10:07 gives 10:10 and 10:56 gives 11:00. The edges differ, as 10:00 moves on to
  // 10:05 while 10:55 stays.
  test.each([
    ['10:00', 0, '11:00'],
    ['10:20', 0, '11:00'],
    ['10:00', undefined, '10:05'],
    ['10:07', undefined, '10:10'],
    ['10:55', undefined, '10:55'],
    ['10:56', undefined, '11:00'],
  ])('from %s on with source %s, the first time is %s', async (minimum, source, first) => {
    const onSelect = jest.fn();
    mockRow = {minDate: new Date(`2025-06-13T${minimum}:00`), source, onSelect};
    await openScreen('RowPage');
    await press('请选择时间');
    // The 12th is before `minDate`, so this press must not change the result.
    await press('12日');
    await press('确定');
    screen.getByText(`2025-06-13 ${first}:00`);
    expect(onSelect.mock.calls).toEqual([[new Date(`2025-06-13T${first}:00`)]]);
  });

  test('a given time is shown and reported once, though the owner makes a new one on each render', async () => {
    const onSelect = jest.fn();
    mockRow = {
      onSelect,
      // Spreading `mockRow` runs this getter on each render, which yields an equal time in a new
      // object.
      get defaultTime() {
        return new Date('2025-06-20T00:00:00');
      },
      dataFormat: 'yyyy-MM-dd 23:59:59',
    };
    await openScreen('RowPage');
    await press('2025-06-20 23:59:59');
    await press('21日');
    await press('确定');
    screen.getByText('2025-06-21 23:59:59');
    // One call for the given time and one for the choice; the renders between add none.
    expect(onSelect).toHaveBeenCalledTimes(2);
  });

  test('a locked row only tells of the tap', async () => {
    const onClick = jest.fn();
    mockRow = {enable: false, onClick, showSelectError: true};
    await openScreen('RowPage');
    await press('请选择');
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('确定')).toBeNull();
  });
});

test('TimeRow opens at the present time, which is the latest to choose, and after a choice at the chosen one', async () => {
  await openScreen('TimePage');
  await press('事故时间');
  expect(wheels()).toBe('2025年 6月 12日 8时 30分');
  // The 13th is later than the moment of opening, which `isPast` makes the limit, so the wheels
  // stay on the 12th.
  await press('13日');
  expect(wheels()).toBe('2025年 6月 12日 8时 30分');
  await press('11日');
  await press('确定');
  screen.getByText('2025-06-11 08:30');
  screen.getByText('发送2025-06-11 08:30:00');
  await press('事故时间');
  expect(wheels()).toBe('2025年 6月 11日 8时 30分');
});

test.each([
  [
    'another row',
    async () => {
      await pressQuickly('事故时间', '报案时间');
      await press('取消');
    },
  ],
  [
    'a screen that the host opens',
    async () => {
      await press('事故时间');
      await host.sendEvent({eventName: 'pageToJumpKey', page: 'DatePage'});
      expect(screen.queryByText('确定')).toBeNull();
      await goBack();
    },
  ],
])('a row opens its wheels again after %s has taken them away', async (_what, takeAway) => {
  // `TimeRow` draws its picker as long as `openedAt` is set, and only `onHideEvent` clears it. The
  // picker therefore has to report its end also when something else takes the wheels away.
  await openScreen('TimePage');
  await takeAway();
  await press('事故时间');
  await press('确定');
  screen.getByText('发送2025-06-12 08:30:00');
});
