/** What the platform's page of an address tells the app once the user has signed. */
const messageOf = (address: string) => {
  if (address.includes('etcContract')) return 'etcSuccess';
  if (address.includes('affiliatedContract')) return 'affiliatedSuccess';
  return 'signContract';
};

const button = (label: string, method: string, color: string) =>
  `<button style="background:${color}" onclick="parent.postMessage(JSON.stringify({method: '${method}'}), '*')">${label}</button>`;

/** A page of the platform's web site on which the user signs something. */
export const signingPage = (address: string) => `<!doctype html>
<meta charset="utf-8" />
<style>
  body { margin: 0; padding: 28px 20px; font: 15px/1.8 system-ui, sans-serif; color: #444; }
  h1 { font-size: 19px; text-align: center; }
  button { display: block; width: 100%; height: 46px; margin-top: 12px; border: 0; border-radius: 8px; font: inherit; color: #fff; }
</style>
<h1>电子协议</h1>
<p>甲方委托乙方承运货物，双方按照平台规则约定运价、装卸时间与结算方式。乙方应当在约定时间内将货物安全运抵。</p>
<p>乙方确认已完整阅读本协议，并同意以电子方式签署。</p>
${button('同意并签署', messageOf(address), '#5086fc')}
${button('暂不签署', 'goBack', '#a3abb8')}`;
