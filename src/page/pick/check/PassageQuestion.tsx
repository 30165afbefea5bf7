/*
 * Turns the buttons and the closing of a dialog into one answer.
 */
import {PassageNotice} from '../../widget/page/PassageNotice';
import {UICustomViewsDialog} from '../../widget/page/UICustomViewsDialog';

interface PassageQuestionProps {
  text?: string;
  /**
   * Agreeing gives true; refusing and dismissing both give undefined.
   */
  give: (agrees?: boolean) => void;
}

/** The notice of the shipper's yard as a question. */
export const PassageQuestion = ({text, give}: PassageQuestionProps) => (
  <UICustomViewsDialog
    dismiss={() => give()}
    views={<PassageNotice text={text} onAgree={() => give(true)} onRefuse={() => give()} />}
  />
);
