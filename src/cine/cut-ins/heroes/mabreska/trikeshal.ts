// Trikeshal: he strikes his shield into the snow, and a wall of ice grows around him.
// His frozen fist raises spikes under one foe.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { backdrop, burstOn, chestOf, crystal, eIn, eOut, FEET, flare, FLOOR } = Kit
const { hexShield, hx, iceSpike, lerp, LH, lighter, LW, mainFoe, placed, poly, rect, reeling } = Kit
const { rgba, seg, shine, slashMark, snowfall, stageEdges, standing, vignette } = Kit
const ICE = '#8adfff'
const STRIKE = 0.5

function towerShield(g: Context, x: number, y: number): void {
  placed(g, x, y, 0, 1, () => {
    const plate = (col: string, w: number, h: number): void =>
      poly(g, col, [0, -h, w, -0.7 * h, w, 0.7 * h, 0, h, -w, 0.7 * h, -w, -0.7 * h])
    plate('#14203c', 23, 49)
    plate('#d8b050', 22, 47)
    plate('#d4e0f0', 19, 43)
    poly(g, '#9ab0d0', [0, -43, 19, -30, 19, 30, 0, 43])
    plate('#d8b050', 8, 14)
    plate('#2a68e8', 6, 11)
    rect(g, '#ffffff', -3, -6, 2, 5)
  })
}

function raiseTheWall(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const grown = eOut(seg(t, STRIKE, 0.95))
  const lifted = eOut(seg(t, 0.05, 0.35)) - eIn(seg(t, 0.4, STRIKE))

  g.save()
  if (t > STRIKE && t < 0.8) S.shake(t, 3)
  S.bg('snow', T)
  rect(g, rgba('#061230', 0.55), -8, 0, LW + 16, LH)
  Kit.onlookers(S, P, [64, 246, 290], 0.56, 0.8)
  Kit.hexShield(g, 160, 130, 120 * grown, grown, T, '#9ae0ff')
  for (let i = 0; i < 12; i++) {
    const aside = (i - 5.5) / 5.5
    // High at both ends, and low before those whom it shields.
    const height = 10 + 92 * Math.abs(aside) ** 4 + 14 * hx(i, 2, 7)
    iceSpike(g, '#bfefff', lerp(left, right, (i + 0.5) / 12), FLOOR + 2, 17, height * grown, 14 * aside * grown)
  }
  const pose = t < 0.08 ? 'stand' : t < STRIKE - 0.06 ? 'raise' : t < 0.8 ? 'strike' : 'guard'
  const hand = Kit.whole(S, P, 138, { pose, v: { mouth: t >= STRIKE - 0.06 ? 'open' : undefined, mood: 'stern' } })
  towerShield(g, lerp(188, hand.x + 6, lifted), lerp(168, hand.y + 46, lifted))
  if (t > STRIKE && t < 1.1) Kit.shards(g, seg(t, STRIKE, 1.1), 192, 190, 18, 3, '#bfefff', 130)
  g.restore()
  Kit.snowfall(g, T, 40, 9, { speed: 50, wind: 20 })
  flare(S, '#ffffff', 0.7, STRIKE, 0.7)
}

function frozenPunch(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const step = eOut(seg(t, 0.25, 0.34))
  const x = lerp(76, Math.min(96, main.x - 80), step)
  const frozen = seg(t, 0, 0.3) * (1 - seg(t, 0.5, 0.65))
  const sprung = eOut(seg(t, 0.34, 0.55))

  backdrop(S, P, 0.5, '#061220')
  snowfall(g, T, 30, 21, { a: 0.5 })
  reeling(S, P, 0.34)
  const fist = standing(S, P, x, 0.82, {
    pose: t < 0.26 ? 'raise' : t < 0.64 ? 'thrust' : 'stand',
    v: Kit.during(t, 0.2, 0.64) ? { mouth: 'open' } : undefined,
  })
  shine(g, fist.x, fist.y, 18 * frozen, ICE, 0.8)
  lighter(g, () => {
    for (let i = 0; i < 4; i++) crystal(g, fist.x, fist.y, 13 * frozen, 0.7 * i - 1.3, 0.8)
  })
  slashMark(g, [ICE, 6, '#ffffff', 2], [fist.x, fist.y, main.x, chestOf(main).y], seg(t, 0.28, 0.34), 1 - seg(t, 0.34, 0.48))
  for (let i = 0; i < 7 && sprung > 0; i++) {
    const length = main.s * (0.25 + 0.35 * hx(i, 3, 7)) * sprung
    crystal(g, main.x + 7 * (i - 3), main.y, length, -Math.PI / 2 + 0.25 * (i - 3), 1 - 0.5 * seg(t, 0.75, 0.9))
  }
  burstOn(S, 'ice', main, 0.34)
  hexShield(g, x + 30, FEET - 70, 26, 0.5 * seg(t, 0.6, 0.75) * (1 - seg(t, 0.8, 0.9)), T, ICE)
  vignette(g, 0.35)
}

export const trikeshal: Kit.HeroFilms = {
  ult: {
    line: 'Шарфы выше, держим стену!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.35,
    team: 'shield',
    sfx: [
      [0.1, 'swing'],
      [0.5, 'break'],
      [0.55, 'rumble'],
      [0.9, 'shield'],
    ],
    act: raiseTheWall,
  },
  skill: {
    line: 'Без шапки? Зря.',
    d: 0.9,
    sfx: [
      [0.02, 'shield'],
      [0.34, 'crit'],
      [0.66, 'snap'],
    ],
    act: frozenPunch,
  },
}
