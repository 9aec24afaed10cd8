// The check as the player starts it: it works between the frames and shows how far it is.
import type { UI } from '../../../../shell/ui.ts'
import { type GoldenCheck, goldenCheck } from './check.ts'

/** Ticks between two looks at the clock, and the milliseconds of one turn. */
const TICKS = 200
const SLICE_MS = 12

export function hdCheckStart(ui: UI): void {
  if (ui.hdCheck && !ui.hdCheck.job.done) return
  const check = { job: goldenCheck(), ms: 0 }
  ui.hdCheck = check
  const pump = (): void => {
    const from = performance.now()
    while (!check.job.done && performance.now() - from < SLICE_MS) check.job.step(TICKS)
    check.ms += performance.now() - from
    ui.changed()
    if (!check.job.done && ui.running) setTimeout(pump)
  }
  pump()
}

export function hdCheckText(ui: UI): string {
  const job = ui.hdCheck?.job
  if (!job) return 'Запустить'
  if (!job.done) return `${Math.floor((100 * job.ticks) / job.total)}%`
  return job.same ? 'Совпало' : 'НЕ совпало'
}

declare module '../../../../shell/ui.ts' {
  interface UI {
    hdCheck?: { job: GoldenCheck; ms: number }
  }
}
