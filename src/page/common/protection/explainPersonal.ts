import {Method} from '../../../core/Method';

interface PersonalCover {
  /** In units of ten thousand yuan. */
  accidentalDeathInsuranceAmount: string;
  accidentalMedicalInsuranceAmount: string;
}

/** What the protection of the driver covers, and for how long. */
export const explainPersonal = ({
  accidentalDeathInsuranceAmount: death,
  accidentalMedicalInsuranceAmount: medical,
}: PersonalCover) =>
  Method.showDialog({
    title: '购买人身安全保障',
    message: `意外身故、残疾最高保障${death}万，意外医疗保障${medical}万；保障在驾驶、乘坐或为维护车辆继续运行（仅包括加油、加水、故障修理、换胎）以及装卸货、在服务区休息期间时受到意外伤害，保障时间为从摘单开始至货物运输到目的地交货为止，最长不超过7天。`,
    okText: '我知道了',
    hideCancel: true,
  });
