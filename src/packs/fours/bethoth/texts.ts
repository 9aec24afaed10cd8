// What Bethoth's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// `blows` and `help` come from `numbers` in row.ts and get the base shares, 0.6 and 0.2, which
// must agree with `edict` in rules.ts. Both languages stand side by side in `t`, so these lines
// need no entry in row.en.ts.
describeKit('bethoth', {
  ult: told(({ blows, help }) => [
    t('Записано: союзнику предписано победить, срок истёк вчера.', 'For the record: the ally is ordered to win, by yesterday.'),
    t(
      `Указ на 2 хода получает другой союзник с самой высокой атакой: его скорость растёт на ${help(0.2)} скорости Бетот, а атака на ${blows(0.6)}.`,
      `An Edict for 2 turns goes to the other ally with the highest ATK: their SPD rises by ${help(0.2)} of Bethoth's SPD, and their ATK by ${blows(0.6)}.`,
    ),
    t(
      'С эйдолоном I его победы торопят ход судьи, с эйдолоном IV Указ действует на 1 ход дольше.',
      "With Eidolon I their kills hurry the judge's turn, and with Eidolon IV the Edict holds 1 turn longer.",
    ),
  ]),
})
