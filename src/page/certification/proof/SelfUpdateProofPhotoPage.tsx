/*
 * Shows the stored proof pictures of a vehicle read-only and, for two states of its record, offers
 * the way to a page that takes new ones. Pictures from the list item show first, then the queried
 * detail replaces them. The relation, or failing that the pictures, decides which proofs appear.
 */
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {FormScroll} from '../../widget/form/FormScroll';
import {quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {storedLicence} from '../licence/stored';
import type {LicenseList} from '../records/LicenseList';
import {showMaterialTipDialog} from './materialTip';
import {ProofPage} from './ProofPage';
import {listedProofs, proofs, proofsOfRelation, relations, storedProofs} from './proofs';

interface SelfUpdateState {
  ownFlag: string;
  ownRelation: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SelfUpdateProofPhotoPage: {item?: LicenseList; ownFlag?: string};
  }
}

/** The proofs of a driver's vehicle, and the way to propose others. */
export class SelfUpdateProofPhotoPage extends ProofPage<SelfUpdateState> {
  /**
   * Has to stay above item and state, whose initialisers read it.
   */
  params = this.getParams<ScreenData['SelfUpdateProofPhotoPage']>();
  private item = this.params.item;
  state: SelfUpdateState = {
    ownFlag: String(this.params.ownFlag ?? ''),
    ownRelation: String(this.item?.ownRelation ?? ''),
  };

  protected async loadStored() {
    const {item} = this;
    if (!item) return undefined;
    // Shows the listed pictures while the query runs. A later non-empty list for the same proof
    // replaces them, and an empty one leaves them.
    this.storeImages(listedProofs(item));
    const detail = await storedLicence(String(item.targetId ?? ''), String(item.licenseType ?? ''), quiet);
    if (!detail) return undefined;
    // Empty strings in the detail fall back too, so ownFlag '' keeps the '1' that the page was
    // opened with.
    const {ownFlag, ownRelation} = this.state;
    return {
      facts: {ownFlag: detail.ownFlag || ownFlag, ownRelation: detail.ownRelation || ownRelation},
      images: storedProofs(detail.licenseUrl, detail),
    };
  }

  /** An older record names no relation: then its pictures tell. */
  private relation() {
    // ' 2 ' becomes '2', a lease. '3' is let through as well and ends with the affiliation proofs
    // in proofsOfRelation.
    const ownRelation = this.state.ownRelation.trim();
    if (['1', '2', '3', '4'].includes(ownRelation)) return ownRelation;
    // Commitment pictures are looked at first, so a record that has them and lease pictures counts
    // as self-operated.
    if (this.images.commitmentProofPictureUrl?.length) return relations.selfOperated;
    return this.images.leaseProofPictureUrl?.length ? relations.lease : relations.affiliation;
  }

  private update = () => {
    const {item, params} = this;
    const {ownFlag} = params;
    if (!item) return;
    // The button shows for the states '2' and '3' only, so 6 stands for '2' here. The status goes
    // into a copy, and the listed item stays unchanged.
    const licenseStatus = String(item.selfUpdateState) === '3' ? 7 : 6;
    void showMaterialTipDialog(this, item, ownFlag, () =>
      this._openPageExit2('CarProofMaterial', {
        item: {...item, licenseStatus},
        ownFlag,
        fromSelfUpdate: true,
      }),
    );
  };

  render() {
    const mayUpdate = ['2', '3'].includes(String(this.item?.selfUpdateState));
    const shown = this.state.ownFlag === '1' ? [proofs('司机').kinship] : proofsOfRelation(this.relation());
    return (
      <PageFrame
        clickRight={mayUpdate ? this.update : undefined}
        page={this}
        rightText={mayUpdate ? '自主更新' : undefined}
        title="证明材料照片"
      >
        <FormScroll>{this.renderProofs(shown, {edit: false})}</FormScroll>
      </PageFrame>
    );
  }
}
