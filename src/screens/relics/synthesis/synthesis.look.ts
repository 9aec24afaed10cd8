/*
 * Sets up the synthesis screen in a named state for each look, with the keys to play once it is
 * open. `bench` adds items to the bag that the save already has, while `poor` cuts the save back
 * to an early stage; both return a function that takes the UI, which `rich` wraps.
 */
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openSynth } from './screen.ts'

const bench =
  (tab: string, items: Record<string, number> = {}) =>
  (ui: UI): void => {
    // Merges, so an item left out keeps the save's amount. That is why the look without resin must
    // pass `resin: 0`.
    Object.assign(ui.game!.state.inv.items, items)
    openSynth(ui, undefined, tab)
  }

/** Early in the story: few recipes, few materials, no relic crafting. */
const poor =
  (tab: string) =>
  (ui: UI): void => {
    const { state } = ui.game!
    // `recipes` is replaced whole, not merged, so coffee is the only one known.
    Object.assign(state, { recipes: { coffee: true }, tl: { lvl: 12, exp: 0 } })
    state.inv.items = { medkit: 3, herbs: 4, water: 9, rice: 1 }
    // Without this flag the relic tab is locked.
    delete state.flags.vusk_met
    openSynth(ui, undefined, tab)
  }

const REMAINS = { remains: 12_450, resin: 3 }

export default {
  'synth-food': rich(bench('food'), 'ArrowDown KeyD*4 0.3'),
  'synth-food-short': rich(poor('food'), 'ArrowRight 0.3'),
  'synth-food-unknown': rich(poor('food'), 'ArrowDown ArrowRight 0.3'),
  'synth-materials': rich(bench('mat'), 'ArrowDown*6 End 0.3'),
  'synth-nothing': rich(poor('mat'), 'KeyF 0.3'),
  'synth-exchange': rich(bench('swap'), 'ArrowDown*20 0.3'),
  'synth-exchange-source': rich(bench('swap'), 'Tab ArrowDown 0.3'),
  'synth-exchange-ready': rich(bench('swap'), 'KeyF KeyR KeyD*2 0.3'),
  'synth-relics': rich(bench('relic', REMAINS), 'ArrowRight Enter ArrowRight*2 0.3'),
  'synth-relics-planar': rich(bench('relic', { remains: 40 }), 'ArrowDown*6 0.3'),
  'synth-relics-locked': rich(poor('relic'), '0.3'),
  'synth-craft': rich(bench('relic', REMAINS), 'ArrowDown*6 Enter Enter ArrowUp 0.3'),
  'synth-craft-no-resin': rich(bench('relic', { remains: 100, resin: 0 }), 'Enter ArrowLeft Enter ArrowDown 0.3'),
  'synth-crafted': rich(bench('relic', REMAINS), 'Enter ArrowRight*2 Enter ArrowDown*4 Enter 0.3'),
  'synth-salvage-relics': rich(bench('relicSalvage', REMAINS), 'KeyT 0.3'),
  'synth-salvage-cones': rich(bench('coneSalvage'), 'KeyT 0.3'),
} satisfies Looks
