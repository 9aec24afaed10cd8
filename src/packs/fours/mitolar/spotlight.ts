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

/** A black book with her portrait, 28 × 38 around the point. */
function book(S: Kit.CineStage, hero: Kit.Look, x: number, y: number, s: number, rot = 0): void {
  const { g } = S
  placed(g, x, y, rot, s, () => {
    rect(g, '#d8ccb0', -12, -17, 27, 37)
    rect(g, '#0c0a12', -14, -19, 28, 38)
    rect(g, '#2a2636', -14, -19, 2, 38)
    rect(g, '#d8b050', -11, -16, 23, 25)
    rect(g, '#4c5470', -10, -15, 21, 23)
    Kit.clip(g, -10, -15, 21, 23, () => S.bust(hero, 0.5, 9, 64, { s: 0.4 }))
    rect(g, '#c8303a', -14, 11, 28, 4)
  })
}

const STALL = [168, 202, 236, 270]

function stall(g: Kit.Context): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', 220, 222, 84, 5)
  rect(g, '#241c34', 146, 170, 148, 52)
  for (let i = 0; i < 7; i++) poly(g, '#8a2030', [146 + 21 * i, 170, 167 + 21 * i, 170, 156 + 21 * i, 180])
  rect(g, '#4a3c60', 140, 164, 160, 7)
  rect(g, '#8a78a8', 140, 164, 160, 1)
  rect(g, '#0c0814', 147, 185, 147, 20)
  rect(g, '#fff4dc', 148, 184, 144, 19)
  Kit.lettering(g, '«РАБОТА НЕ ДЛЯ КУКОЛ»', 220, 197, `bold 10px ${Kit.SERIF}`, '#8a2030')
}

const HEIGHT = 0.6

function buy(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const going = seg(t, 0, 0.5)
  const x = lerp(-90, 84, sm(going))
  const taken = eOut(seg(t, 0.6, 0.9))
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, x, HEIGHT, { hop: Kit.bounce(t, going, 2) })
    for (const [i, at] of STALL.entries()) if (i > 0 || taken === 0) book(S, hero, at, 145, 1)
    stall(g)
    if (taken > 0) {
      const [bx, by] = [lerp(STALL[0], x + 26, taken), lerp(145, 122, taken) - 14 * sin(PI * taken)]
      shine(g, bx, by, 44, RED, 0.35 * taken)
      const hand = Kit.handOf(S, hero, x, HEIGHT, 1)
      const wood = S.look(hero).skin ?? '#ecdcc8'
      if (taken > 0.9) Kit.arm(g, [hand.x, hand.y - 4, bx - 2, by + 17], 7, ['#3c384c', '#c8a050', wood])
      book(S, hero, bx, by, 1 + 0.25 * taken, -0.2 * taken)
    }
    if (t > 1.2) Kit.mark(g, '…', x, 42, 36, '#d8dce8')
  })
}

const THIEF = 236

function note(g: Kit.Context, x: number, y: number, rot: number): void {
  placed(g, x, y, rot, 1, () => {
    rect(g, '#6a5a70', -10, -13, 21, 27)
    rect(g, '#ffffff', -11, -14, 21, 27)
    rect(g, '#ff8ac0', -11, -14, 21, 6)
    for (const row of [-4, 0, 4, 8]) rect(g, '#8a90a8', -8, row, row === 8 ? 8 : 15, 1)
  })
}

function chain(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const thrown = eOut(seg(t, 0.05, 0.3))
  const caught = seg(t, 0.3, 0.45)
  Kit.hallShot(
    S,
    () => {
      Kit.guest(S, hero, 80, HEIGHT, { v: { mood: 'stern' } })
      const shiver = 2 * caught * sin(30 * T)
      const thief = THIEF + shiver
      Kit.guest(S, 'pugrigre', thief, 0.58, { v: caught > 0.5 ? { mouth: 'open', mood: 'blank' } : { mood: 'sly' } })
      const free = seg(t, 0.36, 0.9)
      const pocket = Kit.handOf(S, 'pugrigre', THIEF, 0.58, 1)
      if (caught === 0) Kit.arm(g, [pocket.x, pocket.y - 4, pocket.x + 12, 104], 6, ['#2a7a50', '#e8ecf0', '#f4dcc8'])
      note(g, pocket.x + 14 + 26 * sin(7 * free) * free, lerp(90, 214, free * free), 0.1 + 1.2 * sin(9 * free))
      const hand = Kit.handOf(S, hero, 80, HEIGHT, 1)
      const [hx, hy] = [hand.x + 16, hand.y - 14]
      Kit.arm(g, [hand.x, hand.y - 4, hx, hy], 7, ['#3c384c', '#c8a050', '#ecdcc8'])
      shine(g, hx, hy, 34, RED, 0.9 * thrown)
      for (const row of [118, 131, 144]) Kit.chains(g, hx, hy, thief - 26, row, thrown, SILVER)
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
