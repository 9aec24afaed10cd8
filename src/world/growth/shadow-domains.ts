// The domains that are there for a shadow material, and the material of every shadow.
import { CALYX, type CalyxDef } from '../../core/content/calyx.ts'
import { ASC } from './asc-table.ts'

/**
 * Spread first in a row, so a field that the row writes itself wins: `cx_quanta` replaces `text`
 * this way. `as const` keeps 'boss' and 'relic' as literal types instead of plain strings.
 */
const shadow = {
  cost: 30,
  music: 'boss',
  reward: 'relic',
  text: 'Эта тень лежит на далёком Гретаксе. Симулятор собирает её по записям, пока она нужна кому-то в экипаже. Оставляет реликвии.',
} as const
const recreated = { ...shadow, ownsMat: true }

const ROWS: CalyxDef[] = [
  {
    ...shadow,
    id: 'cx_quanta',
    name: 'Паговай: Топот на складе',
    boss: 'trampler',
    adds: ['reaver', 'reaver'],
    sets: ['genius', 'passerby'],
    need: 'doom',
    text: 'Зверь Вома со свитой до сих пор ищет выход с дальнего склада станции. Оставляет реликвии.',
  },
  {
    ...recreated,
    id: 'cx_icicle',
    name: 'Паговай: Зима не по погоде',
    boss: 'zheklera',
    adds: ['weaver', 'mara'],
    sets: ['glacial', 'eagle'],
  },
  {
    ...recreated,
    id: 'cx_doom',
    name: 'Паговай: Гость с двумя лицами',
    boss: 'shifter',
    adds: ['mara', 'geskomom'],
    sets: ['knight', 'thunder'],
  },
  {
    ...recreated,
    id: 'cx_celestial',
    name: 'Паговай: Выше потолка',
    boss: 'ascended',
    adds: ['ballista', 'ballista'],
    sets: ['glacial', 'eagle'],
  },
  {
    ...recreated,
    id: 'cx_abomination',
    name: 'Паговай: Обезьяна в цвету',
    boss: 'ape',
    adds: ['skotrykle', 'lupus'],
    sets: ['genius', 'passerby'],
  },
  {
    ...recreated,
    id: 'cx_puppetry',
    name: 'Паговай: Кукла без рук',
    boss: 'zaskam',
    adds: ['dragonfish', 'dragonfish'],
    sets: ['knight', 'thunder'],
  },
  {
    ...recreated,
    id: 'cx_perdition',
    name: 'Паговай: Призрак с билетом',
    boss: 'spectral',
    adds: ['geskomom', 'geskomom'],
    sets: ['champion', 'thief'],
  },
]

// Has to come before the loop below, which looks domains up in `CALYX` and not in `ROWS`. The same
// objects are pushed, so what the loop changes shows in both.
CALYX.push(...ROWS)

for (const [id, { name, cx }] of Object.entries(ASC.shadows)) {
  const domain = CALYX.find((row) => row.id === cx)
  // A shadow whose `cx` names no domain is passed over, without an error.
  if (!domain) continue
  // If two shadows named one domain, the later would take `mat`, while the text would gain a
  // sentence for both.
  domain.mat = id
  // Changes the row in place, so this may run only once per load. The shared text is a string, so
  // the other rows keep theirs.
  domain.text = `${domain.text} Материал возвышения: ${name}.`
}
