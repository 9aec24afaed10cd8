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
  when(run: YurmRun): unknown
  open(ui: UI): void
  /** The player reads the receipt first. */
  patient?: boolean
}

const WAITING: readonly Waits[] = [
  { mark: 'supply', when: ({ phase }) => phase === 'supply', open: (ui) => openYurmSupply(ui) },
  { mark: 'enc', when: ({ phase }) => phase === 'enc', open: (ui) => openYurmEncounter(ui) },
  { mark: 'choice', when: ({ choice }) => choice, open: (ui) => openYurmChoice(ui) },
  { mark: 'lostPick', when: ({ phase }) => phase === 'lost', open: (ui) => openYurmLost(ui), patient: true },
  { mark: 'envPick', when: ({ envPick }) => envPick, open: (ui) => openYurmEnv(ui), patient: true },
  { mark: 'stratPick', when: ({ stratPick }) => stratPick, open: (ui) => openYurmStrat(ui), patient: true },
]

/** An investment has come back. It is told once. */
function tellPayout(ui: UI, run: YurmRun): void {
  const { dethainPaid: paid } = run
  if (!paid) return
  run.dethainPaid = null
  ui.toast(`Детайн вернул ${paid.amt}${paid.gain > 0 ? ` + доход ${paid.gain}` : ''} мон.`)
  ui.sfx('glint')
}

export function openWaiting({ ui, receipt }: YurmBoard, run: YurmRun): void {
  const next = WAITING.find(({ mark, when, patient }) => when(run) && !(patient && receipt) && !openMark(ui, mark))
  if (next) next.open(ui)
  else if (!receipt) tellPayout(ui, run)
}
