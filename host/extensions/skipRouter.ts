/*
 * Takes a deep link apart into a route and its parameters, then opens the matching host screen.
 * Choices of a city, a face result or an order come back as a promise, while the other routes
 * answer null as soon as the screen is shown. Adding a bank card is in between: it answers null at
 * once and changes the account later, when the person confirms.
 */
import {RouterUrl} from '../../src/core/navigation/RouterUrl';
import {regions} from '../backEnd/regions';
import type {Inputs} from '../backEnd/reply';
import {addBankCard} from '../backEnd/story/account';
import {idCards} from '../backEnd/story/people';
import {showOrder, showSources} from '../home/orders';
import type {HostApp} from '../HostApp';
import {showWeb} from '../operations/webView';
import {routeTitles} from './routeTitles';

/** Opens a screen of the host by its deep link. Three of them answer with what was chosen there. */
export const skipRouter =
  (host: HostApp) =>
  ({uri}: Inputs) => {
    // The JSON after the first `?pageParams=` holds the parameters; a link without that marker is
    // taken whole as the route, with empty parameters.
    const [, route, paramsText] = /^(.*?)\?pageParams=(.*)$/s.exec(uri) ?? [uri, uri, '{}'];
    const params = JSON.parse(paramsText);
    // The link's own title wins, then the table's; an unknown route shows itself as title.
    const title = params.title ?? routeTitles[route] ?? route;

    const {memberName: idCardName = ''} = host.login ?? {};

    switch (route) {
      case RouterUrl.SelectCityPage:
        return chooseCity(host, title, params.selectCities);
      case RouterUrl.FaceRecognitionPage:
        return host.ask({
          kind: 'screen',
          title,
          answers: [
            {label: '识别通过', value: {code: '1', data: {idCardNo: idCards[idCardName], idCardName}}},
            {label: '识别失败', value: {code: '0', data: {}}},
          ],
        });
      case RouterUrl.SelectOrderSourceListPage:
        return chooseWaybill(host, title);
      case RouterUrl.WaybillCommDetailRouter:
      case RouterUrl.OrderSourceSetDetailRouter:
        showOrder(host, params, title);
        return null;
      case RouterUrl.SourceExclusivePage:
        showSources(host);
        return null;
      case RouterUrl.DriverCertificationSubmitSuccessActivity:
      case RouterUrl.CarOwnerCertificationSubmitSuccessActivity:
      case RouterUrl.EnterpriseCertificationActivity:
        host.show({kind: 'screen', title, text: '审核已通过，您可以接单了', answers: [{label: '去找货'}]});
        return null;
      case RouterUrl.WebViewPage:
        showWeb(host, params.title ?? '', params.uri);
        return null;
      case RouterUrl.QuarroAddPersonBankRouter:
      case RouterUrl.QuarroAddPublicBankRouter:
        addCard(host, title);
        return null;
      default:
        host.show({kind: 'screen', title, details: params});
        return null;
    }
  };

const addCard = (host: HostApp, title: string) =>
  host.show({kind: 'screen', title, answers: [{label: '添加工商银行储蓄卡', value: true}]}, isAdded => {
    // Leaving the screen without the answer changes nothing. Otherwise the card is added before
    // the event goes out, so that a list reloaded on it already finds the card.
    if (!isAdded) return;
    addBankCard(host.backEnd.story.account);
    host.platform.deliver({eventName: 'event_wallet_bank_list'});
  });

/** Leaving the picker gives back what was chosen before: the screens read the answer in every case. */
const chooseCity = async (host: HostApp, title: string, chosenText = '[]') => {
  // Cities without districts are left out; each remaining one is paired with its province.
  const cities = regions.flatMap(pro =>
    pro.childList.filter(city => city.childList.length).map(city => ({pro, city})),
  );
  // The earlier choice is JSON text of an array, and the new region is appended to it: one region
  // before makes two after. Picking the same city again adds it a second time.
  return (
    (await host.ask({
      kind: 'screen',
      title,
      answers: cities.map(region => ({
        label: region.pro.areaName + region.city.areaName,
        value: {selectCities: JSON.stringify([...JSON.parse(chosenText), region])},
      })),
    })) ?? {selectCities: chosenText}
  );
};

/**
 * An empty `orderId` stands for no choice. `freightType` is text in the story but goes out as a
 * number.
 */
const chooseWaybill = async (host: HostApp, title: string) =>
  (await host.ask({
    kind: 'screen',
    title,
    answers: host.backEnd.story.sources.map(
      ({orderId, despatchCity, deliverCity, allCargoName, price, freightType}) => ({
        label: `${despatchCity} → ${deliverCity} ${allCargoName}`,
        value: {orderId, displayMoney: '', price, freightType: Number(freightType)},
      }),
    ),
  })) ?? {orderId: ''};
