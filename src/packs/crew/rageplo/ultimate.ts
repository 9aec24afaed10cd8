// Rageplo: the greatest of devils puts all he has into one blow, and she wants another.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { fiend, fistAt } from './props.ts'

const { eIn, ell, eOut, FLOOR, hx, lerp, path, poly, rect, rgba, seg, shine, stageEdges } = Kit

const THROWS = 0.84
const BREAKS = 1.05

const greatsword = Kit.prop((g) => {
  rect(g, '#8a94a8', -6, 0, 12, 100)
  rect(g, '#dfe6f4', -6, 0, 6, 100)
  rect(g, '#6a748c', -1, 6, 2, 94)
  rect(g, '#6a3c24', -2.4, -22, 4.8, 18)
  for (const turn of [-19, -15, -11, -7]) rect(g, '#a8703c', -2.4, turn, 4.8, 1.4)
  poly(g, '#e8b040', [-17, 3, -12, -5, 12, -5, 17, 3, 6, 2, -6, 2])
  ell(g, '#e8b040', 0, -23, 4.4, 4.4)
  ell(g, '#d02838', 0, -1.6, 2.6, 2.6)
})

/** A gorge of black rock over a river of fire. */
function gorge(g: Kit.CineStage['g']): void {
  const [left, right] = stageEdges(g)
  Kit.skyOf(g, '#1c0614', '#e0502c', [0.5, '#6c1424'])
  for (const [ink, edge, high] of [
    ['#5c1424', '#94282c', 120],
    ['#2c0a18', '#6c1c28', 78],
  ] as const)
    for (let x = left - 20, i = 0; x < right + 50; x += 42, i++) {
      const top = 196 - high * (0.4 + 0.7 * hx(i, high, 3))
      poly(g, ink, [x - 26, 200, x - 14, top + 10, x, top, x + 12, top + 18, x + 30, 200])
      poly(g, edge, [x, top, x + 12, top + 18, x + 10, top + 40, x + 2, top + 22])
    }
  Kit.vgrad(g, 186, Kit.LH, [
    [0, '#7c2c2c'],
    [1, '#1c0810'],
  ])
  for (let i = 0; i < 14; i++) {
    const [x, y] = [lerp(left, right, hx(i, 1, 7)), 190 + 26 * hx(i, 2, 7)]
    path(g, '#ff8a3c', 1.4, [x, y, x + 9, y + 3, x + 15, y, x + 26, y + 4])
  }
}

/** Plates of rose-coloured glass, which light up where they are struck. */
function shield({ g }: Kit.CineStage, up: number, struck: number): void {
  for (let row = 0; row < 6; row++)
    for (let column = 0; column < 2; column++) {
      const y = 62 + 28 * row
      const x = 172 + 30 * column - 0.006 * (y - 130) ** 2 - (row % 2 ? 15 : 0)
      const grown = eOut(seg(up, 0.1 * row, 0.1 * row + 0.5))
      if (grown <= 0) continue
      const hit = struck * Math.max(0.2, 1 - Math.hypot(x - 184, y - 126) / 90)
      const corners = Kit.hexCorners(x, y, 17.5 * grown)
      poly(g, rgba(hit > 0.4 ? '#ffffff' : '#ff8ac0', 0.3 + 0.6 * hit), corners)
      path(g, '#ffd0e8', 1.6, [...corners, corners[0]!, corners[1]!])
      path(g, rgba('#ffffff', 0.9), 1.6, [x - 9 * grown, y - 2, x - 2, y - 10 * grown])
    }
}

const WELCOMES = poseOf([-6, -6, [-74, -100], [70, 104], [-18, -6], [18, 4]], 'welcomes it')
/** Again, please. */
const BECKONS = poseOf([8, -6, [-50, 40], [70, 132], [-20, -8], [24, 2]], 'beckons')
const BRACED = poseOf([-16, 4, [-78, -104], [74, 108], [-14, -6], [34, 10]], 'is pushed back')

