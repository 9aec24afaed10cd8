// The end credits of the squads' exchange: four people, a cat and a tadpole.
import { Score } from '../compose.ts'
import { parts, type Recording } from '../studio/desk.ts'
import { accordion, drums, piano, saws, string, wind } from '../studio/instruments.ts'
import { bell, chorus, drive, echo, highpass, lowpass } from '../studio/signal.ts'

/** The clip changes its picture every two bars of 2.44 s. */
const BAR = 2.44

export function ending(): Recording {
  const s = new Score('mivvelEd', { bpm: 240 / BAR })
  const p = parts(s, 'voice', 'second', 'ukulele', 'accordion', 'whistle', 'piano', 'tuba', 'strings', 'drums')
  const stroll = { kick: 'x.......x...x...', clap: '....x.......x...', shaker: 'x.xxx.xxx.xxx.xx' }
  const party = { kick: 'X...X...X...X...', snare: '....X.......X..o', tamb: '..x...x...x...x.', hat: 'x.x.x.x.x.x.x.x.' }
  const tune = 'g5/1 e5/.5 g5 c6/1 g5 | a5/.5 g5 f5/1 a5/2 | g5/1 e5/.5 g5 c6/1 e6 | d6/1 b5 g5/2'
  const verse = 'e4/.5 g4 c5/1 b4/.5 c5 g4/1 | a4/.5 c5 f4/1 a4/2 | g4/.5 b4 d5/1 c5/.5 b4 g4/1 | c5/1 e5 c5/1 _'
  const answer = 'e5/.5 e5 d5 c5 e5/1 c5 | f5/.5 e5 d5 c5 a4/2 | d5/.5 d5 e5 f5 d5/1 b4 | c5/3 _/1'
  const refrain = "g5'/1 e5/.5 g5 c6/1 g5 | a5/.5 a5 g5 f5 a5/2 | g5'/1 e5/.5 g5 c6/1 b5 | a5/1 f5 d5 g5"
  const refrainEnd = "g5'/1 e5/.5 g5 c6/1 g5 | a5/.5 a5 g5 f5 c6/2 | b5/1 a5/.5 g5 f5/1 b5 | c6/3 _/1"

  s.section('the cat walks', 'C | F | C | G7', (a) => {
    a.line(p.whistle, tune, { vel: 82 })
    a.comp(p.ukulele, 'x...x.x.x...x.x.', { vel: 78, voices: 4, range: ['g4', 'e5'], hold: 0.7 })
    a.bass(p.tuba, '1.......5.......', { vel: 84, bars: [2, 4] })
    a.drums(p.drums, { shaker: stroll.shaker }, { vel: 74, bars: [2, 4] })
  })
  s.section('porch, hall, sofa', 'C | F | G7 | C | Am | F | G7 | C', (a) => {
    a.line(p.voice, `${verse} | ${answer}`, { vel: 92 })
    a.comp(p.ukulele, 'x...x.x.x...x.x.', { vel: 78, voices: 4, range: ['g4', 'e5'], hold: 0.7 })
    a.bass(p.tuba, '1.......5.......', { vel: 86 })
    a.drums(p.drums, stroll, { vel: 76 })
    a.line(p.accordion, 'g4/4 | a4 | b4 | g4 | c5 | a4 | b4 | g4', { vel: 66, bars: [0, 8] })
  })
  s.section('slapped by a tail', 'F | C/E | Dm7 | G7', (a) => {
    a.line(p.voice, 'a5/.5 a5 g5 f5 a5/1 _ | g5/.5 g5 f5 e5 g5/1 _ | f5/.5 e5 d5 f5 a5/1 c6 | b5/2 g5/1 _', { vel: 96 })
    a.comp(p.accordion, '..x...x...x...x.', { vel: 78, voices: 3, range: ['a4', 'a5'], hold: 0.5 })
    a.comp(p.ukulele, 'x.x.x.x.x.x.x.x.', { vel: 80, voices: 4, range: ['g4', 'e5'], hold: 0.6 })
    a.bass(p.tuba, '1...5...1...5...', { vel: 88 })
    a.drums(p.drums, party, { vel: 80 })
  })
  s.section('bath', 'C | F | C/E | G | C | F | G7 | C', (a) => {
    a.line(p.voice, refrain, { vel: 100 })
    a.line(p.second, refrain.replaceAll('c6', 'g5').replaceAll("g5'", "e5'"), { vel: 84, bars: [0, 4], up: -12 })
    a.line(p.accordion, 'e5/2 c5 | f5/2 c5 | e5/2 g4 | d5/2 b4', { vel: 78 })
    // Under water only the low half of the band is heard.
    a.line(p.piano, '_/4 | _ | _ | _ | c4/1 e4 g4 e4 | f4/1 a4 c5 a4 | g4/1 b4 d5 f5 | e5/4', { vel: 76 })
    a.pad(p.strings, { vel: 74, voices: 3, range: ['g3', 'e5'], bars: [4, 8] })
    a.comp(p.ukulele, 'x.x.x.x.x.x.x.x.', { vel: 82, voices: 4, range: ['g4', 'e5'], hold: 0.6, bars: [0, 3] })
    a.bass(p.tuba, '1...5...1...5...', { vel: 90, bars: [0, 3] })
    a.bass(p.tuba, '1-------5-------', { vel: 84, bars: [3, 8] })
    a.drums(p.drums, party, { vel: 88, bars: [0, 3] })
    a.drums(p.drums, { deep: 'x.......x.......' }, { vel: 76, bars: [3, 6] })
    a.drums(p.drums, { snare: 'o.o.x.x.o.o.x.x.x.x.x.x.xxxxXXXX' }, { vel: 84, bars: [6, 8] })
  })
  s.section('single file', 'Am | Em | F | G7', (a) => {
    a.line(p.whistle, 'e5/.5 a5 c6/1 b5/.5 a5 e5/1 | g5/.5 b5 e5/1 g5/2 | a5/.5 c6 f5/1 a5/.5 c6 e6/1 | d6/1 b5 g5 f5', {
      vel: 86,
    })
    a.comp(p.ukulele, 'x...x.x.x...x.x.', { vel: 78, voices: 4, range: ['g4', 'e5'], hold: 0.7 })
    a.bass(p.tuba, '1...3...5...3...', { vel: 88 })
    a.drums(p.drums, stroll, { vel: 80 })
    a.drums(p.drums, { snare: '........xxxxXXXX' }, { vel: 84, bars: [3, 4] })
  })
  s.section('all four', 'C | F | C/E | Dm7 G | C | F | G7 | C', (a) => {
    a.line(p.voice, `${refrain} | ${refrainEnd}`, { vel: 102 })
    a.line(
      p.second,
      'e5/1 c5/.5 e5 g5/1 e5 | f5/.5 f5 e5 c5 f5/2 | e5/1 c5/.5 e5 g5/1 g5 | f5/1 d5 b4 d5 | e5/1 c5/.5 e5 g5/1 e5 | f5/.5 f5 e5 c5 a5/2 | g5/1 f5/.5 d5 d5/1 g5 | e5/3 _/1',
      { vel: 88 },
    )
    a.line(p.whistle, 'g6/4 | a6 | g6 | f6/2 d6 | e6/4 | f6 | d6/2 f6 | e6/4', { vel: 74 })
    a.comp(p.accordion, '..x...x...x...x.', { vel: 82, voices: 3, range: ['a4', 'a5'], hold: 0.5 })
    a.comp(p.ukulele, 'x.x.x.x.x.x.x.x.', { vel: 84, voices: 4, range: ['g4', 'e5'], hold: 0.6 })
    a.bass(p.tuba, '1...5...1...5.8.', { vel: 92 })
    a.drums(p.drums, { ...party, crash: 'x...............................' }, { vel: 92 })
  })
  s.section('the frog', 'C', (a) => {
    a.line(p.accordion, "c6'/.5 g5 e5 c5 c5'/1 _", { vel: 92 })
    a.line(p.voice, "_/2 c6'/1 _", { vel: 100 })
    a.comp(p.ukulele, 'X-------X-------', { vel: 90, voices: 4, range: ['g4', 'e5'], hold: 1 })
    a.bass(p.tuba, '1.......1.......', { vel: 96 })
    a.drums(p.drums, { kick: 'X.......X.......', crash: '........x.......' }, { vel: 94 })
  })
  return {
    score: s,
    beat0: 0.02,
    seconds: 90.14,
    loudness: -17.5,
    hall: 1.2,
    words: {
      voice: 'da du mi la va zi bu ra ne na mo lu vi da ro la du mi na va lo ri da bu na',
      second: 'la la na na lo la na na la lu la na la',
    },
    band: {
      voice: {
        play: { singer: { size: 1.15, breath: 0.25, bright: 0.45, vibrato: 18 } },
        mix: 0,
        room: 0.2,
        effects: [highpass(180), chorus(0.3, 0.7), echo(0.305, 0.1, 0.25)],
      },
      second: {
        play: { singer: { size: 1.02, breath: 0.3, bright: 0.5, vibrato: 20 } },
        mix: -6,
        pan: -0.3,
        room: 0.3,
        effects: [highpass(150), chorus(0.5, 0.6)],
      },
      ukulele: {
        play: string({ bright: 0.55, ring: 0.9, mute: 0.1 }),
        mix: -5,
        pan: 0.25,
        room: 0.12,
        effects: [highpass(180), bell(700, 2)],
      },
      accordion: { play: accordion, mix: -8, pan: -0.25, room: 0.2, effects: [highpass(180)] },
      whistle: {
        play: wind({ harmonics: [1, 0.04], breath: 0.09, attack: 0.04, vibrato: 20, scoop: 60 }),
        mix: -5,
        pan: 0.1,
        room: 0.35,
      },
      piano: { play: piano, mix: -7, room: 0.4, effects: [lowpass(900), lowpass(900)] },
      tuba: {
        play: saws({ voices: 2, detune: 5, attack: 0.025, cut: 3, open: 3, held: 0.7, release: 0.1, wide: 0 }),
        mix: -5,
        room: 0.1,
        effects: [lowpass(900), drive(1.2)],
      },
      strings: {
        play: saws({ voices: 6, detune: 20, attack: 0.2, cut: 3, release: 0.5 }),
        mix: -9,
        room: 0.5,
        effects: [lowpass(800)],
      },
      drums: { play: drums, mix: -3, room: 0.12 },
    },
  }
}
