// Menu icons: one-colour signs for buttons, tabs, rows and headers.
import { pen } from '../../pen.ts'
import { pixelArt } from '../../pixel-art.ts'
import { GRID } from '../raster.ts'
import { GUIDE } from './guide.ts'
import { MISSIONS } from './missions.ts'
import { PEOPLE } from './people.ts'
import type { MenuPainter } from './shapes.ts'
import { SYSTEM } from './system.ts'
import { WORKSHOP } from './workshop.ts'

export const MENU_ART: Readonly<Record<string, MenuPainter>> = { ...PEOPLE, ...SYSTEM, ...MISSIONS, ...GUIDE, ...WORKSHOP }

/**
 * A menu icon at its full size; a light bulb stands in for an id without one. Buttons show every other pixel of it, from the
 * first on. A grid that is a pixel smaller keeps the outlines of both sides then.
 */
export const menuCanvas = (id: string, tint: string): HTMLCanvasElement =>
  pixelArt(`menu|${id}|${tint}`, GRID, GRID, (_, g) =>
    (Object.hasOwn(MENU_ART, id) ? MENU_ART[id]! : SYSTEM.guide)(pen(g, (GRID - 1) / GRID, 1, 1), tint),
  )
