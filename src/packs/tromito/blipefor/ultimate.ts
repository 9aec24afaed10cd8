// Blipefor's ultimate: a click of her gadget, and she leaves the stage by a door of her own.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { device, FEET, hall, portal, RED } from '../scenes/props.ts'

const { eased, eIn, flare, hero, lerp, seg, addGlow, waning } = Kit

function heist(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const walked = eIn(seg(t, 1, 1.4))
  const seen = waning(t, 1.15, 1.4)
  hall(S, RED, () => {
    portal(g, 210, 140, 70 * eased(t, 0.6, 1), waning(t, 1.35, 1.5), T)
    hero(S, P, lerp(120, 205, walked), FEET, { a: seen })
    device(g, lerp(150, 120, walked), 120, 1.6, T)
    addGlow(g, 136, 110, 50 * waning(t, 0, 0.4), RED, 0.8)
  })
  flare(S, '#ff3a5a', 0.6, 0.04, 0.25)
}

Kit.addFilms('blipefor', {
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
})
