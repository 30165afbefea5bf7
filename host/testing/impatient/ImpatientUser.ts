import {fireEvent} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import type {Surface} from '../../Surface';
import {idCards} from '../../backEnd/story/people';
import {isDrawnAs, topLayer, type TestElement} from '../layers';
import {goBack, host, isWaiting, run, tap, wait} from '../openScreen';
import {layOut, scroll} from '../scroll';
import {webPage} from '../webPage';
import type {Chance} from './Chance';

const PLAUSIBLE = [
  '1',
  '12.5',
  '30',
  '500',
  '200.00',
  '13812345678',
  '王建军',
  '苏E12345',
  idCards.王建军,
  '123456',
];
const ODD = [
  '',
  ' ',
  '0',
  '-1',
  '.',
  '1.234',
  '99999999999',
  '007',
  '1e9',
  '１２',
  '🚚',
  '<b>',
  '"',
  '长'.repeat(300),
];

/** Taps, types and leaves at random. Each `step` says what he did. */
export class ImpatientUser {
  constructor(
    private readonly chance: Chance,
    /** The button that he came for. */
    private readonly aim?: string,
  ) {}

  step = async (): Promise<string> => {
    const surface = host.surfaces.filter(({kind}) => kind !== 'toast' && kind !== 'loading').at(-1);
    if (surface) return this.answer(surface);
    if (isWaiting() && this.chance.happens(0.7)) return this.actions.wait();
    // Beside the page there is nothing but the way out.
    if (isWebPageShown() && this.chance.happens(0.6)) return (await this.actions.web())!;
    const action = this.chance.weigh({
      press: 50,
      insist: this.aim ? 25 : 0,
      heed: 20,
      type: 5,
      fill: 15,
      web: 20,
      scroll: 4,
      refresh: 2,
      back: isWaiting() ? 12 : 2,
      wait: 8,
    });
    return (await this.actions[action]()) ?? (await this.actions.press()) ?? (await this.actions.wait());
  };

  private answer = async (surface: Surface) => {
    const {answers = [], pictures = [], most = 1} = surface.content;
    if (surface.kind === 'album' && this.chance.happens(0.85)) {
      await surface.choose(1 + this.chance.below(Math.min(most, pictures.length)));
      return `choose photos`;
    }
    if (answers.length && this.chance.happens(0.85)) {
      const {label} = this.chance.pick(answers);
      await surface.press(label);
      return `press "${label}" on the host's ${surface}`;
    }
    await surface.answer(undefined);
    return `leave the host's ${surface}`;
  };

  /** How many messages he has seen when he last did as he was told. */
  private heeded = 0;

  private tap = async (button: TestElement) => {
    const name = `press ${nameOf(button)}`;
    const times = this.chance.weigh({1: 6, 2: 3, 3: 1});
    await tap(button);
    for (let more = Number(times) - 1; more > 0; more--) {
      await wait(this.chance.pick([0, 100, 350]));
      // By now it may have gone, and a tap would hit something else.
      if (!host.closed && topLayer().findAll(isButton).includes(button)) await tap(button);
    }
    // Now and then he does the next thing sooner than the first press can run.
    await wait(this.chance.pick([100, 400, 400]));
    return times === '1' ? name : `${name} ${times} times`;
  };

  /** Opens what is to be chosen from, and takes one. */
  private choose = async (row: TestElement) => {
    const before = topLayer().findAll(isButton);
    await run('choose', () => void fireEvent.press(row), 1000);
    for (let count = 0; isWaiting() && count < 20; count++) await wait(1000);
    const offered = topLayer()
      .findAll(isButton)
      .filter(button => !before.includes(button) && !LEAVING.test(nameOf(button)));
    if (!offered.length) return;
    // What else can be done there stands below the choices.
    const choice = this.chance.pick(offered.slice(0, Math.ceil(offered.length / 2)));
    await run('choose', () => void fireEvent.press(choice), 400);
  };

