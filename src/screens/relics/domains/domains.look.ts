/*
 * Lists the scenes in which the domain screens are looked at, each a rich save brought to a known
 * state and then driven by a short script of keys and waits. Screens are opened through domain,
 * battles through visit, and both rely on stocked for the supplies and story flags.
 */
import type { Looks, Scene } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openDomain } from './domain-screen.ts'
import { atFlower, settle } from './test-visits.ts'

/**
 * The supplies are set before open runs, because the screen it opens reads them. A low power
 * argument is how a scene shows a shortage.
 */
const stocked = (open: (ui: UI) => void, play = '0.2', power = 240): Scene =>
  rich((ui) => {
    const { state } = ui.game!
    Object.assign(state, { power, powerRes: 100 })
    state.inv.items.fuelv = 120
    Object.assign(state.flags, { fled: true, rivet_done: true, finale_open: true, rumor_echo: true })
    open(ui)
  }, play)

const domain = (id: string, play?: string, power?: number): Scene => stocked((ui) => openDomain(ui, id, () => {}), play, power)

const visit = (id: string, n: number, how?: Parameters<typeof settle>[1], play?: string): Scene =>
  stocked((ui) => {
    // Starts a visit of n runs on tier index 2, the third one. Its events are drained before
    // settle, and without an outcome the battle is left running.
    ui.game!.startCalyx(id, 2, n)
    ui.drainGameEvents()
    if (how) settle(ui, how, 2)
  }, play)

export default {
  'domain-list': stocked((ui) => ui.openCalyx(() => {}), 'ArrowUp*3 0.2'),
  'domain-flower': stocked((ui) => void atFlower(ui.game!), '0.2 Enter 0.3'),
  'domain-golden': domain('cx_exp', 'ArrowRight*4 0.2', 20),
  'domain-shadow': domain('cx_doom', 'ArrowDown*2 ArrowRight 0.2'),
  'domain-cavern': domain('cx_post', 'KeyT 0.2', 10),
  'domain-echo': domain('cx_echo_doom'),
  'domain-quick': domain('cx_rime', 'KeyQ ArrowRight*2 0.2', 70),
  'domain-quick-result': domain('cx_rime', 'KeyQ ArrowRight*7 Enter 0.3'),
  'domain-waves': visit('cx_exp', 5, undefined, '2.5'),
  'domain-fight': visit('cx_abomination', 3, undefined, '2.5'),
  'domain-won': visit('cx_shyhax', 24, 'win'),
  'domain-series': visit('cx_rime', 8, 'win'),
  'domain-series-total': visit('cx_rime', 8, 'win', 'Escape 0.2'),
  'domain-lost': visit('cx_exp', 5, 'lose'),
  'domain-fled': visit('cx_exp', 5, 'flee'),
} satisfies Looks
