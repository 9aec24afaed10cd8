// What Bigroth's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { percent } from '../../../core/trace-texts.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('bigroth', {
  skill: told(({ share }) => [
    t(
      'Тресодрун всего лишь машет рукой, но рука у него с вагонетку.',
      'Tresodrun only waves, but his hand is the size of a mine cart.',
    ),
    t(
      `Наносит всем врагам физический урон в ${share('dmg')} атаки, а врагам с Меткой Тресодрун ещё ${share('tresodrunMarked')}. Затем Метки снимаются.`,
      `Deals Physical DMG of ${share('dmg')} of ATK to all enemies, and ${share('tresodrunMarked')} more to those with a Tresodrun Mark. The Marks are then removed.`,
    ),
    t('С эйдолоном I Метки остаются на месте.', 'With Eidolon I the Marks stay.'),
  ]),
  ult: told(({ share, stat }) => [
    t(
      'Семья посовещалась и решила, что Бигрот постоит сзади.',
      'The family has conferred and decided that Bigroth will stand at the back.',
    ),
    t(
      `На 2 хода Бигрот получает на ${stat('dr')} меньше урона и чаще привлекает врагов. Следующие 2 ответа Тресодрун следуют за ударом по любому союзнику: их множитель выше на ${share('promise')}, соседям цели достаётся 50% урона.`,
      `For 2 turns Bigroth takes ${stat('dr')} less DMG and draws more attacks. Tresodrun's next 2 counters answer a hit on any ally: their multiplier is ${share('promise')} higher, and the target's neighbours take 50% of the DMG.`,
    ),
    t(
      'Со следом A6 ответы сильнее, с эйдолоном II растёт и её атака.',
      'With trace A6 the counters are stronger, and with Eidolon II her ATK rises too.',
    ),
  ]),
  phrases: {
    tresodrunMarked: ({ m = 0 }) => t('по врагам с Меткой ещё ', 'to Marked enemies another ') + percent(m),
    tresodrunMark: () => t('Метки Тресодрун', "Tresodrun's Marks"),
    promise: ({ v, m = 1 }) =>
      `${t(`Тресодрун: ${v} усиленных ответа`, `Tresodrun: ${v} enhanced counters`)} (+${percent(1.6 * m)})`,
  },
})
