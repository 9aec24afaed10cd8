// Keys and choices of the player in a battle: which action, on whom, and what is refused.
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Key } from '../../shell/keys.ts'
import { storeOptions } from '../../shell/options.ts'
import { UI } from '../../shell/ui.ts'
import type { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import { abilityFor, availableFusions, basicLocked, setSkill, skillCost, skillLocked, ultReady } from '../turns/commands.ts'
import type { BattleUnit } from '../unit.ts'
import { interrupt } from './cues.ts'
import { choiceOf } from './hud/selectors.ts'
import { openQuestion, ownOf } from './on-screen.ts'
import type { BattleScreenState, SubMenu } from './state.ts'
import { BATTLE_SPEEDS } from './timing.ts'

type Pick = BattleScreenState['pick']

const ARROWS: readonly (Key | undefined)[] = ['up', 'down', 'left', 'right']

/** The element of a list that lies `step` further round than `from`; one that is not in the list counts as lying before it. */
function around<T>(list: readonly T[], from: T | null | undefined, step: number): T | undefined {
  const at = from === undefined || from === null ? -1 : list.indexOf(from)
  return list[(at + step + list.length) % list.length]
}

function resultKey(ui: UI, key: Key | undefined): void {
  const { bt } = ui
  if (!bt?.result) return
  if (!bt.result.lost) {
    if (key === 'ok' || key === 'back') ui.closeResult()
    return
  }
  const count = ui.loseOptions(bt.result).length
  if (key === 'ok') ui.loseChoice(bt.loseSel)
  else if (count > 1 && ARROWS.includes(key)) {
    bt.loseSel = (bt.loseSel + 1) % count
    ui.sfx('select')
  }
}

function toggleAuto(ui: UI): void {
  if (!ui.bt) return
  ui.bt.auto = !ui.bt.auto
  ui.sfx('select')
}

function openSub(ui: UI, type: SubMenu['type']): void {
  if (!ui.bt) return
  ui.bt.sub = { type, sel: 0 }
  ui.sfx('confirm')
}

/** Moves the aim: among the allies while an action waits for one, else among the foes. */
function aimNext(ui: UI, step: number): void {
  const { bt } = ui
  if (!bt) return
  if (bt.allyMode) bt.allyMode.target = around(allyChoices(ui), bt.allyMode.target, step) ?? bt.allyMode.target
  else bt.target = around([...ui.enemyLayout().keys()].filter(alive), bt.target, step) ?? null
  ui.sfx('select')
}

/** Chooses an action; choosing it again carries it out. */
export function pickAct(ui: UI, kind: Pick): void {
  const { bt } = ui
  const battle = ui.game?.battle
  const u = battle?.current
  if (!bt || !battle || !u) return
  if (kind === 'skill' && skillLocked(battle, u)) {
    refuseCommand(ui, ownOf(u).refusal?.skill ?? t('Сейчас навык недоступен.', 'The skill is not available now.'), 1.2)
  } else if (kind === 'basic' && basicLocked(battle, u)) {
    refuseCommand(ui, ownOf(u).refusal?.basic ?? t('Сейчас доступен только навык.', 'Only the skill is available now.'), 1.2)
  } else if (kind === 'skill' && battle.sp < skillCost(battle, u)) refuseCommand(ui, 'Не хватает очков навыка!', 1)
  else if (bt.pick === kind) confirmAct(ui)
  else {
    bt.pick = kind
    askForAlly(ui, battle, u)
    ui.sfx(kind === 'skill' ? 'confirm' : 'select')
  }
}

/** An action for an ally waits until one is chosen. */
function askForAlly(ui: UI, battle: Battle, u: BattleUnit): void {
  const { bt } = ui
  if (!bt) return
  const { ab } = abilityFor(battle, u, bt.pick)
  const target = ab.noSelf ? (battle.livingAllies.find((ally) => ally !== u) ?? u) : u
  bt.allyMode = ab.target === 'ally' ? { kind: bt.pick, target } : null
}

function confirmAct(ui: UI): void {
  const { bt } = ui
  if (!bt) return
  const ally = bt.allyMode?.target
  bt.allyMode = null
  doAct(ui, bt.pick, ally)
}

function doAct(ui: UI, kind: Pick, ally?: BattleUnit): void {
  const { bt } = ui
  const battle = ui.game?.battle
  const u = battle?.current
  if (!bt || !battle || !u) return
  if (battle.act(kind, ally ?? bt.target)) ui.pullEvents()
  else if (ally?.dead && battle.sp < skillCost(battle, u, ally)) {
    refuseCommand(ui, `Воскрешению нужно ${TUNING.reviveSp} очка навыка!`, 1.2, true)
  } else ui.sfx('deny')
}

export function doUlt(ui: UI, ally: BattleUnit): void {
  if (ui.game?.battle?.ult(ally, ui.bt?.target)) ui.pullEvents()
  else ui.sfx('deny')
}

/** The allies that the picked action can be meant for. */
export function allyChoices(ui: UI): BattleUnit[] {
  const battle = ui.game?.battle
  const mode = ui.bt?.allyMode
  if (!battle) return []
  const revives = mode && battle.current && abilityFor(battle, battle.current, mode.kind).ab.revive
  return revives ? battle.allies.filter(({ gone }) => !gone) : battle.livingAllies
}

function cycleBattleSpeed(ui: UI): void {
  const now = ui.options.battleSpeed || 1
  ui.options.battleSpeed = BATTLE_SPEEDS.find((speed) => speed > now) ?? BATTLE_SPEEDS[0]
  storeOptions(ui.options)
  ui.sfx('select')
}

/** Says why something can't be done. */
export function refuseCommand(ui: UI, text: string, seconds: number, warn = false): void {
  const { bt } = ui
  ui.sfx('deny')
  if (bt) interrupt(bt, text, seconds, warn)
}

const commands = extend(UI, {
  /** Every key of the battle while no screen lies over it. */
  battleKey(key: Key | undefined, code: string): void {
    const { bt } = this
    if (!bt) return
    const question = openQuestion(this)
    if (bt.page) bt.page.key(this, key)
    else if (bt.result) resultKey(this, key)
    else if (code === 'KeyV') toggleAuto(this)
    else if (code === 'KeyX') cycleBattleSpeed(this)
    else if (bt.ult) {
      if (key === 'ok' || key === 'back') bt.ult.skip()
    } else if (question) question.key(this, key, code)
    else if (this.takesCommands()) {
      if (bt.sub) this.subKey(key, code)
      else this.commandKey(key, code)
    }
  },

  /** The battle waits for the player and nothing is left to show. Keys and clicks obey this alike. */
  takesCommands(): boolean {
    const { bt } = this
    const battle = this.game?.battle
    return !!bt && !bt.queue.length && !bt.cur && !bt.ult && !bt.result && battle?.phase === 'input' && !!battle.current
  },

  /** A key while a command is awaited and no menu is open. */
  commandKey(key: Key | undefined, code: string): void {
    const { bt } = this
    const battle = this.game?.battle
    const u = battle?.current
    if (!bt || !battle || !u) return
    if (key === 'left' || key === 'right') aimNext(this, key === 'left' ? -1 : 1)
    else if (key === 'up' || key === 'down') choiceOf(u, bt.pick)?.step(this, u, key === 'up')
    else if (code === 'KeyQ') pickAct(this, 'basic')
    else if (code === 'KeyE') pickAct(this, 'skill')
    else if (key === 'ok') confirmAct(this)
    else if (/^Digit[1-4]$/.test(code)) {
      const ally = battle.allies[Number(code.at(-1)) - 1]
      if (ally && ultReady(battle, ally)) doUlt(this, ally)
      else this.sfx('deny')
    } else if (code === 'KeyT') openSub(this, 'contact')
    else if (code === 'KeyR') {
      if (availableFusions(battle).length) openSub(this, 'fusion')
      else refuseCommand(this, 'Нет пар для слияния в команде.', 1.2)
    } else if (key === 'back') {
      if (bt.pick === 'skill' && !basicLocked(battle, u)) pickAct(this, 'basic')
      else openSub(this, 'pause')
    }
  },

  /** Chooses among several skills. */
  setSkillMode(index: number): void {
    const { bt } = this
    const battle = this.game?.battle
    const u = battle?.current
    if (!bt || !battle || !u?.kit.skills?.length) return
    setSkill(battle, u, index)
    if (bt.pick !== 'skill') return pickAct(this, 'skill')
    askForAlly(this, battle, u)
    this.sfx('select')
  },
})

type Commands = typeof commands
declare module '../../shell/ui.ts' {
  interface UI extends Commands {}
}
