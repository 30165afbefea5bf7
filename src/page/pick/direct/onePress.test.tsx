/*
 * Fills in the pick form in six ways, each at two network delays, and checks that one press of the
 * pick button sends exactly one request. A table row holds a title, the last part of the expected
 * service path and a function that fills in the form and stops at or soon after its last input.
 * The shared test then presses, signs if a contract page shows, and counts the requests. Special
 * replies and logins are set before the form opens, so that its first queries meet them.
 */
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  typeKeys,
  wait,
} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

/**
 * A user who is in a hurry and changes nothing after his press takes the order with that one press, however slow the
 * network.
 */

const VEHICLES = 'oms-app/carrier/common/queryVehicleNew';

describe.each([350, 1500])('with a network that takes %s ms for each answer', late => {
  const open = async (page: string, kind: SourceKind) => {
    // Set before the screen opens, so that its first requests are slow as well.
    host.faults.late = late;
    await openScreen(page, {data: JSON.stringify(sampleSource(kind)), scene: 1}, () => {});
    // Five delays leave room for requests that follow one another: 1750 ms at 350, 7500 ms at
    // 1500.
    await wait(5 * late);
  };
  const choose = async (row: string, choice: string) => {
    await press(row);
    // The list has to arrive before a row in it can be pressed. Nothing waits after the choice
    // itself, which is the point of these cases.
    await wait(3 * late);
    await press(choice);
  };

  const openAndChooseVehicle = async (kind: SourceKind) => {
    await open('OrderCyrPickingPage', kind);
    await choose('选择我的车辆', '豫N58206');
  };

  const table: [string, string, () => Promise<void>][] = [
    ['right after his choice of a vehicle', 'carrierOrderDelist', () => openAndChooseVehicle('perTon')],
    [
      'right after his choice of a vehicle that burns gas, where the order pays other vehicles a part as oil',
      'carrierOrderDelist',
      async () => {
        const order = {sdOilCardFlag: '2', sdOilCardRatio: '20', sdGasCardRatio: '0'};
        host.backEnd.reply('oms-app/carrier/common/queryOrderConfig', order);
        // The copies differ only in fuelType, and the vehicles in the story stay as they were.
        const vehicles = host.backEnd.story.vehicles.map(vehicle => ({...vehicle, fuelType: '1'}));
        host.backEnd.reply(VEHICLES, {rootArray1: vehicles, rootArray2: []});
        await openAndChooseVehicle('perTon');
        // getByText throws if the ratio is missing, so this case proves that the oil share was on
        // show before the press.
        screen.getByText('20%');
      },
    ],
    [
      'before his only vehicle shows',
      'carrierOrderDelist',
      async () => {
        const [only] = host.backEnd.story.vehicles;
        host.backEnd.reply(VEHICLES, {rootArray1: [only], rootArray2: []});
        // This case does without open, whose five delays would let the vehicle show. It waits for
        // one delay only.
        host.faults.late = late;
        const data = JSON.stringify(sampleSource('perTon'));
        await openScreen('OrderCyrPickingPage', {data, scene: 1}, () => {});
        await wait(late);
      },
    ],
    [
      'right after typing the quantity, on which the platform’s fee depends',
      'carrierHugeOrderDelist',
      async () => {
        host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
        await openAndChooseVehicle('batch');
        await wait(late);
        // The same text stands at several places, so each is pressed by its index.
        for (const place of screen.getAllByText('我已阅读').keys()) await press('我已阅读', place);
        await typeKeys('预计承载吨位(吨)', '32');
      },
    ],
    [
      'as a vehicle owner, right after his choice of a driver',
      'bossCarrierOrderDelist',
      async () => {
        host.login = users.boss;
        await open('OrderBossPickingPage', 'perTon');
        await press('我已阅读');
        await choose('选择司机', '李志明');
      },
    ],
    [
      'as an enterprise, right after its choice of a driver',
      'bigCarrierOrderDelist',
      async () => {
        host.login = users.enterprise;
        await open('OrderCysPickingPage', 'perTon');
        await press('我已阅读');
        await choose('选择司机', '李志明');
      },
    ],
  ];

  test.each(table)('%s', async (_when, service, fillIn) => {
    await fillIn();
    while (isWaiting()) await wait(100);
    await press('确认抢单');
    await wait(50 * late);
    // Not each way leads to a contract, and only this page can be told of a signature.
    if (pages().at(-1) === 'OrderPickSignContractPage') await webPage.say('signContract');
    await wait(10 * late);
    // The slash makes the whole last part of the path count. A lost press gives 0 and a doubled
    // one 2, and both fail.
    expect(host.requests.filter(({path}) => path.endsWith(`/${service}`))).toHaveLength(1);
  });
});
