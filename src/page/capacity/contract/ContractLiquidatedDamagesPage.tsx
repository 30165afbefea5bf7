/*
 * Loads the user's breaches of one contract and shows their totals, with a link for each breach
 * below. The request is sent on mounting, with the user id of the login and the contract number
 * from the parameters. Until an answer is in the state, the two totals stand there without values
 * and the list is left out.
 */
import {ScrollView} from 'react-native';
import {Method} from '../../../core/Method';
import {uniqueAllLabelView} from '../../widget/commonPage/uniqueAllLabelView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {
  type ContractData,
  type DefaultMoney,
  type DefaultMoneyDto,
  QueryDefaultMoneyList,
} from './signedContractRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ContractLiquidatedDamagesPage: ContractData;
  }
}

/** How often the user has broken the contract, and what he owes for it. */
export class ContractLiquidatedDamagesPage extends BaseCommPage<{damages?: DefaultMoney}> {
  params = this.getParams<ContractData>();
  /**
   * Read once when the screen is created, so the request and the links to the breaches carry the
   * same user.
   */
  userId = Method.getLogin().userId;
  state: {damages?: DefaultMoney} = {};

  async componentDidMount() {
    super.componentDidMount();
    const {contractNo} = this.params;
    const question = new QueryDefaultMoneyList({userId: this.userId, contractNo});
    const damages = await load(this, question, {refused: 'toast'});
    // Without a usable answer the state stays empty and the screen keeps its bare labels.
    if (damages) this.setState({damages});
  }

  render() {
    const {damages} = this.state;
    return (
      <PageFrame page={this} title="违约金明细">
        <ScrollView>
          <Section
            rows={[
              {label: '累计违约次数', value1: damages?.defaultCountTotal},
              {label: '累计违约金额', value1: damages?.defaultMoneyTotal},
            ]}
          />
          {damages && damages.rootArray.length > 0 && <Section rows={damages.rootArray.map(this.linkTo)} />}
        </ScrollView>
      </PageFrame>
    );
  }

  /**
   * An arrow function, because map gets it without its object and it needs this.params and
   * this.userId. A numberOfDefaults of "1" gives 首次违约 and "2" gives 第2次违约; an empty sum leaves a
   * blank before 元.
   */
  private linkTo = ({id, numberOfDefaults, defaultMoney}: DefaultMoneyDto) => {
    const {documentId, contractNo} = this.params;
    return {
      uniqueAllLabel: uniqueAllLabelView({
        text: numberOfDefaults === '1' ? '首次违约' : `第${numberOfDefaults}次违约`,
        rightText: `${defaultMoney || ' '}元`,
        url: 'ContractDetailsOfDefaultPage',
        params: {userId: this.userId, documentId, defaultId: id, contractNo},
      }),
    };
  };
}
