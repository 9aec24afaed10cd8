// Bloklovar: an uppercut that draws blood, and two jabs before the one that ends the round.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chargePip, chestOf, during, dying, ell, eOut, fireTail, foe, hump, lerp } = Kit
const { lighter, mainFoe, placed, poly, rect, rgba, seg, shine, slashMark, standing, vignette } = Kit
const BLOW = '#ffd0a0'

/** The foes, with the main one `lift` pixels off the floor; tells where it is. */
function lifted(S: Kit.CineStage, P: Kit.SkillProps, lift: number, hit: boolean): ReturnType<typeof Kit.mainFoe> {
  const main = mainFoe(P)
  for (const one of P.foes) foe(S, one, one === main ? { y: one.y - lift, flash: hit ? 0.6 : 0 } : {})
  return { ...main, y: main.y - lift }
}

/** The print of his iron fist, flying along `heading`. */
function ironFist(g: Context, x: number, y: number, heading: number, a: number): void {
  if (a <= 0) return
  fireTail(g, x, y, heading, 44, 7, BLOW, 0.7 * a)
  placed(g, x, y, heading, 1, () => {
    rect(g, rgba('#2a2830', a), -15, -9, 22, 18)
    rect(g, rgba('#c8a050', a), -14, -6, 4, 12)
    rect(g, rgba('#8a8e9a', a), -9, -8, 9, 16)
    for (let finger = 0; finger < 4; finger++) rect(g, rgba('#d0d4dc', a), 0, -8 + 4 * finger, 7, 3)
    rect(g, rgba('#b0b4c0', a), -7, 3, 9, 4)
  })
}

function steam(g: Context, x: number, y: number, n: number, a: number): void {
  lighter(g, () => {
    for (let i = 0; i < n; i++) ell(g, rgba('#e8e8e8', a), x + 4 * i, y - 8 * i, 4 + i, 3 + i)
  })
}

/** He stands mirrored here and below, with his iron arm to the foe. */
function uppercut(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const step = eOut(seg(t, 0.22, 0.3))
  const x = lerp(76, Math.min(110, main.x - 70), step)
  const up = seg(t, 0.3, 0.6)
  const after = seg(t, 0.6, 0.85)

  backdrop(S, P, 0.55, '#140808')
  const struck = lifted(S, P, 18 * hump(seg(t, 0.3, 0.7)), during(t, 0.3, 0.5))
  const chest = chestOf(struck)
  standing(S, P, x, 0.76, { flip: true, rot: 0.08 * step - (t > 0.3 ? 0.12 : 0) })
  if (t < 0.3) steam(g, x + 22, 148, 3, 0.25 * seg(t, 0, 0.22))
  slashMark(g, [BLOW, 6, '#ffffff', 2], [main.x, main.y, main.x, chestOf(main).y - lerp(40, 80, up)], 1, dying(t, 0.3, 0.6))
  burstOn(S, 'phys', struck, 0.3)
  ironFist(g, main.x - 8, main.y - 70 * eOut(seg(t, 0.26, 0.6)), -Math.PI / 2, t > 0.26 ? 1 - seg(t, 0.45, 0.58) : 0)
  if (t > 0.44) {
    const blood = rgba('#d02030', 1 - seg(t, 0.75, 0.85))
    const dropX = chest.x + 0.5 * main.s
    ell(g, blood, dropX, chest.y, 4, 4)
    poly(g, blood, [dropX - 4, chest.y - 1, dropX, chest.y - 6 - 4 * seg(t, 0.44, 0.6), dropX + 4, chest.y - 1])
  }
  if (after > 0) steam(g, x + 22, 144 - 10 * after, 3, 0.25)
  vignette(g, 0.35)
}

function jabsAndUppercut(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const x = Math.min(110, main.x - 70)
  const jabs = [0.04, 0.16]
  const hit = during(t, 0.4, 0.6) || jabs.some((at) => during(t, at, at + 0.06))

  backdrop(S, P, 0.6, '#140808')
  standing(S, P, x, 0.78, { flip: true, rot: t < 0.3 ? 0.06 * Math.sin(40 * t) : t < 0.6 ? -0.15 : 0 })
  const struck = lifted(S, P, 28 * hump(seg(t, 0.4, 0.85)), hit)
  for (const [i, at] of jabs.entries()) {
    const y = chestOf(main).y + 6 - 12 * i
    const left = dying(t, at, at + 0.12)
    chargePip(g, x - 10 + 10 * i, '#ff6a30', 1 - seg(t, at - 0.02, at + 0.06))
    ironFist(g, main.x - 16 - 10 * left ** 3, y, 0, Math.sqrt(left))
    shine(g, main.x - 10, y, 10, '#ffffff', left)
  }
  slashMark(g, [BLOW, 8, '#ffffff', 2], [main.x, main.y, main.x, chestOf(struck).y - 50], 1, dying(t, 0.4, 0.7))
  burstOn(S, 'phys', struck, 0.4, 1.2)
  ironFist(g, main.x - 8, main.y - 84 * eOut(seg(t, 0.36, 0.75)), -Math.PI / 2, t > 0.36 ? 1 - seg(t, 0.58, 0.7) : 0)
  if (t > 0.45) steam(g, x + 24, 124 - 10 * seg(t, 0.45, 0.95), 4, 0.3 * (1 - seg(t, 0.6, 0.95)))
  vignette(g, 0.4)
}

export const bloklovarSkill = {
  skill: {
    line: 'Раз — в корпус!',
    d: 0.85,
    sfx: [
      [0.02, 'tech'],
      [0.3, 'crit'],
      [0.44, 'debuff'],
    ],
    act: uppercut,
  },
  cuts: {
    fist: {
      line: 'Нокаут!',
      enhanced: true,
      d: 0.95,
      sfx: [
        [0.02, 'hit'],
        [0.14, 'hit'],
        [0.4, 'crit'],
      ],
      act: jabsAndUppercut,
    },
  },
} satisfies Partial<Kit.HeroFilms>
