/*
 * Drives the arena's debug form as a user would, by the labels of rows and actions, and looks for
 * the effect in the stored run, the open arena or the collected notes. `form` builds everything
 * anew on each access, so a value read after a step shows the state of that moment. What has to
 * last from one access to the next, such as the chosen goods, lives in `state`, which is replaced
 * before each test. A note is kept with the name of its sound glued to its end, so a refusal ends
 * in `deny`.
 */
import { beforeEach, expect, test } from 'vitest'
import '../../../../load.ts'
import type { DebugForm, DebugState } from '../../../../shell/debug/form.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { runOf, seat } from '../../arena/test-arena.ts'
import { hd } from '../../run/record.ts'
import type { ArenaScreen } from '../../screens/arena/screen.ts'
import type { HdRun } from '../../types.ts'
import { hdCheckStart, hdCheckText } from '../check/run.ts'
import { debugHdForm } from './form.ts'

const t = useUi()
let state: DebugState
let notes: string[]
beforeEach(() => {
  state = { row: 0 }
  notes = []
  t.ui.newGame()
  t.ui.screens = []
})

const form = (): DebugForm => debugHdForm(t.ui, state, (text, sound = '') => void notes.push(text + sound))
const row = (label: string) => form().rows.find((one) => one.label === label)!
const value = (label: string): string => row(label).value
const act = (label: string): void =>
  form()
    .acts.find((one) => one.label === label)!
    .fn()

/**
 * With `kit` the hero has a build whose one piece sits in Q, so the other slots start empty, and
 * the run is of the `custom` mode.
 */
function open(run: Partial<HdRun> = {}, kit = false): ArenaScreen {
  const player = seat('vegyx', { lvl: 9, ...(kit && { kit: { q: 'vegyx.q' }, gifts: [], rollQ: [], rollN: 0 }) })
  hd(t.ui.game!).run = runOf([player], { wave: 4, ...(kit && { mode: 'custom' }), ...run })
  return t.ui.openHdArena()!
}

test('without a game there is the check alone, and without the arena the stored game changes', () => {
  expect(form()).toMatchObject({ rows: [{ label: 'Проверка', value: 'Запустить', fixed: true }], acts: [] })
  open()
  t.ui.screens = []
  const run = hd(t.ui.game!).run!
  // These go to the stored player and run: level 9 becomes 10 and wave 4 becomes 5. The hero's
  // switch needs an arena, so its step does nothing.
  for (const label of ['Золото', 'Уровень', 'Очко развития', 'Волна']) row(label).step!(1)
  row('Герой').step!(1)
  expect([run.players[0].lvl, run.wave, value('Герой'), value('Скорость')]).toEqual([10, 5, 'нужна оборона', 'нужна оборона'])
  act('Выдать')
  act('Босс')
  expect(notes).toEqual(['откройте оборонуdeny', 'босса можно вызвать во время волныdeny'])
})

test('the hero, the wave and the speed of the open arena change', () => {
  const S = open()
  const { arena } = S
  row('Уровень').step!(1)
  expect([arena.hero.lvl, arena.hero.exp]).toEqual([10, 0])
  row('Уровень').step!(-1)
  row('Волна').step!(1)
  expect([arena.hero.lvl, arena.wave]).toEqual([9, 5])
  arena.startWave()
  // During a wave the steps move the planned jump and leave the wave itself at 5. The second step
  // counts from the first one's 6, hence 7.
  row('Волна').step!(1)
  row('Волна').step!(1)
  expect([arena.wave, arena.jumpTo, value('Волна')]).toEqual([5, 7, '7 в перерыве'])
  // One step back from ×1 goes round to the last speed, ×4.
  row('Скорость').step!(-1)
  row('Rudazara').step!(1)
  expect([S.speed, arena.base.invuln, value('Rudazara')]).toEqual([4, true, 'неуязвим'])
  act('Босс')
  expect(arena.foes().map(({ kind }) => kind)).toContain('boss')
  act('Добить всех')
  expect(notes.at(-1)).toBe('врагов добито: 1')
})

test('goods are handed out as they are chosen', () => {
  const { arena } = open()
  row('Улучшение').step!(-1)
  expect(value('Улучшение')).toBe('+15')
  act('Выдать')
  expect(arena.hero.items[0]).toMatchObject({ id: 'relic', up: 5 })
  row('Выдать').step!(1)
  row('Улучшение').step!(-1)
  act('Выдать')
  expect([value('Улучшение'), arena.hero.cone?.sup]).toEqual(['S5', 5])
  // From cones the kind goes on to devices, and a step back from the first of them reaches the
  // last. It lands in the second cell, as the relic holds the first and the cone is kept apart.
  row('Выдать').step!(1)
  row('Что').step!(-1)
  act('Выдать')
  expect(arena.hero.items[1]).toMatchObject({ id: 'gold_watch' })
})

test('a build takes any piece, and one offer at a time', () => {
  const { arena } = open({}, true)
  row('Ячейка Сборки').step!(1)
  row('Способность').step!(1)
  act('Поставить')
  expect([arena.hero.kit?.e, arena.hero.abil.e]).toEqual([expect.stringMatching(/\.[qe]$/), 1])
  act('Бросок сейчас')
  act('Бросок сейчас')
  expect([arena.hero.roll?.slot, notes.slice(-2)]).toEqual(['e', ['бросок E', 'бросок уже открытdeny']])
})

test('the check runs between the frames and tells its verdict', async () => {
  hdCheckStart(t.ui)
  const { hdCheck } = t.ui
  hdCheckStart(t.ui)
  expect(t.ui.hdCheck).toBe(hdCheck)
  // The first turn runs inside `hdCheckStart` itself, and so short a turn should leave the job
  // below 10%, hence a single digit.
  expect(hdCheckText(t.ui)).toMatch(/^\d%$/)
  // Both verdicts end in these letters, so this waits for the end of the job, whichever way it
  // came out.
  await expect.poll(() => hdCheckText(t.ui), { timeout: 50_000 }).toMatch(/овпало$/)
  expect(hdCheck!.job.ticks).toBe(hdCheck!.job.total)
})
