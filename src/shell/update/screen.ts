// The update screen of the phone edition, and its entry on the title.
import { BUILD_VERSION } from '../../core/brand.ts'
import { wrap } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { plural } from '../../core/plural.ts'
import { C, W } from '../constants.ts'
import { phoneBridge } from '../phone-bridge.ts'
import { shadeStage } from '../stage.ts'
import type { TitleItem } from '../title/menu.ts'
import { UI } from '../ui.ts'
import { type MenuRow, menuKey, menuRows } from '../widgets/rows.ts'
import { isNewer, megabytes, updateRecord, whatsNew } from './record.ts'
import {
  canUpdate,
  updateSession as session,
  type UpdatePhase,
  updateCheck,
  updateDownload,
  updateInstall,
  updateOnTitle,
  updateTap,
} from './session.ts'

/**
 * Draws the update window and adds its entry to the title. Drawing reads the shared session and
 * turns its phase into a heading with lines, a list of menu rows and, in some phases, the news of
 * the release. The rows call the session's functions or the phone's bridge; these change the
 * phase, and the next drawing shows the next step. The window keeps no copy of that state, only
 * the selected row on the pushed screen.
 */
const BOX = { x: 70, y: 46, w: 500, h: 388 }
const NEWS_PHASES: ReadonlySet<UpdatePhase> = new Set(['available', 'latest', 'download', 'cancelled', 'waiting', 'ready'])
/**
 * Opening the screen in one of these phases asks the server again. In the others the phase stays
 * as it is, because updateCheck() would overwrite an offer, a download or a pending installation
 * with 'check'.
 */
const FRESH_CHECK: ReadonlySet<UpdatePhase> = new Set(['idle', 'offline', 'error', 'latest'])

interface Message {
  heading: string
  lines?: string[]
  col?: string
  lineCol?: string
  /** Shows the size of the package beside the heading. */
  offer?: boolean
}

/**
 * 'idle', 'available' and 'download' have no case of their own and share the default, which names
 * the offered version once there is a pointer.
 */
function messageOf(phase: UpdatePhase): Message {
  switch (phase) {
    case 'check':
      return { heading: 'Связываемся со станцией...' }
    case 'latest':
      return { heading: `У вас последняя версия ${BUILD_VERSION}` }
    case 'offline':
      return { heading: 'Станция связи молчит', lines: ['Нет связи с сервером обновлений. Играть можно и без неё.'], col: C.bad }
    case 'error':
      return { heading: 'Не получилось', lines: [session.error || 'Неизвестная ошибка.'], col: C.bad }
    case 'corrupt':
      return { heading: 'Файл пришёл повреждённым', lines: ['Скачайте его заново.'], col: C.bad }
    case 'space':
      // In this phase session.error holds a number of bytes as text, not a message. Text that is
      // no number counts as 0.
      return {
        heading: 'Не хватает места',
        lines: [`Нужно ещё ${megabytes(Number(session.error) || 0)} свободного места.`],
        col: C.bad,
      }
    case 'permission':
      return {
        heading: 'Нужно разрешение',
        lines: [
          'Разрешите Zelkor устанавливать приложения. Откроются настройки Android: включите переключатель и вернитесь в игру.',
        ],
        lineCol: C.cream,
      }
    case 'waiting':
    case 'ready':
      return {
        heading: 'Ждём Android',
        lines: [
          'Нажмите «Обновить» в окне Android. После установки игра закроется, откройте её снова.',
          'Если Android предупредит о неизвестном приложении, нажмите «Всё равно установить».',
        ],
        lineCol: C.cream,
      }
    case 'cancelled':
      return { heading: 'Установка отменена', lines: ['Файл уже скачан, ставить можно без новой загрузки.'] }
    default:
      return { heading: session.pointer ? `Доступна версия ${session.pointer.version}` : '', offer: true }
  }
}

