// The lobby of a table: players create one or join one, take their seats and get ready.

import { extend } from '../../../../core/extend.ts'
import { inLang, t } from '../../../../core/language.ts'
import { lumox } from '../../../../link/client.ts'
import type { LumoxClient } from '../../../../link/lumox.ts'
import { openFriends } from '../../../../online/friends/friends.ts'
import { kept } from '../../../../shell/kept.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import { netConnect } from '../../../../shell/link/anew.ts'
import { openNetLink } from '../../../../shell/link/consent.ts'
import { netAttach, netDeny } from '../../../../shell/link/wire.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { netFarewell } from '../../net/play/farewell.ts'
import { netMissedAt, netRejoin, netSeatWarning } from '../../net/play/way-back.ts'
import { seatsOf } from '../../net/seats.ts'
import { hdCanDiff } from '../../run/progress.ts'
import type { HdDiffId } from '../../types.ts'
import { preferredDiff } from '../hub/items.ts'
import { DIFF_IDS, diffName } from '../kit/names.ts'
import { openHdJoin } from './join.ts'
import { AGAIN, paintLobby, yesNo } from './lobby-page.ts'
import { openHdTables } from './tables.ts'

/**
 * Both the click and the keyboard end in `press`, which reads `leaves` to decide whether `run` has
 * to wait for a second press.
 */
export interface LobbyRow {
  label: string
  /** It leaves the table: only a second press does. */
  leaves?: boolean
  run(): void
}

type Table = NonNullable<LumoxClient['table']>

const modeName = (mode: string): string => inLang(mode === 'custom' ? 'Сборка' : 'Рубеж')

