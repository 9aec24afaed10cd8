// Klidryfax's ultimate: her gynoids drop from the sky, fire one after the other, and the chains close.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { BLUE, chains, RAY } from '../scenes/props.ts'

const { dying, eIn, lerp, lighter, poly, rect, seg, shine } = Kit

/** Where each of them comes down, how tall she is, and when she fires. */
const SQUAD = [
  { x: 152, y: 186, s: 64, fires: 0.74 },
  { x: 98, y: 202, s: 90, fires: 0.86 },
  { x: 34, y: 230, s: 126, fires: 0.98 },
] as const
const ALL = 1.1
const LANDS = 0.44
const SHUT = 1.28

const rifle = Kit.thing((g) => {
  rect(g, '#16203c', -12, -3, 16, 7)
  poly(g, '#a8c0e8', [-4, -5, 24, -4, 24, 1, -4, 2])
  rect(g, '#4a90e0', 8, -3.4, 12, 2)
  rect(g, '#dfeaff', 23, -3, 8, 3)
})

const ORDERS = poseOf([6, -2, [-44, 50], [88, 94], [-18, -6], [20, 2]], 'orders')

function landingField(S: Kit.CineStage): void {
  const { g, T } = S
  Kit.skyOf(g, '#06081e', '#1c3468', [0.6, '#142454'])
  Kit.stars(g, T, 40, 51, 0.8, 150)
  // Searchlights over the towers of the port.
  for (const [i, x] of [20, 130, 240, 330].entries()) {
    const lean = 60 * Math.sin(0.9 * T + 1.7 * i)
    lighter(g, () => poly(g, Kit.rgba('#6a9ae8', 0.2), [x - 3, 168, x + 3, 168, x + lean + 26, 0, x + lean - 26, 0]))
  }
  const [left, right] = Kit.stageEdges(g)
  for (let x = left, i = 0; x < right; x += 26, i++) {
    const high = 12 + 34 * Kit.hx(i, 1, 12)
    rect(g, '#0e1a3c', x, 168 - high, 20, high)
    for (let y = 172 - high; y < 162; y += 7) if (Kit.hx(i, y, 13) > 0.4) rect(g, '#8ab8f0', x + 4 + 7 * (i % 2), y, 4, 2)
  }
  Kit.vgrad(g, 168, Kit.FLOOR, [
    [0, '#5a80bc'],
    [1, '#14244a'],
  ])
  rect(g, BLUE, 0, 168, Kit.LW, 1)
  for (let i = -6; i < 7; i++) poly(g, '#7a9cd0', [160 + 22 * i, 169, 161 + 22 * i, 169, 162 + 64 * i, 212, 158 + 64 * i, 212])
}

function volley(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  landingField(S)
  S.lamp({ at: [210, 40], colour: '#c8e0ff', reach: 150, shadow: '#0a1230', depth: 0.5 })
  if (t < LANDS) {
    // She orders, and behind her they come down like stars.
    for (const [i, { s }] of SQUAD.entries()) {
      const k = eIn(seg(t, 0.08 * i, 0.26 + 0.07 * i))
      const [at, y] = [170 + 50 * i, lerp(-40, 176 + 9 * i, k)]
      if (k < 1) Kit.fireTail(g, at, y, Math.PI / 2, 130, 12, RAY)
      S.foe('gynoid', at, y, 0.9 * s)
      Kit.impact(g, at, 180 + 8 * i, 30, seg(t, 0.26 + 0.07 * i, 0.6 + 0.07 * i), RAY, i + 1)
    }
    S.fig(P.look, ...Kit.closeUp(74, { pose: ORDERS, v: { mouth: 'open', mood: 'stern' } }))
    return
  }
  const aim = Kit.victims(S, P, 264, 206, ...SQUAD.map(({ fires }) => fires + 0.04), ALL + 0.04)
  const chest = Kit.chestOf(aim)
  if (t >= SHUT) {
    chains(g, aim.x, chest.y, lerp(90, 50, Kit.eOut(seg(t, SHUT, SHUT + 0.12))), 1)
    shine(g, aim.x, chest.y, 60, BLUE, 0.6 * dying(t, SHUT + 0.1, 1.6))
    S.foe('gynoid', 152, 190, 64)
    S.fig(
      P.look,
      ...Kit.closeUp(76, {
        pose: t < SHUT + 0.14 ? ORDERS : 'proud',
        v: { mouth: t < SHUT + 0.14 ? 'open' : undefined, mood: 'stern' },
      }),
    )
    return
  }
  for (const [i, { x, y, s, fires }] of SQUAD.entries()) {
    const shot = Math.max(dying(t, fires, fires + 0.12), dying(t, ALL, ALL + 0.2))
    const back = 5 * shot
    Kit.shadow(g, x, y, 0.5 * s)
    S.foe('gynoid', x - back, y, s, { flash: 0.3 * shot })
    const [u, gun] = [s / 94, { x: x - back + 0.22 * s, y: y - 0.46 * s }]
    const heading = Math.atan2(chest.y - gun.y, chest.x - gun.x)
    rifle(S, gun.x, gun.y, 1.1 * u, heading)
    if (shot <= 0) continue
    const muzzle = { x: gun.x + 34 * u * Math.cos(heading), y: gun.y + 34 * u * Math.sin(heading) }
    const end = { x: chest.x + 14 * (i - 1), y: chest.y + 9 * (i - 1) }
    // A bolt as thick as an arm, and not a thread.
    for (const [ink, w] of [
      ['#2c68d8', 12],
      [RAY, 7.6],
      ['#ffffff', 3.4],
    ] as const)
      Kit.line(g, ink, w * shot * (0.6 + 0.5 * u), muzzle.x, muzzle.y, end.x, end.y)
    Kit.impact(g, muzzle.x, muzzle.y, 24 * u, 0.4 * (1 - shot) + 0.1, RAY, i)
    Kit.impact(g, end.x, end.y, 30, 0.5 * (1 - shot) + 0.05, RAY, i + 4)
  }
  Kit.flare(S, '#c8e8ff', 0.4, ALL, ALL + 0.08)
}

export const klidryfaxUlt = {
  ult: {
    line: 'Стоять, воровка! Повторяю: СТОЯ-ЯТЬ!',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.05, 'scan'],
      [0.3, 'glint'],
      [0.55, 'tech'],
      [1, 'crit'],
      [1.1, 'crit'],
      [1.3, 'break'],
    ],
    act: volley,
  },
} satisfies Partial<Kit.HeroFilms>
