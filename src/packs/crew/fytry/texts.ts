// What Fytry's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// Gives the skill card its text for three of Fytry's abilities, each as a builder that returns
// paragraphs in Russian and English. Damage shares come from share('dmg') and talent(1.2), where
// 1.2 repeats the multiplier of the notes in rules.ts. The other figures are typed into both
// languages by hand: 6 notes, SPD 150, 2 notes a turn, 60% ATK, 25% DMG, 2.5% CRIT DMG, 24 stacks
// and the opening 10. They mirror the tuning table and the NOTES delays in rules.ts, so a change
// of balance there must be repeated here. The ultimate's second callback puts its cost in notes
// before the toughness row.
describeKit('fytry', {
  enhanced: told(({ share }) => [
    t(
      'Фитри стучит палочкой по пюпитру: с того же места, и на этот раз с чувством.',
      'Fytry raps the stand: from the same bar, and with feeling this time.',
    ),
    t(
      `После навыка наносит цели квантовый урон в ${share('dmg')} атаки, задерживает её ход на 20% и записывает 1 ноту. Даёт 1 очко навыка.`,
      `After her Skill she deals Quantum DMG of ${share('dmg')} of ATK to the target, delays its turn by 20% and writes 1 note. Gives 1 Skill Point.`,
    ),
    t(
      'С эйдолоном I удар сильнее, с эйдолоном VI он повторяется.',
      'With Eidolon I the blow is stronger, and with Eidolon VI it is repeated.',
    ),
  ]),
  ult: told(
    ({ share, talent }) => [
      t(
        'Оркестра нет, но партитура полна, и солистке этого достаточно.',
        'There is no orchestra, but the score is full, and that is enough for the soloist.',
      ),
      t(
        `Нужно 6 нот. Наносит всем врагам квантовый урон в ${share('dmg')} атаки. Вебре выходит со скоростью 150, играет по 2 ноты за ход, каждую на ${talent(1.2)} атаки, и заканчивает поклоном по всем врагам. Пока она на сцене, атака Фитри выше на 60%.`,
        `Needs 6 notes. Deals Quantum DMG of ${share('dmg')} of ATK to all enemies. Vebre enters at SPD 150, plays 2 notes a turn for ${talent(1.2)} of ATK each, and ends with a bow that strikes all enemies. While she is on stage, Fytry's ATK is 60% higher.`,
      ),
      t(
        'Поклон бьёт как нота и растёт с Послезвучием, а следующий союзник наносит на 25% больше урона. Со следом A4 поклон сильнее.',
        'The bow hits like a note and grows with Afterglow, and the next ally deals 25% more DMG. With trace A4 the bow is stronger.',
      ),
    ],
    ({ toughness }) => [['Затраты', inLang('6 нот')], toughness],
  ),
  talent: told(({ talent }) => [
    t(
      'Хороший звук остаётся в зале и после того, как вынесли слушателя.',
      'A good sound stays in the hall after the listener has been carried out.',
    ),
    t(
      `Ноты Вебре наносят квантовый урон в ${talent(1.2)} атаки. Нота, пробитие или сражённый враг дают 1 Послезвучие: крит. урон +2,5%, не больше 24 раз.`,
      `Vebre's notes deal Quantum DMG of ${talent(1.2)} of ATK. A note, a break or a kill gives 1 Afterglow: CRIT DMG +2.5%, 24 times at most.`,
    ),
    t(
      'Струнные бьют самого здорового врага и задерживают его на 10%, духовые бьют всех, а каденция бьёт и задерживает всех: её просит чужая абсолютная техника. Со следом A2 бой начинается с 10 единицами Послезвучия.',
      "Strings strike the healthiest enemy and delay it by 10%, winds strike all, and a cadenza strikes and delays all: an ally's Ultimate calls for one. With trace A2 the battle starts with 10 Afterglow.",
    ),
  ]),
})
