// What Vaglol's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// Registers the skill-card texts of three of Vaglol's abilities under her id. Each entry is a
// function that gets formatters and returns sentences, a line of banter first and the rules after
// it. Each sentence is a Russian and English pair, and both halves build their tuned figures from
// the same calls, so a change in TUNING reaches both languages at once. share('dmg') takes a key,
// while talent, blows and help take the TUNING value itself. Figures typed into the words, such as
// 20 Toughness, 2 turns or 2 Bowstrings, follow nothing and have to be edited by hand in both
// halves.
describeKit('vaglol', {
  arrow: told(({ share, talent }) => [
    t('Эта стрела тоже не останавливается на красный.', "This arrow doesn't stop at red lights either."),
    t(
      `Раз в 2 хода обычная атака наносит мнимый урон в ${share('dmg')} атаки и ещё ${talent(TUNING.arrowExtra)} от таланта. Снимает вдвое больше стойкости: 20.`,
      `Once every 2 turns the Basic Attack deals Imaginary DMG of ${share('dmg')} of ATK and ${talent(TUNING.arrowExtra)} more from the Talent. It removes twice the Toughness: 20.`,
    ),
    t('С эйдолоном II выстрел приносит больше энергии.', 'With Eidolon II the shot brings more Energy.'),
  ]),
  skill: told(({ blows }) => [
    t(
      'Ваглол уходит в отрыв, и отряду остаётся только держаться в её струе.',
      'Vaglol pulls ahead, and all the party can do is ride her slipstream.',
    ),
    t(
      `Натягивает 2 Тетивы: пока есть хоть одна, атака всех союзников выше на ${blows(TUNING.bowAtk)}. В конце хода каждого союзника одна слабеет, если Ваглол на ногах.`,
      `Draws 2 Bowstrings: while one is left, all allies have ${blows(TUNING.bowAtk)} more ATK. One slackens at the end of each ally's turn if Vaglol is standing.`,
    ),
    t(
      'Пока Тетива натянута, след A6 даёт ей энергию за действия союзников, а эйдолон IV повышает её урон.',
      "While a Bowstring is drawn, trace A6 gives her Energy for her allies' actions, and Eidolon IV raises her DMG.",
    ),
  ]),
  ult: told(({ share, blows, help }) => [
    t(
      'Шесть светофоров она уже обидела, седьмой зажмурился сам.',
      'She has offended six signals already; the seventh shuts its eyes.',
    ),
    t(
      `Если есть Тетива, все союзники до её конца получают +${help(TUNING.bowCritR)} шанса крита и +${blows(TUNING.bowCritD)} крит. урона. Затем мнимый урон в ${share('dmg')} атаки выбранному врагу.`,
      `With a Bowstring, all allies gain +${help(TUNING.bowCritR)} CRIT Rate and +${blows(TUNING.bowCritD)} CRIT DMG for as long as it lasts. Then Imaginary DMG of ${share('dmg')} of ATK to a single enemy.`,
    ),
    t('С эйдолоном VI техника сначала натягивает 1 Тетиву сама.', 'With Eidolon VI the Ultimate first draws 1 Bowstring itself.'),
  ]),
})
