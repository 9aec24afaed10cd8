// Kits for tests that need some, whatever the heroes' own do: a blast, a burning zone, a rallying cry and a talent that bites.
import { TUNING } from '../../../core/tuning.ts'
import { KITS } from '../registry.ts'
import type { HdKit } from '../types.ts'

const testKit = (): HdKit => ({
  q: {
    cost: 30,
    cd: 6,
    aim: 'target',
    cast(A, u, k, aim) {
      for (const foe of A.unitsIn({ shape: 'circle', x: aim.x, y: aim.y, r: 80 }, 'foe'))
        A.hit(u, foe, { m: 1.6 * k, kind: 'q', tough: TUNING.toughSkill })
    },
  },
  e: {
    cost: 35,
    cd: 14,
    aim: 'point',
    cast(A, u, k, aim) {
      A.addArea({
        shape: 'circle',
        x: aim.x,
        y: aim.y,
        r: 140,
        side: 'foe',
        t: 5,
        onTick(arena, area) {
          for (const foe of arena.unitsIn(area, 'foe')) {
            arena.addFx(foe, { n: 'Жар', k: 'slow', v: 0.2, t: 0.5 })
            if (area.age < 1) arena.addFx(foe, { n: 'Пламя', k: 'dot', v: 0, t: 3, dps: 5 * k, elem: 'fire', src: u })
          }
        },
      })
    },
  },
  r: {
    cd: 50,
    aim: 'self',
    cast(A, u, k) {
      for (const ally of A.unitsIn({ shape: 'circle', x: u.x, y: u.y, r: 300 }, 'ally')) {
        A.addFx(ally, { n: 'Клич', k: 'aspd', v: 0.5 * k, t: 6 })
        A.heal(u, ally, 0.1 * k * ally.hpMax)
      }
    },
  },
  t: {
    onKill(A, u, k) {
      A.addFx(u, { n: 'Азарт', k: 'atk', v: 0.1 * k, t: 8, max: 3 })
    },
  },
  tick(A, u) {
    for (const ally of A.unitsIn({ shape: 'circle', x: u.x, y: u.y, r: 200 }, 'ally'))
      A.addFx(ally, { n: 'Рядом', k: 'dr', v: 0.05, t: 0.5 })
  },
  dmgMul: (_A, _u, t) => (t.hp < t.hpMax / 2 ? 1.1 : 1),
  text: { q: String, e: String, t: String, r: String },
  tr: [
    { name: 'Первый след', text: '' },
    { name: 'Второй след', text: '' },
  ],
  ei: [
    { name: 'Первый эйдолон', text: '' },
    { name: 'Второй эйдолон', text: '' },
  ],
})

/** Gives these heroes the test kit in place of their own, until the answer is called. */
export function useTestKits(...heroes: string[]): () => void {
  const own = heroes.map((hero) => [hero, KITS[hero]] as const)
  for (const hero of heroes) KITS[hero] = { ...testKit(), hd: hero }
  return () => {
    for (const [hero, kit] of own)
      if (kit) KITS[hero] = kit
      else delete KITS[hero]
  }
}
