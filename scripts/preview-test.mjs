// Opens the built preview in Chromium: the list, one screen with a press, a part of a driver's road, and then every
// screen of the list.
import assert from 'node:assert/strict';
import {execSync} from 'node:child_process';
import {readFile} from 'node:fs/promises';
import {createServer} from 'node:http';
import path from 'node:path';
import {chromium} from 'playwright-core';

const TABS = 6;
const FOLDER = 'build/preview';
const types = {'.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css', '.svg': 'image/svg+xml'};

const server = createServer(async ({url}, response) => {
  const {pathname} = new URL(url, 'http://localhost');
  const file = pathname === '/' ? '/index.html' : decodeURIComponent(pathname);
  try {
    const content = await readFile(FOLDER + file);
    response.setHeader('Content-Type', types[path.extname(file)] ?? 'application/octet-stream');
    response.end(content);
  } catch {
    response.writeHead(404).end();
  }
});
await new Promise(resolve => server.listen(0, '127.0.0.1', resolve));
const home = `http://127.0.0.1:${server.address().port}/`;

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM || execSync('command -v chromium', {encoding: 'utf8'}).trim(),
});

/** Opens an address in a tab of its own, and fails when it stays blank or anything went wrong in it. */
async function visit(address, look) {
  const page = await browser.newPage();
  page.setDefaultTimeout(30_000);
  const errors = [];
  page.on('pageerror', error => errors.push(error.stack));
  try {
    await page.goto(new URL(address, home).href);
    // A screen may be nothing but a web page in a frame, whose text is its own.
    await page.waitForFunction(() => {
      const root = document.querySelector('#root');
      return root.innerText.trim() || root.querySelector('iframe') || document.querySelector('.host-home');
    });
    const result = await look?.(page);
    // The app reports its own errors to the host.
    const reports = await page.evaluate(() => globalThis.standInHost.reports);
    errors.push(...reports.filter(report => report.includes('"stack"')));
    assert.deepEqual(errors, []);
    return result;
  } catch (error) {
    throw new Error(`${address} failed.`, {cause: error});
  } finally {
    await page.close();
  }
}

const screens = await visit('/?list=1', page =>
  page.locator('details a').evaluateAll(links => links.map(link => link.getAttribute('href'))),
);
assert.ok(screens.length > 1, 'The list is empty.');

await visit('/?page=TestPage', async page => {
  await page.getByText('测试页面').waitFor();
  await page.getByPlaceholder('请输入农行TOKENID').fill('T1');
  await page.getByText('支付提交').click();
  // The host's own screen, in which the payment takes place.
  await page.getByText('完成支付').click();
  await page.getByText('code=0000').waitFor();
});

// What was picked in one screen can be shipped in the next.
await visit('/', async page => {
  await page.evaluate(() => (globalThis.standInHost.faults.late = 0));
  await page.getByText('去抢单').first().click();
  await page.getByText('选择我的车辆').click();
  await page.getByText('苏E7K931').click();
  await page.getByText('确认抢单').click();
  await page.frameLocator('iframe').getByText('同意并签署').click();
  await page.getByText('确认发货').last().click();
  await page.locator('.host-order').first().getByText('确认发货').click();
  await page.getByText('运单号 102506120831012').waitFor();
});

// A page that brings its own host has it to itself.
const page = await browser.newPage();
await page.addInitScript(() => {
  globalThis.asked = [];
  const operation = name => async () => void globalThis.asked.push(name);
  globalThis.OpenNativeModule = new Proxy({}, {get: (_, name) => operation(name)});
});
await page.goto(`${home}?page=TestPage&lang=ul`);
await page.getByPlaceholder('请输入农行TOKENID').fill('T1');
await page.getByText('支付提交').click();
await page.waitForFunction(() => globalThis.asked.includes('startPayBankABC'));
assert.ok(await page.evaluate(() => !globalThis.standInHost && !globalThis.asked.includes('putStringExtra')));

const waiting = [...screens];
await Promise.all(
  Array.from({length: TABS}, async () => {
    while (waiting.length) await visit(waiting.shift());
  }),
);

await browser.close();
server.close();
console.log(`The preview opened ${screens.length} screens.`);
