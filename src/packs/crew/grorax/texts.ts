// What Grorax's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// Each t call takes the Russian first and the English second, so this card needs no entries in a
// separate dictionary. The Chant bonus is read from TUNING.chantDmg, and the damage share comes
// through share. The other figures in these sentences, such as 30 Toughness, 10 per Chant, 2 turns
// and 3 Chants, are typed into both languages by hand. A change of balance therefore means editing
// them in each text.
describeKit('grorax', {
  ult: told(({ share, talent }) => [
    t('Прогноз сбывается: свет, грохот, местами воронка.', 'The forecast comes true: bright and loud, with scattered craters.'),
    t(
      `Наносит всем врагам огненный урон в ${share('dmg')} атаки, и каждый Напев усиливает его на ${talent(TUNING.chantDmg)}. Снимает 30 стойкости любого типа и ещё 10 за каждый Напев. Потом Гроракс теряет Напевы и лежит без сил 2 следующих хода.`,
      `Deals Fire DMG of ${share('dmg')} of ATK to all enemies, and each Chant raises it by ${talent(TUNING.chantDmg)}. Removes 30 Toughness of any type, and 10 more for each Chant. Then Grorax loses her Chants and lies exhausted for her next 2 turns.`,
    ),
    t(
      'С эйдолоном IV она встаёт через 1 ход. Со следом A6 сражённый враг возвращает очко навыка.',
      'With Eidolon IV she is up after 1 turn. With trace A6 a kill returns a Skill Point.',
    ),
  ]),
  talent: told(({ talent }) => [
    t('Чем длиннее заклинание, тем выше оценка в тетради.', 'The longer the incantation, the higher the mark in the notebook.'),
    t(
      `Каждый Напев усиливает Взрыв на ${talent(TUNING.chantDmg)}, Напевов не больше 3. После Взрыва Гроракс 2 следующих хода лежит без сил.`,
      `Each Chant raises the Blast's DMG by ${talent(TUNING.chantDmg)}, with 3 Chants at most. After the Blast Grorax lies exhausted for her next 2 turns.`,
    ),
    t(
      'Без сил её защита ниже на 20%, и враги целятся в неё чаще. Каждый враг, сражённый Взрывом, даёт 10 энергии и 5% опыта за бой, до 20%. С эйдолоном IV она лежит 1 ход, с эйдолоном VI Напев копится до 4.',
      'Exhausted, she has 20% less DEF and draws more attacks. Each enemy that the Blast defeats gives 10 Energy and 5% more EXP for the battle, up to 20%. With Eidolon IV she lies for 1 turn, and with Eidolon VI she gathers up to 4 Chants.',
    ),
  ]),
  phrases: {
    // The phrases are functions, so t and the TUNING value are read when the phrase is asked for
    // and not when the module loads.
    chant: () => t(`Напев +1 (до ${TUNING.chantMax}), без урона`, `Chant +1 (up to ${TUNING.chantMax}), no DMG`),
    // The word after the number is fixed. The Russian «хода» fits 2, 3 or 4 and the English
    // "turns" fits any count but 1, so another value of collapseTurns may need new wording as well
    // as a new number.
    collapse: () => t(`потом ${TUNING.collapseTurns} хода без сил`, `then spent for ${TUNING.collapseTurns} turns`),
  },
})
