// Grorax aims her one spell at Rageplo, who asked for it.
import { poseOf } from '../../../../art/people/figure/pose.ts'
import { firestorm, ridge, shock, sky } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, FLOOR, hx, lighter, rect, rgba, seg, shine } = Kit
const BLAST = 1.05
/** Head thrown back, palms up: come on! */
const ASKING = poseOf([-10, -10, [-24, -74], [30, 78], [-14, -6], [14, 6]], 'asking')

function rightAtMe(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [grorax, rageplo] = P.m
  const blown = seg(t, BLAST, 1.8)

  sky(g, '#12020a', '#4a0c14', '#24060a')
  Kit.stars(g, T, 70, 4, 0.9)
  ridge(g, '#2a0a10', 176, 34, 2)
  Kit.vgrad(g, 184, Kit.LH, [
    [0, '#6a2418'],
    [1, '#1e080a'],
  ])
  for (const share of [1, 0.6]) Kit.ell(g, rgba('#ff8a40', 0.16), 222, 202, 120 * share, 13 * share)
  shine(g, 70, 150, 90, '#ff6a20', 0.45 * seg(t, 0.1, 0.9))
  // They all come at the one who asks for it.
  const asks: Kit.FigureOptions = {
    pose: t < 0.12 ? 'stand' : t < BLAST ? ASKING : 'cheer',
    v: t < BLAST ? { ...Kit.unarmed(rageplo), mouth: 'open' } : { ...Kit.unarmed(rageplo), blush: true, closed: true },
  }
  Kit.besieging(S, P, 222, 206, 0.3, 0.7, BLAST)
  if (blown > 0) Kit.blast(g, T, 222, 196, blown)
  firestorm(g, 222, 196, blown)
  Kit.far(S, rageplo, 222, { k: 1.75, flip: t < BLAST, ...asks })
  const casts = t < 0.2 ? 'stand' : t < 0.95 ? 'raise' : t < 1.5 ? 'strike' : 'sink'
  Kit.near(S, grorax, 64, { pose: casts, v: t >= 0.8 && t < 1.5 ? { mouth: 'open' } : undefined })
  Kit.circles(g, T, 222, 72, 3, seg(t, 0.1, 0.9), 1 - seg(t, BLAST, 1.35))
  if (t > 0.9 && t < 1.35) {
    const w = 44 * eOut(seg(t, 0.9, 1)) * (1 - seg(t, 1.15, 1.35))
    lighter(g, () => {
      for (const share of [1, 0.6, 0.25]) rect(g, rgba('#ffffff', 0.28), 222 - (share * w) / 2, 0, share * w, FLOOR)
    })
  }
  shock(g, 222, 196, 80, seg(t, BLAST, 1.45), '#ff6a20')
  for (let i = 0; blown > 0 && i < 6; i++) {
    const x = 222 + (i % 2 ? 1 : -1) * (24 + 6 * i) + 4 * Math.sin(6 * T + i)
    Kit.heartFx(g, x, 150 - blown * (50 + 60 * hx(i, 1, 3)), 4 + 3 * hx(i, 2, 3), 1 - blown ** 4)
  }
  Kit.flare(S, '#fff0e0', 0.9, BLAST, 1.16)
}

Kit.addFusionFilm('f_onme', {
  lines: [
    [1, 'Будьте добры, прямо в меня!'],
    [0, 'Ожидается прямое попадание!'],
  ],
  swap: 0.8,
  d: 1.8,
  sfx: [
    [0.1, 'glint'],
    [0.4, 'tech'],
    [0.95, 'rumble'],
    [1.1, 'break'],
    [1.18, 'crit'],
  ],
  act: rightAtMe,
})
