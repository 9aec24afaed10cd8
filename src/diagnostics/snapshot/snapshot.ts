// The game's part of a bug report: where the player is, the game as it could be saved, and the way back into it.
import { BRAND, type PageGlobals, VERSION } from '../../core/brand.ts'
import { inLang, t } from '../../core/language.ts'
import { type Fields, isRecord } from '../../core/outside-data.ts'
import { BESIDE } from '../../shell/saves/beside.ts'
import { NEWER_SAVE, recordOf, type SaveRecord } from '../../shell/saves/slot-records.ts'
import type { UI } from '../../shell/ui.ts'
import { Game } from '../../world/game.ts'
import { REPORTED } from '../../world/reported.ts'
import { isNewerState } from '../../world/saves/reading.ts'
import { nameOf } from './notes.ts'
import { gameInfo } from './state.ts'

export interface BugGameInfo {
  /** For people, in one line. */
  summary: string
  details: Fields
  state: Fields
}

/** A saved game, with what features keep beside it. */
export type LiveRecord = SaveRecord & Fields

const title = (): string => (BRAND.standalone ? 'Zelkor' : t('Zelkor, издание «Квеклим-VI»', 'Zelkor, Queklim-VI Edition'))

/** The place and everything that goes on there. */
function summaryOf(game: Game, state: Fields, top: string | undefined): string {
  const { map, player, battle, battleCtx, script } = game
  const parts = [`${title()} > ${map?.def.name || map?.id || game.state.map} (x ${player.x}, y ${player.y})`]
  if (battle) {
    const { wave, waves, round } = battle
    const [enc, at] = [battleCtx?.encId ?? '', `${wave + 1}/${waves.length}`]
    parts.push(t(`бой ${enc}: волна ${at}, раунд ${round}`, `fight ${enc}: wave ${at}, round ${round}`))
  }
  if (script) parts.push(t(`сценка ${script.name}, шаг ${script.pc}`, `scene ${script.name}, step ${script.pc}`))
  parts.push(...Object.values(REPORTED).flatMap(({ place }) => place?.(game) ?? []))
  if (top) parts.push(`${inLang('экран')} ${top}`)
  const lab = Array.isArray(state.lab) ? ` [${t('закрытый тест', 'closed test')}: ${state.lab.join(', ')}]` : ''
  return `${parts.join(', ')}${state.cheats ? ' [F7/F8]' : ''}${lab}`
}

/** The player's own game, also in the middle of a fight. */
export function bugSave(ui: UI): LiveRecord | null {
  const game = ui.homeGame ?? ui.game
  if (!game) return null
  const record: LiveRecord = { ...recordOf(game, ui.sitting) }
  for (const [name, { keep }] of Object.entries(BESIDE)) {
    const kept = keep(ui)
    if (kept !== undefined) record[name] = kept
  }
  return record
}

/** Goes on with the game of a report. False when there is none in it. */
export function bugLoad(ui: UI, record: unknown): boolean {
  if (!isRecord(record) || !isRecord(record.state)) return false
  if (isNewerState(record.state)) {
    ui.toast(NEWER_SAVE)
    return false
  }
  const game = new Game({ state: record.state })
  ui.takeStage()
  ui.game = game
  // Whoever looks into a report keeps the autosave of their own.
  ui.sitting = { autosave: '' }
  ui.screens = []
  ui.dlg = undefined
  ui.enterField()
  ui.toast('Состояние из отчёта об ошибке')
  for (const [name, { goOn }] of Object.entries(BESIDE)) if (record[name] !== undefined) goOn(ui, record[name])
  return true
}

export function bugInfo(ui: UI): BugGameInfo {
  const { mode, game } = ui
  const edition = (globalThis as PageGlobals).ZelkorStandalone ?? 'system'
  const screens = ui.screens.map(nameOf)
  const top = screens.at(-1)
  const common = { version: VERSION, edition, mode, screens }
  if (!game || mode === 'title') {
    const summary = [title(), t('титульный экран', 'title screen'), ...(top ? [top] : [])].join(' > ')
    return { summary, details: { mode, screens }, state: common }
  }
  const state = { ...common, ...gameInfo(ui, game) }
  const { map, cheats } = state as Fields
  return { summary: summaryOf(game, state, top), details: { map, mode, cheats }, state }
}
