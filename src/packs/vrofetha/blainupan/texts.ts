// What Blainupan's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('blainupan', {
  basic: told(({ share }) => [
    t('Вступление, пока без ударных.', 'An intro; no drums yet.'),
    t(
      `Наносит выбранному врагу электрический урон в ${share('dmg')} атаки, Серия +1.`,
      `Deals Electric DMG of ${share('dmg')} of ATK to a single enemy, Series +1.`,
    ),
    t('При Серии 3 открывается Гром, а навык становится сильнее.', 'At Series 3 Thunder opens, and the Skill grows stronger.'),
  ]),
  enhanced: told(({ share }) => [
    t('Здесь в записи вступает всё сразу.', 'This is where everything comes in at once.'),
    t(
      `При Серии 3 наносит выбранному врагу электрический урон в ${share('dmg')} атаки, снимает 25 стойкости и даёт 1 очко навыка. Серия сбрасывается.`,
      `At Series 3 deals Electric DMG of ${share('dmg')} of ATK to a single enemy, removes 25 Toughness and gives 1 Skill Point. The Series is reset.`,
    ),
    t('Со следом A6 Гром накладывает Шок.', 'With trace A6 Thunder inflicts Shock.'),
  ]),
  skill: told(({ share, talent }) => [
    t('Блайнупан поправляет наушник и попадает точно в долю.', 'Blainupan adjusts an earphone and lands exactly on the beat.'),
    t(
      `Наносит цели электрический урон в ${share('dmg')} атаки и снимает 25 стойкости, а при Серии 3 на ${talent(TUNING.voltTough)} больше. Серия сбрасывается.`,
      `Deals Electric DMG of ${share('dmg')} of ATK to the target and removes 25 Toughness, or ${talent(TUNING.voltTough)} more at Series 3. The Series is reset.`,
    ),
    t(
      'С эйдолоном VI следующие обычные атаки после него сильнее.',
      'With Eidolon VI the Basic Attacks that follow it are stronger.',
    ),
  ]),
})
