/*
 * Stages battles of one party for viewing: each entry pairs a `show` that builds a fight with a
 * `play` string of numbers and keys. A setup function passed to the fight changes the live battle,
 * so that counters, weaknesses and speed are in place before the keys run.
 */
import { fight } from '../../battle/screen/test-scenes.ts'
import type { Looks } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'

const PARTY = ['gamagyn', 'tiboth', 'blainupan', 'dashas']
const FOES = { enemies: ['reaver', 'trampler', 'derizo'], bg: 'city', foeHp: 9 }

/** Gamagyn acts first, and every counter has something to show. */
function ready(ui: UI): void {
  const { allies, enemies } = ui.game!.battle!
  // The names follow the order of PARTY, so reordering that list would put these flags on the
  // wrong heroes.
  const [gamagyn, tiboth, blainupan] = allies
  for (const foe of enemies) foe.weak = ['fire']
  ui.options.ultCine = 'off'
  gamagyn.base.spd = 300
  Object.assign(tiboth.flags, { steady: 2, star: 1 })
  blainupan.flags.series = 3
  blainupan.tr?.on.push('a2')
}

/** Her first blow breaks its target. */
function brittle(ui: UI): void {
  // This has to come first: it makes the foes weak to fire, and the loop below replaces that with
  // quant.
  ready(ui)
  for (const foe of ui.game!.battle!.enemies) Object.assign(foe, { tough: 1, weak: ['quant'] })
}

const SKILL = '2.5 KeyE KeyE 4'

export default {
  'vrofetha-field': { show: fight(PARTY, FOES, 30, ready), play: SKILL },
  'vrofetha-boss': {
    show: fight(PARTY, { enemies: ['reaver', 'doomsday', 'reaver'], boss: true, bg: 'snow' }, 30, ready),
    play: SKILL,
  },
  'vrofetha-chain': { show: fight(PARTY, FOES, 30, brittle), play: '2.5 Enter 4' },
  'vrofetha-details': { show: fight(PARTY, FOES, 30, ready), play: `${SKILL} KeyC Tab 0.2` },
} satisfies Looks
