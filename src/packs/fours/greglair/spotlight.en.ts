// The English of Greglair's turn.
import { addEnDict } from '../../../core/english/record.ts'

// The first entry is lettered inside the winning shot, the next three are spoken one per shot, and
// the last is her quote.
addEnDict({
  'ЧЕТЫРЕ ОДИНАКОВЫХ': 'FOUR OF A KIND',
  'Садитесь... я начну... хр-р...': 'Do sit... I shall begin... zzz...',
  'М-м? Четыре? Ну вот, проснулась.': 'Mm? Four? There, now I am awake.',
  'Приз... положите под голову...': 'The prize... just put it under my head...',
  'Архиву скажите, что я на работе. Сплю, но на работе.': 'Tell the archive that I am at work. Asleep, but at work.',
})
