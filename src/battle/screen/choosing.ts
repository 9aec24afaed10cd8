// What the player chooses in a battle: an action, whom it is for, and what is refused.
import { TUNING } from '../../core/tuning.ts'
import type { UI } from '../../shell/ui.ts'
import type { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import { abilityFor, basicLocked, indisposed, lacksAlly, setSkill, skillCost, skillLocked, ultReady } from '../turns/commands.ts'
import type { BattleUnit } from '../unit.ts'
import { interrupt } from './cues.ts'
import { ownOf } from './on-screen.ts'
import { type BattleScreenState, pullEvents, tooSoon } from './state.ts'

type Pick = BattleScreenState['pick']

const UNAVAILABLE = 'Сейчас навык недоступен.'

/** The element of a list that lies `step` further round than `from`; one that is not in the list counts as lying before it. */
function around<T>(list: readonly T[], from: T | null | undefined, step: number): T | undefined {
  const at = from === undefined || from === null ? -1 : list.indexOf(from)
  return list[(at + step + list.length) % list.length]
}

/** Moves the aim: among the allies while an action waits for one, else among the foes. */
export function aimNext(ui: UI, step: number): void {
  const { bt } = ui
  if (!bt) return
  if (bt.allyMode) bt.allyMode.target = around(allyChoices(ui), bt.allyMode.target, step) ?? bt.allyMode.target
  else bt.target = around([...ui.enemyLayout().keys()].filter(alive), bt.target, step) ?? null
  ui.sfx('select')
}

/** Chooses an action; choosing it again carries it out. One that an ultimate in between has picked is only looked at so far. */
export function pickAct(ui: UI, kind: Pick): void {
  const { bt } = ui
  const battle = ui.game?.battle
  const u = battle?.current
  if (!bt || !battle || !u) return
  if (kind === 'skill' && skillLocked(battle, u)) {
    refuseCommand(ui, ownOf(u).refusal?.skill ?? UNAVAILABLE, 1.2)
  } else if (kind === 'basic' && basicLocked(battle, u)) {
    refuseCommand(ui, ownOf(u).refusal?.basic ?? 'Сейчас доступен только навык.', 1.2)
  } else if (kind === 'skill' && battle.sp < skillCost(battle, u)) refuseCommand(ui, 'Не хватает очков навыка!', 1)
  else if (bt.pick === kind && (bt.picked || kind === 'basic')) confirmAct(ui)
  else {
    if (bt.pick !== kind) {
      bt.pick = kind
      askForAlly(ui, battle, u)
    }
    bt.picked = true
    ui.sfx(kind === 'skill' ? 'confirm' : 'select')
  }
}

/** An ultimate in between can have locked the picked action, or changed whom it is for. */
export function askAgain(ui: UI, battle: Battle): void {
  const u = battle.current
  const { bt } = ui
  if (!bt || !u) return
  const { pick } = bt
  if (basicLocked(battle, u)) bt.pick = 'skill'
  else if (skillLocked(battle, u)) bt.pick = 'basic'
  if (bt.pick !== pick) bt.picked = false
  const forAlly = abilityFor(battle, u, bt.pick).ab.target === 'ally' ? bt.pick : undefined
  const { allyMode } = bt
  if (allyMode?.kind !== forAlly || (allyMode && !allyChoices(ui).includes(allyMode.target))) askForAlly(ui, battle, u)
}

/** An action for an ally waits until one is chosen. */
function askForAlly(ui: UI, battle: Battle, u: BattleUnit): void {
  const { bt } = ui
  if (!bt) return
  const { ab } = abilityFor(battle, u, bt.pick)
  const target = ab.noSelf ? (battle.livingAllies.find((ally) => ally !== u) ?? u) : u
  bt.allyMode = ab.target === 'ally' ? { kind: bt.pick, target } : null
}

export function confirmAct(ui: UI): void {
  const { bt } = ui
  if (bt) doAct(ui, bt.pick, bt.allyMode?.target)
}

/** A refused action still waits for its ally. */
function doAct(ui: UI, kind: Pick, ally?: BattleUnit): void {
  const { bt } = ui
  const battle = ui.game?.battle
  const u = battle?.current
  if (!bt || !battle || !u) return
  if (battle.act(kind, ally ?? bt.target)) {
    bt.allyMode = null
    pullEvents(ui)
  } else if (ally?.dead && battle.sp < skillCost(battle, u, ally)) {
    refuseCommand(ui, `Воскрешению нужно ${TUNING.reviveSp} очка навыка!`, 1.2, true)
  } else if (kind === 'skill' && lacksAlly(battle, u)) refuseCommand(ui, UNAVAILABLE, 1.2)
  else ui.sfx('deny')
}

/** Why an ally whose energy is full has no ultimate. */
export function whyNoUlt(battle: Battle, ally: BattleUnit): string | undefined {
  const charged = alive(ally) && ally.energy >= ally.maxEnergy && !indisposed(battle, ally) && !ultReady(battle, ally)
  return charged ? ownOf(ally).refusal?.ult : undefined
}

export function doUlt(ui: UI, ally: BattleUnit): void {
  if (ui.game?.battle?.ult(ally, ui.bt?.target)) pullEvents(ui)
  else ui.sfx('deny')
}

/** The allies that the picked action can be meant for. */
export function allyChoices(ui: UI): BattleUnit[] {
  const battle = ui.game?.battle
  const mode = ui.bt?.allyMode
  if (!battle) return []
  const u = battle.current
  const { revive, noSelf } = (mode && u && abilityFor(battle, u, mode.kind).ab) || {}
  const party = revive ? battle.allies.filter(({ gone }) => !gone) : battle.livingAllies
  return noSelf ? party.filter((ally) => ally !== u) : party
}

/** A click on what is marked carries out the picked action. */
export function clickMarked(ui: UI): void {
  if (!tooSoon(ui)) ui.battleKey('ok', 'Enter')
}

/** Says why something can't be done. */
export function refuseCommand(ui: UI, text: string, seconds: number, warn = false): void {
  const { bt } = ui
  ui.sfx('deny')
  if (bt) interrupt(bt, text, seconds, warn)
}

/** Chooses among several skills. */
export function setSkillMode(ui: UI, index: number): void {
  const { bt } = ui
  const battle = ui.game?.battle
  const u = battle?.current
  if (!bt || !battle || !u?.kit.skills?.length) return
  setSkill(battle, u, index)
  if (bt.pick !== 'skill') return pickAct(ui, 'skill')
  bt.picked = true
  askForAlly(ui, battle, u)
  ui.sfx('select')
}
