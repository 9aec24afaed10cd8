// Plays the keys, clicks and pauses of a scene: 'ArrowDown*3 Enter 0.5 320,240'.
import type { UI } from '../../src/shell/ui.ts'
import { advance } from './clock.ts'

const FRAME = 1 / 30

export function play(ui: UI, steps: string): void {
  for (const step of steps.split(/\s+/).filter(Boolean)) {
    if (/^[\d.]+$/.test(step)) advance(Number(step))
    else if (step.includes(',')) click(ui, step.split(',').map(Number))
    else press(ui, step)
  }
}

function press(ui: UI, step: string): void {
  const [, code, times = 1, held = FRAME] = /^(\w+)(?:\*(\d+))?(?::([\d.]+))?$/.exec(step) ?? []
  if (!code) throw new Error(`${step} is no key, time or place`)
  const key = /^(?:Key|Digit)(.)$/.exec(code)?.[1].toLowerCase() ?? (code === 'Space' ? ' ' : code.replace(/(Left|Right)$/, ''))
  const send = (type: string): boolean =>
    ui.root.dispatchEvent(new KeyboardEvent(type, { code, key, bubbles: true, cancelable: true }))
  for (let i = 0; i < Number(times); i++) {
    send('keydown')
    advance(Number(held))
    send('keyup')
    advance(FRAME)
  }
}

function click(ui: UI, [x, y]: number[]): void {
  const { left, top, width, height } = ui.canvas.getBoundingClientRect()
  const at = {
    clientX: left + ((x + ui.ox()) * width) / ui.vw,
    clientY: top + (y * height) / 480,
    bubbles: true,
    cancelable: true,
  }
  document.dispatchEvent(new MouseEvent('mousemove', at))
  advance(FRAME)
  ui.canvas.dispatchEvent(new MouseEvent('mousedown', at))
  document.dispatchEvent(new MouseEvent('mouseup', at))
  advance(FRAME)
}
