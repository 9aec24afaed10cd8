// The convention: its anthem, and a theme for each of its three heroines.
import { Score } from '../compose.ts'
import { parts, type Recording } from '../studio/desk.ts'
import { celesta, drums, electric, piano, saws, string, vibraphone, wind } from '../studio/instruments.ts'
import { amplifier, bell, chorus, drive, echo, highpass, lowpass } from '../studio/signal.ts'

/**
 * Each bar adds up to four beats, and a length holds until the next slash: b5/.5 a5 f#5 a5 b5/1 d6
 * is four halves and two wholes. These four bars take the first four chords of GREETING_CHORDS,
 * and the line below takes the other four.
 */
const GREETING = 'b5/.5 a5 f#5 a5 b5/1 d6 | c#6/1 a5/.5 e5 a5/2 | a5/.5 f#5 e5 f#5 a5/1 c#6 | b5/1 f#5/.5 a5 b5/2'
const GREETING_ON = 'b5/.5 a5 f#5 a5 b5/1 d6 | e6/1 c#6/.5 a5 e6/2 | f#6/1 e6/.5 d6 c#6/1 e6 | d6/3 _/1'
/**
 * Two chords between bars share one bar, half each. In the seventh, the tune's f#6 e6 d6 fills the
 * two beats of Bm7, and c#6 e6 the two of A. The section named everybody searches this text for
 * its ending, so the last bars cannot be rewritten here alone.
 */
const GREETING_CHORDS = 'G | A | F#m7 | Bm7 | G | A | Bm7 A | D'

