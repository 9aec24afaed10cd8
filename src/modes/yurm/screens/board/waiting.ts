// What a run waits for is opened by the board, one thing at a time.
import type { UI } from '../../../../shell/ui.ts'
import type { YurmRun } from '../../types.ts'
import { openMark, type YurmMark } from '../kit/marks.ts'
import type { YurmBoard } from './board.ts'

interface Waits {
  mark: YurmMark
  when(run: YurmRun): unknown
  open(ui: UI): void
  /** The player reads the receipt first. */
  patient?: boolean
}

const WAITING: readonly Waits[] = [
  { mark: 'supply', when: ({ phase }) => phase === 'supply', open: (ui) => ui.openYurmSupply() },
  { mark: 'enc', when: ({ phase }) => phase === 'enc', open: (ui) => ui.openYurmEncounter() },
  { mark: 'choice', when: ({ choice }) => choice, open: (ui) => ui.openYurmChoice() },
  { mark: 'lostPick', when: ({ phase }) => phase === 'lost', open: (ui) => ui.openYurmLost(), patient: true },
  { mark: 'envPick', when: ({ envPick }) => envPick, open: (ui) => ui.openYurmEnv(), patient: true },
  { mark: 'stratPick', when: ({ stratPick }) => stratPick, open: (ui) => ui.openYurmStrat(), patient: true },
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
