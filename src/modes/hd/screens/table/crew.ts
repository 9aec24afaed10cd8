// Who plays along: the seats under the draft, and the allies at the side of the field with what they say.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C } from '../../../../shell/constants.ts'
import { typedText } from '../../../../shell/typed-text.ts'
import type { UI } from '../../../../shell/ui.ts'
import { netOffline, netSeatCol } from '../../net/play/pause.ts'
import type { NetSession } from '../../net/session.ts'
import type { HdHero } from '../../types.ts'
import type { ArenaScreen } from '../arena/screen.ts'
import { heroName } from '../kit/names.ts'
import { drawHdLink } from './state.ts'

/**
 * Cells start 144 apart and are 142 wide, which leaves a 2-pixel gap. The fourth cell runs from 62
 * + 3 * 144 = 494 to 636.
 */
const STRIP = { x: 62, y: 422, w: 142, h: 33, step: 144 }
const ALLY = { x: 6, y: 26, w: 148, h: 36, step: 39, face: 32 }
/**
 * A line's plate is drawn 2 pixels lower than this step is high, so that neighbouring phrases stay
 * apart.
 */
const FEED_STEP = 17
/** Between the threats and the difficulty, over the draft's cards. */
const HEADER = { y: 3, middle: 418 }

/** The seats and the time that is left, at the foot of the draft. */
export function drawHdDraftSeats(ui: UI, c: Context, s: Pick<NetSession, 'names' | 'takes' | 'seat' | 'draftLeft'>): void {
  const { x, y, w, h, step } = STRIP
  // Rounding up keeps a 1 on show through the last fraction of a second. The 0 appears only when
  // nothing is left.
  ui.text(`${Math.ceil(s.draftLeft())} ${t('с', 's')}`, x - 8, y + 9, { size: 15, bold: true, align: 'right', col: C.gold })
  s.names.forEach((name, p) => {
    const left = x + step * p
    const col = netSeatCol(p)
    // The index in `names` is the seat, and the same index finds the seat's pick and its colour. A
    // seat without a pick gets the question mark and the dimmer line below.
    const hero = s.takes[p]
    rect(c, 'rgba(6, 6, 20, 0.82)', left, y, w, h)
    rect(c, col, left, y, 3, h)
    if (p === s.seat) ui.frameLine(left, y, w, h, col)
    if (hero) Gfx.drawPortraitSoon(c, lookOf(hero), left + 6, y + 2, 29)
    else ui.text('?', left + 20, y + 8, { size: 16, bold: true, align: 'center', col: C.dim })
    typedText(ui, name, left + 40, y + 4, w - 46, { size: 11, bold: true, col })
    // The game goes to `heroName` for the own seat only, so another player's hero is named without
    // anything from the local game.
    const below = inLang(hero ? heroName(hero, p === s.seat ? ui.game : undefined) : 'выбирает…')
    ui.text(below, left + 40, y + 19, { size: 10, col: hero ? C.cream : C.sub, within: w - 46 })
  })
  // A replay has no link to report on, so nothing is drawn in the header for it.
  if (!ui.netSession?.replay) drawHdLink(ui, c, HEADER.y, HEADER.middle)
}

/**
 * One `y` runs down through both lists, so the phrases begin right below the last card. Two allies
 * put the first phrase at 26 + 2 * 39 = 104, and with no allies it moves up to 26.
 */
export function drawHdAllies(ui: UI, c: Context, screen: ArenaScreen): void {
  const { arena, me, watch, feed } = screen
  const names = ui.netSession?.names ?? []
  const x = ui.left + ALLY.x
  let y = ALLY.y
  for (const h of arena.heroes) {
    // Only the cards leave out the own hero. The feed below has no such test and prints whatever
    // seat a phrase came from.
    if (h.pl === me) continue
    drawAlly(ui, c, h, names[h.pl] ?? '', x, y, watch === h.pl)
    ui.hit(x, y, ALLY.w, ALLY.h, () => screen.watchAlly(h.pl))
    y += ALLY.step
  }
  for (const { p, text } of feed) {
    rect(c, 'rgba(4, 6, 20, 0.78)', x, y, ALLY.w, FEED_STEP - 2)
    const said = `${names[p] ?? ''}: ${inLang(text)}`
    typedText(ui, said, x + 5, y + 2, ALLY.w - 10, { size: 10, bold: true, col: netSeatCol(p) })
    y += FEED_STEP
  }
}

function drawAlly(ui: UI, c: Context, h: HdHero, name: string, x: number, y: number, watched: boolean): void {
  const { w, h: height, face } = ALLY
  const col = netSeatCol(h.pl)
  // The column beside the face is 148 - 32 - 15 = 101 wide and starts 42 from the card's edge, so
  // it ends 5 pixels before the right side.
  const [left, width] = [x + face + 10, w - face - 15]
  rect(c, 'rgba(6, 8, 24, 0.78)', x, y, w, height)
  rect(c, col, x, y, 3, height)
  if (watched) ui.frameLine(x, y, w, height, col)
  Gfx.drawPortraitSoon(c, lookOf(h.key), x + 5, y + 2, face)
  // The shade has to follow the portrait to darken it, and the seconds until the return, rounded
  // up, go on top of both.
  if (h.dead) {
    rect(c, 'rgba(4, 4, 12, 0.72)', x + 5, y + 2, face, face)
    ui.text(String(Math.ceil(h.respawn)), x + 5 + face / 2, y + 9, { size: 15, bold: true, align: 'center' })
  }
  // The 20 pixels taken off keep a long name clear of the level at the right edge.
  typedText(ui, name, left, y + 3, width - 20, { size: 11, bold: true, col })
  ui.text(String(h.lvl), x + w - 5, y + 3, { size: 11, bold: true, align: 'right' })
  // The clamp keeps the bar inside its frame if the value passes its maximum or drops below zero:
  // 450 of 600 fills 0.75, and 630 of 600 still fills 1.
  ui.bar(left, y + 19, width, 6, clamp(h.hp / h.hpMax, 0, 1), C.ok)
  ui.bar(left, y + 27, width, 4, clamp(h.en / h.enMax, 0, 1), '#ffb45a')
  // Either sign of absence is enough. The plate spans y + 18 to y + 33 and hides both bars, which
  // lie between y + 19 and y + 31, so it must be drawn after them.
  if (!h.away && !netOffline(ui, h.pl)) return
  rect(c, '#5a1420', left, y + 18, width, 15)
  ui.text('нет связи', left + width / 2, y + 20, { size: 10, bold: true, align: 'center' })
}
