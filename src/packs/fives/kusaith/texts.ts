// What Kusaith's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { GENTLE } from '../curves.ts'

// Builds the skill card's texts for the skill, the ultimate and the talent, each from one function
// for the paragraphs and one for the rows of figures. Keep the TUNING reads inside these
// functions: rules.ts imports this module before its own body adds the numbers, so a read at load
// would come too early. `curve` serves the healing shares, `amount` the flat parts, `help` the
// energy and `blows` the attack, as in the traces of row.ts. Durations, the 6 triggers and the
// eidolon's 12% are typed by hand in both languages and must follow rules.ts.
describeKit('kusaith', {
  skill: told(
    ({ amount, curve }) => [
      t(
        'Кусайт, зажмурившись, лепит талисман: «н-не виновен и з-здоров».',
        'Eyes shut, Kusaith sticks on a talisman: "n-not guilty, and in good h-health".',
      ),
      t(
        `Снимает с союзника 1 ослабление и лечит его на ${curve(GENTLE, TUNING.ksHeal)} макс. HP Кусайт + ${amount(TUNING.ksHealFlat)}, его соседей на ${curve(GENTLE, TUNING.ksAdj)} + ${amount(TUNING.ksAdjFlat)}. Даёт Жертвенность жизни на 2 хода.`,
        `Removes 1 debuff from an ally and heals them by ${curve(GENTLE, TUNING.ksHeal)} of Kusaith's Max HP + ${amount(TUNING.ksHealFlat)}, their neighbours by ${curve(GENTLE, TUNING.ksAdj)} + ${amount(TUNING.ksAdjFlat)}. Grants Life's Offering for 2 turns.`,
      ),
      t(
        'С эйдолоном I она длится 3 хода и повышает скорость всех союзников на 12%.',
        'With Eidolon I it lasts 3 turns and raises the SPD of all allies by 12%.',
      ),
    ],
    ({ amount, curve, costs }) => [
      ...costs,
      [t('Лечение цели', 'Heals the target'), `${curve(GENTLE, TUNING.ksHeal)} HP + ${amount(TUNING.ksHealFlat)}`],
      [t('Лечение соседей', 'Heals neighbours'), `${curve(GENTLE, TUNING.ksAdj)} HP + ${amount(TUNING.ksAdjFlat)}`],
    ],
  ),
  ult: told(
    ({ blows, help }) => [
      t(
        'Судья прячется под стол, и заседание, ко всеобщей бодрости, ведёт хвост.',
        "The judge hides under the bench, and the tail presides, to everyone's great alertness.",
      ),
      t(
        `Все союзники с энергией, кроме Кусайт, восстанавливают ${help(TUNING.ksEnergy)} своей макс. энергии, и их атака растёт на ${blows(TUNING.ksAtk)} на 2 хода.`,
        `All allies who use Energy, but Kusaith, restore ${help(TUNING.ksEnergy)} of their Max Energy, and their ATK rises by ${blows(TUNING.ksAtk)} for 2 turns.`,
      ),
      t('С эйдолоном IV техника даёт и Жертвенность жизни.', "With Eidolon IV it also grants Life's Offering."),
    ],
    ({ blows, help, costs }) => [
      ...costs,
      [
        t('Энергия союзникам', 'Energy for allies'),
        t(`${help(TUNING.ksEnergy)} от максимума`, `${help(TUNING.ksEnergy)} of the maximum`),
      ],
      [t('Атака союзников', "Allies' ATK"), t(`+${blows(TUNING.ksAtk)} на 2 хода`, `+${blows(TUNING.ksAtk)} for 2 turns`)],
    ],
  ),
  talent: told(
    ({ amount, curve }) => [
      t('Она так боится за всех, что это помогает.', 'She is so frightened for everybody that it helps.'),
      t(
        `При Жертвенности жизни союзник в начале своего хода и после своей абсолютной техники лечится на ${curve(GENTLE, TUNING.ksTalent)} макс. HP Кусайт + ${amount(TUNING.ksTalentFlat)} и теряет 1 ослабление. С ним лечатся все, у кого 50% HP или меньше.`,
        `Under Life's Offering an ally heals by ${curve(GENTLE, TUNING.ksTalent)} of Kusaith's Max HP + ${amount(TUNING.ksTalentFlat)} and loses 1 debuff as their turn starts and after their Ultimate. All at 50% HP or less are healed with them.`,
      ),
      t(
        'Срабатывает до 6 раз, пока её не обновят. Со следом A2 бой начинается с неё.',
        'It triggers up to 6 times until it is renewed. With trace A2 the battle starts with it.',
      ),
    ],
    ({ amount, curve }) => [
      [inLang('Лечение'), `${curve(GENTLE, TUNING.ksTalent)} HP + ${amount(TUNING.ksTalentFlat)}`],
      [t('Очищение', 'Cleanse'), t('до 6 раз', 'up to 6 times')],
    ],
  ),
})
