// Mitolar's ultimate: four chains vote for it, and the motion is carried out.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { eIn, eOut, lerp, placed, poly, rect, seg, shine } = Kit

const VIOLET = '#a070ff'
/** When each of the four is for it, and when it is done. */
const VOTES = [0.48, 0.59, 0.7, 0.81]
const CUT = 1.17

const link = Kit.prop((g, { edge }: { edge: boolean }) => {
  if (edge) {
    rect(g, '#c8ccdc', -5, -1.4, 10, 2.8)
    return
  }
  Kit.arc(g, '#c8ccdc', 2.6, 0, 0, 5.4, 3.8)
})

const hook = Kit.thing((g) => {
  poly(g, '#8c5ce0', [12, 0, -2, -8, -12, -6, -5, 0, -12, 6, -2, 8])
  poly(g, '#d0b0ff', [12, 0, -2, -8, -5, 0])
})

/** A chain of whole links over the share `k` of the way, tighter as `pull` grows. */
function chain(S: Kit.CineStage, from: Kit.Point, to: Kit.Point, k: number, pull: number): void {
  const long = Math.hypot(to.x - from.x, to.y - from.y)
  const n = Math.floor((long * k) / 8)
  const at = (i: number): Kit.Point => {
    const share = (8 * i) / long
    return { x: lerp(from.x, to.x, share), y: lerp(from.y, to.y, share) + 22 * (1 - pull) * Math.sin(Math.PI * share) }
  }
  for (let i = 0; i <= n; i++) {
    const [here, next] = [at(i), at(i + 1)]
    link(S, here.x, here.y, { rot: Math.atan2(next.y - here.y, next.x - here.x), edge: i % 2 === 1 })
  }
  const [tip, before] = [at(n + 1), at(n)]
  if (k > 0 && k < 1) hook(S, tip.x, tip.y, 1, Math.atan2(tip.y - before.y, tip.x - before.x))
}

const sabre = Kit.thing((g) => {
  poly(g, '#8c9cc4', [6, -3, 70, -5, 92, -12, 78, 1, 6, 3])
  poly(g, '#f0f4ff', [6, -3, 70, -5, 92, -12, 72, -2, 6, -1])
  rect(g, '#d8b050', 2, -8, 4, 16)
  rect(g, '#2c2440', -13, -2.4, 15, 4.8)
})

const ASKS = poseOf([-4, 0, [-44, 50], [130, 168], [-14, -4], [14, 2]], 'asks who is for it')

function unanimously(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const [, right] = Kit.stageEdges(g)
  Fours.pillarHall(g, 72)
  // A tall window behind the bench gives the hall its light.
  for (const [ink, w] of [
    ['#1c1638', 46],
    ['#6c54c0', 40],
    ['#a48cf0', 30],
  ] as const)
    poly(g, ink, [236 - w, 172, 236 - w, 84, 236, 84 - 1.1 * w, 236 + w, 84, 236 + w, 172])
  for (const x of [-14, 0, 14]) rect(g, '#1c1638', 235 + x, 46, 2, 126)
  for (const y of [84, 122, 150]) rect(g, '#1c1638', 198, y, 76, 2)
  S.lamp({ at: [236, 90], colour: '#d0bcff', reach: 140, shadow: '#0c081c', depth: 0.6 })
  if (t < 0.4) {
    const raised = t > 0.14
    S.fig(
      P.look,
      ...Kit.closeUp(104, {
        k: 2.3,
        pose: raised ? ASKS : 'stand',
        v: raised ? { mood: 'stern', mouth: 'open' } : { closed: true },
      }),
    )
    if (raised) shine(g, 160, 60, 60, VIOLET, 0.4)
    return
  }
  const done = t - CUT
  const votes = VOTES.filter((at) => t >= at).length
  const aim = Kit.rowOf(P, 232, 206).middle
  const bound = { x: aim, y: 150 }
  const corners = [
    { x: 120, y: 34 },
    { x: right + 4, y: 44 },
    { x: 118, y: 208 },
    { x: right + 4, y: 204 },
  ]
  Kit.jolted(S, done > 0 ? CUT : (VOTES[votes - 1] ?? 9), done > 0 ? 7 : 3, () => {
    // With each hand that goes up he is lifted a little.
    const lifted = 7 * votes
    const pull = seg(t, 0.85, 1)
    if (done < 0)
      for (const [i, from] of corners.slice(0, 2).entries()) chain(S, from, bound, eOut(seg(t, VOTES[i]! - 0.1, VOTES[i]!)), pull)
    Kit.victims(S, P, 232, 206 - (done < 0 ? lifted : lifted * Kit.waning(done, 0, 0.1)), ...VOTES, CUT)
    if (done < 0) {
      for (const [i, from] of corners.slice(2).entries())
        chain(S, from, bound, eOut(seg(t, VOTES[i + 2]! - 0.1, VOTES[i + 2]!)), pull)
      for (const [i, at] of VOTES.entries())
        Kit.impact(g, bound.x + (i % 2 ? 14 : -14), bound.y + (i > 1 ? 14 : -14), 26, seg(t, at, at + 0.2), VIOLET, i + 1)
    } else
      for (let i = 0; i < 16; i++) {
        const k = eOut(seg(done, 0, 0.4))
        const angle = 0.4 * i
        link(S, bound.x + (30 + 8 * (i % 5)) * 2 * k * Math.cos(angle), bound.y + 60 * k * Math.sin(angle) + 90 * done * done, {
          rot: 9 * done + i,
          edge: i % 2 === 1,
        })
      }
    // Then she goes past him.
    const k = eIn(seg(t, 0.98, CUT))
    const x = done < 0 ? lerp(62, 130, k) : 132
    const pose = done < 0 ? (t < 0.94 ? ASKS : t < 1.08 ? 'poise' : 'run') : done < 0.28 ? 'strike' : 'proud'
    Kit.shadow(g, x, 212, 50)
    const place: Kit.Stance = [x, 213, { k: 2, s: 0.84, pose, v: { mood: 'stern', closed: done >= 0.28 } }]
    if (t < 0.94) S.fig(P.look, ...place)
    else
      Kit.wielding(S, P, place, (hand) =>
        sabre(S, hand!.x, hand!.y, 0.9, done < 0 ? 2.6 : done < 0.28 ? lerp(-1.4, 0.3, eOut(done / 0.06)) : 1.2),
      )
    const left = Kit.waning(done, 0.04, 0.28)
    if (done > -0.03 && left > 0)
      placed(g, bound.x, bound.y, 0.5, 1, () => {
        const out = 118 * eOut((done + 0.03) / 0.08)
        poly(g, Kit.rgba('#8c50ff', left), [-out, 0, 0, -12 * left, out, 0, 0, 9 * left])
        poly(g, Kit.rgba('#ffffff', left), [-0.96 * out, 0, 0, -6 * left, 0.96 * out, 0, 0, 3 * left])
      })
    Kit.impact(g, bound.x, bound.y, 60, seg(done, 0, 0.36), '#c8a0ff', 6)
  })
}

export const mitolarUlt = {
  ult: {
    line: 'Кто за? Четыре руки. Исполняем.',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.25, 'lever'],
      [0.8, 'debuff'],
      [0.98, 'swing'],
      [1.18, 'break'],
    ],
    act: unanimously,
  },
} satisfies Partial<Kit.HeroFilms>
