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
const { abs, cos, PI, sin } = Math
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

/** A wooden hand in the black sleeve of her uniform, and a brass one. */
const HANDS = [
  { skin: '#ecdcc8', top: '#34303f', cuff: '#c8a050' },
  { skin: '#d8b060', top: '#8a6a34', cuff: '#f4d890' },
]

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const reach = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, hero, RED, {
    behind() {
      for (let i = 0; i < 4; i++) {
        const angle = (i * PI) / 2 + 0.6 * T
        const [x, y] = [130 + 190 * cos(angle), 120 + 110 * sin(angle)]
        Kit.lighter(g, () =>
          Kit.Trades.chain(g, x, y, 130 + 40 * cos(angle + 0.5), 130 + 20 * sin(angle + 0.5), reach, '#b04a68'),
        )
      }
    },
    before() {
      // The vote: one limb after the other.
      for (const [i, [x, y]] of (
        [
          [232, 112],
          [264, 96],
          [296, 110],
        ] as const
      ).entries()) {
        const up = eOut(seg(t, 0.1 + 0.16 * i, 0.3 + 0.16 * i))
        Kit.hand(g, x, lerp(280, y, up) + abs(sin(2 * T + i)), 0.95, 1, i > 0, HANDS[i ? 1 : 0])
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
