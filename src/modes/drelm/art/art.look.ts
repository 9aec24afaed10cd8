// The art of the score attack.
import { Gfx } from '../../../art/gfx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import type { Looks } from '../../../look.ts'
import { PIGGY } from '../foe.ts'
import { DRELMMap } from './stage-map.ts'
import { STAGES } from './test-map.ts'

/**
 * Each name must exist in ENEMIES, since its entry is read without a check.
 */
const FOES = ['reaver', 'blyhynir', 'spider', 'lotus_ga', 'doomsday', 'taizeth', 'grizzly', PIGGY]

export default {
  'drelm-foes': () =>
    FOES.map((id) => {
      const foe = ENEMIES[id]
      // Decides which mark a foe wears: the rim for bosses, elites and PIGGY, the ghost look for
      // the rest, never both.
      const rare = foe.boss || foe.elite || id === PIGGY
      return {
        label: id,
        size: [220, 210],
        paint: (g, t) => {
          // Moves the backdrop so that the small picture shows its part from (200, 130) on.
          g.drawImage(Gfx.bgCanvas('drelm', 640, 480), -200, -130)
          // A boss is drawn at 180 even if it is elite too; an elite gets 140 and the rest 104.
          Gfx.drawEnemy(g, { ...foe, drelmGhost: !rare, drelmRim: rare }, 110, 200, foe.boss ? 180 : foe.elite ? 140 : 104, { t })
        },
      }
    }),
  'drelm-badges': {
    size: [560, 400],
    back: '#16204a',
    paint: (g) => {
      // One column for each icon, 90 pixels apart, with the same icon at scales 5, 2 and 1 to
      // compare them.
      for (const [i, id] of Gfx.drelmIconList().entries()) {
        Gfx.drelmIcon(g, id, 10 + 90 * i, 10, 5)
        Gfx.drelmIcon(g, id, 10 + 90 * i, 100, 2)
        Gfx.drelmIcon(g, id, 50 + 90 * i, 108, 1)
      }
      for (const [i, season] of (['s1', 's2'] as const).entries()) {
        Gfx.drelmShield(g, season, 10 + 130 * i, 146, 4)
        // Calls without the last argument show the default size beside the enlarged one.
        Gfx.drelmShield(g, season, 10 + 60 * i, 290)
      }
      Gfx.drelmWings(g, 280, 150, 4)
      Gfx.drelmWings(g, 280, 220)
      Gfx.drelmGift(g, 430, 160, 5)
      Gfx.drelmGift(g, 430, 240)
      Gfx.mapIcon(g, 'drelm', 280, 290, 80)
      Gfx.mapIcon(g, 'drelm', 380, 290)
      Gfx.mapIcon(g, 'drelm', 410, 290, 12)
    },
  },
  'drelm-cage': {
    size: [420, 420],
    back: '#5a6680',
    paint: (g, t) => {
      Gfx.drawBust(g, { style: 'cage' }, 4, 4, 4)
      Gfx.drawBust(g, { style: 'cage' }, 280, 4)
      Gfx.drawPortrait(g, { style: 'cage' }, 280, 140, 58)
      Gfx.drawPortrait(g, { style: 'cage' }, 345, 140, 22)
      Gfx.drawObject(g, 'drelmcage', 370, 390, { phase: 1 }, t)
      // The scale applies to all that is drawn after it, so the enlarged cage comes last. Its
      // place (45, 104) lands at (135, 312).
      g.scale(3, 3)
      Gfx.drawObject(g, 'drelmcage', 45, 104, { phase: 1 }, t)
    },
  },
  'drelm-backdrops': () =>
    ([640, 854] as const).flatMap((w) =>
      [false, true].map((high) => ({
        label: `${w}${high ? ' from above' : ''}`,
        size: [w, 480],
        // Both cameras are shown because the horizon lies higher when seen from above, and the
        // scenery has less room.
        paint: (g) => g.drawImage(Gfx.bgCanvas('drelm', w, 480, high), 0, 0),
      })),
    ),
  'drelm-map': () =>
    ([640, 854] as const).map((w) => ({
      label: String(w),
      size: [w, 480],
      paint: (g, t) => DRELMMap.draw(g, w, 480, STAGES, t),
    })),
} satisfies Looks