export class HdLobby implements Screen {
  readonly name = 'arena table'
  readonly full = true
  readonly hd = true
  readonly hdTable = true
  sel = 0
  /** `leave`, or the account of the player whose seat is freed. */
  armed?: string
  /** Which menu was shown last. */
  private menu = ''
  readonly ui: UI
  readonly game: Game
  readonly rows: () => LobbyRow[]
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    // The link's state and its round-trip time in one string, given to the kept rows and to the
    // kept page alike, so that the two go by the same measure.
    const link = (): string => `${this.client.state} ${this.client.rtt}`
    this.rows = kept(ui, () => this.makeRows(), link)
    this.draw = keptPage(ui, (c) => paintLobby(this, c), link)
  }

  get client(): LumoxClient {
    // Read anew on each use and not stored, so the lobby follows whatever client is current. It
    // must exist by the time the lobby is made.
    return lumox.client!
  }

  get table(): Table | undefined {
    // The client may still hold a table after the link has dropped. It is hidden here, so
    // everything that goes through this getter treats offline as being at no table. `makeRows`
    // looks at `client.table` itself where the difference matters.
    return this.client.state === 'online' ? this.client.table : undefined
  }

  /** The own table's. */
  isHost(): boolean {
    const { table } = this
    return !!table && table.host === this.client.seat
  }

  private menuNow(): string {
    const { client, table } = this
    // Four menus, told apart in this order. A guest who becomes host gets a different word, and
    // that alone makes `tick` start the menu over.
    return client.state !== 'online' ? 'offline' : !table ? 'none' : this.isHost() ? 'host' : 'guest'
  }

  /** Another menu begins at its top. */
  tick(): void {
    const menu = this.menuNow()
    // Must return early while the menu is unchanged, or the selection would jump to the top on
    // every tick. A half-confirmed press is dropped along with the old menu.
    if (menu === this.menu) return
    this.menu = menu
    this.sel = 0
    this.armed = undefined
  }

  /** A press was meant for the menu that stood there. At a table only the way out moves when others come and go, and it asks. */
  instead(): string {
    // Without a table the number of rows counts too, as in "none,4,". At a table that place holds
    // false, as in "guest,false,leave", so a friend's row coming or going does not change the
    // string.
    return [this.menuNow(), !this.table && this.rows().length, this.armed].join()
  }

  private makeRows(): LobbyRow[] {
    const { ui, client, table } = this
    // If the client still holds a table, going back means giving up the seat, so that row asks
    // twice. Otherwise it simply closes the screen.
    if (client.state !== 'online')
      return [
        { label: 'Подключиться', run: () => this.connect() },
        { label: 'Настройки связи', run: () => void openNetLink(ui) },
        client.table ? this.leaving('Назад', () => this.leaveOffline()) : { label: 'Назад', run: () => void ui.pop() },
      ]
    if (!table)
      return [
        ...(netMissedAt() ? [{ label: 'Вернуться за стол', run: () => netRejoin(ui) }] : []),
        { label: 'Создать стол', run: () => this.create() },
        { label: 'Войти по коду', run: () => void openHdJoin(ui) },
        { label: 'Открытые столы', run: () => void openHdTables(ui) },
        { label: 'Назад', run: () => void ui.pop() },
      ]
    // The way out must stay the last row in each menu: `key` answers the back key by pressing
    // whatever stands at the end.
    return [
      ...(this.isHost() ? this.hostRows(table) : this.guestRows(table)),
      ...(seatsOf(table).length < table.seats.length ? [{ label: 'Позвать друга', run: () => void openFriends(ui) }] : []),
      this.leaving('Покинуть стол', () => ui.sfx(netFarewell('tableLeave') ? 'cancel' : 'deny')),
    ]
  }

  private leaving(label: string, run: () => void): LobbyRow {
    // The label changes to the question once the first press has armed it. All leaving rows share
    // the mark `leave`.
    return { label: this.armed === 'leave' ? AGAIN : label, leaves: true, run }
  }

  private hostRows({ diff, mode, open }: Table): LobbyRow[] {
    const diffs = DIFF_IDS.filter((id) => hdCanDiff(this.game, id))
    // Steps through the difficulties this player's game allows and wraps around: with three of
    // them, the last gives (2 + 1) % 3 = 0. A current one that is not in the list has index -1, so
    // the first is next.
    const next = diffs[(diffs.indexOf(diff as HdDiffId) + 1) % diffs.length]
    return [
      { label: t('Начать партию', 'Start the game'), run: () => this.send('tableStart', {}, 'confirm') },
      { label: `${inLang('Сложность: ')}${inLang(diffName(diff))}`, run: () => this.send('tableSet', { diff: next }) },
      {
        label: `${inLang('Режим: ')}${modeName(mode)}`,
        // Anything but the custom mode counts as the standard one, here as in `modeName`.
        run: () => this.send('tableSet', { mode: mode === 'custom' ? 'std' : 'custom' }),
      },
      { label: `${t('Открыт для всех: ', 'Open to all: ')}${yesNo(open)}`, run: () => this.send('tableSet', { open: !open }) },
    ]
  }

  private guestRows({ seats }: Table): LobbyRow[] {
    // Without a seat the index is -1, which finds nothing, so the player counts as not ready.
    const ready = !!seats[this.client.seat ?? -1]?.ready
    return [{ label: ready ? 'Я не готов' : 'Готов', run: () => this.send('tableReady', { on: !ready }) }]
  }

  private send(op: string, fields: object = {}, sound = 'select'): void {
    // The sound tells whether the message went out, not whether the table accepted it. The lobby
    // changes only when the client's table does.
    this.ui.sfx(this.client.send(op, fields) ? sound : 'deny')
  }

  private connect(): void {
    netConnect(this.ui)
    this.ui.sfx('select')
  }

  /** Whoever goes while the link is down has left the table too. */
  private leaveOffline(): void {
    netFarewell('tableLeave')
    // Cleared by hand, or the client would go on holding the table and the offline menu would keep
    // asking before it closes.
    this.client.table = undefined
    this.ui.pop()
  }

  private create(): void {
    const { state } = this.game
    const warning = netSeatWarning(this.ui)
    // The warning stops the creation altogether, as a new table means taking a new seat.
    if (warning) return void netDeny(this.ui, warning)
    this.send('tableNew', { name: state.name, diff: preferredDiff(this.game), open: false }, 'confirm')
  }

  /** Takes the seat from its player. */
  kick(seat: number): void {
    const { client, table } = this
    const uid = table?.seats[seat]?.uid
    // An empty seat, the own seat and a guest's press are all turned away before the question is
    // asked. The question is tied to the account and not to the seat number, so if the seat
    // changes hands between two presses, the newcomer has to be confirmed afresh.
    if (uid && this.isHost() && seat !== client.seat && this.ui.sure(uid)) this.send('tableKick', { seat }, 'cancel')
  }

  activate(row: number): void {
    this.sel = row
    const chosen = this.rows()[row]
    // A click can come from a picture with more rows than there are now, and a row that is gone
    // does nothing.
    if (chosen) this.press(chosen)
  }

  private press({ leaves, run }: LobbyRow): void {
    if (!leaves || this.ui.sure('leave')) run()
  }

  key(key: Key | undefined, code: string): void {
    // The physical code gives the seat: Digit1 is 0 and Digit4 is 3, while any other key gives -1.
    // Digits end here even if `kick` refuses them.
    const seat = ['Digit1', 'Digit2', 'Digit3', 'Digit4'].indexOf(code)
    if (seat >= 0) {
      this.kick(seat)
      return
    }
    const rows = this.rows()
    // Kept in range here as well as in the drawing, since a key may arrive after the rows changed
    // and before the next picture.
    this.sel = Math.min(this.sel, rows.length - 1)
    if (key === 'ok') this.activate(this.sel)
    else if (key === 'back') this.press(rows.at(-1)!)
    else this.ui.listNav(this, key, rows.length)
  }
}

const lobby = extend(UI, {
  openHdTable(): OpenScreen<HdLobby> {
    // The wiring comes before the connection is opened. A client in any state but `off` is left as
    // it is, so opening the lobby does not restart a link that is up or under way.
    netAttach(this)
    const { client } = lumox
    if (client?.state === 'off') client.connect()
    return this.push(new HdLobby(this, this.game!))
  },
})

/**
 * Merged into the `UI` interface below, so that callers see `openHdTable` as a method with its
 * proper type.
 */
type Lobby = typeof lobby
declare module '../../../../shell/ui.ts' {
  interface UI extends Lobby {}
}
