// Fights.
import { Score } from '../compose.ts'

const CHARGE = 'e5/1 e5/.5 g5/1 e5/.5 d5/1 | c5/1 e5 d5 b4 | c5/1 c5/.5 e5/1 c5/.5 b4/1 | a4/1 b4/.5 c5/.5 d5/2'
const CHARGE_ON = 'e5/1 e5/.5 g5/1 e5/.5 d5/1 | c5/1 e5 d5 g5 | a5/1 a5/.5 c6/1 a5/.5 g5/1 | f#5/1 b5 d#5/2'
const CHARGE_CHORDS = 'Em | C G | Am | D | Em | C G | Am | B7'

export function battle(): Score {
  const s = new Score('battle', { bpm: 150, level: 2.5 })
  const guitar = s.part('guitar', 30, { mix: -5, pan: -0.35, room: 0.12 })
  const brass = s.part('brass', 61, { mix: 2, pan: 0.15 })
  const strings = s.part('strings', 48, { mix: -2, pan: -0.1 })
  const lead = s.part('lead', 81, { mix: 2, pan: 0.1 })
  const choir = s.part('choir', 52, { mix: -3, room: 0.5 })
  const bass = s.part('bass', 34, { mix: -2, room: 0.05 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.12 })
  const rock = { kick: 'X.....x.x.x.....', snare: '....X.......X...', hat: 'x.o.x.o.x.o.x.o.' }
  const fast = { kick: 'X..x..x.X..x..x.', snare: '....X.......X..o', hat: 'x.x.x.x.x.x.x.x.' }
  const fill = { snare: '....x...x.xxXxXx', low: '..x...x.........', mid: 'x...............' }

  s.section('alarm', 'Em | Em | C | D', (a) => {
    a.comp(guitar, 'x.xx.x.xx.xx.x.x', { vel: 78, voices: 2, range: ['e2', 'e3'], hold: 0.6 })
    a.bass(bass, '1.11.1.11.11.1.8', { vel: 86 })
    a.arp(strings, '0 1 2 1 3 2 1 2', 0.5, { vel: [62, 84], range: ['e4', 'c6'], hold: 0.8 })
    a.drums(drums, { kick: 'X...x...X...x...', hat: 'x.o.x.o.x.o.x.o.' }, { vel: 84 })
    a.drums(drums, fill, { vel: 84, bars: [3, 4] })
  })
  s.loopStart()
  s.section('charge', CHARGE_CHORDS, (a) => {
    a.line(brass, `${CHARGE} | ${CHARGE_ON}`, { vel: 92 })
    a.comp(guitar, 'x.xx.x.xx.xx.x.x', { vel: 74, voices: 2, range: ['e2', 'e3'], hold: 0.6 })
    a.arp(strings, '0 1 2 1', 0.5, { vel: 64, range: ['e4', 'c6'], hold: 0.8 })
    a.bass(bass, '1.11.1.51.11.1.8', { vel: 86 })
    a.drums(drums, rock, { vel: 86 })
    a.drums(drums, { crash: 'x...............' }, { vel: 80, bars: [0, 1] })
  })
  s.section('banner', 'G | D/F# | Em | C | G | D/F# | Am | B7', (a) => {
    a.line(
      strings,
      'b5/2 d6/1 b5 | a5/3 g5/.5 a5 | b5/2 e6/1.5 d6/.5 | c6/2 b5/1 a5 | b5/2 g5/1 b5 | d6/3 c6/.5 b5 | c6/1.5 b5/.5 a5/1 c6 | b5/2 d#6',
      { vel: 92 },
    )
    a.line(brass, 'd5/4 | d5/2 f#4 | g4/4 | e5 | d5 | a4/2 f#5 | e5/4 | f#5/2 a5', { vel: 78 })
    a.comp(guitar, 'X---x---X---x-x-', { vel: 76, voices: 2, range: ['e2', 'g3'] })
    a.bass(bass, '1.1.1.1.1.1.1.5.', { vel: 88 })
    a.drums(drums, fast, { vel: 86 })
    a.drums(drums, { crash: 'x...............' }, { vel: 84, bars: [0, 1] })
    a.drums(drums, { low: '............x.x.', mid: '........x.x.....' }, { vel: 90, bars: [7, 8] })
  })
  s.section('duel', 'Em | Em | G | A | Em | Em | C | B7', (a) => {
    a.line(
      guitar,
      "e3'/.5 e3 g3/1 e3/.5 bb3/.5 a3 g3 | e3'/.5 e3 d3/1 e3/2 | g3'/.5 g3 bb3/1 g3/.5 d4/.5 c4 bb3 | a3'/.5 a3 g3/1 a3/2 | e3'/.5 e3 g3/1 e3/.5 bb3/.5 a3 g3 | e3'/.5 e3 d3/1 e3/2 | c3/1 e3 g3 e3 | b2/1 d#3 f#3 a3",
      {
        vel: 88,
      },
    )
    a.line(
      lead,
      '_/4 | _/2 b5/.5 a5 g5 e5 | _/4 | _/2 c#6/.5 b5 a5 e5 | _/4 | _/2 e6/.5 d6 b5 g5 | e6/1.5 d6/.5 c6/1 g5 | f#5/.5 a5 b5 d#6 f#6/2',
      { vel: 90 },
    )
    a.bass(bass, '1.11..1.1.11..5.', { vel: 88 })
    a.drums(drums, { ...rock, kick: 'X.xx..x.X.xx..x.' }, { vel: 88 })
  })
  s.section('eye', 'Em | Em/D | Cmaj7 | Am | Em | Em/D | F#m7b5 | B7', (a) => {
    a.line(choir, 'b4/4 | g4/2 b4 | b4/4 | a4/2 c5 | e5/4 | d5/2 b4 | c5/4 | b4/2 d#5', { vel: [76, 92] })
    a.arp(strings, '0 1 2 3 2 1 2 1', 0.5, { vel: [60, 86], range: ['e4', 'c6'], hold: 0.8 })
    a.bass(bass, '1-------1---1---', { vel: 84 })
    a.drums(drums, { kick: 'X.......x.......', low: '....x.......x.x.', ride: 'x...x...x...x...' }, { vel: 78 })
    a.drums(drums, fill, { vel: 90, bars: [7, 8] })
  })
  s.section('last charge', CHARGE_CHORDS, (a) => {
    a.line(brass, `${CHARGE} | ${CHARGE_ON}`, { vel: 92 })
    a.line(lead, `${CHARGE} | ${CHARGE_ON}`, { vel: 78, up: 12 })
    a.line(choir, 'g4/4 | g4/2 d5 | a4/4 | a4/2 d5 | b4/4 | c5/2 b4 | a4/2 e5 | d#5/4', { vel: 84 })
    a.comp(guitar, 'x.xx.x.xx.xx.x.x', { vel: 76, voices: 2, range: ['e2', 'e3'], hold: 0.6 })
    a.bass(bass, '1.11.1.51.11.1.8', { vel: 88 })
    a.drums(drums, fast, { vel: 90 })
    a.drums(drums, { crash: 'x...............' }, { vel: 86, bars: [0, 1] })
    a.drums(drums, { crash: 'x...............' }, { vel: 80, bars: [4, 5] })
  })
  s.section('breath', 'Em | Em | C | D', (a) => {
    a.comp(guitar, 'x.xx.x.xx.xx.x.x', { vel: 78, voices: 2, range: ['e2', 'e3'], hold: 0.6 })
    a.bass(bass, '1.11.1.11.11.1.8', { vel: 86 })
    a.arp(strings, '0 1 2 1 3 2 1 2', 0.5, { vel: 74, range: ['e4', 'c6'], hold: 0.8 })
    a.drums(drums, rock, { vel: 84 })
    a.drums(drums, fill, { vel: 90, bars: [3, 4] })
  })
  s.again('banner', 2)
  s.again('charge', 2)
  s.again('eye')
  return s
}

