// The reporter of this page.
import { trace } from '../trace/start.ts'
import { Reporter } from './report.ts'

declare global {
  var BugReport: Reporter | undefined
}

const reporter = new Reporter(trace)
if (!globalThis.BugReport) {
  globalThis.BugReport = reporter
  reporter.start()
}
