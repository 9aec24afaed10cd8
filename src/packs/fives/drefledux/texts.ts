// What Drefledux's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { STEEP } from '../curves.ts'

// The skill passes told() two functions: the first returns the card's sentences, the second
// returns pairs of a label and its value. The ultimate passes only the first. Percentages are
// worked out when the text is built: Roar's from curve(STEEP, TUNING.dxRoar), the strike's from
// share(), with 'adj' picking the share of the neighbours. They follow the tuning by themselves.
// Counts do not: 3 steps, the 4th hit, 4 stacks and 2 Scales are typed into both languages, and
// the Roar limit stands in the sentence and in the row, so a change of rule means editing every
// copy.
describeKit('drefledux', {
  skill: told(
    ({ curve }) => [
      t(
        'Он снимает с полки то, что сам когда-то убрал подальше, том за томом.',
        'He takes down what he once shelved out of reach, volume by volume.',
      ),
      t(
        `Усиливает обычную атаку, до 3 раз подряд, и не завершает ход. Начиная с 4-го удара каждый даёт Рык: крит. урон +${curve(STEEP, TUNING.dxRoar)}, не больше 4 раз.`,
        `Enhances the Basic Attack up to 3 times in a row and does not end the turn. From the 4th on, each hit gives Roar: CRIT DMG +${curve(STEEP, TUNING.dxRoar)}, 4 times at most.`,
      ),
      t(
        'Каждая ступень стоит Чешую или очко навыка. С эйдолоном IV Рык держится до конца следующего хода.',
        'Each step costs a Scale or a Skill Point. With Eidolon IV Roar lasts until the end of his next turn.',
      ),
    ],
    ({ curve }) => [
      [t('Усиление атаки', 'Enhancement'), t('до 3 ступеней', 'up to 3 steps')],
      [
        inLang('Рык'),
        t(`крит. урон +${curve(STEEP, TUNING.dxRoar)}, до 4 раз`, `CRIT DMG +${curve(STEEP, TUNING.dxRoar)}, up to 4 stacks`),
      ],
    ],
  ),
  ult: told(({ share }) => [
    t(
      'Вода узнаёт наследника раньше, чем он успевает представиться.',
      'The water knows its heir before he can introduce himself.',
    ),
    t(
      `Наносит цели 3 удара мнимым уроном, вместе ${share('drefleduxStrike')} атаки, а её соседям ${share('drefleduxStrike', 'adj')}. Даёт 2 Чешуи, которые усиливают обычную атаку без очков навыка.`,
      `Strikes the target 3 times for Imaginary DMG, ${share('drefleduxStrike')} of ATK in all, and its neighbours for ${share('drefleduxStrike', 'adj')}. Gives 2 Scales, which enhance the Basic Attack without Skill Points.`,
    ),
    t('С эйдолоном II Чешуй на одну больше.', 'With Eidolon II there is one more Scale.'),
  ]),
})
