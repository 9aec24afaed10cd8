// What a run waits for is opened by the board, one thing at a time.
import type { UI } from '../../../../shell/ui.ts'
import type { YurmRun } from '../../types.ts'
import { openMark, type YurmMark } from '../kit/marks.ts'
import { openYurmChoice } from '../nodes/choice.ts'
import { openYurmEncounter } from '../nodes/encounter.ts'
import { openYurmSupply } from '../nodes/supply.ts'
import { openYurmLost } from '../start/dialogs.ts'
import { openYurmEnv } from '../strats/env-pick.ts'
import { openYurmStrat } from '../strats/strat-pick.ts'
import type { YurmBoard } from './board.ts'

interface Waits {
  mark: YurmMark
  /** What its screen asks about, while the run waits for that: its `instead`. */
  what(run: YurmRun): object | false | null | undefined
  open(ui: UI): void
  /** The player reads the receipt first. */
  patient?: boolean
}

const WAITING: readonly Waits[] = [
  { mark: 'supply', what: ({ phase, offer }) => phase === 'supply' && offer, open: (ui) => openYurmSupply(ui) },
  { mark: 'enc', what: ({ phase, branches }) => phase === 'enc' && branches, open: (ui) => openYurmEncounter(ui) },
  { mark: 'choice', what: ({ choice }) => choice, open: (ui) => openYurmChoice(ui) },
  { mark: 'lostPick', what: ({ phase, fight }) => phase === 'lost' && fight, open: (ui) => openYurmLost(ui), patient: true },
  { mark: 'envPick', what: ({ envPick }) => envPick, open: (ui) => openYurmEnv(ui), patient: true },
  { mark: 'stratPick', what: ({ stratPick }) => stratPick, open: (ui) => openYurmStrat(ui), patient: true },
]

/** An investment has come back. It is told once. */
function tellPayout(ui: UI, run: YurmRun): void {
  const { dethainPaid: paid } = run
  if (!paid) return
  run.dethainPaid = null
  ui.toast(`Детайн вернул ${paid.amt}${paid.gain > 0 ? ` + доход ${paid.gain}` : ''} мон.`)
  ui.sfx('glint')
}

const nextOf = ({ ui, receipt }: YurmBoard, run: YurmRun): Waits | undefined =>
  WAITING.find(({ mark, what, patient }) => what(run) && !(patient && receipt) && !openMark(ui, mark))

/** What the board asks about in the next frame. A press that has led there was no surprise. */
export const awaited = (board: YurmBoard, run: YurmRun): object | undefined => nextOf(board, run)?.what(run) || undefined

export function openWaiting(board: YurmBoard, run: YurmRun): void {
  const next = nextOf(board, run)
  if (next) next.open(board.ui)
  else if (!board.receipt) tellPayout(board.ui, run)
}
