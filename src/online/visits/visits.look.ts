import type { BookEntry, Received } from '../../link/messages.ts'
import { hero, linked, peer } from '../../link/test-link.ts'
import type { Looks, Scene } from '../../look.ts'
import { openBook } from '../../screens/train/memories/screen.ts'
import type { UI } from '../../shell/ui.ts'
import { placePlayer } from '../../world/field/loading.ts'
import { Game } from '../../world/game.ts'
import { newRosterEntry } from '../../world/state.ts'
import { netExpress } from '../train/payloads.ts'
import { openGuestEntries } from './guest-entries.ts'
import { openVisitLost, openVisitMenu, openVisitPeer, openVisitPhrases, openVisitSign } from './menus.ts'
import { visitBegin } from './session.ts'

const HOST = '712345678'
const DAY = 86_400_000

const BOOK: BookEntry[] = [
  { uid: HOST, name: 'Аня', at: 20_000 * DAY, id: 1 },
  { uid: '723456789', name: 'Мира', at: 19_990 * DAY, text: 'Чай у вас лучше, чем у нас. Не говорите.' },
  ...Array.from({ length: 8 }, (_, i) => ({ uid: '734567890', name: 'Глеб', at: (19_980 - i) * DAY, id: i % 6 })),
]

/** A friend's train, as the server would send it. */
function trainOf(host: Game): Received['visit'] {
  Object.assign(host.state.flags, { departed: true, exp_dashas: true, room_open: true })
  for (const key of ['dashas', 'lablun']) host.state.roster[key] = newRosterEntry(40)
  host.state.party = ['dashas', 'lablun', 'grobrax']
  return {
    uid: HOST,
    name: 'Аня',
    gender: 'f',
    sign: 'Багаж!',
    on: true,
    express: netExpress(host),
    book: BOOK,
    peers: [],
  }
}

/** The player stands on the friend's train. */
function visit(ui: UI, { away = false } = {}): void {
  ui.newGame()
  const game = ui.game!
  Object.assign(game, { script: null, pending: null })
  game.state.flags.net_visited = true
  visitBegin(ui, trainOf(new Game({ seed: 1 })))
  const peers = [
    ...(away ? [] : [peer(HOST, 'Аня', { host: true, look: hero('dashas'), x: 20, y: 7, d: 'left' })]),
    peer('723456789', 'Мира', { look: hero('veklaith'), x: 16, y: 5, say: { text: 'Какой у вас поезд!', t: 3 } }),
  ]
  linked({ room: { host: HOST, name: 'Аня', gender: 'f', peers: new Map(peers.map((one) => [one.uid, one])), book: BOOK } })
  placePlayer(ui.game!, 19, 6)
  ui.game!.player.dir = 'right'
  ui.visitMine = { text: 'Всем привет!', t: 3 }
}

const during =
  (open: (ui: UI) => void, options = {}): Scene['show'] =>
  (ui) => {
    visit(ui, options)
    open(ui)
  }

export default {
  visit: { show: during(() => {}), play: '0.3' },
  'visit-away': {
    show: during((ui) => placePlayer(ui.game!, 19, 7), { away: true }),
    play: '3',
  },
  'visit-offline': { show: during(() => linked({ state: 'offline', rtt: undefined, room: undefined })), play: '3' },
  'visit-menu': { show: during(openVisitMenu), play: '0.2' },
  'visit-phrases': { show: during(openVisitPhrases), play: 'ArrowDown*2 0.2' },
  'visit-peer': { show: during((ui) => openVisitPeer(ui, peer('745678901', 'Глеб'))), play: '0.2' },
  'visit-sign': { show: during(openVisitSign), play: 'Enter 0.2' },
  'visit-lost': { show: during(openVisitLost), play: '0.2' },
  'visit-book': { show: during((ui) => openBook(ui, 'guests')), play: '0.2' },
  'guest-entries': {
    show(ui) {
      ui.newGame()
      linked({ book: BOOK })
      openGuestEntries(ui)
    },
    play: 'ArrowDown Delete 0.2',
  },
} satisfies Looks
