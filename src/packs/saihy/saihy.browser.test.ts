// The choices that the six put before the player, made with the keys.
import { expect, test } from 'vitest'
import '../../load.ts'
import { conditionOf } from '../../battle/screen/hud/conditions.ts'
import { pullEvents } from '../../battle/screen/state.ts'
import { fight } from '../../battle/screen/test-scenes.ts'
import { useUi } from '../../shell/test-ui.ts'

const page = useUi()

function wait(seconds: number): void {
  for (let i = 0; i < 10 * seconds; i++) page.ui.frame(page.ui.last + 100)
}

function press(code: string): void {
  for (const type of ['keydown', 'keyup']) page.ui.root.dispatchEvent(new KeyboardEvent(type, { code, bubbles: true }))
  wait(0.5)
}

/** Pazhaglyn is to act, and his next blow breaks the only foe. */
function oneBlowLeft() {
  const { ui } = page
  fight(['pazhaglyn', 'dashas'], { enemies: ['reaver'], foeHp: 50 }, 30, () => {
    ui.game!.battle!.allies[0].base.spd = 300
  })(ui)
  const battle = ui.game!.battle!
  Object.assign(battle.enemies[0], { weak: ['elec'], tough: 1 })
  wait(5)
  return { ui, battle, u: battle.allies[0] }
}

test('another double shows on the card at once', () => {
  const { ui, u } = oneBlowLeft()
  press('ArrowUp')
  expect([u.elem, conditionOf(ui, u).tags[0]]).toEqual(['phys', 'Боси'])
})

test.each([
  ['Enter', 1, false],
  ['Escape', 0, true],
])('the last break asks about the all-out attack: %s', (key, attacks, actsAgain) => {
  const { ui, battle, u } = oneBlowLeft()
  battle.act('basic', battle.enemies[0])
  pullEvents(ui)
  wait(12)
  expect(ui.bt?.sub?.type).toBe('quelm')
  press(key)
  expect([battle.quelmN, !!u.flags.oneMore]).toEqual([attacks, actsAgain])
})
