// The gallery of curios: six things under glass, and a seventh case that waits for its exhibit.
import type { ScriptStep } from '../../script.ts'

const CURIOS = ['lens', 'bell', 'crown', 'mask', 'ticket', 'egg'] as const

/** What a plate says: the name of the curio, and what there is to know about it. */
const curio = (name: string, line: string): ScriptStep[] => [`|${name}`, `|${line}`]

/** The pair has something to add on its way to the vault. Whoever comes later reads for the seventh case. */
const exhibit = (id: (typeof CURIOS)[number], name: string, line: string, pair: string): ScriptStep[] => [
  ...curio(name, line),
  { if: 'chaos', jump: 'read' },
  pair,
  { end: true },
  '#read',
  { flag: `vo_curio_${id}` },
]

export const gallery = {
  vo_curio_lens: exhibit(
    'lens',
    'Глазок в завтра',
    'Показывает завтрашний день. Завтра в нём висит табличка: «Руками не трогать».',
    'skofyblak|Предварительная версия. Могут быть ошибки.',
  ),
  vo_curio_bell: exhibit(
    'bell',
    'Колокол «Поздно»',
    'Звонит, когда уже ничего нельзя изменить. Молчит с понедельника.',
    'flyhusi|Умеет держать паузу. Уважаю.',
  ),
  vo_curio_crown: exhibit(
    'crown',
    'Корона на одного',
    'Впору всякому, кто сейчас один. Коронация была пышная. Никто не пришёл.',
    'skofyblak|Одиночный режим. Рекорд мой.',
  ),
  vo_curio_mask: exhibit(
    'mask',
    'Вежливая маска',
    'Улыбается вместо владельца. Владелец третий год не отвечает на письма.',
    'flyhusi|Вторая скрипка, которая переиграла первую.',
  ),
  vo_curio_ticket: exhibit(
    'ticket',
    'Билет в один конец',
    'Пробит дважды. Куда ездили во второй раз, неизвестно.',
    'flyhusi|Значит, кто-то сошёл раньше финала.',
  ),
  vo_curio_egg: exhibit(
    'egg',
    'Яйцо, которое было раньше',
    'Подлинность доказана. Бумаги на курицу утеряны.',
    'skofyblak|Известная проблема. Закрыта как неважная.',
  ),
  vo_curio_seventh: [
    { if: '!chaos', jump: 'empty' },
    { if: 'vo_curio_all', jump: 'there' },
    { if: CURIOS.map((id) => `vo_curio_${id}`).join('&'), jump: 'found' },
    '#empty',
    ...curio('Посетитель, который прочитал все таблички', 'Экспонат временно отсутствует.'),
    { end: true },
    '#found',
    ...curio('Посетитель, который прочитал все таблички', 'Экспонат прибыл.'),
    'kaiskyn=Кайскин (запись)|Даю четыре слова. Наконец-то. Стой. Не шевелись.',
    '@|Долго?',
    'kaiskyn=Кайскин (запись)|Это запись. Она не отвечает. Возьми из-под подставки и иди.',
    { give: { jade: 20, credits: 600 } },
    { flag: 'vo_curio_all' },
    { end: true },
    '#there',
    ...curio('Посетитель, который прочитал все таблички', 'Экспонат на прогулке. Возвращается сам.'),
  ],
} satisfies Record<string, ScriptStep[]>
