/*
 * Declares the request that fetches one of the platform's lists by its `dictCode`, and the reply
 * that carries the entries in `records`.
 */
import {ResultData} from '../../core/http/ResultData';
import {service, text} from '../../core/http/service';

/** An entry of one of the platform's lists. */
class DictConfigBean {
  id = '';
  dictKey = '';
  value = '';
}

export class DictConfigRes extends ResultData {
  static nested = {records: DictConfigBean};
  records: DictConfigBean[] = [];
}

export class ReqQueryDictConfig extends service(
  'mms-app/dictConfig/queryDictConfig',
  {dictCode: text},
  DictConfigRes,
) {}
