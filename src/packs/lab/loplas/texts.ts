// What Loplas's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { costRows, describeKit, type SkillInfoSpec, told } from '../../../screens/roster/skills/model/entries.ts'

/**
 * Builds the skill card in Russian and English, taking some figures from helpers that told hands
 * to each callback and writing others out by hand. The skill and the enhanced skill share this
 * function for their extra rows: the usual cost rows first, then the toughness row. Its 5 is typed
 * in, and has to agree with tough in both abilities of row.ts; if one of them changes, the two
 * need separate rows.
 */
const waves: SkillInfoSpec['stats'] = (ctx) => [...costRows(ctx), ['Урон стойкости', t('5 за удар', '5 per hit')]]

// The first name given to share is an effect kind from row.ts, and the second picks a field: with
// 'end' it asks for the conclusion's 0.4, not the wave's multiplier. The 0.08 and 0.04 given to
// talent repeat lpBonusMain and lpBonusOther, and 25, 42 and the number of waves are plain text,
// so a change of the rules has to be carried over here in both languages. The 1 Interpretation
// left after the enhanced skill is the case without Eidolon I; with it rules.ts leaves 15.
describeKit('loplas', {
  skill: {
    ...told(({ share }) => [
      t(
        'Вопрос: понятно ли с первого раза? Ответ: повторим трижды.',
        'Question: was that clear the first time? Answer: we shall go over it three times.',
      ),
      t(
        `Даёт цели 1 Интерпретацию и пускает 3 волны ледяного урона по ${share('loplasStrike')} атаки: в цель, в неё и соседей, затем ещё шире.`,
        `Gives the target 1 Interpretation and sends 3 waves of Ice DMG of ${share('loplasStrike')} of ATK: at the target, at it and its neighbours, then wider still.`,
      ),
      t('С Вдохновением навык становится усиленным.', 'With an Inspiration the Skill is the enhanced one.'),
    ]),
    stats: waves,
  },
  enhanced: {
    ...told(({ share, talent }) => [
      t('Лоплас осеняет, и окружающим лучше пригнуться.', 'Loplas has a thought, and those nearby had better duck.'),
      t(
        `Тратит 1 Вдохновение: 3 волны по ${share('loplasStrike')} атаки и вывод по всем врагам в ${share('loplasStrike', 'end')}. Каждая Интерпретация цели добавляет выводу ${talent(0.08)} по ней и ${talent(0.04)} по остальным. Потом у цели остаётся 1.`,
        `Spends 1 Inspiration: 3 waves of ${share('loplasStrike')} of ATK and a conclusion of ${share('loplasStrike', 'end')} on all enemies. Each Interpretation of the target adds ${talent(0.08)} to it on the target and ${talent(0.04)} on the others. Then 1 is left on the target.`,
      ),
      t(
        'С 2 героями Пути Ниден прибавка вдвое больше. Со следом A2 полная Интерпретация усиливает весь удар.',
        'With 2 heroes of the Path of Nyden the addition is doubled. With trace A2 a full Interpretation strengthens the whole blow.',
      ),
    ]),
    stats: waves,
  },
  ult: told(({ share, stat }) => [
    t(
      'Все ошибки записаны, пронумерованы и сейчас будут оглашены.',
      'Every mistake has been written down and numbered, and will now be read out.',
    ),
    t(
      `Переносит наибольшую Интерпретацию на элитного врага и наносит всем ледяной урон в ${share('loplasBurst')} атаки. Атака Лоплас +${stat('atkP')} на 3 хода, 1 Вдохновение, ход продвигается на 100%.`,
      `Moves the highest Interpretation to an elite enemy and deals Ice DMG of ${share('loplasBurst')} of ATK to all. Loplas gains ATK +${stat('atkP')} for 3 turns and 1 Inspiration, and is advanced by 100%.`,
    ),
    t(
      'Со следом A6 множитель растёт с каждым Ответом, с эйдолоном II Вдохновений два.',
      'With trace A6 the multiplier grows with each Answer, and with Eidolon II there are two Inspirations.',
    ),
  ]),
  talent: told(({ talent }) => [
    t(
      'Противник ещё не начал, а замечаний уже две страницы.',
      "The enemy hasn't begun, and there are two pages of remarks already.",
    ),
    t(
      `В начале каждой волны один враг получает 25 Интерпретации, всего не больше 42. Каждая усиливает вывод усиленного навыка на ${talent(0.08)} по цели и на ${talent(0.04)} по остальным.`,
      `As each wave begins one enemy gets 25 Interpretation, 42 at most. Each raises the enhanced Skill's conclusion by ${talent(0.08)} on the target and ${talent(0.04)} on the others.`,
    ),
    t(
      'С 2 героями Пути Ниден прибавка вдвое больше. Со следом A2 Интерпретацию дают и атаки союзников.',
      "With 2 heroes of the Path of Nyden the addition is doubled. With trace A2 allies' attacks give Interpretation too.",
    ),
  ]),
})
