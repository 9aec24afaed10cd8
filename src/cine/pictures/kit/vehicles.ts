// What crosses the stage of the films, for pictures that have none.
import type { Context } from '../../../art/canvas.ts'
import * as Vehicles from '../../props/vehicles.ts'
import { stage } from '../../stage.ts'

export const expressSide = (g: Context, x: number, y: number, s: number, t: number, { cars }: { readonly cars?: number }): void =>
  Vehicles.expressSide(stage(g, undefined, t), x, y, { s, cars })

export const kaiskynStation = (g: Context, x: number, y: number, s: number, t: number): void =>
  Vehicles.kaiskynStation(stage(g, undefined, t), x, y, { s })
