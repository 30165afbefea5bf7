/** A ready word that may go with a rating. */
export interface RatingTag {
  id: string;
  name: string;
  /** Offered with this many stars only. */
  score?: number;
}

export type RatingPart = 'comment' | 'pictures' | 'tags';

/** What the user is asked to rate. */
export interface RatingQuestion {
  name: string;
  hasStars: boolean;
  hasGrades: boolean;
  /** What is asked for beside the score, in the order in which it stands. False leaves a part out. */
  parts: (RatingPart | false)[];
  tags: RatingTag[];
  /** Whether the tags show at first. Without it they show when there are any for the stars. */
  showsTags?: boolean;
}

/** What the user has answered. What he has not touched is absent. */
export interface Rating {
  /** Stars, from 1 to 5. */
  score?: number;
  /** 0 good, 1 middling, 2 bad. */
  level?: number;
  comment?: string;
  pictures?: string[];
  /** The ids of the chosen tags. */
  tags?: string[];
  /** The last score was a praise for everything at once: then all tags for it show. */
  isPraised?: boolean;
}

/** Said where the back end asks no questions. */
export const NOTHING_TO_RATE = '暂无可评价的内容';

/** How the questions of one kind are worded. */
export interface RatingWords {
  /** Stands beside the stars before one is chosen. */
  unrated?: string;
  comment: {label?: string; placeholder?: string};
  pictures: {title: string; toast?: string; max: number};
}

export const isRated = ({hasStars, hasGrades}: RatingQuestion, {score, level}: Rating) =>
  !(hasStars || hasGrades) || Boolean(score) || level !== undefined;

/** Full marks, whatever was answered before. */
export const praised = ({hasStars, hasGrades}: RatingQuestion, rating: Rating): Rating => ({
  ...rating,
  ...(hasStars && {score: 5}),
  ...(hasGrades && {level: 0}),
  tags: [],
  isPraised: true,
});
