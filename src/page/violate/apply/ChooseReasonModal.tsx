import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {pictures} from '../../widget/picture/serverPictures';
import type {EViolateType} from '../EBreachUserName';

/** A reason, and the side that it lies with: "1" the shipper's, "2" the carrier's. */
export interface ChosenReason {
  side: string;
  reason: EViolateType;
}

export interface ReasonGroup {
  side: string;
  title?: string;
  /** Absent until the service has named them. */
  reasons?: EViolateType[];
}

interface ChooseReasonModalProps {
  title: string;
  groups: ReasonGroup[];
  chosenId?: string;
  onChoose: (choice: ChosenReason) => void;
  onClose: () => void;
}

/** Asks for the reason of an application. */
export const ChooseReasonModal = ({title, groups, chosenId, onChoose, onClose}: ChooseReasonModalProps) => {
  const choices = groups.flatMap(({side, title: heading, reasons}) =>
    (reasons ?? []).map((reason, index) => ({side, reason, heading: index ? undefined : heading})),
  );
  return (
    <ChoiceSheet
      chosen={choices.findIndex(({reason}) => reason.id === chosenId)}
      options={choices.map(({reason, heading}, value) => ({value, heading, label: reason.value ?? ''}))}
      headPicture={pictures.reasonHead}
      title={title}
      onChoose={index => onChoose(choices[index])}
      onClose={onClose}
    />
  );
};
