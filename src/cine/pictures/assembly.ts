// How far a picture has come, and the assembly in which newly won eidolons fly into it.
import { clamp } from '../../core/math.ts'
import type { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import { eidNew, seeEid } from '../../world/roster/heroes.ts'
import { has } from './table.ts'

export const PIECES = 6

/** With so many eidolons the picture gains its colour, its decor and its life. */
export const STAGE = { color: 1, decor: 3, life: 6 } as const

type Gift = keyof typeof STAGE
type StepKind = 'fly' | 'snap' | Gift

const STEPS = {
  fly: { d: 0.55, sound: 'swing' },
  snap: { d: 0.32, sound: 'glint' },
  color: { d: 1.05, sound: 'anchor' },
  decor: { d: 0.85, sound: 'buff' },
  life: { d: 1.4, sound: 'star5' },
} as const

/** Seconds before the first step and after the last. */
const LEAD = 0.35
const TAIL = 0.25

export interface AssemblyStep {
  readonly kind: StepKind
  /** The eidolon, from 1. */
  readonly n: number
  readonly at: number
  readonly d: number
}

const giftOf = (eidolon: number): Gift | undefined => (Object.keys(STAGE) as Gift[]).find((gift) => STAGE[gift] === eidolon)

export class Assembly {
  readonly from: number
  readonly to: number
  readonly steps: AssemblyStep[] = []
  readonly total: number = 0
  t = -LEAD
  /** The next step whose sound is due. */
  cue = 0
  done = false

  constructor(from: number, to: number) {
    this.from = clamp(from, 0, PIECES)
    this.to = clamp(to, 0, PIECES)
    for (let n = this.from + 1; n <= this.to; n++) {
      for (const kind of ['fly', 'snap', giftOf(n)] as const) {
        if (!kind) continue
        this.steps.push({ kind, n, at: this.total, d: STEPS[kind].d })
        this.total += STEPS[kind].d
      }
    }
  }

  tick(dt: number, ui?: Pick<UI, 'sfx'>): void {
    this.t += dt
    for (; this.steps[this.cue]?.at <= this.t; this.cue++) ui?.sfx(STEPS[this.steps[this.cue].kind].sound)
    if (this.t >= this.total + TAIL) this.done = true
  }

  find(kind: StepKind, n?: number): AssemblyStep | undefined {
    return this.steps.find((step) => step.kind === kind && (n === undefined || step.n === n))
  }

  /** How far a gift has unfolded, from 0 to 1. */
  kOf(kind: Gift, stage: number = STAGE[kind]): number {
    if (this.from >= stage) return 1
    const step = this.to >= stage && this.find(kind)
    return step ? clamp((this.t - step.at) / step.d, 0, 1) : 0
  }

  /** The pieces in their places. */
  shown(): number {
    return this.from + this.steps.filter((step) => step.kind === 'snap' && step.at <= this.t).length
  }

  /** The eidolon that is in a step of this kind now, and how far through it. */
  current(kind: StepKind): { n: number; p: number } | null {
    const step = this.steps.find((one) => one.kind === kind && one.at <= this.t && this.t < one.at + one.d)
    return step ? { n: step.n, p: (this.t - step.at) / step.d } : null
  }
}

export interface EidolonView {
  readonly shown: number
  // Each from 0, before the picture has it, to 1.
  readonly colorK: number
  readonly decorK: number
  readonly lifeK: number
}

/** What a picture shows with so many eidolons, or at this moment of an assembly. */
export function view(eid = 0, asm?: Assembly | null): EidolonView {
  const shown = asm ? asm.shown() : clamp(eid, 0, PIECES)
  const unfolded = (gift: Gift): number => (asm ? asm.kOf(gift) : Number(shown >= STAGE[gift]))
  return { shown, colorK: unfolded('color'), decorK: unfolded('decor'), lifeK: unfolded('life') }
}

export function stageName(shown: number): string {
  if (shown >= STAGE.life) return 'Сцена живёт'
  if (shown >= STAGE.decor) return 'Декор ожил'
  return shown >= STAGE.color ? 'Цвет' : 'Чёрно-белая'
}

const GIFTS = { color: 'вернёт картине цвет', decor: 'оживит декор картины', life: 'оживит героя и всю сцену' }

/** What the eidolon of a slot, from 0, does for the picture. */
export function stageGift(slot: number): string {
  const gift = giftOf(slot + 1)
  return gift ? GIFTS[gift] : 'добавит фрагмент картины'
}

/** A screen that shows a picture. */
export interface AssemblyHost {
  asm: Assembly | null
  /** The hero whose assembly it is. */
  asmK: string | null
}

/** Ends the assembly; its eidolons count as seen. */
export function skipAsm(s: AssemblyHost, game: Game): void {
  if (s.asmK) seeEid(game, s.asmK)
  s.asm = null
  s.asmK = null
}

/** For every drawing of a hero's picture: begins its assembly when there are eidolons that the player hasn't seen. */
export function syncAsm(s: AssemblyHost, game: Game, key: string): void {
  if (s.asm && s.asmK === key) return
  if (s.asm) skipAsm(s, game)
  const unseen = eidNew(game, key)
  if (unseen <= 0 || !has(key)) return
  const { eid } = game.state.roster[key]
  s.asm = new Assembly(eid - unseen, eid)
  s.asmK = key
}

export function tickAsm(s: AssemblyHost, dt: number, ui: UI, game: Game): void {
  s.asm?.tick(dt, ui)
  if (s.asm?.done) skipAsm(s, game)
}