/** 130 beats a minute. Seven bars turn in the lobby; the film begins with the fifth bar, its reveals with the ninth. */
export function dusaith(): Recording {
  const s = new Score('dusaith-minus', { bpm: 130 })
  const p = parts(s, 'lead', 'keys', 'saws', 'bass', 'guitar', 'bells', 'brass', 'strings', 'drums')
  const house = { kick: 'X...X...X...X...', clap: '....X.......X...', open: '..x...x...x...x.', hat: 'xoxoxoxoxoxoxoxo' }

  s.section('lobby', 'Gmaj7 | A | F#m7 | Bm7 | Gmaj7 | A | Dmaj9 | A7sus4', (a) => {
    a.comp(p.keys, 'x..x..x...x.x...', { vel: 76, voices: 4, range: ['a3', 'f#5'], hold: 0.8 })
    // Eight steps of half a beat make exactly one bar, so the figure starts afresh on each new
    // chord. Bells, bass and this section's first drum pattern stop after seven bars; only the
    // keys go on beneath the run that leads out.
    a.arp(p.bells, '0 1 2 3 4 3 2 1', 0.5, { vel: 66, range: ['d5', 'a6'], bars: [0, 7] })
    a.bass(p.bass, '1--..1-.1-..5-..', { vel: 78, bars: [0, 7] })
    a.drums(p.drums, { kick: 'X.......X.......', hat: 'x.o.x.o.x.o.x.o.', clap: '....x.......x...' }, { vel: 72, bars: [0, 7] })
    // Twelve notes of a quarter beat and two of a half fill the eighth bar, 3 + 1 = 4, climbing
    // two octaves from a4 to a6. The rests before it keep the lead silent while the other parts
    // play their seven bars.
    a.line(p.lead, '_/4 | _ | _ | _ | _ | _ | _ | a4/.25 b4 c#5 d5 e5 f#5 g5 a5 b5 c#6 d6 e6 f#6/.5 a6', { vel: 80 })
    a.drums(p.drums, { snare: 'x.x.x.x.xxxxXXXX', kick: 'X...X...X...X...' }, { vel: 84, bars: [7, 8] })
  })
  s.section('greeting', GREETING_CHORDS, (a) => {
    a.line(p.lead, `${GREETING} | ${GREETING_ON}`, { vel: 96 })
    a.comp(p.saws, 'X--x--x-X--x--x-', { vel: 84, voices: 4, range: ['a3', 'a5'] })
    a.comp(p.guitar, '..x...x...x..xx.', { vel: 80, voices: 3, range: ['a4', 'a5'], hold: 0.5 })
    a.bass(p.bass, '..11..11..11..18', { vel: 92 })
    a.drums(p.drums, { ...house, crash: 'x...............................' }, { vel: 92 })
  })
  s.section('badges', 'Bm7 | F#m7 | G | D/F# | Em7 | Bm7 | G | A', (a) => {
    // The brass leaves the first beat of the first, third and fifth bars empty, so its phrases
    // start against the kick rather than with it.
    a.line(
      p.brass,
      '_/1 f#5/.5 f#5 a5/1 f#5 | e5/1 c#5/.5 e5 a4/2 | _/1 d5/.5 d5 g5/1 d5 | f#5/3 _/1 | _/1 g5/.5 g5 b5/1 g5 | f#5/1 d5/.5 f#5 b4/2 | d5/1 g5 b5 d6 | c#6/2 e6',
      { vel: 88 },
    )
    a.comp(p.keys, 'x..x..x...x.x...', { vel: 78, voices: 4, range: ['a3', 'f#5'], hold: 0.7 })
    a.bass(p.bass, '1..11.5.1..11.8.', { vel: 88 })
    a.comp(p.guitar, '..x...x...x..xx.', { vel: 76, voices: 3, range: ['a4', 'a5'], hold: 0.5 })
    a.drums(p.drums, { kick: 'X.....x.X.x.....', clap: '....X.......X...', hat: 'xoxoxoxoxoxoxoxo' }, { vel: 86 })
  })
  s.section('queue', 'Gmaj7 | Gmaj7 | A/G | A/G | F#m7 | Bm7 | Em7 | A7sus4', (a) => {
    // For four bars the bells play one bar and rest the next; from the fifth on they play without
    // a pause, as the chords begin to change with each bar.
    a.line(
      p.bells,
      'd6/1 b5/.5 a5 f#5/2 | _/4 | e6/1 c#6/.5 a5 e5/2 | _/4 | c#6/.5 e6 a6/1 e6 c#6 | d6/.5 f#6 a6/1 f#6 d6 | b5/.5 d6 g6/1 d6 b5 | a5/1 d6 e6 a6',
      { vel: 80 },
    )
    a.pad(p.strings, { vel: [66, 92], voices: 4, range: ['a3', 'a5'] })
    a.comp(p.keys, 'x..x..x...x.x...', { vel: 72, voices: 4, range: ['a3', 'f#5'], hold: 0.8 })
    a.bass(p.bass, '1-......1-..5-..', { vel: 82 })
    a.drums(p.drums, { kick: 'X...X...X...X...', hat: 'x.o.x.o.x.o.x.o.' }, { vel: 80 })
    // The kick and hat above have no bar limit, so they keep the beat under this roll. Its strokes
    // come four steps apart in the seventh bar, then two apart, and in the last half bar on each
    // step.
    a.drums(p.drums, { snare: 'x...x...x...x...x.x.x.x.xxxxXXXX' }, { vel: [70, 96], bars: [6, 8] })
  })
  // The pattern fits only at the very end, because the other bars on A are followed by F#m7 and
  // Bm7. The closing D becomes Bm7, and the section does not come to rest. If the constant
  // changes, replace finds nothing and quietly leaves the old ending.
  s.section('everybody', GREETING_CHORDS.replace('A | D', 'A | Bm7'), (a) => {
    // The lead's last bar is exchanged to go with that chord: d6 is a note of Bm7 too, and 2 + 1 +
    // 1 beats fill the bar that had three and a rest. Both replacements belong together.
    a.line(p.lead, `${GREETING} | ${GREETING_ON.replace('d6/3 _/1', 'd6/2 c#6/1 a5')}`, { vel: 98 })
    // This line follows the same chords at a slower pace. In the seventh bar it changes from b5 to
    // a5 after two beats, just where Bm7 gives way to A.
    a.line(
      p.brass,
      "d5'/1 b4/.5 d5 g5/2 | e5'/1 c#5/.5 e5 a5/2 | c#5'/1 a4/.5 c#5 f#5/2 | d5/1 f#5 b5/2 | d5'/1 b4/.5 d5 g5/2 | e5'/1 c#5/.5 e5 a5/2 | b5/2 a5 | f#5/4",
      { vel: 84 },
    )
    a.comp(p.saws, 'X--x--x-X--x--x-', { vel: 86, voices: 4, range: ['a3', 'a5'] })
    a.pad(p.strings, { vel: 78, voices: 3, range: ['d5', 'b6'] })
    a.bass(p.bass, '..11..11..11..18', { vel: 94 })
    a.drums(p.drums, { ...house, tamb: '..x...x...x...x.', crash: 'x...............................' }, { vel: 94 })
  })
  // Forty bars at 130 beats a minute last about 73.85 seconds and end near 73.87, so half a second
  // is left over. The echoes of 0.3462 seconds are three quarters of a beat and have to be worked
  // out again if the tempo changes.
  return {
    score: s,
    beat0: 0.026,
    seconds: 74.4,
    loudness: -14,
    band: {
      lead: {
        play: saws({ voices: 5, detune: 24, cut: 7, open: 8, attack: 0.006, held: 0.7, vibrato: 8 }),
        mix: -3,
        room: 0.25,
        effects: [highpass(250), echo(0.3462, 0.2)],
      },
      keys: { play: electric, mix: -8, pan: -0.2, duck: 0.3, effects: [chorus(0.4)] },
      saws: {
        play: saws({ voices: 7, detune: 34, cut: 5, open: 3, release: 0.1 }),
        mix: -7,
        duck: 0.65,
        effects: [highpass(220)],
      },
      bass: {
        play: saws({ voices: 2, detune: 8, cut: 3, open: 9, close: 0.1, sub: 0.5, wide: 0 }),
        mix: -7,
        room: 0,
        duck: 0.5,
        effects: [drive(1.6)],
      },
      guitar: {
        play: string({ bright: 0.8, ring: 1, mute: 0.05 }),
        mix: -13,
        pan: 0.45,
        effects: [highpass(400), bell(2500, 4)],
      },
      bells: { play: celesta, mix: -11, pan: 0.25, room: 0.4, effects: [echo(0.3462, 0.25)] },
      brass: {
        play: saws({ voices: 4, detune: 14, attack: 0.02, cut: 3, open: 7, close: 0.12, scoop: 40, vibrato: 6 }),
        mix: -6,
        pan: -0.1,
        room: 0.25,
        effects: [highpass(200), bell(1200, 3)],
      },
      strings: {
        play: saws({ voices: 6, detune: 20, attack: 0.15, cut: 5, vibrato: 10, release: 0.4 }),
        mix: -11,
        room: 0.35,
        duck: 0.4,
        effects: [highpass(300)],
      },
      drums: { play: drums, mix: 0, room: 0.06, effects: [drive(1.5)] },
    },
  }
}

