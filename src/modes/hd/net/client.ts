// What the online client keeps of tables: the one at which the player sits, and those that are open.
import { wrap } from '../../../core/extend.ts'
import { LumoxClient } from '../../../link/lumox.ts'
import { SIM } from '../math/stamps.ts'
import type { OpenTable, TableRecord } from './messages.ts'

declare module '../../../link/lumox.ts' {
  interface LumoxClient {
    /** `at`: when it came, by the page's own clock; `pausedAt`: when its pause did. It outlives a lost link. */
    table?: TableRecord & { at: number; pausedAt?: number }
    /** The own place in `table.seats`, or −1. */
    seat?: number
    /** Missing until the first list has come. */
    tables?: OpenTable[]
    tableError?: { code: string; ver: string }
    /** What the player has said on going from that table, when, and the server has not answered yet. The device may sleep meanwhile. */
    owed?: { op: 'tableLeave' | 'tableOver'; fields?: object; code: string; uid: string; at: number }
  }
}

wrap(
  LumoxClient,
  'connect',
  (previous) =>
    function () {
      this.sim = SIM
      // The player went on with another page, maybe at that table: the login tells.
      if (this.state === 'replaced' && this.owed) this.table = this.owed = undefined
      previous.call(this)
    },
)

wrap(
  LumoxClient,
  'record',
  (previous) =>
    function (message) {
      previous.call(this, message)
      const remember = (code?: string): void => {
        if (this.me) this.me.table = code
      }
      const leave = (code?: string): void => {
        this.table = undefined
        this.seat = -1
        this.owed = undefined
        remember(code)
      }
      const { owed } = this
      switch (message.op) {
        case 'me': {
          // The seat was given to somebody else, or is at another table by now.
          if (this.table?.code !== message.table) {
            this.table = undefined
            this.seat = -1
          }
          if (!owed) break
          const { op, fields, code, uid, at } = owed
          // By now the player may sit elsewhere, be somebody else, or have come back with another page.
          const back = message.seated !== undefined && message.seated < Date.now() - at
          const elsewhere = uid !== message.uid || (message.table ?? code) !== code || back
          if (op === 'tableLeave') leave(elsewhere ? message.table : undefined)
          // Nobody answers whoever has no seat.
          this.owed = elsewhere || !message.table ? undefined : owed
          if (!elsewhere) this.send(op, fields)
          break
        }
        case 'table': {
          const { op, ...table } = message
          const at = performance.now()
          this.table = { ...table, at, pausedAt: table.paused && (this.table?.pausedAt ?? at) }
          this.seat = table.seats.findIndex((seat) => seat?.uid === this.uid())
          remember(table.state === 'done' ? undefined : table.code)
          if (owed?.code !== table.code || (owed.op === 'tableOver' && table.state !== 'run')) this.owed = undefined
          break
        }
        case 'tables':
          this.tables = message.list
          break
        case 'tableGone':
          leave(message.keep ? message.code : undefined)
          break
        case 'tableError':
          this.tableError = { code: message.code, ver: message.ver }
          if (message.code === 'none') leave()
      }
    },
)

wrap(
  LumoxClient,
  'tableState',
  () =>
    function () {
      return this.table?.state
    },
)
