import { expect, test, vi } from 'vitest'
import { Trace } from './trace.ts'

/** A window manager like the desktop's: opening a window brings it to the top. */
class Manager {
  [operation: string]: unknown
  activeWindow = ''
  createWindow({ id }: { id: string }): void {
    this.bringToTop(id)
  }
  bringToTop(id: string): void {
    this.activeWindow = id
  }
  closeWindow(id: string): void {
    if (id === 'locked') throw new Error('stays open')
  }
}

test("the trail follows the desktop's windows, and never stands in their way", () => {
  const manager = new Manager()
  vi.stubGlobal('winManager', manager)
  const trace = new Trace()
  trace.hookShell()
  trace.hookShell()
  manager.createWindow({ id: 'notes', title: 'x'.repeat(70) } as { id: string })
  manager.bringToTop('notes')
  manager.bringToTop('game')
  manager.closeWindow('notes')
  expect(() => manager.closeWindow('locked')).toThrow('stays open')
  expect(trace.trail.map(({ type, win, title }) => [type, win, String(title ?? '').length])).toEqual([
    ['open', 'notes', 61],
    ['focus', 'game', 0],
    ['close', 'notes', 0],
  ])
})
