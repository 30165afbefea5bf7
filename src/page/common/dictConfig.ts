import {ResultData} from '../../core/http/ResultData';

/** An entry of one of the platform's lists. */
export class DictConfigBean {
  id = '';
  dictKey = '';
  value = '';
}

export class DictConfigRes extends ResultData {
  static nested = {records: DictConfigBean};
  records: DictConfigBean[] = [];
}