/** 95 beats a minute: a costume that sparkles, and somebody tired inside it. */
export function shozhim(): Recording {
  const s = new Score('dusaith-shozhim', { bpm: 95 })
  const p = parts(s, 'celesta', 'flute', 'strings', 'piano', 'harp', 'bass', 'saws', 'drums')
  const wand = 'c6/.5 a5 f5 a5 c6/1 f6 | e6/.5 d6 c6/1 a5/2 | bb5/.5 a5 g5 bb5 d6/1 f6 | e6/1 c6/.5 d6 e6/2'
  // The first bar is that of wand, and the rest turns towards an ending. In the last bar c6 and e6
  // take the two beats of C7, and f6 the two of F, so the tune closes just as the harmony does.
  const wand2 = 'c6/.5 a5 f5 a5 c6/1 f6 | g6/.5 f6 e6/1 c6/2 | d6/.5 c6 bb5 d6 f6/1 e6/.5 d6 | c6/1 e6 f6/2'
  const chords = 'F | Am7 | Bb | C7sus4 C7 | F | Am7 | Gm7 Bbm6 | C7 F'
  const beat = { kick: 'X.....x...x.....', snare: '....X.......X...', hat: 'x.xxx.x.x.xxx.xx' }

  s.section('on with the costume', 'F | Dm7 | Bb | C7sus4', (a) => {
    a.arp(p.harp, '0 1 2 3 4 5 6 7', 0.25, { vel: 70, range: ['f4', 'e5'] })
    a.pad(p.strings, { vel: [60, 80], voices: 4, range: ['a3', 'a5'] })
    a.line(p.celesta, 'f6/1 c6 a5/2 | f6/1 d6 a5/2 | f6/1 d6 bb5/2 | g6/1 f6 c6/2', { vel: 80 })
  })
  s.section('wand', chords, (a) => {
    a.line(p.celesta, `${wand} | ${wand2}`, { vel: 92 })
    a.comp(p.piano, '..x...x...x...x.', { vel: 74, voices: 3, range: ['a3', 'a5'], hold: 0.6 })
    a.pad(p.strings, { vel: 72, voices: 4, range: ['a3', 'a5'] })
    a.bass(p.bass, '1..1..5.1..1..8.', { vel: 88 })
    a.drums(p.drums, { ...beat, crash: 'x...............................' }, { vel: 84 })
  })
  s.section('under the hood', 'Dm9 | Dm9 | Bbmaj7 | Bbmaj7 | Gm9 | Am7 | Bbmaj7 | C7', (a) => {
    // The piano carries the melody here and has no chords to play, unlike in the sections on
    // either side; the saws hold the harmony in its place. The celesta is silent, which leaves its
    // return for the next section.
    a.line(
      p.piano,
      'a4/1.5 d5/.5 f5/2 | e5/1 d5 a4/2 | a4/1.5 d5/.5 f5/2 | g5/1 f5 d5/2 | bb4/1.5 d5/.5 a5/2 | g5/1 e5 c5/2 | d5/1 f5 a5 d6 | c6/2 e5',
      { vel: 82 },
    )
    a.pad(p.saws, { vel: 66, voices: 4, range: ['a3', 'f5'] })
    a.bass(p.bass, '1---....5---....', { vel: 80 })
    a.drums(p.drums, { kick: 'X.........x.....', snare: '........x.......', hat: 'x...x...x...x.x.' }, { vel: 72 })
  })
  s.section('love will win', chords, (a) => {
    a.line(p.flute, `${wand} | ${wand2}`, { vel: 86 })
    // Flute and celesta read the same text, so they stay in unison and a change to wand or wand2
    // reaches both, as well as the earlier section. The celesta is set lower, at 78 against 86.
    a.line(p.celesta, `${wand} | ${wand2}`, { vel: 78 })
    // The strings move in half bars to meet the shared bars of the harmony: db6 arrives with Bbm6
    // in the seventh, and in the eighth bb5 belongs to C7 and a5 to F.
    a.line(p.strings, 'a5/2 c6 | c6/2 e5 | d6/2 bb5 | bb5/2 g5 | a5/2 c6 | e6/2 c6 | bb5/2 db6 | bb5/2 a5', { vel: 88 })
    a.comp(p.piano, 'x.x.x.x.x.x.x.x.', { vel: 74, voices: 4, range: ['a3', 'a5'], hold: 0.5 })
    a.pad(p.saws, { vel: 74, voices: 4, range: ['a3', 'f5'] })
    a.bass(p.bass, '1..11.5.1..11.8.', { vel: 90 })
    a.drums(p.drums, { ...beat, tamb: '..x...x...x...x.', crash: 'x...............................' }, { vel: 90 })
  })
  // The 28 bars, 4 + 8 + 8 + 8, take about 70.74 seconds at 95 beats a minute, and seconds leaves
  // half a second after them. The celesta's echo of 0.4737 seconds is three quarters of a beat.
  return {
    score: s,
    beat0: 0.042,
    seconds: 71.3,
    loudness: -17.5,
    hall: 2,
    band: {
      celesta: { play: celesta, mix: -3, pan: 0.1, room: 0.4, effects: [echo(0.4737, 0.2)] },
      flute: { play: wind({ harmonics: [1, 0.35, 0.12, 0.04] }), mix: -5, room: 0.35 },
      strings: {
        play: saws({ voices: 7, detune: 22, attack: 0.12, cut: 5, vibrato: 12, release: 0.35 }),
        mix: -8,
        room: 0.4,
        effects: [highpass(220)],
      },
      piano: { play: piano, mix: -7, pan: -0.15, room: 0.2 },
      harp: { play: string({ bright: 0.45, ring: 3, mute: 0.6 }), mix: -9, pan: -0.3, room: 0.4 },
      bass: { play: saws({ voices: 2, detune: 6, cut: 3, open: 4, sub: 0.6, wide: 0 }), mix: -8, room: 0, duck: 0.3 },
      saws: {
        play: saws({ voices: 7, detune: 30, attack: 0.1, cut: 3, release: 0.4 }),
        mix: -11,
        room: 0.3,
        duck: 0.5,
        effects: [highpass(200)],
      },
      drums: { play: drums, mix: -2, room: 0.1 },
    },
  }
}

