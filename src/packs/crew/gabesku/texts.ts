// What Gabesku's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('gabesku', {
  skill: told(({ stat }) => [
    t(
      'После трёх учтивых придаточных Габеску произносит одно слово, и союзник уже бежит.',
      'After three courteous clauses Gabesku says one word, and the ally is already running.',
    ),
    t(
      `Снимает с выбранного союзника 1 ослабление, продвигает его ход на 100% и повышает его урон на ${stat('dmgP')} на 1 ход.`,
      `Removes 1 debuff from a single ally, advances their turn by 100% and raises their DMG by ${stat('dmgP')} for 1 turn.`,
    ),
    t(
      'С эйдолоном I очко навыка иногда возвращается, с эйдолоном VI приказ действует на 1 ход дольше.',
      'With Eidolon I the Skill Point sometimes comes back, and with Eidolon VI the order holds 1 turn longer.',
    ),
  ]),
})
