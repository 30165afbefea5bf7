import {createRef} from 'react';
import {StyleSheet} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {http} from '../../../core/http/http';
import {onEvent} from '../../../core/tracking/Tracking';
import {stillComplete} from '../../widget/form/firstSteps';
import {Draft} from '../../widget/form/Draft';
import {FormRow, FormTextBox, FormValue} from '../../widget/form/FormRow';
import type {FormHandle} from '../../widget/form/FormScroll';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {EBreachUserName} from '../EBreachUserName';
import type {BreachForm} from './BreachForm';
import {type ChosenReason, ChooseReasonModal, type ReasonGroup} from './ChooseReasonModal';

/** The forms are counted as one. */
export const PAGE_ID = 'wysqbjy';

export interface Application {
  config: EBreachUserName;
  form: BreachForm;
  /** The addresses of the photos. */
  fileIds: string;
}

export type ApplyStep<Page extends BreachFormPage = BreachFormPage> = Step<Application, Page>;

/** What the two forms for an application have in common: its reason, its proofs, and that it goes out once. */
export abstract class BreachFormPage extends BaseCommPage<{config?: EBreachUserName}> {
  state: {config?: EBreachUserName} = {};
  abstract readonly orderId: string;

  protected readonly draft = new Draft<BreachForm>(this, {});
  protected readonly form = createRef<FormHandle>();
  private readonly photos = createRef<PictureGroupHandle<string>>();

  componentDidMount() {
    super.componentDidMount();
    void this.loadBreachConfig();
  }

  protected abstract askConfig(): {request: () => Promise<BaseResponse<EBreachUserName>>};
  /** What the form begins with. */
  protected abstract begin(config: EBreachUserName): BreachForm;

  private async loadBreachConfig() {
    const config = await load(this, this.askConfig());
    // The order may have been asked for twice: what the user has entered since the first answer stays.
    if (!config || this.state.config) return this.state.config;
    this.draft.put(this.begin(config));
    this.setState({config});
    return config;
  }

  /** Before the order is known there is nothing to choose from: its answer would undo the choice. */
  protected change = (change: BreachForm) => {
    if (this.state.config) this.draft.put(change);
    else void this.loadBreachConfig();
  };

  protected abstract reasonGroups(config: EBreachUserName): ReasonGroup[];
  protected abstract takeReason(choice: ChosenReason, config: EBreachUserName): void;
  protected reasonTitle = '请选择违约原因';

  protected chooseReason = async () => {
    // The reasons may have failed to load with the rest.
    const config = this.state.config ?? (await this.loadBreachConfig());
    if (!config || !isShown(this)) return;
    const choice = await this.askView<ChosenReason>(give => (
      <ChooseReasonModal
        chosenId={this.draft.values.breachTypeId}
        groups={this.reasonGroups(config)}
        title={this.reasonTitle}
        onChoose={give}
        onClose={() => give()}
      />
    ));
    if (choice) this.takeReason(choice, config);
  };

  protected abstract checkForm(form: BreachForm, config: EBreachUserName): boolean | undefined;
  protected abstract steps(form: BreachForm, config: EBreachUserName): ApplyStep<never>[];

  protected submit = () => {
    onEvent({pageId: PAGE_ID, tableId: `${PAGE_ID}_tjsq`});
    const {config = new EBreachUserName()} = this.state;
    const form = this.draft.values;
    // Not checked before the run: a press that is refused ends the older run, too.
    const complete: ApplyStep = async run => {
      const photos = this.photos.current;
      if (!photos || !this.checkForm(form, config) || !(await photos.arrived(run))) return false;
      run.form.fileIds = photos.getImages().join(',');
      return true;
    };
    const steps = [stillComplete(complete), ...(this.steps(form, config) as ApplyStep[])];
    void Run.start(this, `breach application ${this.orderId}`, steps, {config, form, fileIds: ''});
  };

  protected reasonRow() {
    return (
      <FormRow label="申请原因" required="before" onPress={this.chooseReason}>
        <FormValue value={this.draft.values.breachTypeName} />
      </FormRow>
    );
  }

  protected proofs(placeholder: string) {
    return (
      <>
        <PictureGroup
          max={5}
          ref={this.photos}
          rowSize={5}
          style={styles.photos}
          title="上传凭证"
          toast="最多上传5张照片"
          transformData={({url}) => url}
          transformUrl={http.imagUrl}
        />
        <FormTextBox
          label="取消说明"
          lines={3}
          maxLength={200}
          placeholder={placeholder}
          onChangeText={this.draft.typed('remark').onChangeText}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({photos: {padding: 7, backgroundColor: colour.card}});
