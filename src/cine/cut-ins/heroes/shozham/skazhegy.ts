// Skazhegy: under a blood moon on the field of swords, the cracked blade wakes and cuts twice.
// His skill is a wound of his own.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { backdrop, during, dying, eased, ell, eOut, flare, FLOOR, flyingBits, hx, lerp, LH, lighter, line, path } = Kit
const { placed, poly, rect, rgba, seg, shine, skyOf, slashMark, stageEdges, vignette } = Kit
const EDGE: Kit.Edge = ['#ff3a2a', 10, '#ffe0d0', 2]
const SPLINTERS: Kit.Bits = { n: 26, colours: ['#ffd0c0', '#ff5a3a', '#ff5a3a'], reach: 160 }
const DARK = '#16040a'
/** When his blade stands in the floor. */
const PLANTED = 0.48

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

/** From where the blade stands in the floor. */
function cracks(g: Context, x: number, spread: number): void {
  for (let i = 0; i < 9; i++) {
    const angle = 0.2 + (i * 2 * Math.PI) / 9
    const corners = [x, 204]
    for (let j = 1; j <= 6; j++) {
      const jitter = (axis: number): number => 14 * (hx(i, j, axis) - 0.5)
      corners.push(
        x + spread * (34 * j * Math.cos(angle) + jitter(1)),
        204 + 0.34 * spread * (30 * j * Math.sin(angle) + jitter(2)),
      )
    }
    path(g, rgba('#2affa0', 0.3), 5, corners)
    path(g, rgba('#a8ffd8', 0.9), 1.5, corners)
  }
}

function payInBlood(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const bled = eased(t, 0.06, 0.32)
  const spread = eased(t, PLANTED, 0.78)
  const rises = t > 0.76
  const kneels = t > PLANTED - 0.09 && !rises

  backdrop(S, P, 0.65, '#04100a')
  shine(g, 168, 196, 130 * spread, '#2affa0', 0.55)
  if (spread > 0) lighter(g, () => cracks(g, 168, spread))
  Kit.shadow(g, 140, FLOOR - 2, 56)
  const how = {
    pose: kneels ? 'kneel' : rises ? 'thrust' : 'reach',
    v: { ...Kit.unarmed(P), closed: t < PLANTED, mood: 'stern', mouth: rises ? 'open' : undefined },
  } as const
  Kit.holding(S, P, 140, 0.74, how, ({ x, y }) => {
    // It drinks from his hand, and is driven into the floor.
    g.save()
    g.beginPath()
    g.rect(-60, 0, 440, kneels ? 205 : LH)
    g.clip()
    placed(g, x, y + (kneels ? -6 : 0), rises ? -0.12 : Math.PI / 2 - (kneels ? 0.08 : 0), 1.15, () => {
      Kit.crackBlade(g, 8, 0, 0, 72, 1, Math.max(bled, spread))
      lighter(g, () => rect(g, rgba('#ff2a2a', 0.9), 8, -1, 70 * bled, 2))
    })
    g.restore()
    for (let i = 0; i < 5; i++) {
      const fallen = seg(t, 0.12 + 0.05 * i, 0.3 + 0.05 * i)
      if (during(fallen, 0, 1)) ell(g, '#e02030', x - 3 + 2 * (i % 3), lerp(y + 6, FLOOR, fallen ** 2), 1.6, 3)
    }
  })
  shine(g, 168, 200, 60, '#d8ffe8', dying(t, PLANTED, PLANTED + 0.2))
  if (t > PLANTED) Kit.shards(g, seg(t, PLANTED, 0.9), 168, 200, 16, 3, '#3a5a50', 80, '#7affc8')
  if (spread > 0)
    lighter(g, () => {
      for (let i = 0; i < 16; i++) {
        const life = (1.3 * t + hx(i, 3, 17)) % 1
        const x = 168 + 230 * (hx(i, 4, 17) - 0.5) * spread
        line(g, rgba('#7affc8', 0.6 * spread * (1 - life)), 1.5, x, 206 - 90 * life, x, 218 - 90 * life)
      }
    })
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
