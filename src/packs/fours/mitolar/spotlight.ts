// Mitolar finds a book about herself, arrests whoever is at hand, and puts the rest to the vote.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.mitolar = {
  brief: 'chain',
  jury: 'pose',
  beats: scene({
    book: `${Kit.BAR}: 0.1 step, 0.5 select, 0.9 text, 1.3 glint`,
    chain: `${Kit.BAR / 2}: 0.05 whoosh, 0.2 debuff, 0.4 deny`,
    pose: `${Kit.BAR / 2}: 0.05 tech, 0.3 crit, 0.5 star4`,
  }),
}

const { ell, eOut, lerp, placed, poly, rect, seg, shine, sm } = Kit
const { cos, sin } = Math
const RED = '#ff3a4a'
const SILVER = '#c8ccdc'

const binding = Kit.thing((g) => {
  rect(g, '#d8ccb0', -12, -17, 27, 37)
  rect(g, '#2a2438', -14, -19, 28, 38)
  rect(g, '#5a5070', -14, -19, 3, 38)
  rect(g, '#d8b050', -11, -16, 23, 25)
  rect(g, '#4c5470', -10, -15, 21, 23)
  rect(g, '#c8303a', -14, 11, 28, 4)
})

/** A black book with her portrait, 28 × 38 around the point. */
function book(S: Kit.CineStage, hero: Kit.Look, x: number, y: number, s: number, rot = 0): void {
  const { g } = S
  binding(S, x, y, s, rot)
  placed(g, x, y, rot, s, () => Kit.clip(g, -10, -15, 21, 23, () => S.bust(hero, 0.5, 9, 64, { s: 0.4 })))
}

const STALL = [168, 202, 236, 270]

const stall = Kit.thing((g) => {
  rect(g, '#3a2c50', -74, -52, 148, 52)
  for (let i = 0; i < 7; i++) poly(g, '#a82c3c', [-74 + 21 * i, -52, -53 + 21 * i, -52, -64 + 21 * i, -42])
  rect(g, '#6a5888', -80, -58, 160, 7)
  for (let i = 0; i < 9; i++) rect(g, '#2a2040', -72 + 18 * i, -13, 1, 11)
})

const WALK = 0.9

const HEIGHT = 0.6

function buy(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const going = seg(t, 0, 0.5)
  const x = lerp(-90, 84, sm(going))
  Kit.hallShot(S, () => {
    for (const [i, at] of STALL.entries()) if (i > 0 || t < 0.6) book(S, hero, at, 145, 1)
    ell(g, 'rgba(0, 0, 0, 0.4)', 220, 222, 84, 5)
    stall(S, 220, 222)
    rect(g, '#fff4dc', 148, 184, 144, 19)
    Kit.lettering(g, '«РАБОТА НЕ ДЛЯ КУКОЛ»', 220, 197, `bold 10px ${Kit.SERIF}`, '#8a2030')
    const reads = t > WALK
    Kit.guest(S, hero, x, HEIGHT, {
      pose: going < 1 ? Kit.walking(t) : reads ? Kit.SHOWING : 'reach',
      v: reads ? { gaze: 1, mood: t > 1.2 ? 'blank' : 'smile' } : undefined,
      holds(hand) {
        if (t < 0.6) return
        shine(g, hand.x, hand.y, 44, RED, 0.35)
        book(S, hero, hand.x + 6, hand.y - 10, 1, -0.1)
      },
    })
    if (t > 1.2) Kit.mark(g, '…', x, 42, 36, '#d8dce8')
  })
}

const THIEF = 236

const note = Kit.thing((g) => {
  rect(g, '#f4f0fa', -11, -14, 21, 27)
  rect(g, '#ff8ac0', -11, -14, 21, 6)
  for (const row of [-4, 0, 4, 8]) rect(g, '#8a90a8', -8, row, row === 8 ? 8 : 15, 1)
})

