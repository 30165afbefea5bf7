import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {BottomButton} from '../../widget/BottomButton';
import {FormScroll} from '../../widget/form/FormScroll';
import {type DescribedOption, OptionCards} from '../../widget/form/OptionCards';
import {colour, look} from '../../widget/look';
import {PageFrame} from '../../widget/page/PageFrame';
import {certifiedVehicle, pendingVehicle} from '../licence/stored';
import {proofsOf} from '../vehicleForm/savedVehicle';
import {downloadTemplate, showTemplate, templateAddress} from './commitmentTemplate';
import {ProofPage} from './ProofPage';
import {proofs, proofsOfRelation, relations, storedProofs} from './proofs';

const ownFlagOptions: DescribedOption[] = [
  {value: '1', label: '自有车辆', description: '车辆登记在我本人名下'},
  {value: '0', label: '非自有车辆', description: '租的/挂靠在公司的车'},
];
const ownRelationOptions: DescribedOption[] = [
  {value: '1', label: '挂靠关系', description: '车辆等在公司名下，实际由我所有'},
  {value: '2', label: '租赁关系', description: '租赁的车，我付租金'},
  {value: '4', label: '自主经营', description: '以上关系证明材料无法提供的可提供承诺函'},
];
const kinshipOptions: DescribedOption[] = [
  {value: '1', label: '是', description: '车主是父母、配偶、子女等亲属'},
  {value: '0', label: '否', description: '无亲属关系'},
];

const TEMPLATE = 'commitProofTemplate.png';
const RENT = '租赁期内最近一个月的租金支付凭证，或微信电子转账凭证。';

interface OwnershipAnswers {
  ownFlag: string;
  ownRelation: string;
  domesticRelationFlag: string;
}

interface OwnershipParams extends Partial<OwnershipAnswers> {
  vehicleId?: string;
  /** From the form that adds a vehicle: whether nothing is stored yet. */
  useDefault?: boolean;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    AddVehicleCertificationData: OwnershipParams;
  }
}

/** A driver tells whose vehicle it is that he adds, and proves that he may use it. */
export class AddVehicleCertificationData extends ProofPage<OwnershipAnswers> {
  params = this.getParams<OwnershipParams>();
  state: OwnershipAnswers = {
    ownFlag: String(this.params.ownFlag || '0'),
    ownRelation: String(this.params.ownRelation || relations.affiliation),
    domesticRelationFlag: String(this.params.domesticRelationFlag || '0'),
  };
  private template = '';

  /** Without the photos: those that the user adds after the press are sent, too. */
  entered() {
    const {ownFlag, ownRelation, domesticRelationFlag} = this.state;
    return [ownFlag, ownRelation, domesticRelationFlag];
  }

  private async vehicle() {
    if (this.params.useDefault === undefined) return certifiedVehicle();
    const vehicle = await pendingVehicle();
    return vehicle && {...vehicle, ...proofsOf(vehicle)};
  }

  protected async loadStored() {
    if (this.params.useDefault) return {images: {}};
    const vehicle = await this.vehicle();
    if (!vehicle) return undefined;
    const {ownFlag, ownRelation, domesticRelationFlag} = this.state;
    return {
      answers: {
        ownFlag: vehicle.ownFlag || ownFlag,
        ownRelation: vehicle.ownRelation || ownRelation,
        domesticRelationFlag: vehicle.domesticRelationFlag || domesticRelationFlag,
      },
      images: storedProofs(vehicle.proofPictureUrl1, vehicle),
    };
  }

  private proofs() {
    const {ownFlag, ownRelation, domesticRelationFlag} = this.state;
    if (ownFlag !== '0') return domesticRelationFlag === '1' ? [proofs('司机').kinship] : [];
    // A relation that can't be chosen here, such as a purchase, stays as it is stored, and needs no proof.
    const isOffered = ownRelationOptions.some(({value}) => value === ownRelation);
    return isOffered ? proofsOfRelation(ownRelation, RENT) : [];
  }

  private openTemplate = async () => {
    this.template ||= (await templateAddress(TEMPLATE)) ?? '';
    if (!this.template) {
      this._showToast('模板示例图获取失败，请重试');
      return;
    }
    showTemplate(this, {
      address: this.template,
      close: '取消',
      save: '保存相册',
      onSave: () => void downloadTemplate(TEMPLATE, this.template),
    });
  };

  private submit = () => {
    const {ownFlag, ownRelation, domesticRelationFlag} = this.state;
    const relation = ownFlag === '0' ? {ownRelation} : {domesticRelationFlag};
    this.submitProofs(this.proofs(), {vehicleId: this.params.vehicleId, ownFlag, ...relation});
  };

  private renderOptions(title: string, name: keyof OwnershipAnswers, options: DescribedOption[]) {
    return (
      <View style={styles.group}>
        <Text style={look.name}>
          {title}
          <Text style={look.star}>*</Text>
        </Text>
        <OptionCards
          chosen={this.state[name]}
          options={options}
          onChoose={value => this.answer({[name]: value})}
        />
      </View>
    );
  }

  render() {
    return (
      <PageFrame
        bottom={
          <BottomButton
            action={this.stored.action()}
            text={LanguageType.getTxt('提交上传')}
            onPress={this.submit}
          />
        }
        page={this}
        title="车辆认证"
      >
        <FormScroll>
          {this.renderOptions('车辆所属', 'ownFlag', ownFlagOptions)}
          {this.state.ownFlag === '0'
            ? this.renderOptions('车辆所属关系', 'ownRelation', ownRelationOptions)
            : this.renderOptions('是否为亲属关系', 'domesticRelationFlag', kinshipOptions)}
          {this.renderProofs(this.proofs(), {
            helpInWords: true,
            links: {
              commitmentProofPictureUrl: (
                <Text accessibilityRole="link" style={look.link} onPress={this.openTemplate}>
                  示例模板
                </Text>
              ),
            },
          })}
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  group: {gap: 10, padding: 14, backgroundColor: colour.card},
});
