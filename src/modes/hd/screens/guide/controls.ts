// The keys of the arena, as they are told to the player.
import { rect } from '../../../../art/shapes.ts'
import { inLang } from '../../../../core/language.ts'
import { W } from '../../../../shell/constants.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { keysNamedApart } from '../../../../shell/touch/names.ts'
import { touchKeysShown } from '../../../../shell/touch/overlay.ts'
import type { UI } from '../../../../shell/ui.ts'

export const CONTROLS: readonly (readonly [key: string, action: string])[] = [
  ['W A S D', 'Движение в восемь сторон'],
  ['ПКМ', 'Идти в точку или бить врага'],
  ['ЛКМ, Space', 'Выбрать цель'],
  ['Q E R', 'Навык, Техника, Абсолютная техника'],
  ['Shift + Q E R T', 'Повысить способность'],
  ['1–6', 'Припасы'],
  ['X', 'Стоять на месте'],
  ['B', 'Лавка (на площади)'],
  ['F', 'Возврат на площадь'],
  ['N', 'Начать волну раньше'],
  ['Enter', 'Срочный вызов, восстановить турель'],
  ['Tab', 'Большая карта'],
  ['Esc', 'Пауза'],
  ['G', 'За столом: метка под курсором'],
  ['V', 'За столом: готовые фразы'],
  ['P', 'За столом: пауза для всех'],
]

/** A finger has other ways for some of them, or none. */
const BY_TOUCH: Readonly<Record<string, string | undefined>> = { 'W A S D': 'Круг слева', ПКМ: 'Коснуться', 'ЛКМ, Space': '' }

function controlsNow(): typeof CONTROLS {
  if (!touchKeysShown()) return CONTROLS
  const names = keysNamedApart(CONTROLS.map(([key]) => key))
  return CONTROLS.map(([key, action], i) => [BY_TOUCH[key] ?? names[i], action] as const).filter(([key]) => key)
}

const BOX = { w: 430, y: 26, step: 22 }
/** What the keys take of the width. */
const KEYS = 118

/** The keys with what they do; returns the y below them. */
export function drawControls(ui: UI, x: number, y: number, w: number, step: number): number {
  const rows = controlsNow()
  rows.forEach(([key, action], i) => {
    const top = y + step * i
    if (i % 2 === 0) rect(ui.ctx, 'rgba(255, 255, 255, 0.05)', x - 4, top - 2, w + 8, step)
    ui.keycap(x + KEYS - ui.keycapWidth(key, inLang(key)) - 10, top + (step - 18) / 2, key, inLang(key))
    ui.text(ui.clip(action, w - KEYS, 11), x + KEYS, top + (step - 16) / 2, { size: 11 })
  })
  return y + step * rows.length
}

class HdControls implements Screen {
  readonly name = 'arena controls'
  readonly hd = true
  private readonly ui: UI

  constructor(ui: UI) {
    this.ui = ui
  }

  key(key: Key | undefined): void {
    if (key === 'ok' || key === 'back') this.ui.pop()
  }

  draw(): void {
    const { ui } = this
    const { w, y, step } = BOX
    const x = (W - w) / 2
    const h = controlsNow().length * step + 58
    ui.win(x, y, w, h, { title: 'Управление' })
    drawControls(ui, x + 18, y + 24, w - 36, step)
    ui.hints([['Esc', 'Назад']], W / 2, y + h - 24, { align: 'center' })
    ui.hit(x, y, w, h, () => ui.pop())
  }
}

export function openHdControls(ui: UI): OpenScreen<HdControls> {
  return ui.push(new HdControls(ui))
}
