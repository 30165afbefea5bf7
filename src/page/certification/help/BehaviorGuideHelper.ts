/*
 * Decides by rules from the service when a user is offered help. `start` loads the rules for one
 * scope and sets a repeating timer for each timed one, while `recordUpload` counts uploads by slot
 * and checks the counting ones. Both end in `help`, which calls `offer` and reports the event. The
 * owner must call `destroy` when done, or the timers go on.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, texts} from '../../../core/http/service';
import {load, quiet} from '../../widget/page/exchange';
import {CertificationEvent, licenceEvents} from './CertificationEvent';

/** When a user gets help offered. */
class AuthConfig {
  monitorScope = '';
  /** "1": after `ruleConfig` uploads, "2": after as many minutes. */
  moduleType = '';
  ruleConfig = '';
  /** "1": the customer service, "2": the guide. */
  interventionStrategy = '';
}

class ConfigListInfo extends ResultData {
  static nested = {configList: AuthConfig};
  configList: AuthConfig[] = [];
}

export class QueryDriverBehaviorRetentionConfig extends service(
  '/mms-app/member/queryDriverBehaviorRetentionConfig',
  texts('monitorScope', 'nodeType', 'status', 'monitorLevel', 'interventionStrategy'),
  ConfigListInfo,
) {}

/** The links that help the user. */
export interface HelpLinks {
  showCustomerService?: boolean;
  showOperationGuide?: boolean;
}

const MINUTE = 60_000;

/** Offers help to a user who uploads the same picture again and again, or stays on the screen for long. */
export class BehaviorGuideHelper {
  private readonly uploads = new Map<string, number>();
  private readonly timers: ReturnType<typeof setInterval>[] = [];
  private rules: AuthConfig[] = [];
  private isOver = false;

  constructor(
    private readonly scope: string,
    private readonly offer: (links: HelpLinks) => void,
  ) {}

  async start() {
    const config = await load(
      undefined,
      new QueryDriverBehaviorRetentionConfig({monitorScope: this.scope, nodeType: '1', status: '1'}),
      quiet,
    );
    // `destroy` may have run while the request was under way; timers set after it would never be
    // cleared.
    if (this.isOver || !config) return;
    this.rules = config.configList.filter(
      ({monitorScope, ruleConfig}) => String(monitorScope) === this.scope && Number(ruleConfig) > 0,
    );
    for (const rule of this.rules) {
      if (rule.moduleType !== '2') continue;
      const help = () => this.help(rule, licenceEvents.timeOut);
      // An interval, so the offer comes again: "3" gives 180000 ms, hence one every three minutes
      // until `destroy`.
      this.timers.push(setInterval(help, Number(rule.ruleConfig) * MINUTE));
    }
  }

  /** Counts an upload into that slot. */
  recordUpload(slot: string) {
    const count = (this.uploads.get(slot) ?? 0) + 1;
    this.uploads.set(slot, count);
    // The busiest slot decides. With a limit of 3, counts of 2 and 1 stay below it, and a third
    // upload into the first slot offers help. From then on an upload into any slot offers it
    // again.
    const most = Math.max(...this.uploads.values());
    for (const rule of this.rules) {
      if (rule.moduleType === '1' && most >= Number(rule.ruleConfig)) this.help(rule, licenceEvents.uploads);
    }
  }

  destroy() {
    this.isOver = true;
    this.timers.forEach(clearInterval);
  }

  private help({interventionStrategy, ruleConfig}: AuthConfig, event: 6 | 7) {
    // Any other strategy stops here, so it is neither offered nor reported.
    if (!['1', '2'].includes(interventionStrategy)) return;
    this.offer(interventionStrategy === '1' ? {showCustomerService: true} : {showOperationGuide: true});
    CertificationEvent.onEvent21088(this.scope, event, ruleConfig);
  }
}
