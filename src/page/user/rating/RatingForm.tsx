import {
  createRef,
  type ReactNode,
  type Ref,
  type RefObject,
  useCallback,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {BottomButton} from '../../widget/BottomButton';
import {holdTo, stillComplete} from '../../widget/form/firstSteps';
import {FormPlace} from '../../widget/form/FormPlace';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {UICheckBox} from '../../widget/form/UICheckBox';
import {look} from '../../widget/look';
import type {Step} from '../../widget/page/Run';
import {allArrived} from '../../widget/picture/allArrived';
import type {PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {isRated, praised, type Rating, type RatingQuestion, type RatingWords} from './Rating';
import {RatingCard} from './RatingCard';

export interface RatingHandle {
  /** All is answered, and the pictures are uploaded. If not, the user has been told why. */
  complete: Step;
  /** One for each question, as it stands now. */
  getRatings: () => Rating[];
}

/** The first step of saving a rating: it goes out with the marks and words of the press. */
export const ratingStands =
  (form: RefObject<RatingHandle | null>): Step =>
  run => {
    const marks = () => form.current?.getRatings().map(rating => ({...rating, pictures: undefined}));
    run.shown.push(marks);
    return run.go([holdTo(marks), stillComplete(() => form.current?.complete(run) ?? false)]);
  };

interface RatingFormProps {
  /** The questions at first: for others give the form another `key`. */
  questions: RatingQuestion[];
  words: RatingWords;
  /** Stands above the questions. */
  head?: ReactNode;
  /** Asks for a score that is missing. */
  askForScore: string;
  /** Offers full marks for everything at one tap, in these words. */
  praise?: string;
  /** Lies over the button. */
  ornament?: ReactNode;
  onSave: () => void;
  ref?: Ref<RatingHandle>;
}

/** The questions of a rating with the button that saves it. It keeps what the user answers. */
export const RatingForm = ({
  questions,
  words,
  head,
  askForScore,
  praise,
  ornament,
  onSave,
  ref,
}: RatingFormProps) => {
  const form = useRef<FormHandle>(null);
  const [ratings, setRatings] = useState<Rating[]>(() => questions.map(() => ({})));
  const [pictures] = useState(() => questions.map(() => createRef<PictureGroupHandle<string>>()));

  const change = useCallback(
    (changed: Rating, place: number) =>
      setRatings(before => before.map((each, index) => (index === place ? {...each, ...changed} : each))),
    [],
  );
  const missing = questions.find((question, place) => !isRated(question, ratings[place]));

  useImperativeHandle(ref, () => ({
    complete: async run => {
      if (missing) return form.current?.refuse(missing.name, askForScore) ?? false;
      const groups = pictures.map(({current}) => current);
      return allArrived(run, groups);
    },
    getRatings: () =>
      ratings.map((rating, place) => {
        // The group knows a new picture before it is drawn. An emptied group gives an empty list, an untouched one nothing.
        const images = pictures[place].current?.getImages() ?? [];
        return images.length || rating.pictures ? {...rating, pictures: images} : rating;
      }),
  }));

  return (
    <>
      <FormScroll ref={form}>
        {head}
        {questions.map((question, place) => (
          <FormPlace key={place} name={question.name}>
            <RatingCard
              pictures={pictures[place]}
              place={place}
              question={question}
              rating={ratings[place]}
              words={words}
              onChange={change}
            />
          </FormPlace>
        ))}
        {praise && (
          <UICheckBox
            label={praise}
            size={18}
            style={PRAISE}
            textStyle={look.text}
            // Also when the tick is taken away: the marks stay full.
            onChange={() =>
              setRatings(before => before.map((each, place) => praised(questions[place], each)))
            }
          />
        )}
      </FormScroll>
      <BottomButton
        greyed={Boolean(missing) || !questions.length}
        ornament={ornament}
        text="确认保存"
        onPress={onSave}
      />
    </>
  );
};

const PRAISE = {paddingVertical: 14} as const;
