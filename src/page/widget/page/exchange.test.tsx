/*
 * Opens a small screen that loads on mounting, and checks that a rejected request and one that is
 * never answered end alike: the wait overlay goes and one toast appears.
 */
import {host, isWaiting, openScreen, wait} from '../../../../host/testing/openScreen';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {BaseCommPage} from './BaseCommPage';
import {load} from './exchange';

class ReqLimit extends service('test/limit', {}, ResultData) {}

class LimitPage extends BaseCommPage {
  componentDidMount() {
    super.componentDidMount();
    void load(this, new ReqLimit({}));
  }

  render() {
    return this.initCommView();
  }
}

/**
 * Jest lifts `jest.mock` above the class and lets its factory use outer names that begin with
 * `mock`. The class is looked up only when the route's component is asked for.
 */
const mockPage = () => LimitPage;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'LimitPage', component: () => mockPage()}],
}));

test('a load that brings nothing says so, and the overlay goes', async () => {
  host.faults.late = 5000;
  host.faults.network = 'rejects';
  await openScreen('LimitPage');
  expect(isWaiting()).toBe(true);
  await wait(5000);
  expect(isWaiting()).toBe(false);
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
});

test('a load that the host never answers ends like a lost one', async () => {
  // This promise never settles, so the load ends only through `LONGEST_MS`, the 120,000 ms waited
  // below.
  host.backEnd.reply('test/limit', () => new Promise(() => {}));
  await openScreen('LimitPage');
  await wait(120_000);
  expect(isWaiting()).toBe(false);
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
});