/** The guards of the city: polite, in step, and armed. */
export function order(): Score {
  const s = new Score('order', { bpm: 138, level: 2.5 })
  const brass = s.part('trumpets', 56, { mix: 2, pan: 0.15, room: 0.25 })
  const horn = s.part('horns', 60, { mix: 0, pan: -0.25, room: 0.3 })
  const strings = s.part('strings', 48, { mix: -1, room: 0.3 })
  const fiddle = s.part('fiddle', 40, { mix: 2, pan: 0.2, room: 0.35 })
  const low = s.part('low brass', 58, { mix: -2, pan: -0.1, room: 0.2 })
  const bass = s.part('bass', 34, { mix: 0, room: 0.06 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.15 })
  const march = { kick: 'X...x...X...x...', snare: 'x..ox.o.x..ox.oo', hat: '..x...x...x...x.' }
  const rush = { kick: 'X..x..x.X..x..x.', snare: '....X.......X.oo', hat: 'x.x.x.x.x.x.x.x.' }
  // The dance of the feast, drilled until it marches.
  const drill = 'a4/.5 c5 e5/1 d5/.5 c5 b4/1 | c5/.5 b4 a4/1 b4/.5 c5 a4/1 | a4/.5 c5 e5/1 f5/.5 e5 d5/1 | c5/.5 d5 c5 a4 b4/2'
  const salute = 'a4/.5 c5 e5/1 d5/.5 c5 b4/1 | c5/.5 e5 a5/1 g5/.5 f5 e5/1 | f5/1 a5 e5 c5 | b4/1 g#4 a4/2'
  const chords = 'Am Em | Am F | Am Dm | F E7 | Am Em | Am C | F C | E7 Am'

  s.section('fall in', 'Am | Am | F | E7', (a) => {
    a.drums(drums, { snare: 'x..ox.o.x..ox.oo' }, { vel: [70, 88] })
    a.comp(low, 'x.x.x.xx', { vel: 82, range: ['a2', 'e4'], hold: 0.5 })
    a.bass(bass, '1.1.1.1.', { vel: 84 })
  })
  s.loopStart()
  s.section('drill', chords, (a) => {
    a.line(brass, `${drill} | ${salute}`, { vel: 92 })
    a.comp(horn, '..x...x.', { vel: 76, range: ['a3', 'e5'], hold: 0.5 })
    a.bass(bass, '1.5.1.5.', { vel: 86 })
    a.drums(drums, march, { vel: 84 })
    a.drums(drums, { crash: 'x...............' }, { vel: 78, bars: [0, 1] })
  })
  s.section('eleven titles', 'F | G | Em | Am | Dm | G | C | E7', (a) => {
    a.line(
      strings,
      'c5/1.5 f5/.5 a5/1 g5 | b5/2 g5/1 d5 | g5/1.5 b5/.5 e5/1 d5 | c5/2 e5 | f5/1.5 a5/.5 d6/1 c6 | b5/2 d6/1 b5 | c6/1 g5 e5 c5 | b4/1 d5 g#5 b5',
      { vel: 92 },
    )
    a.line(horn, 'a4/4 | b4 | g4 | a4 | f4/2 a4 | g4/4 | e4/2 g4 | g#4/4', { vel: 82 })
    a.comp(low, 'x..x..x.', { vel: 78, range: ['a2', 'e4'], hold: 0.6 })
    a.bass(bass, '1.11.15.', { vel: 86 })
    a.drums(drums, rush, { vel: 86 })
    a.drums(drums, { crash: 'x...............' }, { vel: 80, bars: [0, 1] })
  })
  s.section('fire', 'Am | Bb | Am | E7 | Am | Bb | Dm | E7', (a) => {
    a.line(
      low,
      "a3'/.5 a3 c4/1 a3/.5 e3 a3/1 | bb3'/.5 bb3 d4/1 bb3/.5 f3 bb3/1 | a3'/.5 a3 c4/1 e4/.5 c4 a3/1 | g#3/1 b3 e3/2 | a3'/.5 a3 c4/1 a3/.5 e3 a3/1 | bb3'/.5 bb3 d4/1 f4/.5 d4 bb3/1 | a3/1 d4 f4 a4 | g#4/1 e4 b3/2",
      { vel: 90 },
    )
    a.arp(strings, '0 1 2 1', 0.5, { vel: 78, range: ['a4', 'e6'], hold: 0.8 })
    a.line(brass, '_/4 | _/2 f5/.5 d5 bb4/1 | _/4 | _/2 e5/.5 g#5 b5/1 | _/4 | _/2 f5/.5 d5 bb4/1 | _/2 a5/1 f5 | e5/4', {
      vel: 90,
    })
    a.bass(bass, '1.11.11.', { vel: 88 })
    a.drums(drums, rush, { vel: 88 })
  })
  s.section('at ease', 'Fmaj7 | C/E | Dm7 | Am | Bb | F | Bm7b5 | E7', (a) => {
    a.line(
      fiddle,
      'a4/2 c5/1 f5 | e5/3 g5/1 | f5/2 d5/1 c5 | c5/3 e5/1 | f5/1.5 d5/.5 bb4/2 | c5/1 f5 a5/2 | d5/1 f5 a5 f5 | e5/2 g#5',
      { vel: [84, 92] },
    )
    a.pad(strings, { vel: [66, 82], voices: 4, range: ['a3', 'e5'] })
    a.bass(bass, '1---5---', { vel: 80 })
    a.drums(drums, { snare: 'o...o.o.o...o.oo', kick: 'x.......x.......' }, { vel: [74, 88] })
  })
  s.section('charge', chords, (a) => {
    a.line(brass, `${drill} | ${salute}`, { vel: 94 })
    a.line(fiddle, `${drill} | ${salute}`, { vel: 84, up: 12 })
    a.line(horn, 'a4/2 g4 | a4/2 f4 | e4/2 f4 | a4/2 g#4 | a4/2 b4 | c5/2 g4 | a4/2 g4 | g#4/2 a4', { vel: 84 })
    a.bass(bass, '1.15.158', { vel: 88 })
    a.drums(drums, { ...rush, tamb: '....x.......x...' }, { vel: 90 })
    a.drums(drums, { crash: 'x...............' }, { vel: 86, bars: [0, 1] })
    a.drums(drums, { low: '........x...x.x.' }, { vel: 90, bars: [7, 8] })
  })
  s.again('eleven titles', 2)
  s.again('drill', 2)
  s.again('fall in')
  return s
}

