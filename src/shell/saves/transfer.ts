// Saves out into a file and back: on a phone through its bridge, elsewhere through the browser.
import { extend } from '../../core/extend.ts'
import { isNewerState } from '../../world/saves/reading.ts'
import { C, W } from '../constants.ts'
import { phoneBridge } from '../phone-bridge.ts'
import { shadeStage } from '../stage.ts'
import { onceLifted } from '../touch/lifted.ts'
import { UI } from '../ui.ts'
import { type MenuRow, menuKey, menuRows } from '../widgets/rows.ts'
import { askOfSaves } from './questions.ts'
import {
  exportText,
  mirrorSave,
  NEWER_SAVE,
  readSaveFile,
  SAVE_SLOTS,
  type Slot,
  type SlotRecords,
  slotText,
  storedSlots,
  writeSlots,
} from './slot-records.ts'

const slotTitle = (slot: Slot): string => (slot === 'auto' ? 'авто' : `блок ${slot}`)
const slotTitles = (slots: readonly Slot[]): string => slots.map(slotTitle).join(', ')

function exportSaves(ui: UI): void {
  if (!storedSlots().length) return ui.sfx('deny')
  const { name, text } = exportText(new Date())
  ui.exportName = name
  const bridge = phoneBridge()
  if (bridge?.saveFile) return bridge.saveFile(name, text)
  const address = URL.createObjectURL(new Blob([text], { type: 'application/json' }))
  const link = document.createElement('a')
  link.href = address
  link.download = name
  document.body.append(link)
  link.click()
  link.remove()
  setTimeout(() => URL.revokeObjectURL(address), 10_000)
  ui.fileSaved(true)
}

/** Some browsers forget a file field that nothing holds while its dialog is open, and then nobody hears of the file. */
let picker: HTMLInputElement

function importSaves(ui: UI): void {
  const bridge = phoneBridge()
  if (bridge?.openFile) return bridge.openFile()
  picker = document.createElement('input')
  picker.type = 'file'
  picker.accept = '.json,application/json'
  picker.onchange = async () => {
    const file = picker.files?.[0]
    if (file) ui.fileOpened(await file.text().catch(() => ''))
  }
  onceLifted(() => picker.click())
}

function applyImport(ui: UI, records: SlotRecords): void {
  const slots = writeSlots(records)
  for (const slot of slots) mirrorSave(slot, records[slot])
  if (slots.length < Object.keys(records).length) {
    ui.sfx('deny')
    const left = slots.length ? `Всё же заменены: ${slotTitles(slots)}` : 'Прежние остались на месте'
    ui.toast(`Не хватает места для сохранений. ${left}`)
    return
  }
  ui.sfx('anchor')
  ui.toast(`Загружено из файла: ${slotTitles(slots)}`)
}

function confirmImport(ui: UI, records: SlotRecords, busy: readonly Slot[]): void {
  const found = slotTitles(SAVE_SLOTS.filter((slot) => records[slot]))
  askOfSaves(ui, {
    name: 'import',
    title: 'Замена сохранений',
    facts: [`В файле: ${found}`],
    warning: `Будут перезаписаны: ${slotTitles(busy)}`,
    answers: [{ label: 'Заменить', run: () => applyImport(ui, records) }],
    sel: 0,
  })
}

const transfer = extend(UI, {
  /** The answer to an export; the phone calls it as well. */
  fileSaved(ok: boolean): void {
    this.sfx(ok ? 'anchor' : 'deny')
    this.toast(ok ? `Сохранения выгружены в файл ${this.exportName}` : 'Файл не записан')
  },

  /** The text of the file that the player chose; the phone calls it as well. */
  fileOpened(text: string): void {
    const records = readSaveFile(text)
    if (!records) {
      this.sfx('deny')
      this.toast('В файле нет сохранений игры')
      return
    }
    if (Object.values(records).some(({ state }) => isNewerState(state))) {
      this.sfx('deny')
      this.toast(NEWER_SAVE)
      return
    }
    const busy = SAVE_SLOTS.filter((slot) => records[slot] && slotText(slot))
    if (busy.length) confirmImport(this, records, busy)
    else applyImport(this, records)
  },

  openTransfer(): void {
    const rows = (): MenuRow[] => {
      const count = storedSlots().length
      return [
        {
          label: 'Выгрузить в файл',
          right: count ? `блоков: ${count}` : 'нет сохранений',
          disabled: !count,
          run: () => exportSaves(this),
        },
        { label: 'Загрузить из файла', right: '.json', run: () => importSaves(this) },
        { label: 'Закрыть', run: () => void this.pop() },
      ]
    }
    const screen = this.push({
      name: 'transfer',
      draw: (c) => {
        const x = (W - 380) / 2
        shadeStage(this, c, 0.5)
        this.win(x, 158, 380, 164, { title: 'Перенос сохранений' })
        this.closeBtn(x + 350, 166, () => this.pop())
        this.text('Все блоки карты памяти — одним файлом', x + 24, 180, { col: C.sub })
        menuRows(this, x + 16, 206, 348, rows(), screen, { rowH: 26 })
        this.hints(
          [
            ['Enter', 'Выбрать'],
            ['Esc', 'Назад'],
          ],
          W / 2,
          300,
          { align: 'center' },
        )
      },
      key: (key) => menuKey(this, key, rows(), screen),
    })
  },
})

type Transfer = typeof transfer
declare module '../ui.ts' {
  interface UI extends Transfer {
    /** The last export's file name. */
    exportName?: string
  }
}
