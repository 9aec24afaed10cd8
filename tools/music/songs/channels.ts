// Songs of the draw screen's channels: a pop song in the old road's tongue, and the night programme.
import { Score } from '../compose.ts'
import { parts, type Recording } from '../studio/desk.ts'
import { drums, electric, piano, saws, string, tubular, wind } from '../studio/instruments.ts'
import { amplifier, bell, chorus, drive, echo, highpass, lowpass } from '../studio/signal.ts'

/** 144 beats a minute. The set is switched on with an upbeat; the singing begins with the loop, four bars later. */
export function signal(): Recording {
  const s = new Score('signal', { bpm: 144 })
  // The names given here come back as the keys of band in the returned recording, where each part
  // gets its instrument and its place in the mix; the two singers are keys of words as well. A
  // part that is renamed, added or dropped has to change in all of these places.
  const p = parts(s, 'm', 'f', 'lead', 'guitar', 'saws', 'keys', 'bass', 'arp', 'drums')
  const rock = { kick: 'X.....x.X.x.....', snare: '....X.......X...', hat: 'x.o.x.o.x.o.x.o.' }
  // Sixteen characters fill one bar, so a step is a quarter of a beat. Counted from zero, the kick
  // falls on steps 0, 4, 8 and 12, the four beats, the clap on the second and fourth, and the open
  // hat halfway between the beats.
  const floor = { kick: 'X...X...X...X...', clap: '....X.......X...', open: '..x...x...x...x.' }
  // The singer waits for the beat, so that the loop never cuts into a word.
  const hook = "_/.5 a4' c5 d5 e5/1 e5 | g5/.5 e5 d5/1 c5/2 | a4'/1 c5/.5 d5 e5/1 g5 | a5/1.5 g5/.5 e5/2"
  // A length after a slash holds for the notes that follow until the next slash, and each bar has
  // to come to four beats: f5/1 f5/.5 e5 d5/1 c5 is 1 + .5 + .5 + 1 + 1. The rest at the end
  // leaves the last beat free before the next section.
  const hook2 = "f5'/1 f5/.5 e5 d5/1 c5 | d5/.5 e5 g5/1 e5/2 | f5/1 e5/.5 d5 c5/1 d5 | b4/1 d5 e5/1 _"
  const chords = 'Am | F | C | G | Dm | C | F | E7'
  // The type is read off Score itself: the third argument of section is the callback, and its
  // first parameter is the object the parts are written on. If section takes its arguments in
  // another order, this expression has to follow.
  const both = (a: Parameters<Parameters<Score['section']>[2]>[0], text: string, vel: number): void => {
    a.line(p.f, text, { vel })
    a.line(p.m, text, { vel, up: -12 })
  }

  s.section('power', 'Am', (a) => {
    // The strokes on steps 12 and 14 are three and three and a half beats into the bar. With the
    // beat0 returned below, the first falls at -1.2154 + 1.25 = 0.0346 seconds, so the silent
    // three beats lie before the sound begins.
    a.drums(p.drums, { snare: '............x.x.' }, { vel: 70 })
  })
  s.section('tuning', 'Am | Am | F | G', (a) => {
    a.arp(p.arp, '0 1 2 3 2 1', 0.25, { vel: [56, 92], range: ['a4', 'e6'] })
    // Four bars of sixteen steps make 64, where the slice caps the text. The bars thicken on the
    // way to the hook: two strokes in the first, six in the second, eight in the third, and a mark
    // on all sixteen steps in the fourth.
    a.bass(p.bass, '1.......1.......1...1...1.1.1.1.1.1.1.1.1.1.1.1.11111111<<<<<<<<'.slice(0, 64), { vel: [70, 92] })
    a.drums(p.drums, { kick: 'X...X...X...X...', hat: '..x...x...x...x.' }, { vel: [64, 88] })
    // The bars count from zero and the end is excluded, so [3, 4] is the fourth bar alone. This
    // roll is laid over the kick and hat of the call above, which run through the whole section.
    a.drums(p.drums, { snare: 'x...x...x.x.xxxX' }, { vel: [80, 100], bars: [3, 4] })
  })
  s.section('hook', chords, (a) => {
    both(a, `${hook} | ${hook2}`, 100)
    a.comp(p.saws, 'X--x--x-X--x--x-', { vel: 82, voices: 4, range: ['a3', 'a5'] })
    a.comp(p.guitar, 'X---x---X---x-x-', { vel: 84, voices: 2, range: ['e2', 'e4'] })
    a.bass(p.bass, '1.111.111.111.15', { vel: 92 })
    a.drums(p.drums, { ...floor, crash: 'x...............................' }, { vel: 94 })
  })
  s.section('channels', 'Am7 | Am7 | Fmaj7 | Fmaj7 | Dm7 | Dm7 | E7sus4 | E7', (a) => {
    // The last two bars follow the chords closely: the suspended E7 has an a in place of the g
    // sharp, so the melody keeps to e, d and b there and sings g#4 only when the plain E7 arrives.
    both(
      a,
      'e4/.5 e4 g4 a4 c5/1 a4 | _/2 a4/.5 c5 d5/1 | c5/.5 c5 a4 g4 a4/2 | _/4 | f4/.5 f4 a4 c5 d5/1 c5 | _/2 d5/.5 e5 f5/1 | e5/1.5 d5/.5 b4/2 | g#4/1 b4 e5/1 _',
      88,
    )
    a.comp(p.keys, 'x..x..x...x.x...', { vel: 76, voices: 4, range: ['a3', 'e5'], hold: 0.6 })
    a.arp(p.arp, '0 1 2 1 3 1 2 1', 0.25, { vel: 58, range: ['a4', 'e6'] })
    a.bass(p.bass, '1..1..5.1..1..8.', { vel: 88 })
    a.drums(p.drums, rock, { vel: 86 })
  })
  s.section('static', 'F | G | Em | Am | F | G | Bb | E7', (a) => {
    both(
      a,
      'c5/2 a4/1 c5 | d5/2 b4/1 d5 | e5/1.5 d5/.5 b4/2 | c5/3 _/1 | c5/2 f5/1 e5 | d5/2 g5/1 f5 | f5/1 d5 bb4/2 | e5/3 _/1',
      94,
    )
    a.pad(p.saws, { vel: [70, 92], voices: 4, range: ['a3', 'a5'] })
    a.comp(p.keys, 'x...x...x...x...', { vel: 74, voices: 3, range: ['a4', 'a5'], hold: 0.5 })
    a.bass(p.bass, '1-------1-----1-', { vel: 88 })
    a.drums(p.drums, { kick: 'X.......x.......', clap: '....X.......X...', hat: 'x.o.x.o.x.o.x.o.' }, { vel: 82, bars: [0, 6] })
    // The groove above stops after six bars to make room for this. The 32 snare steps span both
    // remaining bars and close up as they go: a stroke every four steps, then every two, then on
    // each step, while the velocity climbs from 78 to 100.
    a.drums(p.drums, { kick: 'X...X...X...X...', snare: 'x...x...x...x...x.x.x.x.xxxxXXXX' }, { vel: [78, 100], bars: [6, 8] })
  })
  s.section('hook again', chords, (a) => {
    // The searched text must match the last bar of hook2 character for character, since replace
    // returns the string unchanged when it finds nothing. The new bar still has three notes and 1
    // + 1 + 2 = 4 beats, so syllables and bar lines stay in step; it brings in the third of E7 and
    // holds the final e5 instead of resting.
    both(a, `${hook} | ${hook2.replace('b4/1 d5 e5/1 _', 'g#4/1 b4 e5/2')}`, 102)
    a.line(p.lead, 'e6/4 | f6/2 c6 | g6/4 | b5/2 d6 | f6/4 | e6/2 g6 | a6/2 f6 | g#6/4', { vel: 84 })
    a.comp(p.saws, 'X--x--x-X--x--x-', { vel: 86, voices: 4, range: ['a3', 'a5'] })
    a.comp(p.guitar, 'X--xX--xX--xX-xx', { vel: 86, voices: 2, range: ['e2', 'e4'], hold: 0.7 })
    a.bass(p.bass, '1.111.111.111.15', { vel: 94 })
    a.drums(p.drums, { ...floor, snare: '....x.......x..x', crash: 'x...............................' }, { vel: 96 })
  })
  // Both singers get this one list of 45 syllables. The first group has 17, as many as hook has
  // notes. Taking out the bars leaves two blanks where each stood, and the last replace turns them
  // into one, so that a split at single blanks yields no empty syllable.
  const words =
    'ru da za ra ze ze vi ra do va re zo du ra ro re zo | za da vo re ro va ru da ze vi ra do zo re | re de zu di ze ze vi ra va du ro vu do ra'
      .replaceAll('|', '')
      .trim()
      .replace(/\s+/g, ' ')
  // The tempo is written into several numbers here and they must move together with bpm: beat0
  // repeats the 144, an echo of 0.4167 seconds is one beat, and 0.3125 is three quarters of a
  // beat. The 37 bars end at about 60.45 seconds, which leaves some 1.4 seconds for the sound to
  // die away.
  return {
    score: s,
    // The score begins three beats before the sound, so that its first bar line follows the upbeat.
    beat0: 0.0346 - (3 * 60) / 144,
    seconds: 61.9,
    loudness: -17,
    hall: 1.3,
    words: { m: words, f: words },
    band: {
      m: {
        play: { singer: { size: 1, breath: 0.2, bright: 0.7, vibrato: 24 } },
        mix: -1,
        room: 0.22,
        effects: [highpass(110), chorus(0.3, 0.7), echo(0.4167, 0.14, 0.3)],
      },
      f: {
        play: { singer: { size: 1.17, breath: 0.3, bright: 0.6, vibrato: 26 } },
        mix: -1,
        room: 0.25,
        effects: [highpass(180), chorus(0.3, 0.7), echo(0.4167, 0.14, 0.3)],
      },
      lead: {
        play: saws({ voices: 4, detune: 20, attack: 0.03, cut: 4, vibrato: 10 }),
        mix: -9,
        pan: 0.2,
        room: 0.35,
        effects: [highpass(400), echo(0.3125, 0.25)],
      },
      guitar: { play: string({ bright: 0.6, ring: 2, mute: 0.05 }), mix: -7, pan: -0.3, room: 0.05, effects: [amplifier(8)] },
      saws: {
        play: saws({ voices: 7, detune: 32, cut: 4, open: 3, release: 0.12 }),
        mix: -8,
        room: 0.2,
        duck: 0.6,
        effects: [highpass(220)],
      },
      keys: { play: electric, mix: -9, pan: 0.25, room: 0.2, effects: [chorus(0.5)] },
      bass: {
        play: saws({ voices: 2, detune: 8, cut: 4, open: 7, close: 0.09, sub: 0.4, wide: 0, release: 0.05 }),
        mix: -7,
        room: 0,
        duck: 0.45,
        effects: [drive(1.8)],
      },
      arp: {
        play: saws({ voices: 2, detune: 10, cut: 3, open: 6, close: 0.05, held: 0.2, decay: 0.1, release: 0.06 }),
        mix: -12,
        pan: 0.35,
        room: 0.25,
        effects: [highpass(500), echo(0.3125, 0.3)],
      },
      drums: { play: drums, mix: 0, room: 0.06, effects: [drive(1.6)] },
    },
  }
}

