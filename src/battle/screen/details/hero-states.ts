// What heroes gather and wait for: the rows that their own mechanics add to the details of a unit.
import { TUNING } from '../../../core/tuning.ts'
import type { Battle } from '../../battle.ts'
import type { BattleUnit } from '../../unit.ts'
import type { NewStatus } from './status-row.ts'

type Provider = (u: BattleUnit, battle: Battle) => NewStatus | undefined

const gauge = (name: string, n: number | undefined, most: number, text: string): NewStatus => ({
  name,
  text,
  count: `${n ?? 0} / ${most}`,
})

/**
 * By hero id, or for everybody. A row with the name of a buff adds its text to it. Packs push theirs when they load.
 */
export const KIT: [hero: string | null, row: Provider][] = [
  [
    null,
    ({ flags: { cover } }) =>
      cover ? { name: 'Прикрытие', turns: cover, text: 'Берёт на себя часть урона союзников.' } : undefined,
  ],
  ['grobrax_p', ({ flags }) => gauge('Магма', flags.magma, 4, 'Четыре шага усиливают обычную атаку.')],
  ['quainyk', ({ flags }) => gauge('Заряд', flags.charges, 3, 'Пробития греют котёл. Полный котёл бьёт всех врагов.')],
  ['fogor', ({ flags: { charge } }) => (charge ? { name: 'Заряд Фогор', text: `Зарядов: ${charge} из 5.` } : undefined)],
  [
    'dashas',
    ({ flags }) => ({ name: 'Вспышка', count: `×${flags.counters ?? 0}`, text: 'Ответ на удар по союзнику под щитом.' }),
  ],
  ['hook', ({ flags }) => (flags.enhanced ? { name: 'Ярость Тодрем', text: 'Следующий навык усилен.' } : undefined)],
  [
    'flyhusi',
    ({ flags }) =>
      flags.trill ? { name: 'Тихий отклик', next: true, text: 'Ударит вслед за обычной атакой союзника.' } : undefined,
  ],
  [
    'bigroth',
    ({ flags: { promise } }) =>
      promise
        ? { name: 'Тресодрун обещал', count: `×${promise}`, text: 'Следующий ответ сильнее и задевает соседей.' }
        : undefined,
  ],
  ['zyzeth', ({ flags }) => gauge('Изморозь', flags.frost, TUNING.frostMax, 'Каждые 2 заряжают обычную атаку на уровень.')],
  [
    'gladryn',
    ({ flags: { shinra } }) => (shinra ? { name: 'Бормелунта', count: `×${shinra}`, text: 'Обычная атака усилена.' } : undefined),
  ],
  [
    'gladryn',
    ({ flags: { clarity } }) => (clarity ? { name: 'Ясность', count: `×${clarity}`, text: 'Отменит удар врага.' } : undefined),
  ],
  [
    'fytry',
    ({ flags: { maestro, notes } }) =>
      maestro
        ? { name: 'Маэстро', text: `Вебре сыграет ещё нот: ${maestro.left.length}.` }
        : gauge('Ноты', notes?.length, TUNING.notesMax, 'Полный стан открывает абсолютную технику.'),
  ],
  ['fytry', ({ flags: { after } }) => (after ? { name: 'Послезвучие', text: `Отзвучало: ${after}.` } : undefined)],
  [
    'scar',
    ({ flags: { nightmare } }) =>
      nightmare
        ? { name: 'Облик Кошмара', turns: nightmare, text: 'Атака и навык усилены. Конец облика отнимет часть HP.' }
        : undefined,
  ],
  [
    'skazhegy',
    ({ flags: { pidrazem, pidrazemMax } }) =>
      gauge('Дар Пидразем', pidrazem, pidrazemMax ?? TUNING.pidrazemMax, 'Копится от потерь HP. Полный бьёт всех врагов.'),
  ],
  [
    'grorax',
    ({ flags: { chant, chantMax } }) =>
      gauge('Напев', chant, chantMax ?? TUNING.chantMax, 'Каждый шаг усиливает абсолютную технику.'),
  ],
  [
    'grorax',
    ({ flags: { collapse } }) => (collapse ? { name: 'Без сил', turns: collapse, text: 'Пропускает ходы.' } : undefined),
  ],
  [
    'rageplo',
    ({ flags: { ecstasy } }) =>
      gauge('Восторг', ecstasy, TUNING.ecstasyMax, 'Копится от ударов по ней. Полный усиливает обычную атаку.'),
  ],
  [
    'zibek',
    ({ flags }) => gauge('Слёзы', flags.tears, TUNING.tearsMax, 'Копятся от провалов. Усиливают лечение и удары по нечисти.'),
  ],
]
