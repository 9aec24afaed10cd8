import { expect, test, vi } from 'vitest'
import { Trace } from '../diagnostics/trace/trace.ts'
import './content-packs.ts'

test('a pack that came as another page is missing, and asked for again; the game is broken only by its own scripts', async () => {
  const trace = new Trace()
  addEventListener('error', (event) => trace['onError'](event), true)
  const running = vi.spyOn(document, 'currentScript', 'get')
  const asked = vi.spyOn(document.head, 'append').mockImplementation(async (pack) => {
    const script = Object.assign(pack as HTMLScriptElement, { type: 'page' })
    document.head.appendChild(script)
    await null
    running.mockReturnValue(script)
    dispatchEvent(new ErrorEvent('error', { message: "Unexpected token '<'" }))
    script.dispatchEvent(new Event('load'))
  })
  for (const _ of [1, 2]) await expect(fetch('content/page')).rejects.toThrow('404 content/page')
  expect(asked).toHaveBeenCalledTimes(2)
  expect([trace.errors.size, [...trace.missing.values()]]).toMatchObject([0, [{ tag: 'script', count: 2 }]])
  running.mockReturnValue(Object.assign(document.createElement('script'), { src: 'zelkor-2.js' }))
  dispatchEvent(new ErrorEvent('error', { message: "Unexpected token '<'" }))
  expect([trace.errors.size, trace.missing.size]).toEqual([1, 1])
})
