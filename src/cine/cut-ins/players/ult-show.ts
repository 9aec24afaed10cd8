// The film of an ultimate: the hero's bust, its own act, and then the hit on the foes or the blessing of the allies.
import type { Context } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { eOut } from '../../../art/numbers.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { C } from '../../../art/stage.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { besidePad } from '../../../shell/touch/overlay.ts'
import type { UI } from '../../../shell/ui.ts'
import { hitBeat, teamBeat } from '../beats/endings.ts'
import { cutIn } from '../beats/intros.ts'
import { type CutInProps, type CutInUnit, outfitCutOf, ULT_SHOWS, type UltDef } from '../tables.ts'
import { another, changed, colourOf, dressedIn, rarityOf, type ShowOptions, wornBy } from './casting.ts'
import { CutIn, type CutInBeat, FADE, HIT, paintOn, rehearsalStage, teamCue } from './cut-in.ts'

const IN = 0.75
const TEAM = 0.9

function beatsOf(def: UltDef, P: CutInProps): CutInBeat[] {
  const intro: CutInBeat = {
    id: 'in',
    d: IN,
    sfx: [
      [0, 'ult'],
      [0.32, 'glint'],
    ],
    paint: (S) => cutIn(S, P, def),
  }
  const act: CutInBeat = { id: 'act', d: def.d, sfx: def.sfx, paint: (S) => def.act(S, P) }
  const ending: CutInBeat = P.foes.length
    ? {
        id: 'hit',
        d: HIT,
        sfx: [
          [0.08, 'crit'],
          [0.22, 'hit'],
        ],
        paint: (S) => hitBeat(S, P, def),
      }
    : { id: 'team', d: TEAM, sfx: [teamCue(def.team === 'guard' ? 'shield' : def.team)], paint: (S) => teamBeat(S, P, def) }
  return [intro, act, ending]
}

type UltOptions = ShowOptions & { readonly name?: string }

/** Which film the hero shows in what it wears, and what its act is told. */
function castOf({ game }: UI, u: CutInUnit, options: UltOptions): { outfit: string | null; def: UltDef; P: CutInProps } {
  const { foes = [], allies = [u], bg } = options
  const forced = 'outfit' in options
  const outfit = forced ? (options.outfit ?? null) : wornBy(u, game)
  const look = forced ? dressedIn(u, outfit, game) : lookOf(u.charId, game)
  return {
    outfit,
    def: outfitCutOf(outfit, 'ult') ?? ULT_SHOWS[u.charId] ?? ULT_SHOWS.grobrax,
    P: {
      u,
      id: u.charId,
      elem: u.elem,
      col: colourOf(u),
      rar: rarityOf(u),
      name: options.name || (CHARS[u.charId]?.ult.name ?? ''),
      look,
      foes,
      allies: allies.map((ally) => (ally === u ? changed({ u, look }) : another(ally, game))),
      bg: bg || 'station',
    },
  }
}

/** Paints what only this hero's film shows (a summoned giant, closed eyes) ahead of it, a moment of the film at a time. */
export function ultChores(ui: UI, u: CutInUnit, bg: string): (() => void)[] {
  const { def, P } = castOf(ui, u, { allies: [], bg })
  const [intro, act, ending] = beatsOf(def, P)
  const g = rehearsalStage()
  g._wide = ui.wide()
  const chore =
    ({ paint, d }: CutInBeat, t: number) =>
    (): void =>
      paintOn(g, P.col, paint, { T: IN + t, t, d, i: 1 }, ui.game)
  return [chore(intro, 0), chore(intro, 0.3), ...[0, 0.35, 0.7, def.d].map((t) => chore(act, t)), chore(ending, 0)]
}

export class UltShow extends CutIn {
  readonly u: CutInUnit
  readonly outfit: string | null
  readonly def: UltDef
  readonly P: CutInProps
  readonly beats: readonly CutInBeat[]

  constructor(ui: UI, u: CutInUnit, options: UltOptions = {}) {
    super(ui, FADE)
    const { outfit, def, P } = castOf(ui, u, options)
    this.u = u
    this.outfit = outfit
    this.def = def
    this.P = P
    this.beats = beatsOf(this.def, this.P)
    this.rehearse(options.chores)
  }

  protected accents(): readonly string[] {
    return [this.P.col]
  }

  protected drawTexts(c: Context): void {
    const { ui, P, def, t } = this
    if (this.beat.id !== 'in') {
      this.drawTitle(P.name)
      if (this.beat.id === 'act' && def.line) this.drawCaption(c, this.u.name, C.gold, def.line, t - 0.1)
      return
    }
    const k = eOut((t - 0.1) / 0.3)
    const aside = 180 * (1 - k)
    const [x, align] = def.side === 'l' ? [ui.right - 28 + aside, 'right' as const] : [besidePad(ui, 28) - aside, 'left' as const]
    c.globalAlpha *= k
    ui.text('АБСОЛЮТНАЯ ТЕХНИКА', x, 426, { size: 10, bold: true, align, col: light(P.col, 0.3) })
    ui.text(P.name, x, 440, { size: 20, bold: true, serif: true, align, col: C.gold })
    this.drawBilling(this.u.name, P.rar)
  }
}
