import {StyleSheet, Text} from 'react-native';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';

/** The bank has the application. Both buttons lead to the wallet home, which tells how it goes on. */
export class ABCApplySuccessPage extends BaseCommPage {
  back = () => this._goBack();

  render() {
    return (
      <ResultScreen
        buttons={[
          {text: '关闭', outlined: true, onPress: this.back},
          {text: '查看结算舟', onPress: this.back},
        ]}
        headline="验证成功"
        help={
          <>
            您的开户申请资料已提交给监管银行进行最终审核， 请您耐心等待，稍后可在
            <Text style={styles.marked}>【迅捷货廊结算舟】</Text>页面查看开户结果
          </>
        }
        page={this}
        picture="user_swirch_use_icon"
        pictureSize={60}
        showBack={false}
        title="验证结果"
      />
    );
  }
}

const styles = StyleSheet.create({marked: {color: colour.waiting}});