  /** What he may do; undefined where there is nothing to do it with. */
  private readonly actions = {
    press: async () => {
      const found = topLayer().findAll(isButton);
      // He came to get something done.
      const useful = found.filter(button => !LEAVING.test(nameOf(button)));
      const buttons = useful.length && this.chance.happens(0.95) ? useful : found;
      if (!buttons.length) return undefined;
      // What ends a form or a question stands at its end.
      return this.tap(this.chance.happens(0.4) ? buttons.at(-1)! : this.chance.pick(buttons));
    },

    insist: async () => {
      const button = topLayer()
        .findAll(isButton)
        .find(each => nameOf(each) === `"${this.aim}"`);
      // Something else is asked first, such as his password.
      return button ? this.tap(button) : this.actions.fill();
    },

    /** Does what the last message asked for: what it names, he presses. */
    heed: async () => {
      const message = host.toasts.at(-1);
      if (!message || host.toasts.length === this.heeded) return undefined;
      this.heeded = host.toasts.length;
      const thing = message.replace(/请|先|您|未|已|选择|输入|上传|填写|勾选|同意|必须/g, '');
      const likeness = (button: TestElement) => commonLength(nameOf(button), thing);
      const buttons = topLayer().findAll(isButton);
      const best = Math.max(...buttons.map(likeness));
      return best < 2 ? undefined : this.tap(buttons.find(button => likeness(button) === best)!);
    },

    type: async () => {
      const fields = topLayer().findAll(isField);
      if (!fields.length) return undefined;
      const field = this.chance.pick(fields);
      const text = this.chance
        .pick(this.chance.happens(0.75) ? PLAUSIBLE : ODD)
        .slice(0, field.props.maxLength);
      const name = `type "${text.slice(0, 20)}" into "${field.props.accessibilityLabel ?? field.props.placeholder}"`;
      await run(name, () => {
        fireEvent(field, 'focus');
        fireEvent.changeText(field, text);
      });
      await run(name, () => fireEvent(field, this.chance.pick(['blur', 'submitEditing'])));
      return name;
    },

    /** A whole form at once: else he would rarely get to its end. */
    fill: async () => {
      const fields = topLayer().findAll(isField);
      const places = topLayer().withWords('添加图片');
      if (!fields.length && !places.length && !topLayer().findAll(isUnticked).length) return undefined;
      await run('fill', () => {
        for (const field of fields)
          fireEvent.changeText(field, fitting(field).slice(0, field.props.maxLength));
      });
      await run('fill', () => fields.forEach(field => fireEvent(field, 'blur')));
      for (const place of places) {
        await run('photo', () => void fireEvent.press(place), 300);
        const album = host.surfaces.find(({kind}) => kind === 'album');
        await album?.choose(Math.min(2, album.content.most ?? 1));
      }
      for (const row of topLayer().findAll(isButton).filter(isOpenChoice).slice(0, 3)) await this.choose(row);
      for (const box of topLayer().findAll(isUnticked))
        await run('tick', () => void fireEvent.press(box), 300);
      // Often before the photos are up.
      await wait(this.chance.pick([0, 22_000]));
      const last = host.closed ? undefined : topLayer().findAll(isButton).at(-1);
      return `fill in the whole form, ${last ? await this.tap(last) : 'in vain'}`;
    },

    /** A web page of the platform within the screen. */
    web: async () => {
      if (!isWebPageShown()) return undefined;
      const word = this.chance.pick(WEB_WORDS);
      await run('web', () => webPage.say(word), 600);
      return `the web page says "${word}"`;
    },

    scroll: async () => {
      const lists = topLayer().findAll(
        element => isDrawnAs(element, 'RCTScrollView') && element.props.onEndReached,
      );
      if (!lists.length) return undefined;
      const list = this.chance.pick(lists);
      await run('scroll', () => {
        layOut(list);
        scroll(list, 'top');
      });
      await run('scroll', () => scroll(list, 'end'), 200);
      return 'scroll to the end';
    },

    refresh: async () => {
      const lists = topLayer().findAll(({type}) => type === RefreshControl);
      if (!lists.length) return undefined;
      // Not awaited: the answer comes only as time passes.
      await run('refresh', () => void this.chance.pick(lists).props.onRefresh?.());
      return 'pull to refresh';
    },

    back: async () => {
      await goBack();
      return 'go back';
    },

    wait: async () => {
      const time = this.chance.pick([100, 1000, 3000, 10_000, 25_000]);
      await wait(time);
      return `wait ${time} ms`;
    },
  };
}

const LEAVING = /^"(返回|modalBackdrop|关闭|取消|在线客服|客服)"$/;

/** The length of the longest words that both have. */
const commonLength = (first: string, second: string) => {
  let longest = 0;
  for (let start = 0; start < second.length; start++)
    while (first.includes(second.slice(start, start + longest + 1)) && start + longest < second.length)
      longest++;
  return longest;
};

const isWebPageShown = () => topLayer().findAll(({props}) => props.testID === 'webPage').length > 0;

const WEB_WORDS = ['signContract', 'signContract', 'goBack', 'waiverCarriage'];

const isOpenChoice = (button: TestElement) => /请选择/.test(nameOf(button));

const isUnticked = (element: TestElement) =>
  isButton(element) &&
  (element.props.accessibilityState?.checked === false ||
    element.findAll(part => isDrawnAs(part, 'Image') && /unchecked|unselect/.test(part.props.source?.uri))
      .length > 0);

const isField = (element: TestElement) => isDrawnAs(element, 'TextInput') && element.props.editable !== false;

const FITTING: [RegExp, string][] = [
  [/手机|电话|联系方式/, '13812345678'],
  [/姓名|收款人|持卡人/, '王建军'],
  [/身份证/, idCards.王建军],
  [/车牌/, '苏E12345'],
  [/银行卡|卡号/, '6228480402564890018'],
  [/原因|备注|说明|描述|地址/, '现场排队等待卸货，已与仓库联系确认'],
];

/** What one would type there. */
const fitting = ({props}: TestElement) => {
  const label = `${props.accessibilityLabel} ${props.placeholder}`;
  return FITTING.find(([words]) => words.test(label))?.[1] ?? '30';
};

const isButton = (element: TestElement) =>
  typeof element.type === 'string' &&
  Boolean(element.props.onClick ?? element.props.onPress) &&
  !element.props.accessibilityState?.disabled;

const nameOf = (button: TestElement): string => {
  const {accessibilityLabel, testID} = button.props;
  const words = button
    .findAll(element => isDrawnAs(element, 'Text'))
    .flatMap(({children}) => children.filter(child => typeof child === 'string'))
    .join(' ');
  const pictures = button.findAll(element => isDrawnAs(element, 'Image')).map(({props}) => props.source?.uri);
  return `"${(accessibilityLabel || words || testID || pictures.join(' ') || '?').slice(0, 40)}"`;
};
