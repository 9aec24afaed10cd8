// The picture of the lobby: the table on the cabinet's monitor, and its four seats on the deck.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { BUILD_VERSION } from '../../../../core/brand.ts'
import { inLang, t } from '../../../../core/language.ts'
import { playerName } from '../../../../link/clean.ts'
import { W } from '../../../../shell/constants.ts'
import { netStateText } from '../../../../shell/link/signal.ts'
import { typedText } from '../../../../shell/typed-text.ts'
import type { Hint } from '../../../../shell/widgets/marks.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { SEATS } from '../../net/messages.ts'
import { cleanVersion } from '../../net/play/hear.ts'
import { netMissedAt } from '../../net/play/way-back.ts'
import { seatsOf } from '../../net/seats.ts'
import { hdCabinet } from '../hub/cabinet.ts'
import { hdCrt } from '../kit/crt.ts'
import { diffName } from '../kit/names.ts'
import { CRT } from '../kit/palette.ts'
import type { HdLobby } from './lobby.ts'
import { DECK, drawHdPult } from './player-panel.ts'

const MONITOR = { x: 34, y: 70, w: 572, h: 222 }
/** Where the menu begins on the monitor. */
const MENU = { x: 322, w: 272, step: 26 }
/**
 * Spread into the options of the monitor's texts, which are all drawn without a shadow.
 */
const GLOW = { shadow: false } as const

/** The second press leaves. */
export const AGAIN = 'Ещё раз: покинуть стол'
const MISSED = 'Ваше место за этим столом ждёт вас. Кто сядет за другой, потеряет его.'
const NO_TABLE =
  'Создайте стол и передайте код друзьям, введите код их стола или сядьте за открытый. Играть можно вдвоём, втроём и вчетвером.'

type Table = NonNullable<HdLobby['table']>

/** Whom the table waits for. */
function waitLine(screen: HdLobby, table: Table): string {
  // The reasons are tried in order: too few players, then players who are not ready, then the
  // host's start.
  const taken = seatsOf(table)
  if (taken.length < 2) return inLang('ВСТАВЬТЕ ЖЕТОНЫ: нужен ещё один игрок')
  const host = table.seats[table.host]
  // The host is not waited for, since starting is up to them. Everyone else has to be ready and
  // online at once, so a ready player who lost the connection is listed again.
  const late = taken.filter((seat) => seat !== host && !(seat.ready && seat.online))
  if (late.length) return `${t('Ждём: ', 'Waiting for: ')}${late.map(({ name }) => playerName(name)).join(', ')}`
  return inLang(screen.isHost() ? 'Все готовы: можно начинать' : 'Все готовы: ждём хозяина')
}

/**
 * Spreads the code out for reading aloud: "AB3K" is shown as "A B 3 K".
 */
const titleOf = (code: string): string => `${t('СТОЛ', 'TABLE')} ${[...code].join(' ')}`

export const yesNo = (yes: boolean): string => (yes ? inLang('да') : t('нет', 'no'))

function drawTable(screen: HdLobby, table: Table): void {
  const { ui } = screen
  const { x, y, h } = MONITOR
  const left = x + 18
  // The text column is 322 - 34 - 40 = 248 wide. It runs from 52 to 300 and stops short of the
  // menu's dividing line at 310. `drawNoTable` uses the same measure.
  const width = MENU.x - x - 40
  const host = table.seats[table.host]
  ui.text(titleOf(table.code), left, y + 14, { ...GLOW, size: 20, bold: true, col: CRT.hi })
  // Built anew with each painting, so a changed setting needs no further step to show. A seat
  // without a host leaves its value blank, and a version that comes out empty after cleaning gives
  // way to this build's own.
  const lines: readonly (readonly [label: string, value: string])[] = [
    ['СЛОЖНОСТЬ', inLang(diffName(table.diff))],
    ['РЕЖИМ', inLang(table.mode === 'custom' ? 'Сборка' : 'Рубеж')],
    ['ОТКРЫТЫЙ', yesNo(table.open)],
    ['ХОЗЯИН', host ? playerName(host.name) : ''],
    ['ВЕРСИЯ', cleanVersion(table.ver) || BUILD_VERSION],
  ]
  lines.forEach(([label, value], i) => {
    const top = y + 52 + 22 * i
    ui.text(label, left, top, { ...GLOW, size: 11, col: CRT.mid })
    // Values are set against the right end of the column, and 90 pixels are kept free for the
    // label: 248 - 90 leaves 158 for a long host name.
    typedText(ui, value, left + width, top, width - 90, { ...GLOW, size: 11, bold: true, align: 'right', col: CRT.fg })
  })
  // This line may use the whole width of the monitor, because it stands at y 268, below the
  // dividing line that ends at 260.
  typedText(ui, waitLine(screen, table), left, y + h - 24, MONITOR.w - 36, { ...GLOW, size: 12, bold: true, col: CRT.hi })
}

