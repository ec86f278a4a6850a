/*
 * Describes each icon as path data, taken from Lucide, built with the shape helpers or written by
 * hand. Nothing is cut or joined here: the build reads the finished table, takes the line width
 * from the size at the end of each name and turns the parts into one line or one solid. Values may
 * be a single path or nested lists, because the build flattens them. The Lucide files are read
 * while this module loads, so a wrong icon name stops the build at once.
 */
import { circle, lucide, place, rect, sparkle, stroke, toText } from './shapes.mjs';

// An icon is either a `line`, drawn as wide as its size asks for, or a solid made of
//   fill   shapes, as large as their outlines would be
//   cut    lines taken out of them
//   hole   shapes taken out of them
//   line   lines beside them
//   apart  a shape that keeps its distance from them

const exclamationMark = 'M12 7v5M12 16.5h.01';
/**
 * Just the first shape of the Lucide icon is used, as the holes are listed here. The cut runs from
 * 16, 10 to 10, 16 with a round hole on either side, which makes the percent sign. The cut gets
 * thinner at size 32, while the holes keep their size on the grid.
 */
const tag = {
  fill: lucide('tag')[0],
  cut: 'M16 10l-6 6',
  hole: [circle(6.7, 6.7, 1.5), circle(10.5, 10.8, 1.4), circle(15.5, 15.2, 1.4)],
};
/**
 * Taken out of its list as a single path, so that it can serve as a line, as a fill and as input
 * to place.
 */
const [flame] = lucide('flame');
/**
 * Relies on the order of the shapes in the Lucide file: the first becomes the solid and the second
 * the line cut into it.
 */
const [bicep, bulge] = lucide('biceps-flexed');
/**
 * The middle stroke ends at x 3.5, sooner than the others, because the clock beside it reaches
 * furthest left at that height: 15 - 7.5 - 1.125 = 6.375 once the build has grown it.
 */
const speed = 'M2 6.5h4M1.5 12h2M2 17.5h4';
/**
 * The lines of FilterOutline16 stop where these circles begin, at 8 - 3 = 5 and 8 + 3 = 11 above,
 * and at 13 and 19 below. Whoever moves a knob has to move those ends too. SortFilled16 runs its
 * lines straight through, since its knobs are solid.
 */
const knobs = [circle(8, 7, 3), circle(16, 17, 3)];

// Upright, with the handle at the bottom.
const whisk = {
  fill: 'M12 14.5C7.5 12 6 9 6 6.5C6 3.5 8.5 2 12 2s6 1.5 6 4.5c0 2.5-1.5 5.5-6 8z',
  cut: 'M10 3.5c-1 3-.5 6 1 8.5M14 3.5c1 3 .5 6-1 8.5',
  handle: 'M12 16v6',
};

/**
 * One object can serve all sizes, as the width comes from the name of the entry and not from here.
 */
const star = { line: lucide('star') };
/**
 * The solid still differs by size: the build grows it by 1.125 at size 16 but by 0.75 at size 40.
 */
const starFilled = { fill: lucide('star') };

/**
 * The keys become the names in the generated file, and their last two characters must be a size
 * that the build knows. Parts that belong together need the same turn, scale and shift, as with
 * the fill, cut and handle of a whisk, or they drift apart. A turn of 45 brings the end of the
 * handle from 12, 22 to about 4.9, 19.1, at the lower left. A stroke of length .01 gives a dot,
 * because its round ends are as wide as the line. In BarsSignalMagicOutline16 the bars below the
 * sparkle are short, since nothing clears lines around it.
 */