/** Through the wall: no theme keeps still. */
export function breach(): Score {
  const s = new Score('breach', { bpm: 144, level: 2.5 })
  const bass = s.part('bass', 38, { mix: 2, room: 0.04 })
  const lead = s.part('lead', 81, { mix: 3, pan: 0.1, room: 0.25 })
  const guitar = s.part('guitar', 30, { mix: -5, pan: -0.35, room: 0.1 })
  const strings = s.part('strings', 48, { mix: 0, room: 0.3 })
  const pluck = s.part('pluck', 27, { mix: -1, pan: 0.35, room: 0.25 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.12 })
  const beat = { kick: 'X...X...X...X..x', clap: '....X.......X...', open: '..x...x...x...x.', hat: 'xo.oxo.oxo.oxo.o' }

  s.section('crack', 'Cm | Cm | Ab | G', (a) => {
    a.bass(bass, '1.811.8.1.811.8.', { vel: 88 })
    a.arp(pluck, '0 1 2 3 1 2 3 4', 0.5, { vel: [66, 84], range: ['g4', 'eb6'] })
    a.drums(drums, { kick: beat.kick }, { vel: 88 })
  })
  s.loopStart()
  s.section('breach', 'Cm | Bb | Ab | G | Cm | Bb | Fm | G', (a) => {
    a.line(
      lead,
      'c5/.5 eb5 g5/1 f5/.5 eb5 d5/1 | d5/.5 f5 bb5/1 ab5/.5 g5 f5/1 | eb5/.5 g5 c6/1 bb5/.5 ab5 g5/1 | b4/.5 d5 g5/1 d5/2 | c5/.5 eb5 g5/1 f5/.5 eb5 d5/1 | f5/1 bb5/.5 c6 d6/2 | c6/1 ab5 f5 ab5 | g5/2 b5',
      { vel: 92 },
    )
    a.bass(bass, '1.811.8.1.811.8.', { vel: 90 })
    a.arp(pluck, '0 1 2 3 1 2 3 4', 0.5, { vel: 68, range: ['g4', 'eb6'] })
    a.drums(drums, beat, { vel: 88 })
  })
  s.section('rubble', 'Ab | Bb | Gm | Cm | Ab | Bb | C | C', (a) => {
    a.line(strings, 'eb5/2 ab5/1 c6 | bb5/3 f5/1 | d5/2 g5/1 bb5 | g5/4 | c6/2 ab5/1 eb5 | f5/1 bb5 d6/2 | e6/3 c6/1 | g5/2 e5', {
      vel: 92,
    })
    a.comp(guitar, 'X---X---X--X--X-', { vel: 80, voices: 2, range: ['g2', 'g3'] })
    a.bass(bass, '1.1.1.1.1.1.1.8.', { vel: 90 })
    a.drums(drums, { ...beat, crash: 'x...............................' }, { vel: 90 })
  })
  s.section('dust', 'Cm | Cm | Db | Db | Cm | Cm | Db | G7', (a) => {
    a.line(
      pluck,
      'c5/.5 eb5 g5 eb5 c5/1 _ | _/2 g5/.5 eb5 c5/1 | db5/.5 f5 ab5 f5 db5/1 _ | _/2 ab5/.5 f5 db5/1 | c5/.5 eb5 g5 eb5 c6/1 _ | _/2 g5/.5 eb5 c5/1 | db5/.5 f5 ab5 db6 f6/2 | d6/1 b5 g5 f5',
      { vel: 88 },
    )
    a.pad(strings, { vel: [64, 88], voices: 4, range: ['g3', 'f5'] })
    a.bass(bass, '1.......1.....1.', { vel: 88 })
    a.drums(drums, { clap: '....X.......X...', hat: beat.hat }, { vel: 82 })
    a.drums(drums, { snare: 'x.x.x.x.xxxxXXXX' }, { vel: 84, bars: [7, 8] })
  })
  s.section('through', 'Cm | Bb | Ab | G | Cm | Bb | Fm | G', (a) => {
    a.line(
      lead,
      'c5/.5 eb5 g5/1 f5/.5 eb5 d5/1 | d5/.5 f5 bb5/1 ab5/.5 g5 f5/1 | eb5/.5 g5 c6/1 bb5/.5 ab5 g5/1 | b4/.5 d5 g5/1 d5/2 | c5/.5 eb5 g5/1 f5/.5 eb5 d5/1 | f5/1 bb5/.5 c6 d6/2 | c6/1 ab5 f5 ab5 | g5/2 b5',
      { vel: 94 },
    )
    a.line(strings, 'g5/4 | f5 | eb5/2 c5 | d5/4 | g5 | f5/2 bb5 | ab5/4 | g5/2 d6', { vel: 86 })
    a.comp(guitar, 'X--X--X-X--X--X-', { vel: 80, voices: 2, range: ['g2', 'g3'] })
    a.bass(bass, '1.811.8.1.811.8.', { vel: 92 })
    a.drums(drums, { ...beat, crash: 'x...............................' }, { vel: 92 })
  })
  s.again('rubble', 2)
  s.again('breach', 2)
  s.again('crack')
  return s
}

