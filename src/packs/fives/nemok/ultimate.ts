// Nemok's ultimate: a third eye opens over the world, and looks at each of them in turn.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eOut, ell, lerp, path, placed, poly, seg, shine } = Kit
const { PI } = Math

/** At which time it looks where: to the left, to the right, and at us. */
const LOOKS = [
  [0.78, -1],
  [0.94, 1],
  [1.1, 0],
] as const
const RAY = ['#a02c9c', '#ff70c8', '#ffc8ec', '#ffffff'] as const

/** An eye with lids, lashes and veins, 70 in half its width. */
const eye = Kit.prop(
  (g, { open, look }: { open: number; look: number }) => {
    const lid = (up: number, wide: number): number[] =>
      Array.from({ length: 21 }, (_, i) => {
        const across = i / 10 - 1
        return [wide * across, up * (1 - across * across) ** 0.8 - 5 * across]
      }).flat()
    const reversed = (points: number[]): number[] => {
      const back: number[] = []
      for (let i = points.length - 2; i >= 0; i -= 2) back.push(points[i]!, points[i + 1]!)
      return back
    }
    const [up, low] = [-4 - 32 * open, 4 + 24 * open]
    // The lids, like the hood of a snake.
    poly(g, '#4c1c6c', [...lid(up - 17, 80), ...reversed(lid(low + 12, 80))])
    poly(g, '#8c3ca0', [...lid(up - 10, 75), ...reversed(lid(low + 6, 75))])
    for (let i = -4; i <= 4; i++)
      placed(g, 16 * i, (up - 14) * (1 - (i / 5) ** 2) - 4 * (i / 5), 0.2 * i, 1, () =>
        poly(g, '#f0c860', [-4, 2, 0, -15 + Math.abs(i), 4, 2]),
      )
    if (open > 0.1) {
      g.save()
      g.beginPath()
      const inner = [...lid(up, 68), ...reversed(lid(low, 68))]
      for (let i = 0; i < inner.length; i += 2) g.lineTo(inner[i]!, inner[i + 1]!)
      g.clip()
      poly(g, '#fff0f8', [-80, -60, 80, -60, 80, 50, -80, 50])
      poly(g, '#d8b0d8', [-80, -60, 80, -60, 80, up + 12, -80, up + 12])
      for (const side of [-1, 1])
        for (const [y, long] of [
          [-7, 22],
          [1, 30],
          [9, 20],
        ] as const)
          path(g, '#e87098', 1.2, [66 * side, y, (66 - 0.5 * long) * side, y + 3, (66 - long) * side, y - 2])
      const x = 30 * look
      ell(g, '#6c2c10', x, -4, 25, 27)
      ell(g, '#e89828', x, -4, 22, 24)
      for (let i = 0; i < 16; i++)
        placed(g, x, -4, (PI * i) / 8, 1, () => poly(g, i % 2 ? '#ffd860' : '#c06818', [-2, -8, 2, -8, 1, -21, -1, -21]))
      ell(g, '#2c0c3c', x, -4, 6, 17)
      ell(g, '#ffffff', x - 8, -14, 4.4, 4.4)
      g.restore()
    }
    path(g, '#2c0c3c', 3, lid(up, 68))
  },
  { fine: 4 },
)

function openTheEye(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Fives.violetNight(g, T, 80)
  S.lamp({ at: [160, 60], colour: '#ffc0e8', reach: 140, shadow: '#140828', depth: 0.55 })
  if (t < 0.44) {
    // It is on her brow first, no larger than a spark.
    Fives.divRing(g, 160, 110, 110 * eOut(seg(t, 0.02, 0.3)), T, 0.9)
    const shot = Kit.closeUp(160, { k: 2.5, pose: t < 0.14 ? 'stand' : 'open', v: { closed: true } })
    S.fig(P.look, ...shot)
    const brow = { x: 160, y: 63 }
    const k = eOut(seg(t, 0.16, 0.34))
    shine(g, brow.x, brow.y, 14 + 50 * k, '#ff70c8', 0.9 * k)
    eye(S, brow.x, brow.y, { s: 0.14, open: k, look: 0 })
    return
  }
  const eyeAt = { x: 160, y: 80 }
  const now = LOOKS.findLastIndex(([at]) => t >= at - 0.1)
  const [, goal] = LOOKS[Math.max(0, now)]!
  const was = now > 0 ? LOOKS[now - 1]![1] : 0
  const turned = now < 0 ? 0 : lerp(was, goal, eOut(seg(t, LOOKS[now]![0] - 0.1, LOOKS[now]![0] - 0.02)))
  const open = seg(t, 0.46, 0.6) * (1 - 0.75 * seg(t, 1.4, 1.5))
  Fives.divRing(g, 160, 96, 116, T, 0.55)
  shine(g, eyeAt.x, eyeAt.y, 130, '#ff70c8', 0.5 * open)
  const since = now < 0 ? -1 : t - LOOKS[now]![0]
  const a = since < 0 ? 0 : Kit.waning(since, 0.08, 0.2)
  const ray = (x: number): void => {
    const from = { x: eyeAt.x + 30 * turned, y: eyeAt.y }
    const [dx, dy] = [x - from.x, 190 - from.y]
    placed(g, from.x, from.y, Math.atan2(dy, dx) - PI / 2, 1, () =>
      Kit.pillar(g, 0, 0, Math.hypot(dx, dy), 30 * a, T, RAY, Math.min(1, 2 * a)),
    )
  }
  const ends = goal ? [160 + 102 * goal] : [58, 262]
  Kit.jolted(S, now < 0 ? 9 : LOOKS[now]![0], 4, () => {
    if (a > 0) for (const x of ends) ray(x)
    eye(S, eyeAt.x, eyeAt.y, { s: 1, open, look: turned })
    Kit.around(S, P, 160, ...LOOKS.map(([at]) => at))
    for (const [i, x] of ends.entries()) if (since >= 0) Kit.impact(g, x, 184, 54, seg(since, 0, 0.3), '#ff70c8', i + now)
    Kit.shadow(g, 160, 211, 40)
    S.fig(P.look, 160, 212, {
      k: 2,
      s: 0.56,
      pose: now < 2 ? 'open' : 'cheer',
      v: now < 2 ? { closed: true } : { mood: 'stern' },
    })
  })
}

export const nemokUlt = {
  ult: {
    line: 'Всё сущее подчиняется своим законам...',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'scan'],
      [0.8, 'ult'],
      [1.1, 'crit'],
    ],
    act: openTheEye,
  },
} satisfies Partial<Kit.HeroFilms>
