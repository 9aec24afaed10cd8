import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmInv, yurmInvAdd, yurmOpenBox } from '../../items/inventory.ts'
import { yurmGo } from '../../run/choices.ts'
import { yurmEnterPlane } from '../../run/lifecycle.ts'
import { goTo, stand } from '../../test-run.ts'
import type { YurmRun } from '../../types.ts'
import { openYurmBoard } from '../board/doors.ts'
import { type BoardFill, startRun } from '../test-board.ts'
import { openYurmOrders } from './orders.ts'
import { openYurmCard } from './unit-card.ts'

const node = (fill: BoardFill, open: (ui: UI, run: YurmRun) => void, more: Partial<YurmRun> = {}) =>
  rich((ui) => {
    const run = startRun(ui, fill, more)
    openYurmBoard(ui)
    open(ui, run)
    ui.update(0.05)
  }, '0.4')

const met = (ui: UI, run: YurmRun): void => {
  // Lower ranks meet nobody.
  yurmEnterPlane(run)
  goTo(ui.game!, run, 'enc')
  run.stratPick = null
  yurmGo(ui.game!)
}

const orders = (ui: UI, run: YurmRun): void => {
  run.board.on = [null, null, null, null]
  stand(run, 'on', 'tiboth', 'gamagyn', 'blainupan')
  stand(run, 'off', ...Object.keys(run.pool).filter((id) => ['skazhegy', 'zibek', 'trikeshal'].includes(id)))
  goTo(ui.game!, run, 'fight')
  run.bond.orders ??= ['breaks', 'chainElite', 'offField']
  ;[run.bond.order] = run.bond.orders
  openYurmOrders(ui)
}

export default {
  'yurm-encounter': node('middling', met, { tier: 2 }),
  'yurm-encounter-final': node(
    'full',
    (ui, run) => {
      met(ui, run)
      run.branches = [0, 1, 2, 3]
    },
    { tier: 5 },
  ),
  'yurm-orders': node('middling', orders),
  'yurm-choice': node('middling', (ui, run) => {
    const game = ui.game!
    yurmInvAdd(game, run, 'boxAdv')
    yurmOpenBox(game, yurmInv(game, run).length - 1)
  }),
  'yurm-choice-hero': node('middling', (_ui, run) => {
    run.choice = { from: null, kind: 'hero', options: [{ hero: 'rise' }, { hero: 'dashas' }, { hero: 'trikeshal' }] }
  }),
  'yurm-choice-special': node('middling', (_ui, run) => {
    const options = ['weaponMaster', 'perpetual', 'jokeEngine'].map((id) => ({ id, sp: true }))
    run.choice = { from: null, kind: 'item', options }
  }),
  'yurm-supply': node('middling', (ui, run) => {
    goTo(ui.game!, run, 'supply')
    yurmGo(ui.game!)
  }),
  'yurm-card': node('full', (ui, run) => void openYurmCard(ui, run.board.on[0])),
  'yurm-card-off': node(
    'full',
    (ui, run) =>
      void openYurmCard(
        ui,
        run.board.off.find((unit) => unit?.id === 'gabesku'),
      ),
  ),
  'yurm-card-shop': node('full', (ui) => void openYurmCard(ui, { id: 'fogor', star: 1 })),
} satisfies Looks
