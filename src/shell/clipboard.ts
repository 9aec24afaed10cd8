// The clipboard: the phone's own, or the browser's.
import { phoneBridge } from './phone-bridge.ts'
import { onceLifted } from './touch/lifted.ts'

export async function copyText(text: string): Promise<void> {
  const bridge = phoneBridge()
  if (bridge?.copyText) return bridge.copyText(text)
  if (!navigator.clipboard?.writeText) throw new Error('no clipboard')
  await new Promise<void>(onceLifted)
  return navigator.clipboard.writeText(text)
}

export async function clipboardText(): Promise<string> {
  const bridge = phoneBridge()
  if (bridge?.clipboardText) return String(bridge.clipboardText() ?? '')
  if (!navigator.clipboard?.readText) throw new Error('no clipboard')
  await new Promise<void>(onceLifted)
  return navigator.clipboard.readText()
}
