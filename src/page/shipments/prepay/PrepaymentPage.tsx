/*
 * Gives the prepayment forms their common opening, submission and layout. `open` loads the scene
 * that `sections` draws, and `submit` sends a new form through a fixed list of steps that ends
 * with `send`. Subclasses add their own `rules`, may replace `send`, and fill the slots between
 * the cards.
 */
import type {ReactNode} from 'react';
import {Method} from '../../../core/Method';
import {Run, type Step} from '../../widget/page/Run';
import type {Scene} from '../confirm/openScene';
import {ScenePage} from '../confirm/ScenePage';
import {ShipmentsModel} from '../confirm/ShipmentsModel';
import {FormCard} from '../form/FormCard';
import {OrderRoute} from '../form/OrderHeader';
import type {ShipmentUI} from '../form/ShipmentUI';
import {located, positioned} from '../form/steps';
import {photosOf, ShipmentPhotos} from '../photos/ShipmentPhotos';
import {RemarkCard} from '../photos/ShipmentVideoRemarkView';
import {NOT_PREPAYABLE} from './NotPrepayable';
import {reviewed} from './reviewed';
import {hasPrepayment} from './ShipmentsTerracePay';

/**
 * Runs early in `submit`, so that an offer that cannot be prepaid is refused before the form's own
 * checks. A form without an offer passes.
 */
const possible: Step<ShipmentUI> = run => {
  const {advanceInfo} = run.form;
  return (
    !advanceInfo || advanceInfo.isAdvance === '1' || run.refuse(advanceInfo.noAdvanceReason || NOT_PREPAYABLE)
  );
};

/** The base of the two forms that apply for a prepayment once an order has been shipped. */
export abstract class PrepaymentPage extends ScenePage {
  /**
   * Goes to `openScene`; a subclass that needs another source overrides it.
   */
  protected readonly querySource: string = '';
  abstract readonly reviewId: string;

  protected async open() {
    const scene = await ShipmentsModel.openScene(this, this.params, this.querySource);
    if (!scene) return;
    const {isAdvance, noAdvanceReason} = scene.advanceInfo;
    // Any non-empty flag opens the form, while `possible` accepts only "1" on submitting. With an
    // empty flag the scene is never set, and closing the dialog leaves the screen.
    if (isAdvance) this.setState({scene});
    else Method.showDialogToast(noAdvanceReason || NOT_PREPAYABLE, () => this._finish());
  }

  /** Whatever else has to be right. */
  protected readonly rules: Step<ShipmentUI>[] = [];

  /** What sends the form once it has been reviewed. */
  protected send: Step<ShipmentUI, PrepaymentPage> = ShipmentsModel.confrimOrderDeliver;

  /**
   * The list is built at each call, so it takes the `rules` and `send` of the subclass, although
   * the base class initialises its own first. The order matters: `rules` such as `renewed` read
   * form fields that the checks before them fill, and `send` has to come last, after the review.
   */
  submit = () =>
    Run.start(
      this,
      `ship ${this.params.orderId}`,
      [
        located,
        possible,
        this.checked('prepayment'),
        this.checked(),
        ...this.rules,
        positioned,
        reviewed,
        this.send,
      ],
      this.newForm({applyAdvance: '1'}),
    );

  /** `more` stands above and under the header, under the goods, under the photos and at the end. */
  protected sections(
    scene: Scene,
    more: {top?: ReactNode; head?: ReactNode; goods?: ReactNode; photos?: ReactNode; end?: ReactNode} = {},
  ) {
    // The prepayment card depends on the order and the offer, while the photos, the remark and the
    // other cards are placed in either case.
    const {shipmentsEGoodInfo: order, advanceInfo: offer} = scene;
    return (
      <>
        {more.top}
        <OrderRoute order={order} />
        {more.head}
        {this.goodsCard(scene, more.goods)}
        {hasPrepayment(order, offer) && this.prepaymentCard(scene)}
        <FormCard place="photos">
          <ShipmentPhotos orderId={order.orderId} wanted={photosOf(order, offer)} />
          {more.photos}
        </FormCard>
        {this.protectionCard(scene)}
        <RemarkCard order={order} />
        {this.agreementRow(scene)}
        {more.end}
      </>
    );
  }
}
