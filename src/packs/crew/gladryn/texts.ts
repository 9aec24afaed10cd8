// What Gladryn's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { percent } from '../../../core/trace-texts.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('gladryn', {
  skill: told(
    ({ share }) => [
      t(
        'Гладрин объявляет шутку и, не дождавшись смеха, пускает ток.',
        'Gladryn announces a joke and, hearing no laughter, turns on the current.',
      ),
      t(
        `Наносит цели электрический урон в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. Полярность силой ${share('polarity')} взрывает аномалии цели, затем все задетые с базовым шансом 100% получают Шок на 2 хода: ${share('dot')} атаки за ход. Гладрин меняет стойку, и начинается Бормелунта: 2 следующие обычные атаки усилены.`,
        `Deals Electric DMG: ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. Polarity at ${share('polarity')} strength bursts the target's anomalies, then with a 100% base chance all who were hit suffer Shock for 2 turns: ${share('dot')} of ATK a turn. Gladryn changes stance, and Bormelunta begins: her next 2 Basic Attacks are enhanced.`,
      ),
      t(
        'Полярность полной силы наносит 30% оставшегося урона аномалий. С эйдолоном II у навыка она сильнее.',
        "Polarity at full strength deals 30% of the DMG left in the anomalies. With Eidolon II the Skill's is stronger.",
      ),
    ],
    ({ share, costs, toughness }) => [
      ...costs,
      toughness,
      [inLang('Полярность'), t(`${share('polarity')} и Шок`, `${share('polarity')} and Shock`)],
    ],
  ),
  ult: told(
    ({ share }) => [
      t('Все накопившиеся вопросы закрываются одним документом.', 'All outstanding matters are closed with a single document.'),
      t(
        `Наносит всем врагам электрический урон в ${share('dmg')} атаки и меняет стойку. Полярность силой ${share('polarity')} взрывает аномалии каждой цели.`,
        `Deals Electric DMG of ${share('dmg')} of ATK to all enemies and changes stance. Polarity at ${share('polarity')} strength bursts every target's anomalies.`,
      ),
      t(
        'Со следом A6 смена стойки даёт энергию, с эйдолоном IV враги с аномалиями теряют защиту.',
        'With trace A6 a change of stance gives Energy, and with Eidolon IV enemies with anomalies lose DEF.',
      ),
    ],
    ({ share, costs, toughness }) => [
      ...costs,
      toughness,
      [inLang('Полярность'), t(`${share('polarity')} по всем`, `${share('polarity')} on all`)],
    ],
  ),
  phrases: {
    polarity: ({ m = 0 }) => `${t('Полярный хаос', 'Polar Chaos')} ${percent(m)}`,
  },
})
