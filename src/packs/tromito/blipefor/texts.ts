// What Blipefor's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('blipefor', {
  ult: told(({ blows }) => [
    t(
      'На месте Блипефор остаётся расписка: «Вышла. Вернусь за самым крупным».',
      'Where Blipefor stood there is a receipt: "Stepped out. Back for the big one."',
    ),
    t(
      `Уходит в Портал, её ход продвигается на 50%. В начале следующего хода наносит самому крупному врагу верный критический удар: ${blows(TUNING.blipeforHeist)} атаки и ещё ${blows(TUNING.blipeforHeistPer)} за каждую Блестяшку. Лишний урон достаётся следующему.`,
      `She leaves through the Portal, and her turn is advanced by 50%. As her next turn starts she lands a sure critical hit on the largest enemy: ${blows(TUNING.blipeforHeist)} of ATK and ${blows(TUNING.blipeforHeistPer)} more for each Shiny. Excess DMG passes to the next.`,
    ),
    t(
      'Зал аплодирует налёту. Он даёт 3 Юмора и тратит все Блестяшки, а со следом A2 оставляет 1.',
      'The hall applauds the Heist. It gives 3 Humour and spends all Shinies, but leaves 1 with trace A2.',
    ),
  ]),
  talent: told(({ talent }) => [
    t('Мелочь она не берёт из уважения к профессии.', 'She leaves small change alone, out of respect for the trade.'),
    t(
      `Урон по врагу с наибольшим HP выше на ${talent(TUNING.blipeforBig)}. Копит до 3 Блестяшек: каждая даёт +${talent(TUNING.blipeforShiny)} крит. урона и усиливает абсолютную технику.`,
      `DMG to the enemy with the most HP is ${talent(TUNING.blipeforBig)} higher. She keeps up to 3 Shinies: each gives +${talent(TUNING.blipeforShiny)} CRIT DMG and strengthens her Ultimate.`,
    ),
    t('С эйдолоном IV в кармане помещается 4.', 'With Eidolon IV her pocket holds 4.'),
  ]),
})
