import type {ReactNode} from 'react';
import {Text} from 'react-native';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {finish} from '../../widget/page/finish';
import {Run, type Step} from '../../widget/page/Run';
import {allArrived} from '../../widget/picture/allArrived';
import type {PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {type CheckName, type CheckValues, ReqLicenseInputAccuracyCheck} from '../licence/licenceCheck';
import {listenersOf, sendPaper} from '../licence/sendPaper';
import {StoredPapers} from '../licence/StoredPapers';
import {ComCertificationMultipleImageView} from './ComCertificationMultipleImageView';
import {type Proof, toImageList} from './proofs';

interface ProofOptions {
  edit?: boolean;
  marked?: CheckName[];
  helpInWords?: boolean;
  /** Beside the help of the proof with that name. */
  links?: Partial<Record<CheckName, ReactNode>>;
}

interface StoredProofs<State> {
  images: Partial<Record<CheckName, string | string[] | null>>;
  /** The answers that the user can change. */
  answers?: Partial<State>;
  /** What else shows. */
  facts?: Partial<State>;
}

/** What the screens share on which the user proves that he may use a vehicle. */
export abstract class ProofPage<State extends object = object> extends BaseCommPage<State> {
  /** Pictures that other answers hide stay here: the user may come back to them. */
  images: Partial<Record<CheckName, string[]>> = {};
  private readonly groups = new Map<CheckName, PictureGroupHandle<string> | null>();
  /** All proofs that the user has seen. */
  private readonly seen = new Map<CheckName, Proof>();
  /** The pictures and answers that the user has changed: what the back end says of them late, leaves them alone. */
  private readonly touched = new Set<string>();
  protected readonly stored = new StoredPapers(
    this,
    () => this.loadStored(),
    stored => this.showStored(stored),
  );

  /** What the back end has. Undefined: it did not come, and the user knows. */
  protected abstract loadStored(): Promise<StoredProofs<State> | undefined>;

  componentDidMount() {
    super.componentDidMount();
    void this.stored.load();
  }

  private showStored({images, answers = {}, facts}: StoredProofs<State>) {
    const open = Object.entries(answers).filter(([name]) => !this.touched.has(name));
    const change = {...Object.fromEntries(open), ...facts} as State;
    const isNews =
      Object.values(images).some(value => toImageList(value).length > 0) ||
      Object.entries(change).some(([name, value]) => this.state[name as keyof State] !== value);
    this.setState(change);
    this.storeImages(images);
    return isNews;
  }

  /** The user has to see what is stored before he sends something in its place. */
  protected known: Step = () => this.stored.isSeen();

  /** The user's own answers. */
  protected answer(answers: Partial<State>) {
    Object.keys(answers).forEach(name => this.touched.add(name));
    this.setState(answers as State);
  }

  protected storeImages(stored: StoredProofs<State>['images']) {
    for (const [name, value] of Object.entries(stored) as [CheckName, string | undefined][]) {
      const list = toImageList(value);
      // Until the stored pictures came, the user could only add some.
      const own = this.touched.has(name) ? (this.images[name] ?? []) : [];
      if (list.length) this.images[name] = [...list, ...own];
    }
    this.forceUpdate();
  }

  protected renderProofs(list: Proof[], options: ProofOptions = {}) {
    const {edit = true, marked = [], helpInWords = false, links = {}} = options;
    list.forEach(proof => this.seen.set(proof.name, proof));
    // Proofs that other answers have hidden stay there, too: a picture may still be on its way to them.
    const shown = new Set(list.map(({name}) => name));
    const hidden = [...this.seen.values()].filter(({name}) => !shown.has(name));
    return [...list, ...hidden].map(({name, title, max, help}) => (
      <ComCertificationMultipleImageView
        key={name}
        edit={edit}
        helpInWords={helpInWords}
        isHidden={!shown.has(name)}
        imgs={this.images[name]}
        isMarked={marked.includes(name)}
        max={max}
        ref={group => {
          this.groups.set(name, group);
        }}
        title={title}
        onChange={images => {
          this.touched.add(name);
          this.images[name] = images;
          this.forceUpdate();
        }}
        onHelp={
          help
            ? () => void this.ask({title, views: <Text style={look.text}>{help}</Text>, ok: '我知道了'})
            : undefined
        }
      >
        {links[name]}
      </ComCertificationMultipleImageView>
    ));
  }

  /** Waits for the pictures that are on their way. */
  protected arrived(run: Run, list: Proof[]) {
    const groups = list.map(({name}) => this.groups.get(name));
    return allArrived(run, groups);
  }

  /** All of them have pictures. */
  protected complete(list: Proof[]): Step {
    return async run => {
      if (!(await this.arrived(run, list))) return false;
      const missing = list.find(({name}) => !this.images[name]?.length);
      return missing ? run.refuse(`${missing.title}不能为空`) : true;
    };
  }

  /** Has them checked and saved, with what the user has answered beside them. */
  protected submitProofs(list: Proof[], answers: CheckValues) {
    const saved: Step = async run => {
      const request = new ReqLicenseInputAccuracyCheck({
        type: '12',
        isNeedSave: '1',
        ...answers,
        ...this.joined(list),
      });
      const reply = await sendPaper(run, request);
      if (!reply) return false;
      if (!reply.isSuccess()) return run.refuse(reply.getMsg() ?? '');
      finish(this, {say: reply.getMsg(), ...listenersOf(this)});
      return true;
    };
    void Run.start(this as ProofPage, `proofs ${answers.vehicleId}`, [
      this.known,
      this.complete(list),
      saved,
    ]);
  }

  protected joined(list: Proof[]): CheckValues {
    return Object.fromEntries(list.map(({name}) => [name, (this.images[name] ?? []).join(',')]));
  }
}
