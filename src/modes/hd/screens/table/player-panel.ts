// One player's panel on the deck of the cabinet.
import type { Context } from '../../../../art/canvas.ts'
import { ell, glow, rect, vgrad } from '../../../../art/shapes.ts'
import { inLang } from '../../../../core/language.ts'
import { playerName } from '../../../../link/clean.ts'
import { cardLook } from '../../../../online/presence/peers.ts'
import { C } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import { netBars } from '../../../../shell/link/signal.ts'
import { circlePortrait } from '../../../../shell/menu/common.ts'
import { typedText } from '../../../../shell/typed-text.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { TableRecord, TableSeat } from '../../net/messages.ts'
import { netSeatCol } from '../../net/play/pause.ts'
import type { HdLobby } from './lobby.ts'

/** Where the deck begins. */
export const DECK = 324
/**
 * Four panels with gaps of 8: the last starts at 20 + 3 * 150 = 470 and ends at 612.
 */
const PANEL = { x: 20, y: DECK + 4, w: 142, h: 140, step: 150 }
const EMPTY = '#5a5470'

/**
 * The order matters: a lost connection hides both other facts, and a host is called host whether
 * ready or not.
 */
const stateWord = (seat: TableSeat, host: boolean): string =>
  !seat.online ? 'НЕТ СВЯЗИ' : host ? 'ХОЗЯИН' : seat.ready ? 'ГОТОВ' : 'ЖДЁМ'

/**
 * Drawn from the back to the front: the glow if lit, a dark rim, the bulb, and a small highlight
 * up and to the left.
 */
function drawLamp(c: Context, x: number, y: number, col: string, lit: boolean): void {
  if (lit) glow(c, x, y, 16, col, 0.5)
  ell(c, '#0a0614', x, y, 6, 6)
  ell(c, lit ? col : '#3a3448', x, y, 4.5, 4.5)
  ell(c, lit ? 'rgba(255, 255, 255, 0.85)' : 'rgba(255, 255, 255, 0.2)', x - 1.5, y - 1.5, 1.3, 1.3)
}

/**
 * Paints one seat, taken or free, from its index `i`, which also gives the place on the deck and
 * the colour. Panels of free seats end early, and the button for removing a player comes last, for
 * the host alone.
 */
export function drawHdPult(
  ui: UI,
  c: Context,
  screen: HdLobby,
  i: number,
  seat: TableSeat | undefined,
  table: TableRecord | undefined,
): void {
  const { client } = screen
  const { y, w, h } = PANEL
  const x = PANEL.x + PANEL.step * i
  // The seat must be taken as well, since the client's number by itself does not prove that the
  // table lists anyone there.
  const own = !!seat && i === client.seat
  const host = !!seat && i === table?.host
  const col = seat ? netSeatCol(i) : EMPTY
  const middle = x + w / 2
  rect(c, '#06040c', x, y, w, h)
  const body = [
    [0, '#2c2244'],
    [1, '#120c20'],
  ] as const
  vgrad(c, y + 1, y + h - 1, body, x + 1, w - 2)
  rect(c, col, x + 1, y + 1, w - 2, 17)
  rect(c, 'rgba(255, 255, 255, 0.3)', x + 1, y + 1, w - 2, 1)
  ui.text(`${i + 1}P`, x + 7, y + 3, { size: 12, bold: true, col: '#120c20', shadow: false })
  if (own) ui.text('вы', middle, y + 4, { size: 10, bold: true, align: 'center', col: '#120c20', shadow: false })
  ui.frameLine(x, y, w, h, own ? '#ffffff' : '#c9a45c')
  // The host's lamp is lit without a ready mark, matching the wait line, which does not wait for
  // the host either.
  drawLamp(c, x + w - 11, y + 9.5, '#fff6c8', !!seat && (seat.ready || host))

  if (!seat) {
    ui.text('ПУСТО', middle, y + 58, { size: 15, bold: true, align: 'center', col: C.dim })
    if (table) {
      // The page is kept between frames, so whatever changes with the clock is drawn through
      // `moving`. The call blinks: at `ui.t` 0.5 the product is 0.75 and nothing shows, at 1 it is
      // 1.5 and the text does, with a change every two thirds of a second.
      moving(() => {
        if (Math.floor(ui.t * 1.5) % 2) ui.text('вставьте жетон', middle, y + 82, { size: 10, align: 'center', col: C.gold })
      })
    }
    return
  }
  circlePortrait(c, cardLook(seat.avatar, seat.gender), middle - 21, y + 23, 42, col, { soon: true })
  // The bars tell of this player's own link, so they stand on the own panel only, and go through
  // `moving` because they change while the page stays.
  if (own) moving(() => netBars(c, x + 8, y + 36))
  typedText(ui, playerName(seat.name), middle, y + 70, w - 12, { size: 12, bold: true, align: 'center', col })
  ui.text(`${inLang('Ур. Rarorezo')} ${seat.tl}`, middle, y + 86, { size: 10, align: 'center', col: C.sub })
  const word = {
    size: 11,
    bold: true,
    align: 'center',
    col: !seat.online ? C.bad : seat.ready || host ? C.ok : C.cream,
  } as const
  ui.text(stateWord(seat, host), middle, y + 101, word)
  // From here on it is the host's button on another player's panel. The same conditions are
  // checked again in `kick`, as the digit keys reach it without any button.
  if (!screen.isHost() || own) return
  // Compared with the account, just as `kick` arms it, so only the panel of the player in question
  // turns red and asks.
  const armed = screen.armed === seat.uid
  const button = { x: middle - 36, y: y + 118, w: 72, h: 17 }
  rect(c, armed ? '#7a1e28' : '#2a2040', button.x, button.y, button.w, button.h)
  ui.frameLine(button.x, button.y, button.w, button.h, armed ? C.bad : '#6a5a90')
  ui.text(inLang(armed ? 'Точно?' : 'Снять'), middle, button.y + 3, { size: 10, align: 'center' })
  // Both presses come through this same area. The first arms the question and the second frees the
  // seat.
  ui.hit(button.x, button.y, button.w, button.h, () => screen.kick(i))
}
