// Where a finished report goes: to the server, into the outbox, or into a file.
import { wrap } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { phoneBridge } from '../../shell/phone-bridge.ts'
import { UI } from '../../shell/ui.ts'
import { type BugReportRecord, PostError } from '../report/report.ts'
import type { BugReportDraft } from './draft.ts'
import { type PackedReport, packReport, thumbOf } from './packing.ts'
import { askable, isUnseen, lastCheck, remember, sentRows, takeStatuses } from './sent.ts'

/** A file that the phone is writing. */
interface PendingFile {
  name: string
  draft: BugReportDraft
  report: BugReportRecord
}

const CHECK_EVERY = 600_000
const ADDRESS_KEPT = 15_000

const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error))

/** What the player can do about a refusal. */
function refusal(error: unknown): string {
  const status = error instanceof PostError ? error.status : undefined
  if (status === 429) return 'Слишком много отчётов за час. Сохраните отчёт в файл.'
  if (status === 413) return 'Отчёт слишком большой. Выключите «Приложить состояние игры».'
  const why = messageOf(error)
  return t(`Сервер отказал: ${why}. Сохраните отчёт в файл.`, `The server refused: ${why}. Save the report to a file.`)
}

function download(name: string, text: string): void {
  const address = URL.createObjectURL(new Blob([text], { type: 'application/json' }))
  const link = document.createElement('a')
  Object.assign(link, { href: address, download: name })
  document.body.append(link)
  link.click()
  link.remove()
  setTimeout(() => URL.revokeObjectURL(address), ADDRESS_KEPT)
}

async function bugPack(draft: BugReportDraft): Promise<PackedReport> {
  return packReport(globalThis.BugReport!, draft)
}

function bugRemember(draft: BugReportDraft, { id, created, user, where }: BugReportRecord, status: string): void {
  remember({ id, at: created, title: user.title, where: where.summary, thumb: thumbOf(draft.shot), status, seen: status })
}

/** Asks the server what became of the reports, now and then or at the player's wish. */
export async function bugRefreshStatuses(force = false): Promise<{ ok: boolean; at: number }> {
  const { BugReport } = globalThis
  const [ids, at, now] = [askable(), lastCheck(), Date.now()]
  if (!BugReport || !ids.length || (!force && Math.abs(now - at) < CHECK_EVERY)) return { ok: true, at }
  try {
    takeStatuses(await BugReport.statuses(ids), now)
    return { ok: true, at: now }
  } catch {
    return { ok: false, at }
  }
}

export function bugSay(ui: UI, draft: BugReportDraft, status: string, bad = false): void {
  Object.assign(draft, { status, statusBad: bad })
  ui.changed()
}

export async function bugSend(ui: UI, draft: BugReportDraft): Promise<void> {
  const { BugReport } = globalThis
  if (!BugReport) {
    bugSay(ui, draft, 'Отправка отчётов здесь недоступна', true)
    return ui.sfx('deny')
  }
  draft.busy = true
  bugSay(ui, draft, 'Отправка отчёта…')
  try {
    const { report, files } = await bugPack(draft)
    const { id, local, queued } = await BugReport.deliver(report, files)
    bugRemember(draft, report, queued ? 'queued' : local ? 'local' : 'received')
    draft.done = queued ? { id, queued } : { id, local }
    ui.sfx('anchor')
  } catch (error) {
    bugSay(ui, draft, refusal(error), true)
    ui.sfx('deny')
  } finally {
    draft.busy = false
    ui.changed()
  }
}

export async function bugToFile(ui: UI, draft: BugReportDraft): Promise<void> {
  const { BugReport } = globalThis
  if (!BugReport) return ui.sfx('deny')
  draft.busy = true
  bugSay(ui, draft, 'Подготовка файла…')
  draft.title ||= inLang('Без названия')
  try {
    const { report, files } = await bugPack(draft)
    const text = JSON.stringify(await BugReport.pack(report, files))
    const name = `${report.id}.bugreport.json`
    const bridge = phoneBridge()
    ui.bugFiles = [...(ui.bugFiles ?? []), { name, draft, report }]
    try {
      if (bridge?.saveFile) bridge.saveFile(name, text)
      else {
        download(name, text)
        ui.fileSaved(true)
      }
    } catch (error) {
      ui.bugFiles = ui.bugFiles?.filter((file) => file.report !== report)
      throw error
    }
  } catch (error) {
    const why = messageOf(error)
    bugSay(ui, draft, t(`Файл не записан: ${why}`, `The file was not written: ${why}`), true)
    ui.sfx('deny')
  } finally {
    draft.busy = false
    ui.changed()
  }
}

export function bugUnseen(): number {
  return sentRows().filter(isUnseen).length
}

// The phone answers each file in its turn. Without one of ours, the saves were written.
wrap(
  UI,
  'fileSaved',
  (previous) =>
    function (ok) {
      const file = this.bugFiles?.shift()
      if (!file) return previous.call(this, ok)
      const { name, draft, report } = file
      this.sfx(ok ? 'anchor' : 'deny')
      if (ok) bugRemember(draft, report, 'file')
      bugSay(this, draft, ok ? t(`Файл: ${name}`, `File: ${name}`) : 'Файл не записан', !ok)
      this.toast(ok ? t(`Отчёт сохранён в файл ${name}`, `The report was saved to ${name}`) : 'Файл не записан')
    },
)

declare module '../../shell/ui.ts' {
  interface UI {
    bugFiles?: PendingFile[]
  }
}
