import { DOCS } from '../../core/content/documents.ts'
import type { Looks, Scene } from '../../look.ts'
import { confirmTitle } from '../../screens/phone/menu/leave.ts'
import type { UI } from '../ui.ts'
import { openDoc } from './document.ts'
import { openGuide } from './key-guide.ts'

const inGame =
  (open: (ui: UI) => void): Scene['show'] =>
  (ui) => {
    ui.newGame()
    open(ui)
  }

/** A game that has gone on for a while. */
function playLong(ui: UI): void {
  const { state } = ui.game!
  Object.assign(state, { jade: 1_234_567, credits: 98_765_432, tl: { lvl: 42, exp: 1234 }, power: 2999, powerRes: 800 })
  state.flags.express_intro = true
}

const LONG = Array.from(
  { length: 14 },
  (_, i) =>
    `Запись ${i + 1}. Ворота сегодня никто не открывал, но они были открыты. Дежурный записал это дважды и оба раза не поверил.`,
)

export default {
  menu: { show: inGame((ui) => ui.openMenu()), play: 'ArrowRight*2 ArrowDown 0.2' },
  'menu-late': {
    show: inGame((ui) => {
      playLong(ui)
      ui.openMenu()
    }),
    play: 'ArrowLeft ArrowDown*6 0.2',
  },
  'menu-leave': { show: inGame((ui) => confirmTitle(ui)), play: '0.2' },
  keys: { show: (ui) => openGuide(ui), play: '0.2' },
  'keys-2': { show: (ui) => openGuide(ui), play: 'ArrowRight 0.2' },
  document: {
    show(ui) {
      DOCS.look = {
        title: 'Журнал у ворот',
        sub: 'Смена без номера',
        text: ['^* * *', '', ...LONG, '>Подпись неразборчива'].join('\n'),
      }
      openDoc(ui, 'look')
    },
    play: 'ArrowDown*2 0.2',
  },
  'document-screen': {
    show(ui) {
      DOCS.look = { title: 'Журнал у ворот', kind: 'screen', text: LONG.slice(0, 3).join('\n') }
      openDoc(ui, 'look')
    },
    play: '0.2',
  },
  'document-book': {
    show(ui) {
      DOCS.look = { title: 'Журнал у ворот', sub: 'Том второй', kind: 'book', text: LONG.slice(0, 3).join('\n') }
      openDoc(ui, 'look', undefined, { vols: [{ id: 'look' }, { id: 'look2' }] })
    },
    play: '0.2',
  },
} satisfies Looks
