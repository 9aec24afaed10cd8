// Blipefor's ultimate: a click of her gadget, and she leaves the stage by a door of her own.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { device, hall, portal, RED } from '../scenes/props.ts'

const { eased, eIn, flare, lerp, seg, shine, waning } = Kit

function heist(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const leap = eIn(seg(t, 1, 1.22))
  const out = eased(t, 1.26, 1.42)
  const [ally] = Kit.otherAllies(P)
  hall(S, RED, () => {
    // One door on either side of the stage, and somebody who waits at the second.
    if (ally) Kit.standing(S, ally, 290, 0.66, { flip: true, ...(out && { v: { mood: 'smile' } }) })
    portal(g, 166, 140, 62 * eased(t, 0.6, 0.9), waning(t, 1.2, 1.35), T)
    portal(g, 232, 140, 62 * eased(t, 1, 1.25), waning(t, 1.4, 1.6), T)
    const her = {
      s: 0.86,
      a: out ? 1 : waning(t, 1.12, 1.24),
      pose: out ? 'cheer' : leap > 0 ? 'leap' : t > 0.4 ? 'reach' : 'stand',
      v: Kit.during(t, 0.45, 0.7) ? { closed: true } : { mood: 'sly' },
    } satisfies Kit.FigureOptions
    const hand = Kit.acted(S, P, out ? lerp(228, 242, out) : lerp(76, 166, leap), Kit.WHOLE.y, her)
    if (!leap) {
      device(g, hand.x, hand.y - 4, 1, T)
      shine(g, hand.x, hand.y - 4, 50 * waning(t, 0, 0.4), RED, 0.8)
    }
  })
  flare(S, '#ff3a5a', 0.6, 0.04, 0.25)
}

export const blipeforUlt = {
  ult: {
    line: 'Блестит? Значит, моё...',
    side: 'r',
    d: 1.5,
    team: 'speed',
    sfx: [
      [0.05, 'snap'],
      [0.12, 'ult'],
      [0.5, 'tech'],
      [0.85, 'warp'],
      [1.25, 'whoosh'],
    ],
    act: heist,
  },
} satisfies Partial<Kit.HeroFilms>