export const icons = {
  ArrowCurvedRightOutline24: { line: lucide('forward') },
  ArrowLeftOutline24: { line: lucide('arrow-left') },
  ArrowRightOutline24: { line: lucide('arrow-right') },
  ArrowsUpDown45Outline16: { line: 'M3 13 13 3M6 3h7v7M21 11 11 21M18 21h-7v-7' },
  BarsSignalMagicOutline16: { line: 'M4 20v-3M12 20v-7M20 20V9', apart: sparkle(6.5, 6.5, 5.5) },
  BarsSignalOutline16: { line: 'M4 20v-4M12 20v-9M20 20V4' },
  BellOutline24: { line: lucide('bell') },
  BookForkKnifeOutline24: {
    line: [lucide('book'), 'M8.5 6v1.5a1.5 1.5 0 0 0 3 0V6M10 9v5M15.5 14V6c-1.2.8-1.5 2.3-1.5 4.5h1.5'],
  },
  BookmarkFilled16: { fill: lucide('bookmark') },
  BookmarkOutline24: { line: lucide('bookmark') },
  BreadSliceFilled16: {
    fill: 'M7 3h10a4 4 0 0 1 2 7.46V19a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-8.54A4 4 0 0 1 7 3z',
    cut: 'M9.5 11.5l2-2M12.5 15.5l2-2',
  },
  BrowserWeb16: { line: lucide('globe') },
  CardStackOutline24: { line: lucide('gallery-vertical-end') },
  CartOutline24: { line: lucide('shopping-cart') },
  CheckmarkFilled16: { fill: toText(stroke('M6.5 12.5l3.7 3.7 7.3-8', 1.5)) },
  CheckmarkOutline16: { line: lucide('check') },
  CheckmarkOutline24: { line: lucide('check') },
  ChevronDownFilled24: { fill: 'M7 10h10l-5 5z' },
  ChevronDownOutline16: { line: lucide('chevron-down') },
  ChevronLeftOutline24: { line: lucide('chevron-left') },
  ChevronRightOutline16: { line: lucide('chevron-right') },
  ChevronRightOutline24: { line: lucide('chevron-right') },
  ChevronUpFilled24: { fill: 'M7 14h10l-5-5z' },
  ChevronUpOutline16: { line: lucide('chevron-up') },
  CircleCheckmarkOutline24: { line: lucide('circle-check') },
  CircleExclamationMarkFilled24: { fill: circle(12, 12, 10), cut: exclamationMark },
  CircleExclamationMarkOutline24: { line: lucide('circle-alert') },
  CircleExclamationMarkOutline48: { line: lucide('circle-alert') },
  CircleInfoOutline16: { line: lucide('info') },
  CircleInfoOutline24: { line: lucide('info') },
  CircleMinusOutline24: { line: lucide('circle-minus') },
  CirclePercentageOutline24: { line: lucide('circle-percent') },
  CircleQuestionMarkOutline24: { line: lucide('circle-question-mark') },
  CircleRepeatOutline16: { line: lucide('refresh-cw') },
  CircleRewardsFilled24: { fill: circle(12, 12, 10), hole: place(lucide('star'), { scale: 0.62, y: -0.3 }) },
  ClockFastFilled16: { fill: circle(15, 12, 7.5), cut: 'M15 8v4l2.5 1.5', line: speed },
  ClockFilled16: { fill: circle(12, 12, 10), cut: 'M12 6.5V12l3.5 2' },
  CloseOutline16: { line: lucide('x') },
  CloseOutline24: { line: lucide('x') },
  DocumentOutline24: { line: lucide('file-text') },
  EllipsesOutline24: { line: lucide('ellipsis') },
  FilterOutline16: { line: ['M2 7h3M11 7h11M2 17h11M19 17h3', knobs] },
  FlameFilled16: { fill: flame },
  FlameMagicFilled16: { fill: place(flame, { scale: 0.88, x: -2.5, y: 2 }), apart: sparkle(18.5, 5.5, 5.5) },
  FlameOutline16: { line: flame },
  ForkKnifeOutline24: { line: lucide('utensils') },
  HandHeartOutline24: { line: lucide('hand-heart') },
  HeartFilled24: { fill: lucide('heart') },
  HeartOutline24: { line: lucide('heart') },
  ImageOutline24: { line: lucide('image') },
  Instagram16: { line: lucide('camera') },
  LightBulbOutline24: { line: lucide('lightbulb') },
  MicOutline24: { line: lucide('mic') },
  MinusOutline16: { line: lucide('minus') },
  MinusOutline24: { line: lucide('minus') },
  MuscleProteinFilled16: { fill: bicep, cut: bulge },
  MuscleSparkleFilled16: {
    fill: place(bicep, { scale: 0.84, x: -2.4, y: 2.2 }),
    cut: place(bulge, { scale: 0.84, x: -2.4, y: 2.2 }),
    apart: sparkle(18.8, 5.2, 5),
  },
  NavigationMenuOutline24: { line: lucide('menu') },
  PairOutline16: { line: [circle(8.5, 12, 6.5), circle(15.5, 12, 6.5)] },
  PauseFilled16: { fill: lucide('pause') },
  PauseFilled24: { fill: lucide('pause') },
  PauseTransparent24: { line: lucide('pause') },
  PencilLineOutline24: { line: lucide('pencil-line') },
  PepperFilled16: {
    fill: 'M13 8.5c1.6-1.6 4.9-1.6 6.4.2 3 3.6-1.4 12.3-16.4 12.3 5.5-2 7.5-4.5 8-8 .2-2 .8-3.3 2-4.5z',
    line: 'M16.5 7.5c0-2.5 1-4.5 3-5.5',
  },
  Pinterest16: { line: lucide('pin') },
  PlayTransparent24: { line: lucide('play') },
  PlusOutline16: { line: lucide('plus') },
  PlusOutline24: { line: lucide('plus') },
  ProfileFilled16: { fill: [circle(12, 7, 4), 'M20 21a8 6.5 0 0 0-16 0z'] },
  ProfileFilled24: { fill: [circle(12, 7, 4), 'M20 21a8 6.5 0 0 0-16 0z'] },
  ProfileOutline24: { line: lucide('user-round') },
  RecipeCardOutline24: { line: [rect(3, 3, 18, 18, 2), rect(7, 7, 4, 4), 'M15 7h2M15 11h2M7 15h10'] },
  RepeatOutline24: { line: lucide('rotate-ccw') },
  SortFilled16: { line: 'M2 7h20M2 17h20', fill: knobs },
  SpeechBubbleOutline24: { line: lucide('message-square') },
  StarFilled16: starFilled,
  StarFilled24: starFilled,
  StarFilled32: starFilled,
  StarFilled40: starFilled,
  StarOutline16: star,
  StarOutline24: star,
  StarOutline32: star,
  StarOutline40: star,
  TagPercentageFilled24: tag,
  TagPercentageFilled32: tag,
  TikTok16: { line: lucide('music-2') },
  TrashCanOutline24: { line: lucide('trash-2') },
  TriangleExclamationMarkFilled24: { fill: lucide('triangle-alert')[0], cut: 'M12 9v4M12 17h.01' },
  TruckMovingOutline24: {
    line: [lucide('truck').slice(1), 'M14 18V6a2 2 0 0 0-2-2H6M2 8h6M2 12h4M3 18h2'],
  },
  TruckOutline24: { line: lucide('truck') },
  WhiskFastFilled16: {
    fill: place(whisk.fill, { turn: 45, scale: 0.9, x: 2 }),
    cut: place(whisk.cut, { turn: 45, scale: 0.9, x: 2 }),
    line: [place(whisk.handle, { turn: 45, scale: 0.9, x: 2 }), 'M2 5h5M1.5 10h3'],
  },
  WhiskFilled16: {
    fill: place(whisk.fill, { turn: 45 }),
    cut: place(whisk.cut, { turn: 45 }),
    line: place(whisk.handle, { turn: 45 }),
  },
  WorldFilled16: { fill: circle(12, 12, 10), cut: 'M2 12h20M12 2a14.5 14.5 0 0 0 0 20 14.5 14.5 0 0 0 0-20' },
  YouTube16: { line: lucide('rectangle-horizontal-play') },
};
