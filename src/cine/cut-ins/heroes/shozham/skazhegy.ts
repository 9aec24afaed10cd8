// Skazhegy: under a blood moon on the field of swords, the cracked blade wakes and cuts twice.
// His skill is a wound of his own.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { backdrop, BAR, during, dying, eased, ell, eOut, flare, FLOOR, flyingBits, hStreaks, hx, lerp, LH } = Kit
const { lightBeam, lighter, path, placed, poly, rect, rgba, seg, shine, skyOf, slashMark, stageEdges, standing, vignette } = Kit
const EDGE: Kit.Edge = ['#ff3a2a', 10, '#ffe0d0', 2]
const SPLINTERS: Kit.Bits = { n: 26, colours: ['#ffd0c0', '#ff5a3a', '#ff5a3a'], reach: 160 }
const DARK = '#16040a'

function fieldOfSwords(g: Context): void {
  const [left, right] = stageEdges(g)
  shine(g, 220, 70, 100, '#ff4a32', 0.55)
  ell(g, '#c8322a', 220, 70, 34, 34)
  ell(g, '#e04a36', 216, 66, 28, 28)
  for (const [x, y, r] of [
    [208, 58, 5],
    [228, 76, 7],
    [210, 80, 3],
  ])
    ell(g, '#c8322a', x, y, r, r)
  poly(g, DARK, [-60, 186, 10, 194, 70, 184, 150, 196, 220, 182, 290, 192, 380, 180, 380, LH, -60, LH])
  for (let i = 0; i < 10; i++) {
    placed(g, lerp(left, right, (i + 0.5) / 10), 198, 0.6 * hx(i, 1, 14) - 0.3, 0.8 + 0.6 * hx(i, 2, 14), () => {
      rect(g, DARK, -2, -38, 4, 38)
      rect(g, '#b8402e', 1, -38, 1, 28)
      rect(g, DARK, -7, -40, 14, 3)
      rect(g, DARK, -1, -51, 2, 11)
      ell(g, DARK, 0, -52, 2, 2)
    })
  }
}

function wakeTheBlade(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const woken = eOut(seg(t, 0.15, 0.7))
  const left = 1 - seg(t, 1.25, 1.6)

  skyOf(g, '#0a0206', '#6a1414', [0.5, '#3a0a10'])
  fieldOfSwords(g)
  const them = Kit.victims(S, P, 232, 206, 0.98, 1.08)
  const { x, y } = Kit.chestOf(them)
  const pose = t < 0.14 ? 'stand' : t < 0.5 ? 'reach' : t < 0.88 ? 'raise' : 'strike'
  const hand = Kit.whole(S, P, 90, { pose, v: { ...Kit.unarmed(P), mood: 'stern', mouth: t >= 0.88 ? 'open' : undefined } })
  placed(g, hand.x, hand.y, pose === 'strike' ? 0.15 : pose === 'raise' ? -2.9 : -0.8, 1, () => {
    g.scale(1, 1.6)
    Kit.crackBlade(g, 0, 0, 0, 96, 1, woken)
  })
  if (t < 0.9) Kit.embers(g, T, 30, 6, 60, 160, FLOOR, '#ff6a4a')
  slashMark(g, EDGE, Kit.strokeThrough(them, 0.6, 1.9), eOut(seg(t, 0.95, 1.02)), left)
  slashMark(g, EDGE, Kit.strokeThrough(them, Math.PI - 0.6, 1.9), eOut(seg(t, 1.05, 1.12)), left)
  shine(g, x, y, 70, '#ff5a3a', dying(t, 1.08, 1.5))
  flyingBits(g, SPLINTERS, x, y, eOut(seg(t, 0.95, 1.6)), left)
  flare(S, '#ffd8d0', 0.55, 0.95, 1.12)
}

function cracks(g: Context, spread: number): void {
  for (let i = 0; i < 8; i++) {
    const angle = 0.3 + (i * Math.PI) / 4
    const corners = [150, 134]
    for (let j = 1; j <= 5; j++) {
      const jitter = (axis: number): number => 16 * (hx(i, j, axis) - 0.5)
      corners.push(150 + spread * (32 * j * Math.cos(angle) + jitter(1)), 134 + spread * (32 * j * Math.sin(angle) + jitter(2)))
    }
    path(g, rgba('#2affa0', 0.15), 4, corners)
    path(g, rgba('#7affc8', 0.6), 1, corners)
  }
}

function payInBlood(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const spread = eased(t, 0.35, 0.75)
  const run = eased(t, 0.05, 0.35)
  const head = { x: lerp(120, 180, run), y: 118 }
  const stare = seg(t, 0.75, 1)

  backdrop(S, P, 0.65, '#04100a')
  shine(g, 150, 134, 50 * spread, '#2affa0', 0.3)
  if (spread > 0) lighter(g, () => cracks(g, spread))
  if (spread > 0) hStreaks(g, T, 14, 5, 300, '#7affc8', 0.3 * spread, BAR, FLOOR)
  const hand = standing(S, P, 150, 0.84, {
    pose: t < 0.34 ? 'reach' : 'open',
    v: { ...Kit.unarmed(P), closed: t < 0.34, mood: 'stern' },
  })
  // He draws the blade across himself, and it wakes.
  Kit.crackBlade(g, hand.x, hand.y, t < 0.34 ? lerp(2.5, 2.9, run) : -1.2, 84, 1, spread)
  lightBeam(g, '#ff5040', 2, { x: 120, y: 154 }, head, 0.9 * run * Kit.waning(t, 0.34, 0.5))
  shine(g, head.x, head.y, 6, '#ff5040', run * Kit.waning(t, 0.34, 0.5))
  if (stare > 0) for (const side of [-1, 1]) shine(g, 150 + 4 * side, 85, 3 + 2 * stare, '#ff3020', 1)
  rect(g, '#1a1418', 114, 190, 72, 6)
  rect(g, during(t, 0.68, 0.9) ? '#ff4040' : '#60d080', 115, 191, 70 - 21 * seg(t, 0.68, 0.8), 4)
  vignette(g, 0.45)
}

export const skazhegy: Kit.HeroFilms = {
  ult: {
    line: 'Назови свой меч. Место ему найдётся.',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'swing'],
      [0.5, 'whoosh'],
      [0.95, 'swing'],
      [1.05, 'swing'],
      [1.2, 'crit'],
    ],
    act: wakeTheBlade,
  },
  skill: {
    from: 144,
    line: 'Первая рана — моя.',
    d: 1,
    sfx: [
      [0.02, 'rumble'],
      [0.36, 'glint'],
      [0.7, 'debuff'],
    ],
    act: payInBlood,
  },
}