function chain(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const thrown = eOut(seg(t, 0.05, 0.3))
  const caught = seg(t, 0.3, 0.45)
  Kit.hallShot(
    S,
    () => {
      const shiver = 2 * caught * sin(30 * T)
      const thief = THIEF + shiver
      const free = seg(t, 0.36, 0.9)
      Kit.guest(S, 'pugrigre', thief, 0.58, {
        pose: caught > 0 ? 'stand' : 'lift',
        v: caught > 0.5 ? { mouth: 'open', mood: 'blank' } : { mood: 'sly' },
        holds({ x, y }) {
          if (!caught) note(S, x, y - 12, 1, 0.1)
        },
      })
      if (caught) note(S, THIEF + 34 + 26 * sin(7 * free) * free, lerp(76, 214, free * free), 1, 0.1 + 1.2 * sin(9 * free))
      Kit.guest(S, hero, 76, 0.64, {
        pose: 'thrust',
        v: { mood: 'stern' },
        holds(hand) {
          shine(g, hand.x, hand.y, 34, RED, 0.9 * thrown)
          for (const row of [118, 131, 144]) Kit.chains(g, hand.x, hand.y, thief - 26, row, thrown, SILVER)
        },
      })
      Kit.bonds(g, thief, [118, 131, 144], 27, caught, SILVER)
      if (caught > 0.5) Kit.mark(g, '!', thief, 54, 34, '#ffd060')
    },
    0.35,
  )
}

const rod = Kit.thing((g) => {
  rect(g, '#6a4a20', -5, -54, 10, 54)
  rect(g, '#a8783c', -3, -52, 6, 50)
  for (const y of [-42, -28, -14]) rect(g, '#5a3a18', -3, y, 6, 2)
  for (const y of [0, -54]) {
    ell(g, '#7a5a20', 0, y, 8, 8)
    ell(g, '#d8b050', 0, y, 6, 6)
    ell(g, '#5a3a18', 0, y, 2, 2)
  }
})

/** Four brass fingers and a thumb, from the wrist up. */
const brassHand = Kit.thing((g) => {
  rect(g, '#7a5a20', -6, -4, 12, 5)
  rect(g, '#d8b050', -8, -15, 16, 12)
  for (const [i, x] of [-8, -4, 0, 4].entries()) {
    rect(g, '#e8c870', x, i === 0 || i === 3 ? -25 : -28, 3, 14)
    rect(g, '#7a5a20', x, -20, 3, 1)
  }
  poly(g, '#e8c870', [8, -6, 13, -13, 11, -15, 8, -12])
})

/** An arm of her clockwork from its shoulder, both of its halves turned from upright, with a chain at the elbow. */
function spareArm(S: Kit.CineStage, x: number, y: number, upper: number, lower: number): void {
  const elbow = { x: x + 54 * sin(upper), y: y - 54 * cos(upper) }
  const wrist = { x: elbow.x + 54 * sin(lower), y: elbow.y - 54 * cos(lower) }
  const sway = 5 * sin(2.4 * S.T + x)
  Kit.chains(S.g, elbow.x, elbow.y + 6, elbow.x + sway, elbow.y + 92, 1, SILVER)
  rod(S, x, y, 1, upper)
  rod(S, elbow.x, elbow.y, 1, lower)
  brassHand(S, wrist.x, wrist.y - 4 * cos(lower), 1, lower)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const votes = [0.3, 0.02, 0.45].map((at) => eOut(seg(t, at, at + 0.18)))
  Kit.poseShot(S, Kit.lookWithout(hero, 'sparearms'), RED, {
    pose: Kit.between('proud', 'lift', votes[1]),
    v: { mood: votes[2] > 0.5 ? 'smile' : 'serious' },
    behind() {
      shine(g, 136, 90, 150, RED, 0.25 * votes[2])
      for (const [i, side] of [
        [0, -1],
        [2, 1],
      ] as const) {
        const up = votes[i]
        spareArm(
          S,
          136 + 26 * side,
          138,
          side * lerp(1.9, 0.95 + 0.05 * sin(3 * T + i), up),
          side * lerp(2.9, 0.1 + 0.08 * sin(4 * T + i), up),
        )
      }
    },
  })
}

Kit.PAINTERS.mitolar = { book: buy, chain, pose }
Kit.CUT_LINES.mitolar = {
  book: 'Руки за. Голова против. Читаем.',
  chain: 'Цепи единогласны: задержан.',
  pose: 'Кто за меня? Три руки. Принято.',
}
Kit.QUOTES.mitolar = 'Книга про меня кончилась. Руки требуют второй том.'
