import {stringify} from 'lossless-json';
import {allReplies} from './replies';
import type {ELogin} from '../../src/core/host/OpenNativeModule';
import {Failure, type HostRequest, type Replies, type Reply, type ReplyData} from './reply';
import {Story} from './story/Story';

/** Answers service paths from sample replies, and keeps what the app changed until it is reset. */
export class BackEnd {
  private told?: Story;
  private replies?: Replies;
  /** The services that were asked, but have no sample reply. */
  unknown: string[] = [];

  constructor(private readonly signedIn?: () => ELogin | null) {}

  reset(): void {
    this.told = undefined;
    this.replies = undefined;
    this.unknown = [];
  }

  /** What the sample replies tell of. Made when first needed, so that its dates follow a test's clock. */
  get story(): Story {
    this.told ??= new Story(this.signedIn);
    return this.told;
  }

  /** Answers a path differently from now on. */
  reply(path: string, reply: Reply): void {
    this.sampleReplies()[plainPath(path)] = reply;
  }

  async answer(request: HostRequest): Promise<string> {
    const reply = this.sampleReplies()[request.path];
    if (reply === undefined) {
      this.unknown.push(request.path);
      return envelope(new Failure('404', `没有此接口的示例数据：${request.path}`));
    }
    return envelope(typeof reply === 'function' ? await reply(request.body ?? {}, request) : reply);
  }

  private sampleReplies(): Replies {
    this.replies ??= Object.fromEntries(
      allReplies.flatMap(feature =>
        Object.entries(feature(this.story)).map(([path, reply]) => [plainPath(path), reply]),
      ),
    );
    return this.replies;
  }
}

export const plainPath = (path: string): string => path.replace(/^\/+/, '').replace(/\/{2,}/g, '/');

// Big integers go out as bare numbers, as the real services send them.
const envelope = (reply: ReplyData): string => {
  if (reply instanceof Failure) return stringify({...reply}) as string;
  const data = Array.isArray(reply) ? reply : {resultCode: '0000', resultMsg: '', ...reply};
  return stringify({code: '200', msg: '', data}) as string;
};
