/*
 * Drives the banner through the real picking screen: the test host pushes 'popup' messages, and
 * the pictures on the screen and the calls to the host show what came of them.
 */
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {host, openScreen, picture, pictures, press} from '../../../../host/testing/openScreen';

/**
 * The type is a number here, as text it must match too; `more` overrides single fields.
 */
const task = (name: string, more?: object) => ({
  taskType: 538,
  taskShow: true,
  taskValue: JSON.stringify([
    {bannerImgNm: `https://img.example/${name}`, bannerLink: 'https://www.example/'},
  ]),
  ...more,
});

test('a picture that the platform sends leads to its page, until it is taken back', async () => {
  await openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1});
  await host.push('popup', [task('hidden.png', {taskShow: false}), task('shown.png')]);
  // A list without a banner task leaves the shown picture alone.
  await host.push('popup', [task('other.png', {taskType: '12'})]);
  expect(pictures()).not.toContain('https://img.example/hidden.png');
  await press(picture('https://img.example/shown.png').parent!);
  expect(host.called('Common.openWebView')).toEqual([[{url: 'https://www.example/'}]]);

  await host.push('popup', []);
  expect(pictures()).not.toContain('https://img.example/shown.png');
});
