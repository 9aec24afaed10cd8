// Todrem: she has an idea, and it falls from the sky on fire.
// Her hot shovel hits one foe, and in a rage it cracks the floor under three.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { arc, backdrop, blastOn, burstOn, chestOf, dying, eIn, ell, embers, eOut, felling, fireTail, flare, FLOOR } = Kit
const { floorCrack, jolted, lerp, lighter, LW, mainFoe, placed, poly, rgba, seg, shine, shockRing, shovel, slashMark } = Kit
const { stageEdges, standing, vignette } = Kit
/** How she holds it in each pose. */
const SHOVEL = { raise: -2, strike: 0.25, proud: -1.2 } as const
const GRIP = { x: 98, y: 154 }
const GLOWING = '#ffb060'
const CRATER = { x: 248, y: 176 }
/** When her shovel meets the fireball, and where. */
const BATTED = 0.82
const MEETS = { x: 158, y: 118 }
const FLAME = '#ff7a20'

function idea(g: Context): void {
  const burst = (col: string, r: number): void => {
    const corners = Array.from({ length: 16 }, (_, i) => {
      const reach = i % 2 ? 0.62 * r : r
      return [reach * Math.cos((Math.PI * i) / 8), reach * Math.sin((Math.PI * i) / 8)]
    })
    poly(g, col, corners.flat())
  }
  burst('#a04a10', 31)
  burst('#ffe040', 27)
  poly(g, '#e02828', [-4, -13, 4, -13, 2, 4, -2, 4])
  ell(g, '#e02828', 0, 10, 3, 3)
}

function fireball({ g, t, T }: Kit.CineStage): void {
  // It comes down on her, and she sends it on to the foe.
  const struck = t > BATTED
  const [from, to] = struck ? [MEETS, CRATER] : [{ x: stageEdges(g)[1] + 14, y: 14 }, MEETS]
  const fallen = struck ? seg(t, BATTED + 0.04, 1) : eIn(seg(t, 0.45, BATTED))
  const x = lerp(from.x, to.x, fallen)
  const y = lerp(from.y, to.y, fallen)
  shine(g, x, y, 50 + 90 * seg(t, 0.5, 0.7), FLAME, 0.6 * seg(t, 0.5, 0.6))
  fireTail(g, x, y, Math.atan2(to.y - from.y, to.x - from.x), struck ? 70 : 130, 19, FLAME)
  if (struck) shockRing(g, '#fff0c0', 4, MEETS.x, MEETS.y, 70 * eOut(seg(t, BATTED, 1)), 1 - seg(t, BATTED, 1))
  ell(g, '#ff9a30', x, y, 18, 18)
  ell(g, '#fff0b0', x - 3, y + 3, 12, 12)
  Kit.embers(g, 3 * T, 24, 4, x - 10, x + 50, y)
}

function callTheFireball(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const popped = eOut(seg(t, 0.05, 0.2)) - seg(t, 0.5, 0.6)
  const hop = 12 * Math.sin(Math.PI * seg(t, 0.05, 0.3)) + 10 * Math.sin(Math.PI * seg(t, 1, 1.3))
  const blown = eOut(seg(t, 1, 1.35))
  const left = dying(t, 1, 1.35)

  backdrop(S, P, 0.5, '#1a0800')
  jolted(S, 1, 4, () => {
    if (t > 1) {
      // The floor has given way, and glows at the rim.
      ell(g, '#e8702a', CRATER.x, 205, 74 * blown, 12 * blown)
      ell(g, '#1c0c08', CRATER.x, 206, 68 * blown, 10 * blown)
    }
    Kit.victims(S, P, CRATER.x, 206, 1.02)
    const pose = t < 0.06 ? 'stand' : t < 0.4 ? 'cheer' : t < BATTED - 0.04 ? 'raise' : t < 1.14 ? 'strike' : 'cheer'
    Kit.shadow(g, 84, 210, 44)
    const hand = Kit.acted(S, P, 84, 212 - hop, { s: 0.84, pose, v: { mouth: 'open', closed: t > 1.14 } })
    Kit.shovel(g, hand.x, hand.y, pose === 'strike' ? -0.1 : pose === 'raise' ? -2.8 : -0.7, 46, seg(t, 0.2, 0.6))
    if (popped > 0) placed(g, 158, 74, 0.1 * Math.sin(18 * T), popped, () => idea(g))
    if (t > 0.5 && t < 1) fireball(S)
    if (t < 1) return
    Kit.puffs(g, CRATER.x, CRATER.y, 30 + 40 * blown, blown, 0.8)
    shine(g, CRATER.x, CRATER.y, lerp(50, 110, blown), FLAME, 0.4 + 0.6 * left)
    shine(g, CRATER.x, CRATER.y, 64, '#fff0b0', left)
    shockRing(g, '#ffd070', 4, CRATER.x, CRATER.y, lerp(20, 120, blown), left)
    Kit.sparks(g, T, CRATER.x, CRATER.y, 36, 5, '#ffd070', 110)
  })
  flare(S, '#ffd0a0', 0.6, 1, 1.105)
}