/** 86 beats a minute, swinging: a thief who leaves receipts. */
export function blipefor(): Recording {
  // The swing is a setting of the score, so the lines and patterns below are written in even
  // halves and quarters of a beat.
  const s = new Score('dusaith-blipefor', { bpm: 86, swing: 0.16 })
  const p = parts(s, 'trumpet', 'vibes', 'keys', 'bass', 'guitar', 'brass', 'drums')
  // The last bar is shared by two chords: g5 f5 e5 d5 runs through Em7b5, and the long c#5, the
  // third of A7, comes with the second chord. That note pulls back to Dm, where the tune begins
  // again.
  const paws = 'a4/.5 d5 f5/1 e5/.5 d5 a4/1 | bb4/.5 d5 g5/1 f5/.5 e5 d5/1 | a4/.5 d5 f5/1 a5/.5 g#5 a5/1 | g5/.5 f5 e5 d5 c#5/2'
  const chords = 'Dm6 | Gm7 | Dm7 | Em7b5 A7'
  const brushes = { ride: 'x...x.oxx...x.ox', hat: '....x.......x...', kick: 'x.......o.......' }

  s.section('on the roof', chords, (a) => {
    // The figure gives eight notes of half a beat and returns to 1 on step 8, the middle of the
    // bar. In the fourth bar that is just where A7 takes over from Em7b5, so the new chord starts
    // from its root.
    a.bass(p.bass, '1-3-5-3-1-3-5-<-', { vel: 88 })
    a.drums(p.drums, { hat: '....x.......x...', clap: '....x.......x...' }, { vel: 70 })
    // Two beats of rest open each bar, which lets the bass be heard alone before the vibes answer
    // in the second half.
    a.line(p.vibes, '_/2 f5/.5 a5 d6/1 | _/2 d6/.5 bb5 g5/1 | _/2 f5/.5 a5 d6/1 | _/2 bb5/.5 g5 e5/1', { vel: 76 })
  })
  s.section('paws', `${chords} | ${chords}`, (a) => {
    // The four chords are played twice to carry eight bars. The second phrase starts like paws,
    // departs from it in the middle of its second bar, and comes to the same c#5 over A7.
    a.line(
      p.trumpet,
      `${paws} | a4/.5 d5 f5/1 e5/.5 d5 a4/1 | bb4/.5 d5 g5/1 bb5/.5 a5 g5/1 | f5/.5 e5 d5/1 a5/.5 f5 d5/1 | e5/.5 g5 bb5 g5 c#5/2`,
      { vel: 90 },
    )
    a.comp(p.keys, '..x...x...x...x.', { vel: 76, voices: 4, range: ['f3', 'f5'], hold: 0.5 })
    a.bass(p.bass, '1-3-5-3-1-3-5-<-', { vel: 90 })
    a.drums(p.drums, brushes, { vel: 80 })
  })
  s.section('receipt', 'Bbmaj7 | A7 | Dm7 | D7 | Gm7 | C7 | Fmaj7 | Em7b5 A7', (a) => {
    a.line(
      p.vibes,
      'd5/1 f5/.5 a5 d6/1 c6 | c#6/1 a5/.5 g5 e5/2 | f5/1 a5/.5 c6 e6/1 d6 | c6/1 a5 f#5/2 | bb5/1 d6/.5 f6 d6/1 bb5 | e5/1 g5/.5 bb5 d6/2 | c6/1 a5/.5 e5 a5/2 | bb5/.5 g5 e5 bb4 c#5/1 e5',
      { vel: 86 },
    )
    // The brass speaks only in the even bars. In the second, fourth and sixth it enters on the
    // last beat, while the vibes hold a note of two beats; in the eighth it takes the whole second
    // half.
    a.line(p.brass, "_/4 | _/3 e5'/.5 e5 | _/4 | _/3 f#5'/.5 f#5 | _/4 | _/3 e5'/.5 g5 | _/4 | _/2 g5'/1 a5", { vel: 88 })
    a.comp(p.guitar, 'x...x...x...x...', { vel: 72, voices: 3, range: ['f4', 'f5'], hold: 0.4 })
    a.comp(p.keys, '......x.......x.', { vel: 74, voices: 4, range: ['f3', 'f5'], hold: 0.6 })
    a.bass(p.bass, '1-3-5-8-1-3-5-<-', { vel: 90 })
    a.drums(p.drums, { ...brushes, snare: '......o.......o.' }, { vel: 82 })
  })
  s.section('one table to the left', chords, (a) => {
    a.line(p.trumpet, paws, { vel: 92 })
    // A rest takes the running length as a note does, so the first one lasts one beat: 1 + 1 + .5
    // + .5 + 1 makes four. After three bars of short calls the brass plays through the fourth and
    // lands on c#5 in the same half bar as the trumpet.
    a.line(p.brass, "d5'/1 _ f5'/.5 f5 _/1 | g5'/1 _ bb5'/.5 bb5 _/1 | f5'/1 _ a5'/.5 a5 _/1 | bb5/1 g5 e5/.5 d5 c#5/1", {
      vel: 86,
    })
    a.comp(p.keys, '..x...x...x...x.', { vel: 76, voices: 4, range: ['f3', 'f5'], hold: 0.5 })
    a.bass(p.bass, '1-3-5-3-1-3-5-<-', { vel: 92 })
    a.drums(p.drums, { ...brushes, clap: '....x.......x...' }, { vel: 84 })
  })
  // Twenty-four bars of about 2.79 seconds end near 67.02, just inside the 67.5 given here. No
  // effect in this band is timed to the beat, so a new tempo touches only beat0 and seconds.
  return {
    score: s,
    beat0: 0.039,
    seconds: 67.5,
    loudness: -19.5,
    hall: 1.1,
    band: {
      trumpet: {
        play: wind({ harmonics: [0.6, 0.8, 0.9, 0.7, 0.5, 0.3, 0.2, 0.1], breath: 0.03, attack: 0.025, scoop: 45, vibrato: 16 }),
        mix: -2,
        room: 0.3,
        effects: [highpass(500), bell(1500, 4, 1.4), lowpass(4200)],
      },
      vibes: { play: vibraphone, mix: -5, pan: 0.25, room: 0.3 },
      keys: { play: electric, mix: -9, pan: -0.25, room: 0.2 },
      bass: {
        play: string({ bright: 0.22, ring: 1.6, mute: 0.12 }),
        mix: -5,
        room: 0.08,
        effects: [lowpass(1800), bell(110, 4), drive(1.3)],
      },
      guitar: { play: string({ bright: 0.5, ring: 0.8, mute: 0.06 }), mix: -13, pan: 0.4, effects: [highpass(250)] },
      brass: {
        play: saws({ voices: 5, detune: 16, attack: 0.02, cut: 3, open: 7, close: 0.1, scoop: 50 }),
        mix: -8,
        pan: -0.1,
        room: 0.3,
        effects: [highpass(220)],
      },
      drums: { play: drums, mix: -6, room: 0.15, effects: [lowpass(11000)] },
    },
  }
}

