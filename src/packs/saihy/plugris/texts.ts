// What Plugris's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('plugris', {
  talent: told(({ talent }) => [
    t(
      'После девяти этажей с подносом любая дверь открывается с ноги.',
      'After nine floors with a tray, any door opens to a kick.',
    ),
    t(
      `Шанс крита Плугрис выше на ${talent(TUNING.plugrisCrit)}. Её криты снижают стойкость даже врагам, не уязвимым ко льду: на 50% от обычного.`,
      `Plugris has ${talent(TUNING.plugrisCrit)} more CRIT Rate. Her critical hits wear down even enemies not weak to Ice, at 50% of the usual Toughness DMG.`,
    ),
    t(
      'С эйдолоном IV порция полная, 100%. Пробив врага атакой или навыком, она ходит ещё раз.',
      'With Eidolon IV it is a full portion, 100%. After breaking an enemy with an attack or Skill she acts again.',
    ),
  ]),
})