function takeEveryBlow(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'rageplo gorge', gorge)
  S.lamp({ at: [250, 90], colour: '#ffa060', reach: 150, shadow: '#24081c', depth: 0.6 })
  const bare = Kit.unarmed(P)
  if (t < 0.36) {
    // His shadow falls on her, and how she shines!
    S.fig(P.look, ...Kit.closeUp(118, { pose: WELCOMES, v: { ...bare, blush: true, mouth: 'open', mood: 'smile' } }))
    greatsword(S, 208, FLOOR - lerp(160, 110, eIn(seg(t, 0, 0.14))), { s: 1.25 })
    Kit.impact(g, 208, 208, 50, seg(t, 0.14, 0.44), '#ff9ac8', 2)
    return
  }
  const k = seg(t, THROWS - 0.1, THROWS + 0.06)
  const blow = t - BREAKS
  const struck = Kit.dying(t, BREAKS, BREAKS + 0.3)
  const edge = stageEdges(g)[1]
  const [size, feet] = [1.62, 216]
  Kit.jolted(S, BREAKS, 8, () => {
    // He has outdone himself, and now he is sorry for his fist.
    const him = { x: Math.min(edge - 56, 274) + 26 * eOut(seg(blow, 0.12, 0.4)), y: feet - 92 * size }
    shine(g, him.x, 110, 110, '#ff6a30', 0.5)
    Kit.shadow(g, him.x, feet, 80)
    fiend(S, him.x, him.y + (blow > 0.1 ? 2 * Math.sin(40 * t) * Kit.waning(blow, 0.1, 0.4) : 0), {
      s: size,
      k: blow > 0.14 ? 0 : k,
      rot: 0.22 * eOut(seg(blow, 0.12, 0.3)),
    })
    const fist = { x: him.x + size * fistAt(k).x, y: him.y + size * fistAt(k).y }
    // Those behind her need not fear.
    Kit.friends(
      S,
      P,
      [
        [20, 204, 0.54],
        [52, 226, 0.68],
        [78, 200, 0.5],
      ],
      (i) =>
        blow < 0.12 + 0.05 * i
          ? { pose: 'crouch', v: { closed: true } }
          : { pose: i === 1 ? 'cheer' : 'lift', v: { mood: 'smile', mouth: 'open' } },
    )
    const x = 126 - 12 * struck
    Kit.shadow(g, x, 212, 46)
    S.fig(P.look, x, 213, {
      k: 2,
      s: 0.8,
      pose: struck > 0.2 ? BRACED : blow > 0.3 ? BECKONS : WELCOMES,
      v: { ...bare, blush: true, mouth: 'open', closed: blow > 0.1 },
    })
    greatsword(S, 162, FLOOR - 60, { s: 0.72 })
    shield(S, seg(t, 0.36, 0.6), struck)
    const flown = seg(t, THROWS, BREAKS)
    if (t < BREAKS) {
      const at = { x: lerp(fist.x, 196, eIn(flown)), y: lerp(fist.y, 126, flown) }
      const r = lerp(10, 25, seg(t, 0.4, THROWS))
      if (flown > 0) Kit.fireTail(g, at.x, at.y, Math.PI, 90, r, '#ff7a30')
      shine(g, at.x, at.y, 3 * r, '#ff8a30', 0.9)
      Kit.billow(g, at.x, at.y, 1.5 * r, Kit.FIRE, { k: 0.05, seed: 1 + Math.floor(12 * t), flat: 1 })
      return
    }
    Kit.billow(g, 204, 120, 74, Kit.FIRE, { k: seg(blow, 0, 0.36), a: Kit.waning(blow, 0.2, 0.4), seed: 4 })
    Kit.impact(g, 190, 126, 92, seg(blow, 0, 0.42), '#ffa060', 4)
  })
  for (let i = 0; i < 7 && blow > 0.1; i++) {
    const risen = (1.1 * T + i / 7) % 1
    Kit.heartFx(g, 126 + (i % 2 ? 1 : -1) * (14 + 18 * hx(i, 1, 5)), 86 - 46 * risen, 4 + 3 * hx(i, 2, 5), Kit.cl(2 - 2 * risen))
  }
}

export const rageploUlt = {
  ult: {
    line: 'Все удары — мне! Будьте добры!',
    side: 'l',
    v: { blush: true },
    d: 1.45,
    team: 'shield',
    sfx: [
      [0.1, 'swing'],
      [0.4, 'shield'],
      [0.65, 'hit'],
      [0.85, 'hit'],
      [1.05, 'crit'],
    ],
    act: takeEveryBlow,
  },
} satisfies Partial<Kit.HeroFilms>
