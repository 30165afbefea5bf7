import type {ReactNode} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {BottomButton} from '../../widget/BottomButton';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {FormScroll} from '../../widget/form/FormScroll';
import {Empty} from '../../widget/list/Empty';
import {tryAgain} from '../../widget/page/askAgain';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {type ExchangeOptions, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {whenBack} from '../../widget/page/whenBack';
import {Run, type Step} from '../../widget/page/Run';
import {ReqIntelligentAudit2CacheClear} from '../licence/licenceRequests';
import {PaperCopy} from '../licence/PaperCopy';
import {STORED_SHOWN} from '../licence/StoredPapers';
import {ReqVehicleDetails, VehicleDetailsBean} from '../records/ReqVehicleDetails';
import {
  emissionStandards,
  getEmissionStandardDisplayText,
  mapEmissionStandardFromDetails,
} from './emissionStandard';
import {isTrailerTruck, type Paper, type Vehicle} from './papers';
import {CarItemCertificateView, CarItemCheckView, CarItemSelectView} from './rows';

const TOLD: ExchangeOptions = {refused: 'toast'};

export type VehicleStep = Step<Vehicle, VehicleForm>;

/**
 * A vehicle is added or certified: a few questions, and the papers that their answers call for. Each paper has a screen of
 * its own, which saves it on the back end; this form only loads what is there by now, and sends the whole.
 */
export abstract class VehicleForm extends BaseCommPage {
  protected title = '添加车辆';
  /** While the vehicle is being sent, its papers can't be taken back. */
  protected key = 'vehicle';
  protected incomplete = '请先完善车辆信息';
  /** Under this name the host counts what is done here. */
  protected pageId?: string;
  /** The answers that the back end learns only in the end. */
  protected abstract readonly answers: (keyof Vehicle)[];
  protected abstract readonly papers: Paper[];
  protected abstract readonly save: VehicleStep[];

  /** The answers that hold as long as the back end has none. */
  protected readonly unanswered: Partial<Vehicle> = {backup1: '0', backup2: '0'};
  /** If the back end leaves these fields empty, the form keeps its own values. */
  protected readonly kept: (keyof Vehicle)[] = [];

  /**
   * Absent until it has been loaded: without it nothing can be said of its papers. No state, since a press may come before
   * React has drawn the last answer.
   */
  protected vehicle?: Vehicle;
  /** Whether the vehicle could not be loaded so far. */
  private isMissing = false;
  protected readonly copy = new PaperCopy();

  componentDidMount() {
    super.componentDidMount();
    let options: ExchangeOptions = TOLD;
    const attempt = async () => {
      if (!this.copy.isLoaded()) await this.reload(options);
      options = quiet;
      return this.copy.isLoaded();
    };
    this.whenLeft(tryAgain(attempt));
    const refresh = () => this.copy.isLeftBehind() && void this.reload(quiet);
    this.whenLeft(whenBack(this.props.navigation, refresh));
  }

  /** What the back end has of the vehicle. */
  protected async query(options: ExchangeOptions): Promise<Vehicle | undefined> {
    const vehicle = await this.copy.query(undefined, new ReqVehicleDetails(), options);
    if (!vehicle) return undefined;
    const open = Object.entries(this.unanswered).filter(([name]) => !vehicle[name as keyof Vehicle]);
    const emissionStandard = mapEmissionStandardFromDetails(vehicle) ?? '';
    return {...vehicle, ...Object.fromEntries(open), emissionStandard};
  }

  protected queryFirst(options: ExchangeOptions) {
    return this.query(options);
  }

  private setVehicle(vehicle: Vehicle) {
    this.vehicle = vehicle;
    this.forceUpdate();
    if (this.isComplete(vehicle)) this.count('tjsc');
  }

  protected answer = (change: Partial<Vehicle>) => {
    if (this.vehicle) this.setVehicle({...this.vehicle, ...change});
  };

  reload = async (options = TOLD) => {
    const ask = () => (this.copy.isLoaded() ? this.query(options) : this.queryFirst(options));
    const stored = await this.copy.load(ask);
    if (!this.isUIWorking()) return;
    this.isMissing = !stored;
    if (stored) this.setVehicle(this.vehicle ? this.withAnswersOf(this.vehicle, stored) : stored);
    else this.forceUpdate();
  };

  private papersChanged = () => {
    this.copy.outdate();
    void this.reload();
  };

  private withAnswersOf(vehicle: Vehicle, stored: Vehicle): Vehicle {
    const kept = vehicle.vehicleId === stored.vehicleId ? this.kept.filter(name => !stored[name]) : [];
    const names = [...this.answers, ...kept];
    return {...stored, ...Object.fromEntries(names.map(name => [name, vehicle[name]]))};
  }

  protected count(element: string) {
    const {pageId} = this;
    if (pageId) onEvent({pageId, tableId: `${pageId}_${element}`});
  }

  // ---- Papers ----

  private shownPapers(vehicle: Vehicle) {
    return this.papers.filter(({isShown}) => isShown?.(vehicle) ?? true);
  }

  private isComplete(vehicle: Vehicle) {
    return this.shownPapers(vehicle).every(({isDone, isOptional}) => isOptional || isDone(vehicle));
  }

  private isOpen({after = ({triverPermitUrl}) => Boolean(triverPermitUrl)}: Paper, vehicle: Vehicle) {
    return after(vehicle);
  }

  private openPaper(paper: Paper, vehicle: Vehicle) {
    if (!this.isOpen(paper, vehicle)) {
      this._showMsgDialog(paper.locked ?? '请先上传确认行驶证证件信息');
      return;
    }
    if (paper.event) this.count(paper.event);
    const data = paper.data(vehicle, paper.isDone(vehicle) ? 1 : 0);
    openPage(paper.page, data, {callBack: this.papersChanged});
  }

  // ---- Questions ----

  /** Another kind of vehicle needs other papers: all are taken back once the user agrees. */
  protected begin(question: {msg: string; ok: string}, change: Partial<Vehicle>) {
    const {vehicleId = ''} = this.vehicle ?? {};
    const agreed: VehicleStep = run => run.ask({...question, cancel: '取消'});
    const cleared: VehicleStep = async run => {
      const reply = await run.send(new ReqIntelligentAudit2CacheClear({vehicleId}));
      if (!reply) {
        // The papers may have been taken back all the same.
        this.papersChanged();
        return false;
      }
      if (!reply.isSuccess()) return run.refuse(reply.getMsg() ?? '');
      const vehicle = Object.assign(new VehicleDetailsBean(), {vehicleId}, change);
      // Answers to earlier queries are out of date.
      this.copy.empty();
      // The back end may know no vehicle before there is a paper.
      const stored = await this.copy.load(() => this.query(TOLD));
      if (this.isUIWorking())
        this.setVehicle(stored?.vehicleId ? this.withAnswersOf(vehicle, stored) : vehicle);
      return true;
    };
    void Run.start(this as VehicleForm, this.key, [agreed, cleared]);
  }

  protected mayChangeType() {
    return true;
  }

  private changeType = (isTruck: boolean) => {
    this.count(isTruck ? 'cllx_pthc' : 'cllx_bgc');
    this.begin(
      {msg: '更换车辆类型后需要重新上传所有证件，是否继续操作？', ok: '确认更换'},
      {
        vehicleFlag: isTruck ? '1' : '2',
        backup2: isTruck ? '1' : '',
        isRefrigeratedTruck: this.vehicle?.isRefrigeratedTruck,
      },
    );
  };

  private chooseStandard = async () => {
    this.count('pfbz');
    const emissionStandard = await this.askView<string>(give => (
      <ChoiceSheet
        chosen={this.vehicle?.emissionStandard}
        options={emissionStandards}
        title="请选择排放标准"
        onChoose={give}
        onClose={give}
      />
    ));
    if (emissionStandard) this.answer({emissionStandard});
  };

  /** Above the type of the vehicle. */
  protected renderHead(_vehicle: Vehicle): ReactNode {
    return null;
  }

  /** Between the questions for all and the papers. */
  protected renderQuestions(vehicle: Vehicle): ReactNode {
    if (!isTrailerTruck(vehicle)) {
      return (
        <CarItemCheckView
          isFirst={vehicle.backup2 === '1'}
          title="总质量是否大于4.5吨"
          onChange={isHeavy => this.answer({backup2: isHeavy ? '1' : '0'})}
        />
      );
    }
    return (
      <CarItemCheckView
        isFirst={vehicle.backup1 === '1'}
        title="是否为临时/超牌车辆"
        onChange={isTemporary => {
          this.count(isTemporary ? 'sfwlp_s' : 'sfwlp_f');
          this.answer({backup1: isTemporary ? '1' : '0'});
        }}
      />
    );
  }

  /** A paper that was corrected must not go out as it was before, nor count as missing. */
  private complete: VehicleStep = async run => {
    if (!this.copy.isCurrent()) {
      await this.reload();
      if (!this.copy.isCurrent()) return run.refuse('车辆信息加载失败，请重试');
      Object.assign(run.form, this.vehicle);
    }
    const pressed = JSON.stringify(this.vehicle);
    const isUnchanged = () => JSON.stringify(this.vehicle) === pressed && this.copy.isCurrent();
    run.beforeSending(
      async () =>
        // The user may be on the screen of a paper, about to replace it.
        (await run.untilShown()) && (isUnchanged() || run.refuseChanged('车辆信息已更改，请核对后再提交')),
    );
    if (this.isComplete(run.form)) return true;
    if (!run.form.vehicleId) {
      // The service may have been too busy to show the vehicle when the form opened.
      const stored = await this.copy.load(() => this.query(quiet));
      if (stored?.vehicleId && this.isUIWorking()) {
        this.setVehicle(stored);
        return run.refuse(STORED_SHOWN);
      }
    }
    return run.refuse(this.incomplete);
  };

  submit = () => {
    const {vehicle} = this;
    const steps = [this.complete, ...this.save];
    if (vehicle) void Run.start(this as VehicleForm, this.key, steps, {...vehicle});
    else void this.reload();
  };

  render() {
    const {vehicle, isMissing} = this;
    const isReady = vehicle ? this.isComplete(vehicle) : isMissing;
    return (
      <PageFrame
        bottom={
          <BottomButton
            action={vehicle ? 'send' : 'load'}
            greyed={!isReady}
            text={LanguageType.getTxt('提交上传')}
            onPress={this.submit}
          />
        }
        clickRight={Method.openServerPopWindow}
        page={this}
        pageId={this.pageId}
        rightText="客服"
        title={this.title}
      >
        <FormScroll>
          {isMissing && !vehicle && <Empty title="车辆信息加载失败，点击“提交上传”重新加载" />}
          {vehicle && (
            <>
              {this.renderHead(vehicle)}
              <CarItemCheckView
                edit={this.mayChangeType()}
                isFirst={!isTrailerTruck(vehicle)}
                options={['普通货车', '半挂车']}
                title="车辆类型"
                onChange={this.changeType}
              />
              <CarItemSelectView
                title="排放标准（非必填）"
                value={getEmissionStandardDisplayText(vehicle.emissionStandard)}
                onClick={this.chooseStandard}
              />
              {this.renderQuestions(vehicle)}
              {this.shownPapers(vehicle).map(paper => (
                <CarItemCertificateView
                  key={paper.title}
                  hint={
                    paper.title.endsWith('行驶证') && !vehicle.triverPermitUrl && this.isOpen(paper, vehicle)
                      ? '请先完成行驶证上传，解锁其他证件上传功能'
                      : undefined
                  }
                  isDone={paper.isDone(vehicle)}
                  isLocked={!this.isOpen(paper, vehicle)}
                  isOptional={paper.isOptional}
                  title={paper.title}
                  onClick={() => this.openPaper(paper, vehicle)}
                />
              ))}
            </>
          )}
        </FormScroll>
      </PageFrame>
    );
  }
}
