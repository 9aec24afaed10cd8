// The guests of the convention who have a turn of their own in the spotlight's film: its beats and their sounds.
import { type Beat, type BeatPainters, scene } from '../film/beats.ts'

/** A bar of the film's song, and a quarter of it. */
export const BAR = 240 / 130
export const BEAT = BAR / 4
// Bars of the three heroines' themes; Klidryfax's is two of hers.
const MK = 240 / 86
const AM = 240 / 95
const TL = (2 * 240) / 164

export interface SpotCut {
  readonly beats: readonly Beat[]
  /** Where the turn begins for a hero who is drawn again. */
  readonly brief: string
  /** The beat in which the jury shows its card. */
  readonly jury?: string
}

/** By hero. */
export const CUTS: Readonly<Record<string, SpotCut>> = {
  blipefor: {
    brief: 'pose',
    beats: scene({
      bus: `${MK}: 0.05 rumble, 0.55 step, 1.6 debuff`,
      snap: `${MK}: 0.02 snap, 0.1 ult, 1.5 tech`,
      vault: `${MK}: 0.4 whoosh, 1.05 glint, 1.9 warp`,
      pose: `${MK}: 0.02 lever, 1.0 select, ${0.75 * MK} glint, ${0.8 * MK} star5`,
    }),
  },
  shozhim: {
    brief: 'burst',
    beats: scene({
      call: `${AM}: 0.05 msg_in, 0.45 msg_in, 1.0 text`,
      moths: `${AM}: 0.1 sparkle, 0.9 sparkle, ${0.75 * AM} shield`,
      burst: `${AM}: 0.02 break, 0.08 ult, ${0.5 * AM} star5`,
      blush: `${AM}: 0.05 clap, 0.3 cheer, ${0.75 * AM} glint`,
    }),
  },
  klidryfax: {
    brief: 'salute',
    beats: scene({
      lawn: `${TL}: 0.1 scan, 1.2 text, 1.32 text, 1.44 text`,
      knob: `${TL}: 0.3 deny, 0.9 deny, 1.4 swing, ${0.72 * TL} door, ${0.82 * TL} glint`,
      standee: `${TL}: 0.55 hit, 1.0 tech, 2.1 step, 2.4 step`,
      salute: `${TL}: 0.1 lever, 0.6 select, 1.4 buff, ${0.75 * TL} star5`,
    }),
  },
  pugrigre: {
    brief: 'pose',
    jury: 'stage',
    beats: scene({
      gate: `${BAR}: 0.1 step, 0.5 deny, 1.0 debuff`,
      steal: `${BAR}: 0.05 tech, 0.3 glint`,
      stage: `${BAR}: 0.05 lever, 0.3 cheer, 1.0 swing, 1.3 select`,
      pose: `${BAR}: 0.6 steam, 1.4 star4`,
    }),
  },
  lablun: {
    brief: 'gravity',
    jury: 'pose',
    beats: scene({
      alley: `${BAR}: 0.1 step, 0.45 text, 0.75 text, 1.05 text, 1.35 text`,
      flip: `${BAR}: 0.05 swing, 0.3 select, 0.53 select, 0.76 select, 0.99 select, 1.22 select, 1.5 glint`,
      gravity: `${BAR}: 0.08 step, 0.3 break_obj, 0.42 tech, 0.48 debuff, 1.2 buff, 1.62 step`,
      pose: `${BAR}: 0.05 lever, 0.35 cheer, 0.9 shutter, 1.4 star5`,
    }),
  },
  quainyk: {
    brief: 'sip',
    jury: 'pose',
    beats: scene({
      stand: `${BAR}: 0.1 step, 0.4 step, 0.75 chest, 1.1 steam`,
      sip: `${BAR}: 0.1 steam, 0.8 deny, 1.0 text, 1.12 text, 1.24 text`,
      lamp: `${BAR}: 0.05 tech, 0.22 break, 0.5 chest, 0.7 whoosh, 0.95 swing, 1.1 hit, 1.45 lever, 1.6 buff`,
      pose: `${BAR}: 0.05 lever, 0.3 steam, 0.5 cheer, 0.9 shutter, 1.4 star5`,
    }),
  },
  gabesku: {
    brief: 'parade',
    jury: 'pose',
    beats: scene({
      mirror: `${BAR}: 0.05 lever, 0.15 select, 0.25 select, 0.35 select, 0.7 text`,
      door: `${BAR}: 0.1 step, 0.45 step, 0.8 step, 1.15 step, 1.5 door`,
      parade: `${BAR}: 0.05 whoosh, 0.3 cheer, 0.6 step, 0.9 step, 1.2 buff, 1.5 clap`,
      pose: `${BAR}: 0.05 lever, 0.3 whoosh, 0.5 cheer, 0.9 shutter, 1.4 star5`,
    }),
  },
  trikeshal: {
    brief: 'wall',
    jury: 'pose',
    beats: scene({
      patrol: `${BAR}: 0.1 step, 0.35 text, 0.6 text, 0.85 text, 1.3 deny`,
      kids: `${BAR}: 0.1 cheer, 0.4 step, 0.7 step, 1.0 select, 1.3 clap`,
      wall: `${BAR}: 0.05 rumble, 0.4 shield, 0.5 break, 0.9 hit, 1.4 buff`,
      pose: `${BAR}: 0.05 lever, 0.4 heal, 0.6 cheer, 0.9 shutter, 1.4 star5`,
    }),
  },
  bigroth: {
    brief: 'tree',
    jury: 'pose',
    beats: scene({
      shy: `${BAR}: 0.1 step, 0.3 step, 0.8 select, 1.25 cheer, 1.35 deny`,
      coat: `${BAR}: 0.1 select, 0.5 text, 1.0 whoosh, 1.3 chest, 1.45 tech`,
      tree: `${BAR}: 0.05 lever, 0.4 steam, 0.9 swing, 1.1 heal, 1.4 clap`,
      pose: `${BAR}: 0.05 lever, 0.35 shutter, 0.6 deny, 0.9 shutter, 1.4 star5`,
    }),
  },
  bigar: {
    brief: 'duel',
    jury: 'pose',
    beats: scene({
      vendor: `${BAR}: 0.1 step, 0.45 glint, 0.9 swing, 1.1 swing, 1.35 chest`,
      sheath: `${BAR}: 0.1 select, 0.45 select, 0.8 select, 1.15 chest, 1.4 deny`,
      duel: `${BAR}: 0.05 lever, 0.3 swing, 0.6 whoosh, 0.72 crit, 0.9 swing, 1.3 cheer`,
      pose: `${BAR}: 0.05 lever, 0.3 swing, 0.6 cheer, 0.9 shutter, 1.4 star5`,
    }),
  },
  zhiragan: {
    brief: 'candy',
    jury: 'pose',
    beats: scene({
      booth: `${BAR}: 0.1 step, 0.5 text, 0.9 whoosh, 1.2 heal, 1.45 sparkle`,
      candy: `${BAR}: 0.1 select, 0.6 scan, 0.75 deny, 1.05 whoosh, 1.3 chest`,
      height: `${BAR}: 0.15 step, 0.45 step, 0.75 step, 1.15 heal, 1.5 shutter`,
      pose: `${BAR}: 0.05 lever, 0.3 heal, 0.6 cheer, 0.9 shutter, 1.4 star5`,
    }),
  },
  dashas: {
    brief: 'hidreskan',
    jury: 'pose',
    beats: scene({
      selfie: `${BAR}: 0.1 step, 0.45 shutter, 0.9 shutter, 1.35 shutter`,
      hidreskan: `${BAR / 2}: 0.05 sparkle, 0.4 cheer`,
      pose: `${BAR / 2}: 0.05 tech, 0.45 star4`,
    }),
  },
  veklaith: {
    brief: 'selfie',
    jury: 'pose',
    beats: scene({
      desk: `${BAR}: 0.1 step, 0.45 text, 0.75 text, 1.1 select, 1.4 ticket`,
      selfie: `${BAR / 2}: 0.05 whoosh, 0.3 shutter, 0.55 deny`,
      pose: `${BAR / 2}: 0.05 swing, 0.45 star4`,
    }),
  },
  fogor: {
    brief: 'gift',
    jury: 'pose',
    beats: scene({
      shop: `${BAR}: 0.1 select, 0.4 chest, 0.7 chest, 1.0 chest, 1.3 confirm`,
      gift: `${BAR / 2}: 0.05 whoosh, 0.3 sparkle, 0.6 cheer`,
      pose: `${BAR / 2}: 0.05 glint, 0.45 star4`,
    }),
  },
  peretrain: {
    brief: 'found',
    jury: 'pose',
    beats: scene({
      search: `${BAR}: 0.1 step, 0.5 scan, 0.9 step, 1.3 glint`,
      found: `${BAR / 2}: 0.05 step, 0.25 heal, 0.6 cheer`,
      pose: `${BAR / 2}: 0.05 tech, 0.45 star4`,
    }),
  },
  kaiskyn: {
    brief: 'spin',
    jury: 'pose',
    beats: scene({
      dolls: `${BAR}: 0.1 step, 0.5 scan, 1.0 text, 1.3 deny`,
      spin: `${BAR / 2}: 0.05 swing, 0.3 swing, 0.55 break_obj`,
      pose: `${BAR / 2}: 0.05 whoosh, 0.3 break, 0.5 star4`,
    }),
  },
  brokefas: {
    brief: 'brother',
    jury: 'pose',
    beats: scene({
      gig: `${BAR}: 0.05 strum, 0.5 strum, 0.95 strum, 1.2 cheer`,
      brother: `${BAR / 2}: 0.05 strum, 0.4 text, 0.7 cheer`,
      pose: `${BAR / 2}: 0.05 tech, 0.2 strum, 0.5 star4`,
    }),
  },
  vaiho: {
    brief: 'shot',
    jury: 'pose',
    beats: scene({
      teddy: `${BAR}: 0.1 step, 0.45 select, 0.7 select, 0.95 select, 1.3 heal`,
      shot: `${BAR / 2}: 0.05 step, 0.2 step, 0.35 step, 0.55 deny`,
      pose: `${BAR / 2}: 0.05 heal, 0.45 star4`,
    }),
  },
  queblik: {
    brief: 'chase',
    jury: 'pose',
    beats: scene({
      deal: `${BAR}: 0.1 whoosh, 0.4 glint, 0.8 chest, 1.2 ticket`,
      chase: `${BAR / 2}: 0.05 deny, 0.15 step, 0.3 step, 0.45 step, 0.6 step`,
      pose: `${BAR / 2}: 0.05 glint, 0.45 star4`,
    }),
  },
  hook: {
    brief: 'hide',
    jury: 'pose',
    beats: scene({
      march: `${BAR}: 0.1 step, 0.35 step, 0.6 step, 0.85 step, 1.2 cheer`,
      hide: `${BAR / 2}: 0.05 whoosh, 0.5 break_obj, 0.6 cheer`,
      pose: `${BAR / 2}: 0.05 ult, 0.45 star4`,
    }),
  },
  drahubrem: {
    brief: 'books',
    jury: 'pose',
    beats: scene({
      report: `${BAR}: 0.1 scan, 0.5 beep, 0.8 beep, 1.1 beep, 1.4 text`,
      books: `${BAR / 2}: 0.05 glint, 0.35 sparkle, 0.6 chest`,
      pose: `${BAR / 2}: 0.05 tech, 0.45 star4`,
    }),
  },
  baifam: {
    brief: 'family',
    jury: 'pose',
    beats: scene({
      tent: `${BAR}: 0.1 step, 0.5 swing, 0.8 swing, 1.2 door`,
      family: `${BAR / 2}: 0.05 step, 0.3 text, 0.6 deny`,
      pose: `${BAR / 2}: 0.05 heal, 0.45 star4`,
    }),
  },
  bloklovar: {
    brief: 'snack',
    jury: 'pose',
    beats: scene({
      arm: `${BAR}: 0.1 tech, 0.5 hit, 0.9 hit, 1.3 break`,
      snack: `${BAR / 2}: 0.05 select, 0.35 deny`,
      pose: `${BAR / 2}: 0.05 crit, 0.3 cheer, 0.5 star4`,
    }),
  },
  quadyk: {
    brief: 'tales',
    jury: 'pose',
    beats: scene({
      deeds: `${BAR}: 0.3 confirm, 0.75 confirm, 1.2 confirm, 1.4 buff`,
      tales: `${BAR / 2}: 0.05 text, 0.4 sparkle`,
      pose: `${BAR / 2}: 0.05 swing, 0.25 ult, 0.5 star4`,
    }),
  },
  mitolar: {
    brief: 'chain',
    jury: 'pose',
    beats: scene({
      book: `${BAR}: 0.1 step, 0.5 select, 0.9 text, 1.3 glint`,
      chain: `${BAR / 2}: 0.05 whoosh, 0.2 debuff, 0.4 deny`,
      pose: `${BAR / 2}: 0.05 tech, 0.3 crit, 0.5 star4`,
    }),
  },
  taiplo: {
    brief: 'tail',
    jury: 'pose',
    beats: scene({
      deal: `${BAR}: 0.2 text, 0.5 select, 0.8 select, 1.1 select, 1.4 confirm`,
      tail: `${BAR / 2}: 0.1 shutter, 0.35 shutter, 0.55 cheer`,
      pose: `${BAR / 2}: 0.05 buff, 0.3 sparkle, 0.5 star4`,
    }),
  },
  bethoth: {
    brief: 'sister',
    jury: 'pose',
    beats: scene({
      judge: `${BAR}: 0.3 text, 0.4 clap, 0.75 text, 0.85 clap, 1.2 text, 1.3 cheer`,
      sister: `${BAR / 2}: 0.05 step, 0.3 debuff, 0.55 text`,
      pose: `${BAR / 2}: 0.05 swing, 0.3 debuff, 0.5 star4`,
    }),
  },
  greglair: {
    brief: 'win',
    jury: 'pose',
    beats: scene({
      table: `${BAR}: 0.1 select, 0.3 select, 0.6 step, 0.9 step, 1.2 step`,
      win: `${BAR / 2}: 0.05 chest, 0.25 crit, 0.5 deny`,
      pose: `${BAR / 2}: 0.05 glint, 0.3 select, 0.5 star4`,
    }),
  },
  vaglol: {
    brief: 'traffic',
    jury: 'pose',
    beats: scene({
      kite: `${BAR}: 0.1 whoosh, 0.6 whoosh, 1.1 cheer`,
      traffic: `${BAR / 2}: 0.05 swing, 0.3 swing, 0.55 confirm`,
      pose: `${BAR / 2}: 0.05 whoosh, 0.3 buff, 0.5 star4`,
    }),
  },
  plagyl: {
    brief: 'stream',
    jury: 'pose',
    beats: scene({
      juggle: `${BAR}: 0.1 whoosh, 0.5 whoosh, 0.9 clap, 1.2 chest`,
      stream: `${BAR / 2}: 0.05 beep, 0.3 msg_in, 0.5 msg_in`,
      pose: `${BAR / 2}: 0.05 break, 0.25 sparkle, 0.5 star4`,
    }),
  },
}

/** Who speaks during a beat where it isn't the hero, by hero and beat. */
export const CUT_WHO: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  pugrigre: { gate: 'Хидрескан', stage: 'Блипефор' },
  lablun: { gravity: 'Хидрескан' },
  quainyk: { sip: 'Клидрифакс' },
  bigroth: { tree: 'Тресодрун' },
}

/** How the beats are painted, by hero. */
export const PAINTERS: Record<string, BeatPainters> = {}

/** What is said during a beat, by hero and beat. */
export const CUT_LINES: Record<string, Readonly<Record<string, string>>> = {}

/** What a hero says at the end, by hero. */
export const QUOTES: Record<string, string> = {}
