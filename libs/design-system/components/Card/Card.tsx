import { CardNavigational } from './CardNavigational';
import { CardSelectable } from './CardSelectable';
import { CardStatic } from './CardStatic';

/** A surface to group content on: plain, or one big button (`Card.Navigational`), or one big checkbox (`Card.Selectable`). */
export const Card = Object.assign(CardStatic, {
  Static: CardStatic,
  Navigational: CardNavigational,
  Selectable: CardSelectable,
});
