import { afterAll, beforeAll, expect, test } from 'vitest'
import '../../rules.ts'
import { Game } from '../game.ts'
import { resetGameCaches } from '../scenes/story-index.ts'
import type { ScriptStep } from '../script.ts'
import { newState } from '../state.ts'
import { SCRIPTS } from '../tables.ts'
import { useRows } from '../test-rows.ts'
import { FESTIVAL_STAGES, QUEKLIM_STEPS } from './story-repairs.ts'

const goal = (obj: string): ScriptStep[] => [{ obj }]
useRows(SCRIPTS, { j_land: goal('К стене'), j_wall: goal('В город'), j_gate: goal('В форт'), j_night: goal('Бежать') })
beforeAll(resetGameCaches)
afterAll(resetGameCaches)

const load = (qv: number, flags: readonly string[], more: object = {}) =>
  new Game({ state: { ...newState(), vov: 2, qv, flags: Object.fromEntries(flags.map((flag) => [flag, true])), ...more } }).state

test('a save that is past new scenes has seen them, one in front of them plays them', () => {
  expect(load(1, ['queklim_arrive', 'plains_met']).flags).toMatchObject({ calyx_seen: true, drift_seen: true })
  const early = load(1, ['queklim_arrive', 'queblik_met'], { obj: 'Старое' })
  expect([early.obj, early.flags]).toEqual(['К стене', { queklim_arrive: true }])
  expect(load(QUEKLIM_STEPS.length + 1, ['queklim_arrive'], { obj: 'Старое' }).obj).toBe('Старое')
})

test('the objective follows the furthest stage that was reached', () => {
  expect(FESTIVAL_STAGES).toHaveLength(31)
  const at = (obj: string) => load(11, ['queklim_arrive', 'plains_met', 'mabreska_intro'], { obj }).obj
  expect([at('К стене'), at('В форт'), at('Бежать'), at('Своё')]).toEqual(['В форт', 'В форт', 'Бежать', 'Своё'])
})

test.each(['Спросить Хидрескан об отъезде', 'Ask Hidreskan when the train leaves'])(
  'a task that was worded otherwise is found on the map (%s)',
  (obj) => {
    const game = new Game({ state: { ...newState(), qv: QUEKLIM_STEPS.length + 1, obj } })
    expect(game.objTarget()).toMatchObject({ map: 'express', mark: 'p' })
  },
)

test('whoever missed what the train has to say of the coal-man has heard it', () => {
  const heard = (...flags: string[]) => load(15, ['queklim_done', ...flags]).recaps.includes('exp_return_time')
  expect([heard(), heard('fm0_done'), heard('fm0_done', 'fm_call')]).toEqual([false, true, false])
})

test('the shadows that the story gives come to whoever passed it before, once', () => {
  const shadows = (flags: string[], more = {}) => load(12, flags, { asv: 1, ...more }).inv.items.shadow_glaiqua
  const end = ['trirasom_done', 'ending']
  expect([shadows([]), shadows(end.slice(0, 1)), shadows(end)]).toEqual([undefined, 1, 2])
  expect([shadows(end, { trBack: { shadow_glaiqua: 2 } }), load(12, end).inv.items.shadow_glaiqua]).toEqual([undefined, 2])
  const again = new Game({ state: load(12, end, { asv: 1 }) }).state
  expect(again.inv.items.shadow_glaiqua).toBe(2)
})
