import type { Looks, Scene } from '../../look.ts'
import { confirmTitle } from '../../screens/phone/menu/leave.ts'
import type { UI } from '../ui.ts'
import { type DocOptions, openDoc } from './document.ts'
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

/** Somebody on the station has found something to read. */
const reading = (id: string, options?: DocOptions): Scene => ({
  show(ui) {
    ui.newGame()
    Object.assign(ui.game!, { script: null, pending: null })
    ui.game!.loadMap('vo_control', null, { silent: true })
    openDoc(ui, id, undefined, options)
  },
  play: '0.5',
})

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
  document: reading('j_paper_eve'),
  'document-screen': reading('s6_hollow_protocol'),
  'document-book': reading('exp_rules', { vols: [{ id: 'exp_rules' }, { id: 'exp_coffee' }] }),
} satisfies Looks
