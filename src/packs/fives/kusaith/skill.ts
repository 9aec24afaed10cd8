// Kusaith trembles, and the spirit of her tail sends a talisman to an ally.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the skill's film, one frame per call, from the time in the stage alone, with nothing kept
 * between frames. The frame is layered from back to front: backdrop, the helped ally, Kusaith, the
 * spirit's face, then the talisman or its effect, and the vignette last. The moment 0.45 splits
 * the film: before it the talisman hangs or flies, after it green flames, a glow and sparks stand
 * at the ally. The film is registered at the end with its spoken line and sounds.
 */
const { backdrop, dying, eased, ell, FLOOR, helpedAlly, hx, lighter, path, poly, rgba, seg, addGlow, sparks, standing } = Kit
const { talisman, thrown, vignette, waning } = Kit

const GREEN = '#7aff9a'

/** What is hidden above her: two eyes and a grin. */
function spirit(g: Context, a: number, glee: number): void {
  for (const eye of [54, 66]) ell(g, rgba(GREEN, a), eye, 68, 4, 2.5)
  // The grin keeps half of the eyes' opacity while `glee` is 0 and matches them at 1, so it
  // brightens late without ever outshining them.
  path(g, rgba(GREEN, a * (0.5 + 0.5 * glee)), 1, [50, 75, 55, 80, 65, 80, 70, 75])
}

function throwTheTalisman(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  // One value drives both the opacity and the height of the flames, and once it reaches 0 the loop
  // below draws none.
  const flames = dying(t, 0.45, 0.65)

  backdrop(S, P, 0.5, '#081a10')
  const mate = helpedAlly(S, P)
  // Her trembling: a fast sine moves her up to 1.5 to either side of x 84, and the `waning` factor
  // stills it by 0.35, while the talisman is in the air.
  standing(S, P, 84 + 1.5 * Math.sin(60 * T) * waning(t, 0, 0.35), 0.7)
  spirit(g, seg(t, 0.02, 0.25), seg(t, 0.7, 0.85))
  if (t < 0.45) {
    // The flight fills 0.25 to 0.45, so it ends at the ally just as the other branch takes over.
    // Before 0.25 the talisman waits at its starting point, unturned. Moving one of these times
    // means moving the split and the 'heal' sound at 0.44 as well.
    const { x, y } = thrown({ x: 84, y: 70 }, mate, eased(t, 0.25, 0.45), 20)
    talisman(g, x, y, t < 0.25 ? 0 : 10 * T, 1)
  } else {
    lighter(g, () => {
      for (let i = 0; i < 6 && flames > 0; i++) {
        // Six tongues centred on the ally: `i` 0 stands 25 to the left, `i` 5 stands 25 to the
        // right.
        const x = mate.x + 10 * (i - 2.5)
        // The flames rise as they fade: with `flames` at 1 the height is multiplied by 0.4, at 0.5
        // by 0.9, and near 0 by almost 1.4. The base stays on FLOOR.
        poly(g, rgba('#5aff8a', flames), [x - 5, FLOOR, x, FLOOR - (50 + 50 * hx(i, 4, 2)) * (1.4 - flames), x + 5, FLOOR])
      }
    })
    addGlow(g, mate.x, mate.y, 30, '#60ff90', waning(t, 0.8, 0.95))
    sparks(g, T, mate.x, mate.y, 12, 4, '#a0ffc0', 36)
  }
  vignette(g, 0.35)
}

// The line is also the key of its translation in skill.en.ts, so the two strings must match to the
// letter. The sound times are on the same clock as the drawing above.
Kit.addFilms('kusaith', {
  skill: {
    line: 'Д-держитесь!',
    d: 0.95,
    sfx: [
      [0.02, 'snap'],
      [0.44, 'heal'],
      [0.6, 'buff'],
    ],
    act: throwTheTalisman,
  },
})