/**
 * Built anew for drawing and for key presses, so a press acts on the rows of the phase in force at
 * that moment. 'idle', 'offline', 'error' and 'space' share the default row that checks again.
 */
function updateRows(ui: UI): MenuRow[] {
  const back: MenuRow = { label: 'Назад', run: () => void ui.pop() }
  const gold = (label: string, run: () => void): MenuRow => ({ label, run, col: C.gold })
  const check = (): void => updateCheck()
  switch (session.phase) {
    case 'check':
    case 'waiting':
    case 'ready':
      return [back]
    case 'latest':
      return [{ label: 'Проверить снова', run: check }, back]
    case 'available':
      return [gold('Скачать и установить', () => updateDownload()), back]
    case 'download':
      return [
        {
          label: 'Отмена',
          // The phase goes back to 'available' without waiting for the phone's answer. The pointer
          // stays in the session, so the same package can be fetched again.
          run: () => {
            phoneBridge()?.cancelUpdate?.()
            session.phase = 'available'
          },
        },
      ]
    case 'permission':
      return [gold('Открыть настройки', () => phoneBridge()?.openInstallSettings?.()), back]
    case 'cancelled':
      return [gold('Установить', () => updateInstall()), back]
    case 'corrupt':
      return [gold('Скачать заново', () => updateDownload()), back]
    default:
      return [gold('Повторить', check), back]
  }
}

/** The heading and lines of the phase; returns the y below them. */
function drawUpdatePhase(ui: UI): number {
  const { heading, lines = [], col = C.cream, lineCol = C.sub, offer } = messageOf(session.phase)
  const x = BOX.x + 20
  let y = BOX.y + 40
  ui.diamond(x + 6, y + 8, 4, C.brassHi, '#1a1206')
  ui.text(heading, x + 18, y, { size: 14, bold: true, col })
  if (session.pointer && offer) {
    ui.text(megabytes(session.pointer.apk.bytes), BOX.x + BOX.w - 20, y + 1, { align: 'right', col: C.gold })
  }
  y += 24
  for (const line of lines.flatMap((text) => ui.wrap(text, BOX.w - 70, 11))) {
    ui.text(line, x + 30, y, { size: 11, col: lineCol })
    y += 15
  }
  if (session.phase !== 'download') return y
  // The pointer's size stands in for the text while the session has no total. The bar uses
  // session.total alone and stays empty at 0, which avoids a division by zero. With 10 of 50 MB
  // the fraction is 0.2, which fills 82 of the 410 pixels.
  const total = session.total || session.pointer?.apk.bytes || 0
  ui.bar(x + 30, y + 2, BOX.w - 90, 8, session.total ? session.done / session.total : 0, C.gold)
  const [done, whole] = [session.done, total].map((bytes) => inLang(megabytes(bytes)))
  ui.text(t(`${done} из ${whole}`, `${done} of ${whole}`), x + 30, y + 16, { size: 11, col: C.sub })
  return y + 32
}

function drawNews(ui: UI, c: CanvasRenderingContext2D, top: number, bottom: number): void {
  const { main, others } = whatsNew(session.notes, session.pointer)
  if (!main) return
  // The count of mended reports goes in as the last item, so a release with no items of its own
  // still has news. A count of 0 adds nothing.
  const items = main.fixed ? [...main.items, `Исправлено ошибок из отчётов игроков: ${main.fixed}`] : main.items
  if (!main.summary && !items.length) return
  const x = BOX.x + 20
  c.fillStyle = C.brassDk
  c.fillRect(x, top, BOX.w - 40, 1)
  ui.text('Что нового', x, top + 8, { bold: true, col: C.gold })
  const lines = [
    ...(main.summary ? ui.wrap(main.summary, BOX.w - 44, 11) : []),
    ...items.slice(0, 5).flatMap((item) => ui.wrap(`· ${item}`, BOX.w - 44, 11)),
  ]
  // The news gets what is left between the phase's text and the menu. In 'available' the top is
  // 118 and the bottom 364, so (364 - 144) / 14 = 15.7 gives room for 15 lines; further lines are
  // dropped.
  const room = Math.floor((bottom - (top + 26)) / 14)
  lines.slice(0, room).forEach((line, i) => {
    ui.text(line, x, top + 26 + 14 * i, { size: 11 })
  })
  // The other versions are named only if the news leaves at least one line free.
  if (!others.length || lines.length >= room) return
  const more = `И ещё ${others.length} ${plural(others.length, 'версия', 'версии', 'версий')}: ${others.join(', ')}`
  ui.text(more, x, top + 28 + 14 * lines.length, { size: 11, col: C.dim, within: BOX.w - 44 })
}

