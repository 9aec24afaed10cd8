// How the details of a battle are asked for: at once when it waits for the player, else at its next pause.
import { wrap } from '../../../core/extend.ts'
import { C } from '../../../shell/constants.ts'
import type { OpenScreen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { BattleUnit } from '../../unit.ts'
import { openQuestion } from '../on-screen.ts'
import { turnCell, turnOrder } from '../placement.ts'
import { DetailsScreen, type DetailsSide, type DetailsState, detailsUnits, newDetailsState } from './details-screen.ts'

const BUTTON = { x: 15, y: 326, w: 34, h: 30 }

/** Asks for the details, of a unit or of whoever is aimed at. Asking for the same again takes it back. */
function detailsAsk(ui: UI, unit: BattleUnit | null): void {
  const { bt } = ui
  if (!bt || bt.result || !ui.game?.battle) return
  if (bt.detailsWanted) {
    if (unit && unit !== bt.detailsWanted.u) {
      bt.detailsWanted.u = unit
      ui.sfx('select')
    } else {
      detailsDrop(ui)
      ui.sfx('cancel')
    }
  } else if (detailsIdle(ui)) openBattleDetails(ui, unit)
  else {
    bt.detailsWanted = { u: unit }
    // Auto-battle would never wait.
    bt.autoResumes = bt.auto
    bt.auto = false
    ui.sfx('select')
  }
}

function detailsDrop(ui: UI): void {
  const { bt } = ui
  if (!bt) return
  bt.detailsWanted = null
  if (bt.autoResumes) bt.auto = true
  bt.autoResumes = false
}

/** The magnifier. It pulses while a request waits. */
function detailsButton(ui: UI, c: CanvasRenderingContext2D): void {
  const { bt } = ui
  if (!bt || bt.result || bt.intro > 0) return
  const { w, h } = BUTTON
  const [x, y] = ui.wide() ? [ui.left + 114, 444] : [BUTTON.x, BUTTON.y]
  const fill = c.createLinearGradient(0, y, 0, y + h)
  fill.addColorStop(0, '#2a3478')
  fill.addColorStop(1, '#0e1438')
  c.fillStyle = '#000'
  c.fillRect(x - 1, y - 1, w + 2, h + 2)
  c.fillStyle = fill
  c.fillRect(x, y, w, h)
  c.strokeStyle = bt.detailsWanted ? `rgba(255, 236, 170, ${(0.5 + 0.5 * Math.sin(8 * ui.t)).toFixed(2)})` : C.brass
  c.lineWidth = bt.detailsWanted ? 2 : 1
  c.strokeRect(x - 0.5, y - 0.5, w + 1, h + 1)
  c.strokeStyle = C.brassHi
  c.lineWidth = 2
  c.beginPath()
  c.arc(x + 14, y + 12, 6, 0, Math.PI * 2)
  c.moveTo(x + 18.5, y + 16.5)
  c.lineTo(x + 24, y + 22)
  c.stroke()
  c.fillStyle = 'rgba(242, 220, 154, 0.35)'
  c.fillRect(x + 11, y + 9, 3, 2)
  ui.keycap(x + 23, y + 22, 'C')
  ui.hit(x - 1, y - 1, w + 2, h + 2, () => detailsAsk(ui, null))
}

/** The battle waits for a command and nothing is on show. */
export function detailsIdle(ui: UI): boolean {
  const { bt } = ui
  const battle = ui.game?.battle
  if (!bt || !battle || battle.over || battle.phase !== 'input') return false
  const busy = bt.queue.length || bt.cur || bt.ult || bt.result || bt.page || bt.intro > 0
  return !busy && !openQuestion(ui)
}

export function openBattleDetails(ui: UI, unit?: BattleUnit | null): OpenScreen<DetailsScreen> | undefined {
  const { bt } = ui
  if (!bt || !ui.game?.battle) return undefined
  bt.details ??= newDetailsState()
  let side: DetailsSide = unit ? (unit.side === 'enemy' ? 'foe' : 'ally') : bt.allyMode ? 'ally' : 'foe'
  if (!detailsUnits(ui, side).length) side = side === 'foe' ? 'ally' : 'foe'
  const screen = ui.push(new DetailsScreen(ui, bt.details, side))
  screen.choose(unit ?? (side === 'ally' ? bt.allyMode?.target : bt.target))
  return screen
}

wrap(
  UI,
  'battleKey',
  (previous) =>
    function (key, code) {
      const { bt } = this
      const running = bt && !bt.result && !bt.page && this.game?.battle
      if (running && code === 'KeyC') detailsAsk(this, null)
      else if (running && code === 'KeyV' && bt.detailsWanted) {
        bt.autoResumes = !bt.autoResumes
        this.sfx('select')
      } else previous.call(this, key, code)
    },
)

wrap(
  UI,
  'updateBattle',
  (previous) =>
    function (dt) {
      const want = this.bt?.detailsWanted
      if (this.bt && want && detailsIdle(this)) {
        this.bt.detailsWanted = null
        openBattleDetails(this, want.u)
        return
      }
      previous.call(this, dt)
      const { bt } = this
      if (bt?.result && (bt.detailsWanted || bt.autoResumes)) detailsDrop(this)
    },
)

wrap(
  UI,
  'drawTurnOrder',
  (previous) =>
    function (c, battle) {
      previous.call(this, c, battle)
      const { bt } = this
      if (!bt || bt.result || bt.intro > 0) return
      turnOrder(this, this.wide() ? 10 : 7).forEach(({ u }, i) => {
        const { x, y, size } = turnCell(this, i)
        this.hit(x - 1, y - 1, size + 2, size + 2, () => detailsAsk(this, u))
      })
      detailsButton(this, c)
    },
)

declare module '../state.ts' {
  interface BattleScreenState {
    /** What was chosen on the details screen. */
    details?: DetailsState
    /** The details were asked for while the battle was busy. */
    detailsWanted?: { u: BattleUnit | null } | null
    /** Auto-battle rests for them and goes on afterwards. */
    autoResumes?: boolean
  }
}
