// The check as the player starts it: it works between the frames and shows how far it is.
import { extend } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'
import { type GoldenCheck, goldenCheck } from './check.ts'

/** Ticks between two looks at the clock, and the milliseconds of one turn. */
const TICKS = 200
const SLICE_MS = 12

const running = extend(UI, {
  hdCheckStart(): void {
    if (this.hdCheck && !this.hdCheck.job.done) return
    const check = { job: goldenCheck(), ms: 0 }
    this.hdCheck = check
    const pump = (): void => {
      const from = performance.now()
      while (!check.job.done && performance.now() - from < SLICE_MS) check.job.step(TICKS)
      check.ms += performance.now() - from
      this.changed()
      if (!check.job.done && this.running) setTimeout(pump)
    }
    pump()
  },

  hdCheckText(): string {
    const job = this.hdCheck?.job
    if (!job) return 'Запустить'
    if (!job.done) return `${Math.floor((100 * job.ticks) / job.total)}%`
    return job.same ? 'Совпало' : 'НЕ совпало'
  },
})

type Running = typeof running
declare module '../../../../shell/ui.ts' {
  interface UI extends Running {
    hdCheck?: { job: GoldenCheck; ms: number }
  }
}
