import {Method} from '../../../core/Method';

interface Form {
  isUIWorking: () => boolean;
}

/** For each form that was accepted: whether the user has changed it since it went out. */
const changes = new WeakMap<Form, () => boolean>();

/** Call this as a form goes out, with what the user can change there. Call what it returns once that was accepted. */
export const asSent = (form: Form, shown: (() => unknown)[]) => {
  const read = () => JSON.stringify(shown.map(each => each()));
  const sent = read();
  // An earlier success must not be told beside a failure of this one.
  changes.delete(form);
  return () => changes.set(form, () => read() !== sent);
};

export const isUnsent = (form: Form) => changes.get(form)?.() === true;

/** For a form that closes after its success, and takes along what the user has changed meanwhile. He is told so once. */
export const tellUnsent = (form: Form) => {
  const isLost = form.isUIWorking() && isUnsent(form);
  if (isLost) {
    Method.showToast('提交成功，之后修改的内容未提交');
    changes.delete(form);
  }
  return isLost;
};
