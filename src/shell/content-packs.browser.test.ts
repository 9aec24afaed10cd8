import { expect, test, vi } from 'vitest'
import './content-packs.ts'

test('a pack is asked for again when another page came in its place', async () => {
  const running = vi.spyOn(document, 'currentScript', 'get')
  const asked = vi.spyOn(document.head, 'append').mockImplementation(async (script) => {
    await null
    running.mockReturnValue(script as HTMLScriptElement)
    dispatchEvent(new Event('error'))
    ;(script as HTMLScriptElement).onload?.(new Event('load'))
  })
  for (const _ of [1, 2]) await expect(fetch('content/page')).rejects.toThrow('404 content/page')
  expect(asked).toHaveBeenCalledTimes(2)
})
