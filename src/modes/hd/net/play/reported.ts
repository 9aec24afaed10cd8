// What a bug report tells and keeps of the table: its whole game can be played again.
import { lumox } from '../../../../link/client.ts'
import { BESIDE } from '../../../../shell/saves/beside.ts'
import { netJournal, netReplay } from './journal.ts'

BESIDE.table = {
  about({ netSession: s }) {
    if (!s) return undefined
    const { code, seat, n: turn, last, A, resyncs } = s
    const { state: link = null, rtt } = lumox.client ?? {}
    const time = rtt === undefined ? null : Math.round(rtt)
    return { code, seat, turn, last, tick: A?.tick ?? null, wave: A?.wave ?? null, resyncs, link, rtt: time }
  },
  keep: (ui) => netJournal(ui),
  goOn: (ui, journal) => void netReplay(ui, journal),
}
