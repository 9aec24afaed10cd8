import { lumox } from '../../link/client.ts'
import { linked } from '../../link/test-link.ts'
import type { Looks, Scene } from '../../look.ts'
import type { UI } from '../ui.ts'
import { netConnect } from './anew.ts'
import { openNetCode, openNetCodeEntry } from './code.ts'
import { openNetConsent, openNetLink } from './consent.ts'
import { openNetWipe } from './wipe.ts'

const online =
  (open: (ui: UI) => void): Scene['show'] =>
  (ui) => {
    linked()
    ui.newGame()
    open(ui)
  }

export default {
  'net-consent': { show: online((ui) => openNetConsent(ui)), play: '0.2' },
  'net-settings': { show: online((ui) => openNetLink(ui)), play: 'ArrowDown*3 0.2' },
  'net-code': { show: online(openNetCode), play: '0.2' },
  'net-code-entry': { show: online(openNetCodeEntry), play: 'type:712345678AB 0.2' },
  'net-code-other': {
    show: online((ui) => {
      lumox.client!.account().confirmed = true
      openNetCodeEntry(ui).takeText('7123456787K3MQ0ZX19ABCDEF')
    }),
    play: 'Enter 0.2',
  },
  'net-guests': {
    show: online((ui) => {
      lumox.client!.room = { host: lumox.client!.uid(), peers: new Map() }
      openNetLink(ui)
    }),
    play: 'ArrowDown*3 Enter 0.2',
  },
  'net-anew': {
    show: online((ui) => {
      lumox.client!.forgotten = true
      netConnect(ui)
    }),
    play: '0.2',
  },
  'net-wipe': { show: online(openNetWipe), play: '0.2' },
} satisfies Looks
