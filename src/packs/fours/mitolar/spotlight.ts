// Mitolar finds a book about herself, arrests whoever is at hand, and puts the rest to the vote.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

// The beat names tie four tables together: brief and jury each pick one, and PAINTERS and
// CUT_LINES at the end use the same names as keys. The first beat lasts a whole bar, the other two
// half a bar each.
Kit.CUTS.mitolar = {
  brief: 'chain',
  jury: 'pose',
  beats: scene({
    book: `${Kit.BAR}: 0.1 step, 0.5 select, 0.9 text, 1.3 glint`,
    chain: `${Kit.BAR / 2}: 0.05 whoosh, 0.2 debuff, 0.4 deny`,
    pose: `${Kit.BAR / 2}: 0.05 tech, 0.3 crit, 0.5 star4`,
  }),
}

const { ell, eOut, lerp, placed, poly, rect, seg, addGlow, sm } = Kit
const { cos, PI, sin } = Math
const RED = '#ff3a4a'

/**
 * Drawn around (0, 0), so that it can be put down and turned at any point.
 */
const binding = Kit.thing((g) => {
  rect(g, '#2a2438', -12, -17, 24, 34)
  rect(g, '#c8303a', -12, 8, 24, 4)
})

/** A black book with her portrait, around the point. */
function book(S: Kit.CineStage, hero: Kit.Look, x: number, y: number, rot = 0): void {
  binding(S, x, y, 1, rot)
  // The portrait takes the cover's point and turn, or it would slide off a tilted book.
  placed(S.g, x, y, rot, 1, () => S.bust(hero, 0, 5, 20, { a: 0.9 }))
}

/**
 * Unlike the book, the stall is drawn in stage coordinates, which is why it is placed at 0, 0.
 */
const stall = Kit.thing((g) => {
  rect(g, '#3a2c50', 152, 174, 146, 48)
  for (let i = 0; i < 7; i++) poly(g, '#a82c3c', [152 + 21 * i, 174, 173 + 21 * i, 174, 162 + 21 * i, 183])
  rect(g, '#a82c3c', 150, 168, 150, 6)
})

function buy(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const going = seg(t, 0, 0.5)
  const x = lerp(-20, 90, sm(going))
  const taken = eOut(seg(t, 0.6, 0.9))
  Kit.hallShot(S, () => {
    ell(g, 'rgba(0, 0, 0, 0.4)', 225, 222, 82, 5)
    stall(S, 0, 0)
    // The second book stands at 166 + 32 = 198. It leaves the shelf the moment taken rises above
    // 0, when the moving copy below starts from x 198, so there are never two of it.
    for (let i = 0; i < 4; i++) if (i !== 1 || taken === 0) book(S, hero, 166 + 32 * i, 151)
    rect(g, '#fff4dc', 153, 188, 144, 19)
    Kit.lettering(g, '«РАБОТА НЕ ДЛЯ КУКОЛ»', 225, 201, `bold 10px ${Kit.SERIF}`, '#8a2030')
    Kit.guest(S, hero, x, 0.6, { hop: Kit.bounce(t, going) })
    // Asked for with the same x and scale as the guest above, so the book ends in the drawn hand.
    const hand = Kit.guestHand(S, hero, x, 0.6, 1)
    if (taken > 0) book(S, hero, lerp(198, hand.x, taken), lerp(150, hand.y, taken), -0.2 * taken)
    if (t > 1.2) Kit.mark(g, '…', x, 48, 24, '#b8bcc8')
  })
}

const note = Kit.thing((g) => {
  rect(g, '#f4f0fa', -11, -14, 21, 27)
  rect(g, '#ff8ac0', -11, -14, 21, 6)
  for (const row of [-4, 0, 4, 8]) rect(g, '#8a90a8', -8, row, row === 8 ? 8 : 15, 1)
})

/**
 * Throws her chain at the thief and binds him. The links themselves come from Kit.chains, not from
 * this function.
 */
function chain(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const thrown = eOut(seg(t, 0.05, 0.3))
  const caught = seg(t, 0.3, 0.45)
  Kit.hallShot(
    S,
    () => {
      // Multiplied by caught, the shaking is 0 until the chain arrives at 0.3 and grows to 2
      // pixels either way by 0.45. The chain's end and the bonds use the same thief value and
      // shake with him.
      const thief = 236 + 2 * caught * sin(30 * T)
      Kit.guest(S, 'pugrigre', thief, 0.58, { holds: (hand) => note(S, hand.x, hand.y - 10) })
      Kit.guest(S, hero, 80, 0.6, {
        holds(hand) {
          addGlow(g, hand.x, hand.y, 18, RED, thrown)
          Kit.chains(g, hand.x, hand.y, thief - 10, 148, thrown)
        },
      })
      Kit.bonds(g, thief, [132, 148, 164], 16, caught)
      if (caught > 0.5) Kit.mark(g, '!', thief, 66, 24, '#ffd060')
    },
    0.35,
  )
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const reach = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, hero, RED, {
    behind() {
      Kit.lighter(g, () => {
        // Multiplied and not set, so a fade already in force still counts.
        g.globalAlpha *= 0.6
        for (let i = 0; i < 4; i++) {
          // Four chains a quarter turn apart circle on the stage clock. Each runs from a wide
          // ellipse around (130, 130) in to a small one: at angle 0 from (290, 130) to (170, 130).
          const angle = (i * PI) / 2 + 0.6 * T
          const [c, s] = [cos(angle), sin(angle)]
          Kit.chains(g, 130 + 160 * c, 130 + 90 * s, 130 + 40 * c, 130 + 20 * s, reach, '#ff8ab8')
        }
      })
    },
  })
}

// The book beat is painted by buy, because book is already the name of the helper that draws one
// copy.
Kit.PAINTERS.mitolar = { book: buy, chain, pose }
Kit.CUT_LINES.mitolar = {
  book: 'Руки за. Голова против. Читаем.',
  chain: 'Цепи единогласны: задержан.',
  pose: 'Кто за меня? Три руки. Принято.',
}
Kit.QUOTES.mitolar = 'Книга про меня кончилась. Руки требуют второй том.'
