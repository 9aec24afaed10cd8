// How heroes join the game: in packs. A pack is one folder, and each of its heroes has a room in it, where all stands that is the
// hero's own. `crew` is the first one, with the player's hero.
//
//   crew/pack.ts                  the pack's record, handed to `addPack`: every list of characters has its order
//   crew/rules.ts                 names each hero's rules.ts: the order of follow-up attacks
//   crew/index.ts                 names each hero's index.ts: the order in which battles draw what is theirs
//
// A room names its own files, and their English (`row.en.ts`) with them. Its `rules.ts` begins with those that need no page:
//
//   crew/hook/row.ts              her row, traces and eidolons, what she grows with and her relics
//   crew/hook/rules.ts            her numbers, fields, moments and effects           battle/kit.ts tells how
//   crew/hook/texts.ts            what her abilities do, as the skill cards tell it   screens/roster/skills/model/entries.ts
//   crew/hook/dossier.ts          her stories and her voice                           screens/roster/dossiers/info.ts
//
// Its `index.ts` names what is seen. Every file puts its own row into the game's table, and no player knows of packs.
//
//   crew/hook/overlay.ts          what battles show of her        battle/screen/on-screen.ts
//   crew/hook/ultimate.ts         handed on by its `addFilms`     cine/cut-ins/index.ts       look: strip/ult.hook
//   crew/hook/skill.ts            the same                        cine/cut-ins/index.ts       look: strip/skill.hook
//   crew/dashas/follow-up.ts      `addFollowUps({ … })`           cine/cut-ins/follow-ups     look: follow-ups/*
//   crew/hook/entrance.ts         `addEntrance('hook', …)`        draws/intros/kit.ts         look: entrance/hook
//   crew/hook/picture.ts          `addScene('hook', …)`           cine/pictures/kit.ts        look: pictures
//   crew/hook/blast.ts            her scene in a banner's film,   draws/film/beats.ts         look: blast-hero/hook
//     spotlight.ts, signal.ts,    where she has one; elsewhere
//     night.ts, convene.ts        she has the usual entrance
//   crew/rotodram/backdrop.ts     `addEventStage('rotodram', …)`  draws/pages/event-stage.ts; the lab's: draws/lab/backdrop.ts
//   crew/scenes/                  combo attacks: `addFusionFilm('f_guard', …)`; the sets and props that several of them share,
//                                 and that other packs may import                             look: strip/fusion.f_guard
//   fives/cone-art.ts             the pictures of the pack's cones
//
// `scene-kit.ts` has `addEntrance`, and `intro5`, which makes a five-star's entrance of its set. A later row replaces an earlier
// one of the same id, a hidden hero's rows stay out of lists by themselves, and lines are translated as they are drawn.
//
// Cones and banners are rows of the game's own tables. A banner is offered once its star has joined.
import { offerHeroes } from '../core/content/banners.ts'
import { FUSIONS, type FusionDef } from '../core/content/fusions.ts'
import { CHARS, type CharDef } from '../core/content/heroes.ts'
import { MAIL, type MailDef } from '../core/content/mail.ts'
import { SPEAKERS, type SpeakerDef } from '../core/content/speakers.ts'
import { TRACES, type TraceDef } from '../core/content/traces.ts'
import { labPut } from '../core/lab.ts'

export interface PackDef<Id extends string> {
  /** The heroes, in the order of every character list. */
  KITS: Record<Id, CharDef>
  TRACES: Record<NoInfer<Id>, TraceDef>
  FUSIONS?: Record<string, FusionDef>
  SPEAKERS?: Record<string, SpeakerDef>
  /** The letter that announces the pack. */
  MAIL?: MailDef
}

function addRows<T>(table: Record<string, T>, rows: Record<string, T> = {}): void {
  for (const [id, row] of Object.entries(rows)) {
    if (Object.hasOwn(table, id)) throw new Error(`${id} exists already`)
    labPut(table, id, row)
  }
}

/** Adds a pack's rows to the game's tables. Those of the hidden heroes stay out of lists. */
export function addPack<Id extends string>(pack: PackDef<Id>): PackDef<Id> & { IDS: string[] } {
  addRows(CHARS, pack.KITS)
  addRows(TRACES, pack.TRACES)
  addRows(FUSIONS, pack.FUSIONS)
  addRows(SPEAKERS, pack.SPEAKERS)
  if (pack.MAIL) MAIL.push(pack.MAIL)
  offerHeroes()
  return { ...pack, IDS: Object.keys(pack.KITS) }
}
