// The heroes who have a scene of their own in the blast's film: its beats and their sounds. Seconds are those of the script, which the
// film plays slower.
import { type Beat, type BeatPainters, scene } from '../film/beats.ts'

export interface BlastCut {
  readonly beats: readonly Beat[]
  /** Where the scene begins for a hero who is drawn again. */
  readonly brief: string
  /** The light on the hero's back in the closing pose. */
  readonly rim: string
}

/** By hero. The player's own is `dyfyn` as a woman and `dytron` as a man. */
export const CUTS: Readonly<Record<string, BlastCut>> = {
  pugrigre: {
    rim: '#9affb0',
    brief: 'steal',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.7 glint',
      toad: '1: 0.1 step, 0.3 step, 0.55 splash',
      steal: '0.8: 0.05 whoosh, 0.5 glint',
      catch: '1.2: 0.1 chest, 0.5 splash, 0.8 deny',
      pose: '1.4: 0.15 star4',
    }),
  },
  zibek: {
    rim: '#8ad0ff',
    brief: 'gators',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
      rise: '1.3: 0.1 splash, 0.55 buff',
      cage: '1: 0.1 splash, 0.45 heal',
      gators: '1: 0.2 hit, 0.45 hit, 0.7 break',
      drag: '1.1: 0.15 step, 0.6 step',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  grorax: {
    rim: '#ff5a4a',
    brief: 'blast',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
      name: '1: 0.05 swing, 0.5 glint',
      circles: '1: 0.05 tech, 0.5 buff',
      blast: '0.9: 0 rumble, 0.05 break',
      fall: '0.8: 0.3 step',
      carry: '1.2: 0.2 step, 0.7 step',
      pose: '1.3: 0.15 star5',
    }),
  },
  rageplo: {
    rim: '#ffd870',
    brief: 'pelt',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 shield',
      charge: '1: 0.1 step, 0.35 step, 0.65 swing',
      miss: '1.1: 0.1 swing, 0.45 swing, 0.8 swing',
      pelt: '1: 0.15 hit, 0.35 hit, 0.55 hit, 0.75 crit',
      wall: '1.1: 0.1 shield, 0.6 break',
      pose: '1.4: 0.15 star5',
    }),
  },
  fogor: {
    rim: '#ffb070',
    brief: 'cover',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 chest',
      treat: '1.1: 0.22 chest, 0.3 break_obj, 0.5 step, 0.7 ticket',
      cover: '1: 0.1 whoosh, 0.32 glint, 0.45 break_obj',
      pose: '1.4: 0.15 star4',
    }),
  },
  peretrain: {
    rim: '#b48cff',
    brief: 'jealous',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 hit',
      scratch: '1.1: 0.12 whoosh, 0.3 hit, 0.5 buff, 0.76 crit, 0.86 break',
      jealous: '1: 0.1 heal, 0.55 deny',
      pose: '1.4: 0.15 star4',
    }),
  },
  kaiskyn: {
    rim: '#a8d8ff',
    brief: 'spin',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
      bored: '1.1: 0.02 rumble, 0.08 break, 0.55 text, 0.78 deny',
      spin: '1.1: 0.1 swing, 0.3 swing, 0.5 buff, 0.58 break_obj',
      pose: '1.4: 0.15 star4',
    }),
  },
  brokefas: {
    rim: '#8ac8ff',
    brief: 'finale',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 strum',
      gig: '1.1: 0.1 strum, 0.4 strum, 0.7 strum',
      finale: '1.1: 0.05 tech, 0.4 rumble, 0.44 break, 0.8 strum',
      pose: '1.4: 0.15 star4',
    }),
  },
  vaiho: {
    rim: '#8affb8',
    brief: 'shot',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 heal',
      rival: '1.1: 0.1 buff, 0.6 deny, 0.5 step, 0.82 glint',
      shot: '1: 0.15 hit, 0.32 whoosh, 0.5 heal, 0.62 cancel',
      pose: '1.4: 0.15 star4',
    }),
  },
  queblik: {
    rim: '#6ae0c8',
    brief: 'swap',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 chest',
      deal: '1.1: 0.15 step, 0.52 ticket, 0.7 glint, 0.78 deny',
      swap: '1.1: 0.05 whoosh, 0.2 glint, 0.45 cancel, 0.6 chest',
      pose: '1.4: 0.15 star4',
    }),
  },
  hook: {
    rim: '#ffb040',
    brief: 'recruit',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 swing',
      titles: '1.1: 0.05 tech, 0.38 swing, 0.68 crit',
      recruit: '1.1: 0.15 whoosh, 0.35 glint, 0.42 whoosh, 0.6 glint, 0.72 deny',
      pose: '1.4: 0.15 star4',
    }),
  },
  drahubrem: {
    rim: '#8ad0ff',
    brief: 'weak',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 text',
      report: '1.2: 0.12 text, 0.28 text, 0.44 text, 0.6 text, 0.85 deny',
      weak: '1.1: 0.05 tech, 0.25 debuff, 0.5 step, 0.62 crit, 0.66 break',
      pose: '1.4: 0.15 star4',
    }),
  },
  quainyk: {
    rim: '#ff8a5a',
    brief: 'coffee',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
      blast: '1.1: 0.12 chest, 0.42 ult, 0.6 rumble, 0.62 break',
      coffee: '1.1: 0.08 splash, 0.52 deny, 0.72 text',
      purify: '1: 0.05 buff, 0.3 heal, 0.72 text',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  lablun: {
    rim: '#e8c040',
    brief: 'back',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
      gravity: '1.1: 0.08 tech, 0.3 debuff, 0.75 crit, 0.78 break',
      back: '1: 0.2 step, 0.36 hit',
      heal: '1.1: 0.1 heal, 0.5 buff, 0.64 text',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  gabesku: {
    rim: '#6ae0a8',
    brief: 'rageplo',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
      speech: '1.1: 0.1 confirm, 0.4 text, 0.6 cancel',
      rageplo: '1: 0.06 text, 0.36 deny',
      order: '1.2: 0.05 buff, 0.4 swing, 0.5 rumble, 0.52 break, 0.74 text',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  trikeshal: {
    rim: '#a8e0ff',
    brief: 'garden',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 shield',
      shield: '1.1: 0.08 shield, 0.35 hit, 0.55 hit, 0.6 text',
      garden: '1: 0.15 splash, 0.6 cancel',
      bloom: '1.1: 0.05 splash, 0.3 buff, 0.65 glint',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  bigroth: {
    rim: '#ff8ac0',
    brief: 'steal',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
      brave: '1.1: 0.1 step, 0.42 whoosh, 0.56 crit, 0.58 break',
      steal: '1: 0.05 whoosh, 0.28 glint, 0.4 debuff, 0.55 deny',
      family: '1.1: 0.1 step, 0.45 buff, 0.6 heal',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  bigar: {
    rim: '#a8e0ff',
    brief: 'name',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 swing',
      swords: '1.1: 0.1 whoosh, 0.4 swing, 0.5 swing, 0.7 crit, 0.72 break_obj',
      name: '1: 0.15 confirm, 0.55 deny',
      spar: '1.2: 0.1 hit, 0.25 hit, 0.4 hit, 0.55 hit, 0.62 cancel',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  zhiragan: {
    rim: '#b48cff',
    brief: 'candy',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
      heal: '1.2: 0.1 splash, 0.3 heal, 0.55 buff, 0.72 confirm',
      candy: '1: 0.2 glint, 0.52 deny, 0.58 text',
      board: '1.1: 0.1 step, 0.5 glint, 0.65 ticket',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  dyfyn: {
    rim: '#ffb070',
    brief: 'bat',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 break_obj',
      trash: '1.1: 0.05 door, 0.3 step, 0.56 chest, 0.72 glint',
      bat: '1: 0.2 swing, 0.3 crit, 0.88 glint',
      collar: '1.1: 0.1 door, 0.42 whoosh, 0.56 deny',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  dytron: {
    rim: '#b48cff',
    brief: 'splash',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
      smash: '1: 0.15 step, 0.46 swing, 0.5 hit',
      splash: '1.1: 0.05 buff, 0.3 splash, 0.5 splash, 0.7 text',
      sane: '1.1: 0.1 confirm, 0.56 text, 0.62 deny',
      pose: '1.4: 0.1 glint, 0.2 star5',
    }),
  },
  baifam: {
    rim: '#b4a8ff',
    brief: 'bar',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
      stable: '1.2: 0.08 door, 0.3 step, 0.48 chest, 0.62 heal, 0.8 buff',
      bar: '1.1: 0.12 step, 0.4 whoosh, 0.56 chest, 0.66 heal, 0.78 buff',
      pose: '1.4: 0.15 star4',
    }),
  },
  bloklovar: {
    rim: '#ff6a5a',
    brief: 'cabbage',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 hit',
      cabbage: '1.2: 0.22 hit, 0.4 hit, 0.58 crit, 0.6 break_obj, 0.8 buff',
      arm: '1.2: 0.1 step, 0.32 hit, 0.52 hit, 0.66 break, 0.8 deny',
      pose: '1.4: 0.15 star4',
    }),
  },
  quadyk: {
    rim: '#ffd070',
    brief: 'toad',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 swing',
      toad: '1.2: 0.1 step, 0.3 step, 0.44 swing, 0.5 crit, 0.6 splash, 0.8 confirm',
      tale: '1.2: 0.1 text, 0.35 swing, 0.5 glint, 0.78 deny',
      pose: '1.4: 0.15 star4',
    }),
  },
  greglair: {
    rim: '#7ac858',
    brief: 'luck',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 chest',
      table: '1.2: 0.12 select, 0.3 select, 0.48 select, 0.66 deny, 0.8 cancel',
      luck: '1.2: 0.12 select, 0.28 select, 0.44 select, 0.6 glint, 0.66 crit, 0.82 deny',
      pose: '1.4: 0.15 star4',
    }),
  },
  taiplo: {
    rim: '#8ae0d0',
    brief: 'debt',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
      debt: '1.2: 0.1 text, 0.3 select, 0.45 select, 0.62 crit, 0.7 debuff, 0.84 deny',
      boost: '1.2: 0.12 whoosh, 0.3 tech, 0.44 buff, 0.58 rumble, 0.62 break, 0.84 cancel',
      pose: '1.4: 0.15 star4',
    }),
  },
  vaglol: {
    rim: '#ffe070',
    brief: 'cart',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 whoosh',
      cart: '1.2: 0.08 whoosh, 0.3 step, 0.5 step, 0.66 hit, 0.7 crit, 0.84 heal',
      kite: '1.2: 0.12 whoosh, 0.36 glint, 0.55 swing, 0.58 crit, 0.72 hit, 0.86 confirm',
      pose: '1.4: 0.15 star4',
    }),
  },
  bethoth: {
    rim: '#f0e4c8',
    brief: 'trial',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 confirm',
      trial: '1.2: 0.12 text, 0.26 text, 0.38 text, 0.5 text, 0.66 crit, 0.82 deny',
      burden: '1.2: 0.1 whoosh, 0.3 glint, 0.44 debuff, 0.56 shield, 0.76 heal',
      pose: '1.4: 0.15 star4',
    }),
  },
  mitolar: {
    rim: '#b8a8ff',
    brief: 'hunt',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 debuff',
      hunt: '1.2: 0.12 step, 0.38 whoosh, 0.46 debuff, 0.6 hit, 0.8 deny',
      gears: '1.2: 0.18 swing, 0.3 crit, 0.34 break_obj, 0.56 heal, 0.7 heal, 0.84 cancel',
      pose: '1.4: 0.15 star4',
    }),
  },
  plagyl: {
    rim: '#ff9a5a',
    brief: 'stream',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 confirm',
      stream: '1.2: 0.1 text, 0.36 whoosh, 0.44 splash, 0.52 glint, 0.6 chest, 0.78 deny',
      knives: '1.2: 0.16 swing, 0.26 hit, 0.36 hit, 0.46 hit, 0.58 whoosh, 0.82 deny',
      pose: '1.4: 0.15 star4',
    }),
  },
  dashas: {
    rim: '#ffb0d8',
    brief: 'photo',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
      photo: '1.2: 0.12 select, 0.26 select, 0.4 select, 0.5 whoosh, 0.56 glint, 0.66 text, 0.8 deny',
      shogun: '1.3: 0.14 step, 0.3 swing, 0.38 shield, 0.46 buff, 0.58 step, 0.66 hit, 0.86 cancel',
      pose: '1.4: 0.15 star4',
    }),
  },
  veklaith: {
    rim: '#8ae8c8',
    brief: 'archive',
    beats: scene({
      card: '1.1: 0.1 select, 0.45 ticket, 0.75 whoosh',
      archive: '1.2: 0.12 door, 0.26 door, 0.4 door, 0.54 door, 0.62 break_obj, 0.84 deny',
      tide: '1.3: 0.1 tech, 0.26 splash, 0.44 splash, 0.56 rumble, 0.62 splash, 0.84 cancel',
      pose: '1.4: 0.15 star4',
    }),
  },
}

/** How the beats are painted, by hero. A beat that nobody paints shows the closing pose. */
export const PAINTERS: Record<string, BeatPainters> = {}

/** Who says what during a beat, by hero and beat. */
export const LINES: Record<string, Readonly<Record<string, readonly [speaker: string, text: string]>>> = {}

/** What a hero says at the end, by hero. Whoever has no entry says the line of their entrance. */
export const QUOTES: Record<string, string> = {}
