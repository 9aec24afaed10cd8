// The tables that the world is written in. Maps and scripts add their rows when they load.
import type { MapDef, TileDef } from './map-def.ts'
import type { ScriptStep } from './script.ts'

export const TILES: Readonly<Record<string, TileDef>> = {
  '#': { kind: 'wall', solid: true },
  '.': { kind: 'floor' },
  ',': { kind: 'floor2' },
  '"': { kind: 'floor3' },
  _: { kind: 'road' },
  '=': { kind: 'rail' },
  '|': { kind: 'bridge' },
  '~': { kind: 'chasm', solid: true },
  T: { kind: 'tree', solid: true },
  B: { kind: 'crate', solid: true },
  P: { kind: 'pipe', solid: true },
  S: { kind: 'console', solid: true },
  H: { kind: 'house', solid: true },
  W: { kind: 'window', solid: true },
  Q: { kind: 'housedoor', solid: true },
  D: { kind: 'door' },
  R: { kind: 'rock', solid: true },
  L: { kind: 'lamp', solid: true },
  F: { kind: 'fence', solid: true },
  G: { kind: 'gate', solid: true },
  Y: { kind: 'statue', solid: true },
  C: { kind: 'table', solid: true },
  '*': { kind: 'crystal', solid: true },
  '^': { kind: 'stairs' },
  K: { kind: 'shelf', solid: true },
  X: { kind: 'block', solid: true },
  ':': { kind: 'floor4' },
  ';': { kind: 'floor5' },
  '%': { kind: 'marvel' },
}

export const MAPS: Record<string, MapDef> = {}

export const SCRIPTS: Record<string, ScriptStep[]> = {}

/** Adds written scripts. A name that is taken is refused: the later script would silently stand in for the earlier one. */
export function addScripts(...written: Record<string, ScriptStep[]>[]): void {
  for (const [name, steps] of written.flatMap((scripts) => Object.entries(scripts))) {
    if (Object.hasOwn(SCRIPTS, name)) throw new Error(`Two scripts are named "${name}"`)
    SCRIPTS[name] = steps
  }
}

/** The blessing run keeps its scripts apart. */
export const QUOV_SCRIPTS: Record<string, ScriptStep[]> = {}