export function openUpdate(ui: UI): void {
  if (FRESH_CHECK.has(session.phase)) {
    session.pointer ??= updateRecord().latest
    updateCheck()
  }
  // Both functions below use `screen`, so neither may run before push() has returned it.
  const screen = ui.push({
    name: 'update',
    pause: true,
    draw: (c) => {
      shadeStage(ui, c, 0.55)
      ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Обновления' })
      const channel = updateRecord().channel === 'test' ? ' · test' : ''
      const right = BOX.x + BOX.w
      ui.text(`v${BUILD_VERSION} · APK${channel}`, right - 16, BOX.y + 12, { size: 10, align: 'right', col: C.dim })
      // An invisible target over the version text; updateTap() counts the taps on it.
      ui.hit(right - 120, BOX.y, 110, 26, () => updateTap(ui))
      const below = drawUpdatePhase(ui)
      const rows = updateRows(ui)
      // The list is anchored to the bottom of the window: its last row starts at 394, so two rows
      // start at 370 and a single one at 394.
      const listY = BOX.y + BOX.h - 40 - 24 * (rows.length - 1)
      if (NEWS_PHASES.has(session.phase)) drawNews(ui, c, below + 8, listY - 6)
      // The phase can change between two drawings and leave fewer rows: 'available' has two,
      // 'download' one. The selection has to be in range before menuRows() uses it.
      if (screen.sel >= rows.length) screen.sel = 0
      menuRows(ui, BOX.x + 20, listY, BOX.w - 40, rows, screen, { rowH: 24 })
      if (session.phase === 'available') {
        const note = 'Сохранения останутся. Android попросит подтвердить установку.'
        ui.text(note, W / 2, BOX.y + BOX.h - 16, { size: 10, align: 'center', col: C.dim })
      }
    },
    key: (key) => {
      // During a download 'back' is not passed on, in keeping with the rows, which then offer only
      // the cancelling.
      if (key !== 'back' || session.phase !== 'download') menuKey(ui, key, updateRows(ui), screen)
    },
  })
}

function updateNote(): Pick<TitleItem, 'note' | 'noteCol' | 'badge'> {
  const { latest, checkedAt } = updateRecord()
  if (isNewer(latest))
    return { note: `Новая версия ${latest.version} · ${megabytes(latest.apk.bytes)}`, noteCol: C.gold, badge: 'NEW' }
  // A failed connection outranks an earlier check. A checkedAt of 0 means that there is no check
  // to speak of, as after a switch of channel.
  const state = session.phase === 'offline' ? 'нет связи' : checkedAt ? 'последняя' : 'проверить обновления'
  return { note: `Версия ${BUILD_VERSION} · ${state}` }
}

wrap(
  UI,
  'titleItems',
  (previous) =>
    function () {
      // A plain function and not an arrow, since `this` has to be the UI whose title is built.
      const items = previous.call(this)
      if (!canUpdate()) return items
      // Comes before updateNote(): on the first run of a new build it clears the saved offer,
      // which the note would otherwise still announce. It may be called with every build of the
      // list, as the session's `greeted` flag lets it act once.
      updateOnTitle(this)
      return [...items, { label: 'Обновления', icon: 'update', ...updateNote(), fn: () => openUpdate(this) }]
    },
)
