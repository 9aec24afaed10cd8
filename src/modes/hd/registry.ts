// Tables that start empty: the folders of the heroes, the foes and the run fill them while they load. Their order counts:
// seeded offers index lists that are filtered from them.
import type { HdFoeAi, HdGift, HdKit, HdMod, HdPiece } from './types.ts'

/** By hero id. */
export const KITS: Record<string, HdKit> = {}

/** Hooks that stay with a hero's body whatever pieces it holds, by hero id. */
export const SHELLS: Record<string, HdMod> = {}

/** Every ability slot of every kit, and every trace and eidolon, by id. */
export const PIECES: Record<string, HdPiece> = {}
export const GIFTS: Record<string, HdGift> = {}

/** Hooks of the spare gifts, by gift id. */
export const SPARE_MODS: Record<string, HdMod> = {}

/** Brains of the bosses and of the big piggy bank, by foe id. */
export const FOE_AI: Record<string, HdFoeAi> = {}
