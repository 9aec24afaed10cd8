// What Greglair's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// Each ability is a list of lines: a sentence of story first, then the rules. Both languages stand
// side by side in t, so no dictionary entry is needed. The damage figures come from TUNING and the
// helpers passed in, in both languages, and follow the balance. The counts are typed by hand: 2
// tiles, 4 stacks and 4 matching tiles must be edited in both texts if the rules change.
describeKit('greglair', {
  skill: told(({ blows }) => [
    t(
      'Не открывая глаз, Греглайр тянется к стенке фишек: эта точно последняя.',
      'Eyes shut, Greglair reaches for the wall: this one is definitely the last.',
    ),
    t(
      `Берёт 2 фишки и повышает свой урон на ${blows(TUNING.tileDmg)} до конца хода, складывается до 4 раз. Ход не кончается.`,
      `Draws 2 tiles and raises her DMG by ${blows(TUNING.tileDmg)} until the turn ends, stacking up to 4 times. The turn goes on.`,
    ),
    t(
      'Первый навык в бою возвращает очко, а со следом A2 и ещё одно. Со следом A4 каждая прибавка больше.',
      'The first Skill of a battle returns its point, and one more with trace A2. With trace A4 each stack is larger.',
    ),
  ]),
  ult: told(({ share }) => [
    t('Она переворачивается на другой бок, и стол вместе с ней.', 'She turns over in her sleep, and so does the table.'),
    t(
      `Наносит всем врагам квантовый урон в ${share('dmg')} атаки. На руках оказываются 4 фишки одной масти: Закрытый конг готов сразу.`,
      `Deals Quantum DMG of ${share('dmg')} of ATK to all enemies. She is left with 4 matching tiles: a Concealed Kong at once.`,
    ),
    t('С эйдолоном I выигрыш крупнее.', 'With Eidolon I the win is bigger.'),
  ]),
})
