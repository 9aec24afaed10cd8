import { vi } from 'vitest'
import type { Context } from '../../art/canvas.ts'

/** For films whose frames nobody looks at: to have them painted by the browser takes most of their time. */
export function unseen(frame: Context, screen: Context): void {
  const { width, height } = frame.canvas
  vi.spyOn(frame, 'getImageData').mockReturnValue(new ImageData(width, height))
  vi.spyOn(frame, 'putImageData').mockReturnValue()
  vi.spyOn(screen, 'drawImage').mockReturnValue()
}
