/*
 * Draws one question as a card, with the score on top and below it the parts that the question
 * names. The card holds no answer of its own: each input sends up just the fields it changed, and
 * the owner merges them and passes the new rating down.
 */
import {Fragment, memo, type ReactNode, type Ref} from 'react';
import {StyleSheet, Text} from 'react-native';
import {http} from '../../../core/http/http';
import {Card} from '../../widget/Card';
import {TextBox} from '../../widget/form/TextBox';
import {look} from '../../widget/look';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {EvaluateScoreView} from './EvaluateScoreView';
import {EvaluateTagView} from './EvaluateTagView';
import type {Rating, RatingPart, RatingQuestion, RatingWords} from './Rating';

interface RatingCardProps {
  question: RatingQuestion;
  rating?: Rating;
  words: RatingWords;
  /** Gets what has changed, with the place of the card. Without it the rating only shows. */
  onChange?: (change: Rating, place: number) => void;
  /**
   * Goes back with each change, so that one `onChange` can serve all the cards. A new function for
   * each card on each render would defeat `memo`.
   */
  place?: number;
  /**
   * Lets the owner ask the group for its pictures directly, without waiting for a render.
   */
  pictures?: Ref<PictureGroupHandle<string>>;
}

/**
 * One question of a rating with its answer. It is rendered again only when one of them changes: typing a comment must
 * not render all the others.
 */
export const RatingCard = memo(
  ({question, rating = {}, words, onChange, place = 0, pictures}: RatingCardProps) => {
    // `memo` compares the props as they were passed, before the defaults apply, so a missing
    // rating causes no extra render.
    const {score, comment, tags: chosen = [], isPraised = false} = rating;
    const {label, placeholder} = words.comment;
    const change = onChange && ((changed: Rating) => onChange(changed, place));

    // With 5 stars a tag for 1 star drops out and a tag without a score stays. A card that only
    // shows keeps just the chosen ones of these.
    const tags = question.tags.filter(
      tag => (tag.score === undefined || tag.score === score) && (onChange || chosen.includes(tag.id)),
    );
    // A `showsTags` of false hides even matching tags until a praise sets `isPraised`; a tap on a
    // star clears that again.
    const showsTags = isPraised || (question.showsTags ?? tags.length > 0);

    // All three are prepared here, but only those listed in `question.parts` are mounted.
    const parts: Record<RatingPart, ReactNode> = {
      comment: (
        <>
          {label && <Text style={look.label}>{label}</Text>}
          <TextBox
            accessibilityLabel={`${question.name}评价`}
            editable={Boolean(change)}
            lines={change ? 4 : 1}
            maxLength={200}
            placeholder={change && placeholder}
            text={comment}
            onChangeText={text => change?.({comment: text})}
          />
        </>
      ),
      pictures: (
        <PictureGroup
          {...words.pictures}
          followImgs
          edit={Boolean(change)}
          imgs={rating.pictures}
          ref={pictures}
          rowSize={4}
          style={styles.pictures}
          transformData={({url}) => url}
          transformUrl={http.imagUrl}
          onChange={list => change?.({pictures: list})}
        />
      ),
      tags: showsTags && (
        <EvaluateTagView chosen={chosen} tags={tags} onChange={change && (ids => change({tags: ids}))} />
      ),
    };

    return (
      <Card style={styles.card}>
        <EvaluateScoreView question={question} rating={rating} unrated={words.unrated} onChange={change} />
        {question.parts.map(part => part && <Fragment key={part}>{parts[part]}</Fragment>)}
      </Card>
    );
  },
);

const styles = StyleSheet.create({
  card: {gap: 8, paddingHorizontal: 14, paddingVertical: 10},
  // They have a margin of their own.
  pictures: {marginHorizontal: -7},
});
