// What Nefeth's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { STACK_CRIT } from './row.ts'

// Builds the skill card's wording for the great ultimate and the talent, each sentence given in
// Russian and English side by side. Damage shares and crit rates are not typed out but go through
// share, blows and curve, fed from TUNING and STACK_CRIT, so they follow the balance values. Plain
// figures such as 180 energy, 6 hits, 3 energy and the limits of 10 and 12 are literal text, and
// must be changed by hand in both languages when the rules change. The talent passes two functions
// to told: the first gives the paragraphs, the second gives pairs of label and value.
describeKit('nefeth', {
  grand: {
    ...told(({ share, blows }) => [
      t(
        'Испросив позволения, Нефет преподносит противнику весь сад, с шипами.',
        'Having asked leave, Nefeth presents the enemy with the entire garden, thorns included.',
      ),
      t(
        `Тратит 180 энергии. Наносит всем врагам физический урон в ${share('dmg')} атаки, затем ещё 6 ударов по ${blows(TUNING.nfBounce)} атаки по случайным целям.`,
        `Spends 180 Energy. Deals Physical DMG of ${share('dmg')} of ATK to all enemies, then 6 more hits of ${blows(TUNING.nfBounce)} of ATK to random targets.`,
      ),
      t(
        'С эйдолоном II случайные удары сильнее, с эйдолоном VI часть защиты не в счёт.',
        'With Eidolon II the random hits are stronger, and with Eidolon VI part of DEF is ignored.',
      ),
    ]),
    // Comes after the spread, so it wins over any tough that told might supply. The 5 repeats the
    // toughness set in thorn and the 6 repeats nfBounces; both are plain text here and do not
    // follow those values.
    tough: () => inLang('20 + 5 × 6 отск.'),
  },
  talent: told(
    ({ curve }) => [
      t(
        'Каждому задетому он кланяется, и с каждым поклоном всё изящнее.',
        'He bows to everyone he hits, and each bow is finer than the last.',
      ),
      t(
        `Каждый задетый враг даёт 3 энергии и 1 Апофеоз: шанс крита +${curve(STACK_CRIT)}, не больше 10 раз.`,
        `Each enemy hit gives 3 Energy and 1 Apotheosis: CRIT Rate +${curve(STACK_CRIT)}, 10 times at most.`,
      ),
      t(
        'С эйдолоном IV предел 12. Со следом A2 Апофеоз приходит и в начале его хода.',
        'With Eidolon IV the limit is 12. With trace A2 Apotheosis also comes as his turn starts.',
      ),
    ],
    ({ curve }) => [
      [t('За задетого врага', 'For each enemy hit'), inLang('3 энергии')],
      [
        inLang('Апофеоз'),
        t(`крит +${curve(STACK_CRIT)}, до 10 (12 с эйдолоном IV)`, `CRIT +${curve(STACK_CRIT)}, up to 10 (12 with Eidolon IV)`),
      ],
    ],
  ),
})
