import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { fight } from '../test-scenes.ts'

const page = useUi()

test('the horn is called by its key once it is full and nothing is on show, and the turn goes on', () => {
  const { ui } = page
  fight(['grobrax'], { encId: 'lf_undying' }, 55)(ui)
  const battle = ui.game!.battle!
  const bt = ui.bt!
  const sounds = vi.spyOn(ui, 'sfx')
  const press = (): string[] => {
    sounds.mockClear()
    ui.battleKey(undefined, 'KeyG')
    return sounds.mock.calls.map(([id]) => id)
  }
  battle.assistGauge = 100
  expect([bt.queue.length > 0, press()]).toEqual([true, []])
  bt.queue.length = 0
  bt.cur = null
  battle.assistGauge = 99
  expect(press()).toEqual(['deny'])
  battle.assistGauge = 100
  const { current } = battle
  expect([press(), bt.queue.some((e) => e.t === 'act' && e.kind === 'assist'), battle.current]).toEqual([['ult'], true, current])
})
