import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {ButtonRow, Card} from '../../widget/Card';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import type {DispatchOrder} from './dispatchOrder';
import {DispatchOrderView} from './DispatchOrderView';
import {openRoute} from './openRoute';

export interface DispatchOrderData {
  dispatchOrderNumber?: string;
  id?: string;
}

/** A dispatch order, from whatever service it comes. */
export abstract class DispatchOrderPage extends BaseCommPage<{order?: DispatchOrder}> {
  params = this.getParams<DispatchOrderData>();
  state: {order?: DispatchOrder} = {};

  /** Undefined: the user has been told why there is none. */
  protected abstract findOrder(): Promise<DispatchOrder | undefined>;

  /** A service may answer well and have no such order. */
  protected orderIn<Order extends DispatchOrder>(reply?: {data?: Order}) {
    if (reply && !reply.data) this._showMsgDialog('未查询到该派车单');
    return reply?.data;
  }

  async componentDidMount() {
    super.componentDidMount();
    const order = await this.findOrder();
    if (order) this.setState({order});
  }

  private openRoute = () => openRoute(this.state.order);

  /** From the link in the order. */
  protected openLinkedRoute(order: DispatchOrder) {
    openRoute(order);
  }

  /** Under the order, with which it scrolls. */
  protected renderEnd(): ReactNode {
    return (
      <Card>
        <ButtonRow actions={[{text: LanguageType.getTxt('去导航'), onPress: this.openRoute}]} />
      </Card>
    );
  }

  /** At the bottom edge. */
  protected renderButtons(): ReactNode {
    return null;
  }

  render() {
    const {order} = this.state;
    return (
      <PageFrame bottom={this.renderButtons()} head={<Head />} page={this}>
        <ScrollView contentContainerStyle={styles.content}>
          {order && <DispatchOrderView order={order} onOpenRoute={() => this.openLinkedRoute(order)} />}
          {this.renderEnd()}
        </ScrollView>
      </PageFrame>
    );
  }
}

/** Its picture reaches behind the first card. */
const Head = () => (
  <View>
    <UIImageBackGround source="capacity_order_icon_1" style={styles.picture} />
    <UITitleWhiteView isShowCustomer={false} title="派车单确认" />
  </View>
);

const styles = StyleSheet.create({
  picture: {position: 'absolute', top: 0, width: '100%', height: 200},
  content: {paddingBottom: 10},
});