function drawNoTable({ ui, client }: HdLobby): void {
  const { x, y } = MONITOR
  const online = client.state === 'online'
  const width = MENU.x - x - 40
  const missedAt = netMissedAt()
  // Being offline outranks the rest: the state of the link is shown even when a missed table is
  // known.
  const title = !online ? netStateText() : missedAt ? titleOf(missedAt) : 'СТОЛ НЕ ВЫБРАН'
  // `paragraph` gives back where the text ended, so a title that wraps pushes the explanation down
  // and does not run into it.
  const below = paragraph(ui, title, x + 18, y + 16, width, 99, { ...GLOW, size: 16, bold: true, col: CRT.hi, step: 20 })
  if (online)
    paragraph(ui, missedAt ? MISSED : NO_TABLE, x + 18, below + 10, width, 99, { ...GLOW, size: 12, col: CRT.fg, step: 17 })
}

function drawMenu(screen: HdLobby, c: Context): void {
  const { ui } = screen
  const rows = screen.rows()
  // The list can shrink while the same menu stays up, as when the last free seat is taken and the
  // row for inviting a friend goes. The selection is pulled back onto the last row before anything
  // is drawn.
  screen.sel = Math.min(screen.sel, rows.length - 1)
  const { x, w, step } = MENU
  rect(c, CRT.dim, x - 12, MONITOR.y + 14, 1, MONITOR.h - 46)
  rows.forEach(({ label }, i) => {
    const y = MONITOR.y + 12 + step * i
    const lit = i === screen.sel
    if (lit) rect(c, 'rgba(90, 255, 122, 0.14)', x, y, w, step - 2)
    const shown = `${lit ? '> ' : '  '}${inLang(label)}`
    // The clip is given the same size and weight the text is drawn with, so the measured width
    // fits. The 16 pixels are the margin of 8 on both sides.
    ui.text(ui.clip(shown, w - 16, 13, lit), x + 8, y + 5, { ...GLOW, size: 13, bold: lit, col: lit ? CRT.hi : CRT.fg })
    // Only the index is kept for the click. `activate` looks the row up again when the press
    // comes.
    ui.hit(x, y, w, step - 2, () => screen.activate(i))
  })
}

/**
 * The cabinet and the screen go first, as the backdrop for the texts, the menu and the panels.
 * `table` is undefined while offline, so the four panels are then drawn empty.
 */
export function paintLobby(screen: HdLobby, c: Context): void {
  const { ui, table } = screen
  const { x, y, w, h } = MONITOR
  hdCabinet(ui, c, DECK)
  hdCrt(ui, c, x, y, w, h)
  if (table) drawTable(screen, table)
  else drawNoTable(screen)
  drawMenu(screen, c)
  // A free seat can be null in the table's list. The panel expects undefined, hence the
  // conversion.
  for (let seat = 0; seat < SEATS; seat++) drawHdPult(ui, c, screen, seat, table?.seats[seat] ?? undefined, table)
  // The hint about removing players shows only when `kick` could do something: for the host, with
  // at least one other player seated.
  const kicks = table && screen.isHost() && seatsOf(table).length > 1
  const hints: Hint[] = [
    ['↑↓', 'Выбор'],
    ['Enter', 'Нажать'],
    ...(kicks ? ([['1-4', 'Снять с места']] as Hint[]) : []),
    ['Esc', screen.armed === 'leave' ? AGAIN : table ? 'Покинуть' : 'Назад'],
  ]
  ui.hints(hints, W / 2, y + h + 7, { align: 'center' })
}
