// The arena's world painters, each on a floor.
import { Gfx } from '../../../art/gfx.ts'
import type { Looks, Painting } from '../../../look.ts'
import { THREATS } from '../tables/threats.ts'

/**
 * `phys` has neither a shot head nor a particle of its own in the world painters, so its pictures
 * show the plain bolt and the dust.
 */
const ELEMENTS = ['phys', 'fire', 'ice', 'elec', 'wind', 'quant', 'imag']
const FLOOR = '#4a5272'

const on = (label: string, w: number, h: number, paint: Painting['paint']): Painting & { label: string } => ({
  label,
  size: [w, h],
  back: FLOOR,
  paint,
})

/**
 * The numbers are chosen to show different states. A rift's glow is `i - 2`, so the first three
 * are calm and the later ones warn; the third turret flashes, and the lord with 10 hits also
 * strikes, while the one with 0 does not.
 */
export default {
  'hd-world': () => [
    ...Object.keys(THREATS).map((id, i) => on(id, 70, 76, (g, t) => Gfx.hdRift(g, 35, 44, t + i, i - 2, id))),
    ...[0, -Math.PI / 2, 2.4].map((ang, i) =>
      on(`turret ${i}`, 64, 64, (g, t) => Gfx.hdTurret(g, 30, 44, t, false, ang, i === 2 ? 0.1 : 0)),
    ),
    on('ruin', 64, 64, (g, t) => Gfx.hdTurret(g, 30, 44, t + 0.4, true)),
    on('turret shot', 60, 30, (g) => Gfx.hdShot(g, 34, 15, 0, undefined, 'turret')),
    ...ELEMENTS.map((elem, i) => on(`shot ${elem}`, 60, 30, (g) => Gfx.hdShot(g, 34, 15, i * 0.2, elem, 'hero'))),
    ...[...ELEMENTS, 'heal'].map((elem) =>
      on(elem, 130, 130, (g, t) => Gfx.hdAreaFx(g, { elem: elem as 'heal', shape: 'circle', r: 60 }, 65, 65, t + 0.2)),
    ),
    ...[0, 10].map((hits) =>
      on(`lord ${hits}`, 130, 120, (g, t) => Gfx.hdLord(g, 45, 104, t, hits, hits ? { x: 116, y: 100 } : undefined)),
    ),
  ],
} satisfies Looks
