// What Quavrol's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { GENTLE } from '../curves.ts'

describeKit('quavrol', {
  skill: told(({ amount, curve }) => [
    t(
      'Крышка приоткрывается на палец, и оттуда пахнет садом после дождя.',
      "The lid lifts by a finger's width, and out comes the smell of a garden after rain.",
    ),
    t(
      `Лечит выбранного союзника на ${curve(GENTLE, TUNING.qvHeal)} атаки Кваврол + ${amount(TUNING.qvHealFlat)} и даёт 1 Цветок. Когда у союзника остаётся 50% HP или меньше, срабатывает само и без очка навыка, раз в 2 хода.`,
      `Heals a single ally by ${curve(GENTLE, TUNING.qvHeal)} of Quavrol's ATK + ${amount(TUNING.qvHealFlat)} and gives 1 Flower. When an ally falls to 50% HP or less it triggers by itself without a Skill Point, once every 2 turns.`,
    ),
    t('Со следом A2 молитва снимает 1 ослабление.', 'With trace A2 the prayer removes 1 debuff.'),
  ]),
  talent: told(
    ({ amount, curve }) => [
      t('Он предупреждал, что товар открывается сам.', 'He did warn you that the goods open by themselves.'),
      t(
        `2 Цветка тратятся, и на 2 хода открывается Зона Кваврол. В ней каждый атакующий союзник лечится на ${curve(GENTLE, TUNING.qvZoneHeal)} атаки Кваврол + ${amount(TUNING.qvZoneFlat)}.`,
        `2 Flowers are spent, and Quavrol's Zone opens for 2 turns. In it every ally who attacks heals by ${curve(GENTLE, TUNING.qvZoneHeal)} of Quavrol's ATK + ${amount(TUNING.qvZoneFlat)}.`,
      ),
      t(
        `Со следом A4 остальные союзники при этом лечатся на 7% его атаки + ${amount(TUNING.qvZoneOtherFlat)}.`,
        `With trace A4 the other allies heal too, by 7% of his ATK + ${amount(TUNING.qvZoneOtherFlat)}.`,
      ),
    ],
    ({ amount, curve }) => [
      [inLang('Зона'), t('2 Цветка, 2 хода', '2 Flowers, 2 turns')],
      [
        t('Лечение атакующего', "Attacker's heal"),
        t(
          `${curve(GENTLE, TUNING.qvZoneHeal)} атаки + ${amount(TUNING.qvZoneFlat)}`,
          `${curve(GENTLE, TUNING.qvZoneHeal)} of ATK + ${amount(TUNING.qvZoneFlat)}`,
        ),
      ],
    ],
  ),
})