function swingTheShovel(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const swing = eOut(seg(t, 0.28, 0.4))
  const pose = t < 0.3 ? 'raise' : t < 0.7 ? 'strike' : 'proud'

  backdrop(S, P, 0.55, '#1a0800')
  felling(S, P, 0.38)
  shovelsTrail(S, swing, 0.3)
  const hand = standing(S, P, 86, 0.76, { pose, v: pose === 'strike' ? { mouth: 'open' } : undefined })
  shovel(g, hand.x, hand.y, SHOVEL[pose], 32, lerp(0.4, 1, seg(t, 0, 0.3)))
  slashMark(g, [GLOWING, 4, '#fff0c0', 1], [hand.x + 34, hand.y + 4, chest.x + 12, chest.y], 1, dying(t, 0.38, 0.6))
  burstOn(S, 'fire', main, 0.38)
  if (t > 0.38) embers(g, T, 14, 2, main.x - 30, main.x + 30, main.y, GLOWING)
  vignette(g, 0.35)
}

function shovelsTrail({ g, t }: Kit.CineStage, swing: number, end: number): void {
  if (swing > 0)
    lighter(g, () =>
      arc(g, rgba(FLAME, 0.5 * (1 - seg(t, 0.4, 0.6))), 12, GRIP.x + 6, GRIP.y, 44, 44, -2.4, lerp(-2.4, end, swing)),
    )
}

/** One of her gang, a shadow in the glow, who swings along. */
function shade(S: Kit.CineStage, P: Kit.SkillProps, x: number, y: number, late: number): void {
  const { g, t } = S
  const own = t - late
  const pose = own < 0.32 ? 'raise' : own < 0.85 ? 'strike' : 'cheer'
  const how = { s: 0.56, k: 2, pose } as const
  const hand = Kit.handOf(S, P.look, x, y, how)
  Kit.shadow(g, x, y, 36)
  shovel(g, hand.x, hand.y, pose === 'cheer' ? -1.2 : SHOVEL[pose], 26, 0.5)
  Kit.hero(S, P, x, y, { ...how, tint: '#4a0c0a', ta: 0.82 })
}

function swingInARage(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const swing = eOut(seg(t, 0.3, 0.42))
  const pose = t < 0.32 ? 'raise' : t < 0.85 ? 'strike' : 'proud'

  backdrop(S, P, 0.65, '#2a0400')
  for (const [i, x] of [30, 118, 66].entries()) shade(S, P, x, 176 - 6 * i, 0.04 + 0.03 * i)
  felling(S, P, 0.4)
  shine(g, 86 + 10 * swing, 140, 30 + 10 * Math.sin(12 * T), '#ff4a10', 0.35)
  shovelsTrail(S, swing, 0.4)
  const hand = standing(S, P, 86, 0.78, { pose, v: { mouth: 'open', mood: 'stern' } })
  shovel(g, hand.x, hand.y, SHOVEL[pose], 34, 1)
  floorCrack(g, { x: 116, y: 200 }, { x: stageEdges(g)[1] + 10, y: 200 }, 10, seg(t, 0.42, 0.62), '#ff8a30', 1 - seg(t, 0.8, 1))
  blastOn(S, P, 'fire', [0.42, 1.1], [0.5, 0.8])
  embers(g, T, 26, 6, 0, LW, FLOOR, GLOWING)
  vignette(g, 0.45)
}

export const hook: Kit.HeroFilms = {
  ult: {
    line: 'Мрак объявляет катаклизьму!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.35,
    sfx: [
      [0.1, 'confirm'],
      [0.5, 'whoosh'],
      [1, 'break'],
    ],
    act: callTheFireball,
  },
  skill: {
    line: 'Мрак копает!',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.38, 'crit'],
    ],
    act: swingTheShovel,
  },
  cuts: {
    rage: {
      line: 'Мрак рассвирепнул!',
      d: 1,
      sfx: [
        [0.02, 'rumble'],
        [0.4, 'crit'],
        [0.52, 'hit'],
      ],
      act: swingInARage,
    },
  },
}
