// What crosses the stage of the films, for pictures that have none.
import type { Context } from '../../../art/canvas.ts'
import { daylight } from '../../kit/prop.ts'
import * as Vehicles from '../../props/vehicles.ts'

export const expressSide = (g: Context, x: number, y: number, s: number, t: number, { cars }: { readonly cars?: number }): void =>
  Vehicles.expressSide(daylight(g, t), x, y, { s, cars })

export const kaiskynStation = (g: Context, x: number, y: number, s: number, t: number): void =>
  Vehicles.kaiskynStation(daylight(g, t), x, y, { s })
