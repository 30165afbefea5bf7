/*
 * Shows the outcome of loading an order with several stops. The order id from the screen's
 * parameters goes into one request for the receiving addresses, and the joined answer is kept in
 * state, from where the liability notice and the fraud tips both read it. The cargo value and the
 * loading requirements come straight from the parameters, so they are there on the first render,
 * while the address is empty until the answer arrives.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {SuccessMark} from '../../widget/SuccessMark';
import type {LoadingRequirements} from '../form/ShipmentsEGoodInfoRsp';
import {ReqQueryMultiReceiveAddrList} from '../multiStop/multiRequests';
import {FraudTips, Liability, RequirementsBox, StageBar} from './tips';

interface MultiOutcome {
  orderId?: string;
  promptObj?: LoadingRequirements;
  cargoMoney?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsMutliSuccessPage: MultiOutcome;
  }
}

/** An order with several stops is loaded at all of them. */
export class ShipmentsMutliSuccessPage extends BaseCommPage<{endAddress: string}> {
  params = this.getParams<MultiOutcome>();
  state = {endAddress: ''};

  async componentDidMount() {
    super.componentDidMount();
    const {orderId} = this.params;
    const places = await load(this, new ReqQueryMultiReceiveAddrList({orderId}), quiet);
    // Two stops "A" and "B" become "A,B", and an empty list gives ''. When `load` yields nothing,
    // the state keeps its '' and the rest of the page stays as it is.
    if (places) this.setState({endAddress: places.receiveAddrList.map(({address}) => address).join(',')});
  }

  render() {
    const {promptObj, cargoMoney} = this.params;
    const {endAddress} = this.state;
    return (
      <PageFrame page={this} title="装货成功">
        <ScrollView>
          <StageBar done="确认装货" />
          <View style={styles.card}>
            <SuccessMark />
            <Liability cargoMoney={cargoMoney} endAddress={endAddress} />
            <Text style={styles.warning}>谨防诈骗!</Text>
            <FraudTips endAddress={endAddress} />
            <RequirementsBox {...promptObj} />
          </View>
        </ScrollView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  card: {gap: 12, marginTop: 8, padding: 14, backgroundColor: colour.card},
  warning: {...look.heading, color: colour.refused, textAlign: 'center'},
});