/** The night programme: a clock, a card table, and a voice from the next room. */
export function aria(): Recording {
  // 72 bars fill the loop; five stand before it.
  const bar = (181.102 - 12) / 72
  // The tempo follows from the length of the loop, not the other way round. Four beats of 60
  // seconds make 240, and a bar of about 2.3486 seconds gives roughly 102.19 beats a minute.
  const s = new Score('aria', { bpm: 240 / bar })
  const p = parts(s, 'voice', 'strings', 'keys', 'piano', 'clock', 'bass', 'clarinet', 'guitar', 'drums')
  const slow = { kick: 'X.....x...x.....', snare: '........X.......', hat: 'x.xxx.x.x.xxx.x.', ride: '....o.......o...' }
  // This tune belongs to chords and the one below to rise; each pair is eight bars long and is
  // used in two sections. A changed chord has to be checked against its tune: the f#4 in the
  // seventh bar, for one, is the third of D7.
  const theme = 'd5/3 eb5/1 | d5/1 bb4 g4/2 | c5/3 d5/1 | bb4/4 | a4/2 c5/1 eb5 | d5/3 bb4/1 | c5/1 a4 f#4/2 | g4/3 _/1'
  const high = 'g5/3 a5/1 | bb5/2 g5/1 d5 | eb5/3 f5/1 | d5/3 _/1 | c5/1 eb5 g5/2 | f5/1 d5 bb4/2 | eb5/2 c5/1 a4 | d5/3 _/1'
  const chords = 'Gm | Eb | Cm7 | Gm | Am7b5 | Gm/D | D7 | Gm'
  const rise = 'Gm | Gm/F | Cm | Bb | Cm7 | Bb/D | Am7b5 | D7'

  s.section('midnight', 'Gm | Gm | Eb | Cm | D7', (a) => {
    a.line(p.clock, 'd5/4 | d5 | d5 | d5 | d5', { vel: 84 })
    a.pad(p.strings, { vel: [40, 84], voices: 4, range: ['g3', 'g5'] })
    a.drums(p.drums, { hat: 'x...x...x...x...' }, { vel: 60 })
    // The bass holds back for the two bars of Gm and enters in the third, where the harmony first
    // moves to Eb.
    a.bass(p.bass, '1---------------', { vel: [60, 84], bars: [2, 5] })
    a.line(p.voice, '_/4 | _ | _ | g4/2 c5 | d5/1 eb5 f#5/1 _', { vel: 78 })
  })
  s.section('card table', chords, (a) => {
    a.line(p.voice, theme, { vel: 88 })
    a.comp(p.keys, '..x-....x-....x-', { vel: 74, voices: 4, range: ['a3', 'g5'] })
    a.bass(p.bass, '1.....5.1...3.5.', { vel: 86 })
    a.drums(p.drums, slow, { vel: 80 })
  })
  s.section('first ticket', rise, (a) => {
    a.line(p.voice, high, { vel: 92 })
    a.pad(p.strings, { vel: [70, 90], voices: 4, range: ['g3', 'g5'] })
    a.comp(p.keys, '..x-....x-....x-', { vel: 72, voices: 4, range: ['a3', 'g5'] })
    a.bass(p.bass, '1.....5.1...3.5.', { vel: 88 })
    a.drums(p.drums, { ...slow, tamb: '....x.......x...' }, { vel: 84 })
  })
  s.section('long nose', `${chords}`, (a) => {
    a.line(
      p.clarinet,
      'g4/.5 bb4 d5/1 c#5/.5 d5 g5/1 | eb5/.5 d5 bb4/1 g4/2 | c5/.5 eb5 g5/1 f#5/.5 g5 bb5/1 | g5/3 _/1 | a4/.5 c5 eb5/1 g5/2 | f5/.5 d5 bb4/1 d5/2 | c5/.5 a4 f#4/1 a4/.5 c5 eb5/1 | d5/3 _/1',
      { vel: 86 },
    )
    a.comp(p.guitar, 'x...x...x...x...', { vel: 74, voices: 3, range: ['g3', 'g5'], hold: 0.4 })
    a.bass(p.bass, '1-..3-..5-..3-..', { vel: 88 })
    // Keys written after the spread win, so hat and ride replace those of slow, while its kick and
    // snare remain.
    a.drums(p.drums, { ...slow, hat: '....x.......x...', ride: 'x..xx..xx..xx..x' }, { vel: 78 })
  })
  s.section('yellow shaft', 'Ebmaj7 | Ebmaj7 | F | F | Gm | Gm | D7sus4 | D7', (a) => {
    // The piano climbs through the first bar of each chord and leaves the second to the strings,
    // until the close, where both bars are filled: g5 belongs to the suspended D7 and f#5 to the
    // plain one.
    a.line(
      p.piano,
      'g4/.5 bb4 d5 g5 bb5/2 | _/4 | a4/.5 c5 f5 a5 c6/2 | _/4 | bb4/.5 d5 g5 bb5 d6/2 | _/4 | a4/.5 d5 g5 a5 d6/2 | c6/1 a5 f#5 d5',
      { vel: 82 },
    )
    a.pad(p.strings, { vel: [64, 92], voices: 4, range: ['g3', 'a5'] })
    a.line(p.clock, 'd5/4 | _ | _ | _ | d5 | _ | _ | _', { vel: 78 })
    a.bass(p.bass, '1-----------5---', { vel: 84 })
    a.drums(p.drums, { kick: 'X.........x.....', hat: 'x.x.x.x.x.x.x.x.' }, { vel: 76 })
  })
  s.section('card table again', chords, (a) => {
    a.line(p.voice, theme, { vel: 92 })
    a.line(p.clarinet, 'g4/4 | g4/2 bb4 | g4/4 | d4 | eb4 | g4/2 f4 | f#4/4 | bb4', { vel: 74 })
    a.pad(p.strings, { vel: 76, voices: 4, range: ['g3', 'g5'] })
    a.comp(p.keys, '..x-....x-....x-', { vel: 74, voices: 4, range: ['a3', 'g5'] })
    a.bass(p.bass, '1.....5.1...3.5.', { vel: 88 })
    a.drums(p.drums, slow, { vel: 84 })
  })
  s.section('a place already left', 'Eb | Bb/D | Cm7 | Gm | Eb | Bb/D | A7 | D7', (a) => {
    a.line(
      p.strings,
      'bb5/2 g5/1 eb5 | f5/3 d5/1 | eb5/2 g5/1 bb5 | d5/4 | g5/2 bb5/1 eb6 | d6/3 bb5/1 | c#6/2 a5/1 e5 | f#5/2 a5',
      { vel: 92 },
    )
    // The voice answers the strings: in the first, third and fifth bars it waits two beats before
    // it enters. Over A7 it comes in at once, with an e natural, the fifth of that chord, where
    // the earlier bars have e flat.
    a.line(p.voice, '_/2 bb4/1 eb5 | d5/3 _/1 | _/2 c5/1 eb5 | d5/3 _/1 | _/2 g5/1 bb5 | f5/3 _/1 | e5/2 g5 | f#5/3 _/1', {
      vel: 92,
    })
    a.arp(p.piano, '0 1 2 3 2 1 2 1', 0.5, { vel: 70, voices: 4, range: ['g3', 'g5'] })
    a.bass(p.bass, '1.....1.5.....5.', { vel: 90 })
    a.drums(p.drums, { ...slow, tamb: '..x...x...x...x.', crash: 'x...............................' }, { vel: 88 })
  })
  s.section('nobody at the desk', 'Gm | Gm | Eb | Eb | Cm7 | Cm7 | D7sus4 | D7', (a) => {
    // Clarinet and clock take turns, the clock striking in the odd bars and the clarinet playing
    // in the even ones. A bar inserted in one line alone would make them collide.
    a.line(p.clarinet, '_/4 | d5/1 g5 bb4/2 | _/4 | bb4/1 eb5 g4/2 | _/4 | eb5/1 g5 c5/2 | _/4 | a4/1 c5 f#4/2', { vel: 76 })
    a.line(p.clock, 'd5/4 | _ | d5 | _ | d5 | _ | d5 | _', { vel: 76 })
    a.comp(p.guitar, '....x.......x...', { vel: 74, voices: 3, range: ['g3', 'g5'], hold: 0.4 })
    a.bass(p.bass, '1-..3-..5-..3-..', { vel: 84 })
    a.drums(p.drums, { ride: 'x..xx..xx..xx..x', hat: '....x.......x...' }, { vel: 72 })
  })
  s.section('last ticket', rise, (a) => {
    a.line(p.voice, high, { vel: 96 })
    a.line(p.strings, 'd6/4 | bb5 | g5/2 c6 | f5/2 bb5 | eb6/4 | d6/2 f6 | c6/4 | a5/2 f#5', { vel: 86 })
    a.comp(p.keys, '..x-....x-....x-', { vel: 76, voices: 4, range: ['a3', 'g5'] })
    a.arp(p.piano, '0 1 2 3 2 1 2 1', 0.5, { vel: 64, voices: 4, range: ['g3', 'g5'] })
    a.bass(p.bass, '1.....5.1...3.5.', { vel: 92 })
    a.drums(p.drums, { ...slow, tamb: '....x.......x...', crash: 'x...............................' }, { vel: 90 })
  })
  s.section('doors close', 'Gm | Gm | Eb | Cm | Gm | Eb | Cm7 | D7', (a) => {
    // The last two bars repeat the voice's last two of the opening, g4 c5 and then d5 eb5 f#5 with
    // a rest, again ending on D7. The card table is therefore reached by the same step whether it
    // follows the opening or the end of the loop.
    a.line(p.voice, 'd5/3 eb5/1 | d5/1 bb4 g4/2 | bb4/2 g4 | c5/3 _/1 | d5/2 g5 | bb4/3 _/1 | g4/2 c5 | d5/1 eb5 f#5/1 _', {
      vel: [90, 80],
    })
    a.pad(p.strings, { vel: [84, 72], voices: 4, range: ['g3', 'g5'] })
    a.line(p.clock, 'd5/4 | _ | _ | _ | d5 | d5 | d5 | d5', { vel: 80 })
    a.bass(p.bass, '1---------------', { vel: 84 })
    a.drums(p.drums, slow, { vel: 78, bars: [0, 4] })
    a.drums(p.drums, { hat: 'x...x...x...x...' }, { vel: 66, bars: [4, 8] })
  })
  // Five bars take about 11.743 seconds, so beat0 is near 0.257 and the card table starts at 12
  // seconds exactly. The nine sections from there, of eight bars each, end at 181.102. The voice's
  // echo of 0.5872 seconds is one beat, written out by hand, and does not follow when bar changes.
  return {
    score: s,
    beat0: 12 - 5 * bar,
    seconds: 182.2,
    loudness: -18,
    hall: 2.6,
    words: { voice: 'a o a e a o u a a o a e a a o a' },
    band: {
      voice: {
        play: { singer: { size: 1.2, breath: 0.22, bright: 0.45, vibrato: 42, glide: 0.11 } },
        mix: -1,
        room: 0.5,
        effects: [highpass(180), chorus(0.4, 0.5), echo(0.5872, 0.16)],
      },
      strings: {
        play: saws({ voices: 7, detune: 20, attack: 0.16, cut: 4.5, vibrato: 13, release: 0.45 }),
        mix: -6,
        room: 0.45,
        effects: [highpass(180)],
      },
      keys: { play: electric, mix: -7, pan: -0.2, room: 0.2, effects: [lowpass(3500)] },
      piano: { play: piano, mix: -7, pan: 0.2, room: 0.35 },
      clock: { play: tubular, mix: -9, pan: 0.3, room: 0.6 },
      bass: {
        play: string({ bright: 0.2, ring: 2.4, mute: 0.12 }),
        mix: -5,
        room: 0.05,
        effects: [lowpass(1500), bell(90, 4), drive(1.3)],
      },
      clarinet: {
        play: wind({ harmonics: [1, 0.08, 0.5, 0.06, 0.25, 0.04, 0.12], breath: 0.04, vibrato: 9, scoop: 30 }),
        mix: -4,
        pan: -0.15,
        room: 0.35,
      },
      guitar: { play: string({ bright: 0.4, ring: 1, mute: 0.06 }), mix: -11, pan: 0.4, room: 0.2, effects: [highpass(200)] },
      drums: { play: drums, mix: -4, room: 0.14, effects: [lowpass(9000), drive(1.4)] },
    },
  }
}
