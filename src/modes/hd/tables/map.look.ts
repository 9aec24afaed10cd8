// The arena's map, empty and with foes on it, without the screen around it.
import { Gfx } from '../../../art/gfx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import type { Looks, Painting } from '../../../look.ts'
import { drawDecor, drawMap } from '../../../map/draw.ts'
import { drawFx } from '../../../map/lights.ts'
import { mapLayer } from '../../../map/painted-maps.ts'
import { arenaOf, pass } from '../arena/test-arena.ts'
import type { HdFoe } from '../types.ts'
import { perron } from './map.ts'

/**
 * The size is read once at import. That is sound because perron hands back one and the same map on
 * each call, so paint can't meet a map of other dimensions.
 */
const { w, h } = perron()
/**
 * 58 by 37 tiles of 32 pixels give 1856 × 1184. The tuple type lets the pair be spread as exactly
 * two arguments in the calls below.
 */
const size = [32 * w, 32 * h] as const

/**
 * The foes come as a function because it runs inside paint: importing the looks simulates nothing,
 * and an arena is built when a picture with foes is painted. Each paint simulates the same number
 * of seconds again, so t moves the animation and not the wave.
 */
const field = (foes: () => readonly HdFoe[]): Painting => ({
  size,
  paint(g, t) {
    const map = perron()
    const layer = mapLayer(map)
    // The ground has to come first, since all that follows is painted over it.
    drawMap(g, map, 0, 0, t, ...size)
    // Decor and foes share one list so that they can hide each other. The y of an entry is the
    // pixel row it is sorted by, not necessarily where its drawing starts.
    const stands = [
      ...layer.sprites.map((sprite) => ({
        y: 32 * (sprite.sort + 1),
        // Sprites are placed in tiles and foes in pixels, so only the sprites are multiplied by
        // 32.
        draw: () => drawDecor(g, sprite, 32 * sprite.x, 32 * sprite.y),
      })),
      ...foes().map((u) => ({
        y: u.y,
        // The first match decides the size: a boss gets 96 even if it is marked elite, then an
        // elite 64, a piggy bank 40 and everyone else 48.
        draw: () => Gfx.drawEnemy(g, ENEMIES[u.key], u.x, u.y, u.kind === 'boss' ? 96 : u.elite ? 64 : u.pig ? 40 : 48, { t }),
      })),
    ]
    // Painted from the top of the field down, so whatever stands lower covers what is behind it. A
    // sprite with sort 20 counts as y 672: a foe at 680 is drawn over it, one at 660 under it. The
    // sort is stable, so on equal y the decor goes first and the foe stays in front.
    for (const { draw } of stands.toSorted((a, b) => a.y - b.y)) draw()
    // Comes after the stands, so the effects lie over decor and foes alike.
    drawFx(g, layer, 0, 0, t, ...size, () => true)
  },
})

/** The foes of a wave, so many seconds after its start. */
function crowd(threats: string[], wave: number, seconds: number): readonly HdFoe[] {
  const A = arenaOf(['grobrax'], { threats, wave, towers: [0, 0, 0] })
  A.startWave()
  // The only hero falls after the wave has begun but before any time passes, so the seconds that
  // follow start without him in the fight.
  A.die(A.heroes[0], undefined, {})
  pass(A, seconds)
  return A.foes()
}

export default {
  'hd-map': field(() => []),
  'hd-crowd': field(() => crowd(['voma', 'thyplazhu'], 19, 24)),
  'hd-boss': field(() => crowd(['winter', 'automaton'], 20, 26)),
} satisfies Looks