/** 164 beats a minute: an arrest with applause. */
export function klidryfax(): Recording {
  const s = new Score('dusaith-klidryfax', { bpm: 164 })
  const p = parts(s, 'brass', 'guitar', 'rhythm', 'lead', 'strings', 'bass', 'siren', 'bells', 'drums')
  const badge = "e5'/1 e5/.5 g5 b5/1 a5 | g5/.5 a5 g5/1 e5/2 | d5'/1 d5/.5 f#5 a5/1 g5 | f#5/1 e5/.5 d5 e5/2"
  const badge2 = "e5'/1 e5/.5 g5 b5/1 d6 | e6/1 d6/.5 b5 c6/2 | c6/.5 b5 a5/1 b5/.5 a5 f#5/1 | d#5/1 f#5 e5/2"
  // The fourth, seventh and eighth bars hold two chords each, and the tune turns with them. In the
  // eighth, d#5 and f#5 are notes of B7 for two beats, and e5 is the root of Em for the other two.
  const chords = 'Em | C | D | Bm Em | Em | C | Am D | B7 Em'
  const chase = { kick: 'X..x..x.X..x..x.', snare: '....X..o....X.oo', hat: 'x.x.x.x.x.x.x.x.' }
  const storm = { kick: 'X.x...x...x.....', snare: '....X..x.x..X...', hat: 'xoxoxoxoxoxoxoxo' }

  s.section('sirens', 'Em | Em | Em | Em | C | C | D | B7', (a) => {
    // One length of two beats, set at the start, serves the whole line. The lower note climbs with
    // the chords, b5, c6, d6 and d#6, and the last is the third of B7, which leads back to Em.
    a.line(p.siren, 'b5/2 e6 | b5 e6 | b5 e6 | b5 e6 | c6 e6 | c6 e6 | d6 f#6 | d#6 f#6', { vel: [70, 90] })
    a.comp(p.rhythm, 'x.xxx.xxx.xxx.xx', { vel: [66, 90], voices: 2, range: ['e2', 'd4'], hold: 0.5 })
    a.bass(p.bass, '1.111.111.111.11', { vel: [76, 92] })
    a.drums(p.drums, { kick: 'X...X...X...X...', hat: 'x.o.x.o.x.o.x.o.' }, { vel: [72, 90], bars: [2, 8] })
    // The drums come in layers: none for two bars, then kick and hat, and over the last two this
    // snare, with eight strokes in the seventh bar and sixteen in the eighth while the velocity
    // goes from 60 to 100.
    a.drums(p.drums, { snare: 'x.x.x.x.x.x.x.x.xxxxxxxxXXXXXXXX' }, { vel: [60, 100], bars: [6, 8] })
  })
  s.section('badge', chords, (a) => {
    a.line(p.brass, `${badge} | ${badge2}`, { vel: 96 })
    a.comp(p.rhythm, 'X.xxX.xxX.xxX.xx', { vel: 84, voices: 2, range: ['e2', 'd4'], hold: 0.6 })
    a.bass(p.bass, '1.111.111.111.15', { vel: 92 })
    a.drums(p.drums, { ...chase, crash: 'x...............................' }, { vel: 94 })
  })
  s.section('gynoids', 'Am | Em | C | D | Am | Em | F | B7', (a) => {
    a.line(
      p.lead,
      'e5/1 a5/.5 c6 e6/1 c6 | b5/1 g5/.5 e5 b5/2 | g5/1 c6/.5 e6 g6/1 e6 | f#6/1 d6/.5 a5 d6/2 | e6/1 c6/.5 a5 c6/1 e6 | g6/1 e6/.5 b5 g5/2 | f5/1 a5 c6 f6 | f#6/2 d#6',
      { vel: 92 },
    )
    a.arp(p.bells, '0 1 2 3 4 3 2 1', 0.5, { vel: 72, range: ['e5', 'b6'] })
    a.pad(p.strings, { vel: 76, voices: 4, range: ['a3', 'a5'] })
    a.bass(p.bass, '1..1..1.1..1..5.', { vel: 90 })
    a.drums(p.drums, storm, { vel: 88 })
  })
  s.section('by the book', chords, (a) => {
    // The guitar takes over the tune the brass had in the section called badge, over the same
    // chords, rhythm part, bass and drums. A change to badge, badge2 or chords therefore has to
    // suit both instruments.
    a.line(p.guitar, `${badge} | ${badge2}`, { vel: 92 })
    // Long notes keep out of the tune's way and change in mid-bar where two chords share one: f#5
    // to g5 for Bm and Em, e5 to f#5 for Am and D, a5 to g5 for B7 and Em.
    a.line(p.strings, 'b5/4 | g5/2 e5 | a5/4 | f#5/2 g5 | b5/4 | c6/2 g5 | e5/2 f#5 | a5/2 g5', { vel: 88 })
    a.comp(p.rhythm, 'X.xxX.xxX.xxX.xx', { vel: 82, voices: 2, range: ['e2', 'd4'], hold: 0.6 })
    a.bass(p.bass, '1.111.111.111.15', { vel: 92 })
    a.drums(p.drums, { ...chase, crash: 'x...............................' }, { vel: 94 })
  })
  s.section('once more: halt', 'Em | F | Em | F | G | A | C | B7', (a) => {
    a.line(
      p.brass,
      "e5'/.5 e5 _/1 e5'/.5 e5 _/1 | f5'/.5 f5 _/1 a5'/.5 f5 _/1 | e5'/.5 e5 _/1 e5'/.5 g5 _/1 | a5/1 f5 c5/2 | g5'/.5 g5 _/1 b5'/.5 g5 _/1 | a5'/.5 a5 _/1 c#6'/.5 a5 _/1 | c6/1 b5 g5 e5 | f#5/2 b5",
      { vel: 96 },
    )
    // The siren sounds in the second half of each bar, from the third beat on, and the upper note
    // is chosen from the chord of that bar, such as a6 over A and f#6 over B7.
    a.line(p.siren, '_/2 e6 | _ f6 | _ e6 | _ f6 | _ g6 | _ a6 | _ g6 | _ f#6', { vel: 84 })
    a.comp(p.rhythm, 'X---x---X---x-x-', { vel: 86, voices: 2, range: ['e2', 'd4'] })
    a.bass(p.bass, '11..11..11..1115', { vel: 94 })
    a.drums(p.drums, { kick: 'Xx..X...Xx..X...', snare: '....X.......X.xx', low: '..x...x.........' }, { vel: 94 })
  })
  s.section('applause', 'C | D | Em | G | C | D | Em | B7', (a) => {
    a.line(
      p.strings,
      'e6/2 g6/1 e6 | f#6/3 d6/1 | g6/2 b5/1 e6 | d6/4 | e6/1 g6 c6/2 | a5/1 d6 f#6/2 | g6/1 f#6 e6 b5 | d#6/2 f#6',
      { vel: 94 },
    )
    a.line(p.brass, 'g5/4 | a5 | g5/2 e5 | g5/2 b5 | g5/4 | f#5/2 a5 | b5/2 g5 | f#5/2 b5', { vel: 90 })
    a.comp(p.rhythm, 'X---X---X---X-x-', { vel: 84, voices: 2, range: ['e2', 'd4'] })
    a.bass(p.bass, '1.1.1.1.1.1.1.5.', { vel: 92 })
    a.drums(p.drums, { ...chase, clap: '....X.......X...', crash: 'x...............................' }, { vel: 96 })
    // This fill is added in the last bar to the pattern above, which has no bar limit. It passes
    // down the drums a beat at a time: high on steps 0 and 2, mid on 4 and 6, low on 8 and 10,
    // then four snare strokes from step 12.
    a.drums(
      p.drums,
      { low: '........x.x.....', mid: '....x.x.........', high: 'x.x.............', snare: '............XXXX' },
      { vel: 96, bars: [7, 8] },
    )
  })
  // Six sections of eight bars make 48, about 70.24 seconds at 164 beats a minute, so the score
  // ends near 70.29 and seconds has to stay beyond that. The echoes of 0.2744 seconds on guitar
  // and lead are three quarters of a beat.
  return {
    score: s,
    beat0: 0.041,
    seconds: 70.8,
    loudness: -17,
    hall: 1.2,
    band: {
      brass: {
        play: saws({ voices: 6, detune: 18, attack: 0.014, cut: 3.5, open: 8, close: 0.12, scoop: 50, vibrato: 6 }),
        mix: -2,
        room: 0.25,
        effects: [highpass(200), bell(1300, 3)],
      },
      guitar: {
        play: saws({ voices: 1, attack: 0.004, cut: 8, vibrato: 18, scoop: 60, wide: 0 }),
        mix: -3,
        pan: 0.1,
        room: 0.2,
        effects: [amplifier(5), echo(0.2744, 0.22)],
      },
      rhythm: { play: string({ bright: 0.6, ring: 1.4, mute: 0.04 }), mix: -6, pan: -0.25, room: 0.05, effects: [amplifier(9)] },
      lead: {
        play: saws({ voices: 3, detune: 16, cut: 6, open: 6, vibrato: 10 }),
        mix: -4,
        room: 0.25,
        effects: [highpass(300), echo(0.2744, 0.25)],
      },
      strings: {
        play: saws({ voices: 7, detune: 24, attack: 0.06, cut: 5, vibrato: 12, release: 0.25 }),
        mix: -6,
        pan: 0.1,
        room: 0.35,
        effects: [highpass(300)],
      },
      bass: {
        play: saws({ voices: 2, detune: 6, cut: 4, open: 5, sub: 0.4, wide: 0, release: 0.05 }),
        mix: -7,
        room: 0,
        duck: 0.4,
        effects: [drive(2)],
      },
      siren: { play: saws({ voices: 2, detune: 12, attack: 0.05, cut: 4, scoop: 500 }), mix: -12, pan: 0.4, room: 0.5 },
      bells: { play: celesta, mix: -12, pan: 0.35, room: 0.35 },
      drums: { play: drums, mix: 0, room: 0.08, effects: [drive(1.8)] },
    },
  }
}