/** The front post, after everybody has gone home. */
export function desolate(): Score {
  const s = new Score('desolate', { bpm: 74, level: 3.5 })
  const horn = s.part('horn', 60, { mix: 2, pan: 0.15, room: 0.6 })
  const cello = s.part('cello', 42, { mix: 1, pan: -0.15, room: 0.45 })
  const strings = s.part('strings', 49, { mix: -2, room: 0.5 })
  const piano = s.part('piano', 0, { mix: -2, pan: -0.3, room: 0.6, bright: -0.3 })
  const wind = s.part('wind', 119, { mix: -10, pan: 0.3, room: 0.6 })
  const drums = s.part('drums', 0, { mix: -3, room: 0.5 })
  const post = { snare: 'o..oo.o.....o.oo', deep: 'x...............' }

  s.loopStart()
  s.section('bridge', 'Am | Am | F | E | Am | G | F | E7', (a) => {
    a.line(horn, 'e4/2 a4/1 b4 | c5/3 a4/1 | a4/2 c5/1 f4 | e4/4 | a4/2 c5/1 e5 | d5/3 b4/1 | c5/1 a4 f4 a4 | g#4/4', { vel: 82 })
    a.arp(piano, '0 _ 2 _ 1 _ 2 _', 0.5, { vel: 66, range: ['a3', 'e5'], hold: 2 })
    a.bass(cello, '1---', { vel: 70, low: 'c2' })
    a.drums(drums, post, { vel: 72 })
    a.line(wind, '_/4 | _ | c4 | _ | _ | _ | c4 | _', { vel: 80 })
  })
  s.section('letters', 'Dm9 | Am | Bbmaj7 | F | Dm9 | Am/C | Bm7b5 | E7', (a) => {
    a.line(cello, 'd3/2 f3/1 a3 | c4/3 e3/1 | d3/2 f3/1 bb3 | a3/4 | f3/2 a3/1 d4 | e4/2 c4 | d4/1 b3 f3 a3 | g#3/4', { vel: 86 })
    a.pad(strings, { vel: 66, voices: 4, range: ['a3', 'f5'] })
    a.arp(piano, '0 1 2 3 2 1 2 1', 0.5, { vel: 60, voices: 4, range: ['a3', 'f5'], hold: 1.6 })
  })
  s.section('roll call', 'Am | Am | F | E | Am | G | F E7 | Am', (a) => {
    a.line(strings, 'e5/2 a5/1 b5 | c6/3 a5/1 | a5/2 c6/1 f5 | e5/4 | a5/2 c6/1 e6 | d6/3 b5/1 | c6/1 a5 b5 g#5 | a5/4', {
      vel: 78,
    })
    a.line(horn, 'e4/4 | a4 | f4 | g#4/2 b4 | e4/4 | g4 | a4/2 e4 | e4/4', { vel: 74 })
    a.bass(cello, '1---5---', { vel: 74, low: 'c2' })
    a.drums(drums, post, { vel: 76 })
  })
  return s
}
