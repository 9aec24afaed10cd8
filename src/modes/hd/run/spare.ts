// Gifts that need no piece: they fill an offer when the kits have too few left.
import { addEnTables } from '../../../core/english/tables.ts'
import { SPARE_MODS } from '../registry.ts'

interface HdSpare {
  name: string
  text: string
  fx: Readonly<Record<string, number>>
}

export const SPARE: Readonly<Record<string, HdSpare>> = {
  'spare.forge': { name: 'Закалка оболочки', text: 'Броня +3, получаемый урон −6%.', fx: { armor: 3, dr: 0.06 } },
  'spare.temper': {
    name: 'Вторая закалка',
    text: 'Урон атаки +10%, скорость атаки +10%.',
    fx: { atk: 0.1, aspd: 0.1 },
  },
  'spare.seam': { name: 'Шов', text: 'Урон героя +8%.', fx: { dmg: 0.08 } },
}

for (const [id, { name, fx }] of Object.entries(SPARE)) {
  // Joined now: the name changes with the language later.
  const effects = Object.entries(fx).map(([k, v]) => ({ n: `${name}: ${k}`, k, v, t: 0.5 }))
  SPARE_MODS[id] = {
    hd: 'spare',
    tick(A, u) {
      for (const f of effects) A.addFx(u, f)
    },
  }
}

addEnTables({ HD_SPARE: SPARE })
