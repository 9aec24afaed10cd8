// What Taiplo's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { OMEN_DMG } from './row.ts'

describeKit('taiplo', {
  skill: told(({ blows }) => [
    t(
      'Тайпло жмёт руку, и клиент чувствует, что выиграл, хотя ещё не читал договор.',
      'Taiplo shakes hands, and the client feels like a winner without having read the contract.',
    ),
    t(
      `Благословение союзнику на 3 хода: атака +${blows(0.5)}, но не больше ${blows(0.25)} атаки Тайпло. Его обычная атака, навык и абсолютная техника наносят одному из задетых врагов дополнительный электрический урон в ${blows(0.4)} его атаки.`,
      `Benediction for an ally for 3 turns: ATK +${blows(0.5)}, up to ${blows(0.25)} of Taiplo's ATK. Their Basic Attack, Skill and Ultimate deal Additional Electric DMG of ${blows(0.4)} of their ATK to one of the enemies hit.`,
    ),
    t(
      'Клиент бывает только один. Со следом A2 Тайпло после сделки ускоряется, с эйдолоном IV добавочный удар сильнее.',
      'There is only ever one client. With trace A2 Taiplo is faster after the deal, and with Eidolon IV the added hit is stronger.',
    ),
  ]),
  ult: told(({ curve }) => [
    t(
      'Завтрашние силы выдаются сегодня, о процентах поговорим потом.',
      "Tomorrow's strength, paid out today; we'll discuss the interest later.",
    ),
    t(
      `Даёт 50 энергии другому союзнику с самой пустой шкалой энергии и повышает его урон на ${curve(OMEN_DMG)} на 2 хода.`,
      `Gives 50 Energy to the other ally whose Energy bar is emptiest and raises their DMG by ${curve(OMEN_DMG)} for 2 turns.`,
    ),
    t('С эйдолоном VI энергии 60.', 'With Eidolon VI it is 60 Energy.'),
  ]),
})
