// Music of the road itself: the title and the train.
import { Score } from '../compose.ts'

/** The theme of the game: a minor third that opens to a fifth and doesn't come to rest. */
const ROAD = 'a4/1 c5 e5/1.5 d5/.5 | c5/3 a4/1 | b4/1 g4 b4/1.5 d5/.5 | b4/3 _/1'
/**
 * There are four beats to the bar, and a note without a length takes the length before it: f4/1 a4
 * c5/1.5 b4/.5 is 1 + 1 + 1.5 + .5 = 4. The closing g#4 falls on beat four, over the E7 that ends
 * ROAD_CHORDS, and leads back to the A where ROAD starts.
 */
const ROAD_ANSWER = 'f4/1 a4 c5/1.5 b4/.5 | b4/1 d5 g5/1.5 f5/.5 | e5/3 d5/1 | c5/1 b4 a4 g#4'
/**
 * A bar line parts the bars and a space parts two chords within one, so this is eight bars: four
 * for ROAD and four for ROAD_ANSWER. The theme and departure sections lay the joined melody over
 * it, so a bar added here needs a bar in the tune too.
 */
const ROAD_CHORDS = 'Am | Fmaj7 | G6 | Em7 | Fmaj7 | G | Am | Am/E E7'

/**
 * The parts are made before the sections because the section callbacks use them, and a const can't
 * be read before its declaration has run. Everything is added to the one Score, which goes back to
 * the caller at the end.
 */
export function menu(): Score {
  const s = new Score('menu', { bpm: 84, level: 4 })
  const harp = s.part('harp', 46, { mix: -5, pan: -0.25, room: 0.5 })
  const bell = s.part('bells', 10, { mix: -7, pan: 0.4, room: 0.7 })
  const flute = s.part('flute', 73, { mix: 2, pan: 0.12, room: 0.5 })
  const violin = s.part('violin', 40, { mix: 3, pan: -0.1, room: 0.5 })
  const strings = s.part('strings', 49, { mix: -4, room: 0.5 })
  const horn = s.part('horn', 60, { mix: -3, pan: 0.3, room: 0.5 })
  const low = s.part('cellos', 42, { mix: 0, pan: -0.15, room: 0.35 })
  const drums = s.part('drums', 0, { mix: -4, room: 0.3 })
  // Eight steps of 0.5 beat make 4 beats, so the figure comes out even with the bar. The four-step
  // figure in 'far' takes half a bar instead.
  const rails = '0 1 2 3 2 1 2 1'

  // These are the first four bars of ROAD_CHORDS written out by hand, so a change to the opening
  // harmony there has to be copied here.
  s.section('intro', 'Am | Fmaj7 | G6 | Em7', (a) => {
    a.arp(harp, rails, 0.5, { vel: [62, 72], voices: 4, range: ['a3', 'g5'], hold: 1.8 })
    a.line(bell, 'e6/4 | c6 | b5 | g5/2 b5', { vel: 64 })
  })
  // The call takes no argument, so its place among the sections is what counts. Here it comes
  // after the intro and before the theme, which leaves the intro out of the loop.
  s.loopStart()
  s.section('theme', ROAD_CHORDS, (a) => {
    a.arp(harp, rails, 0.5, { vel: 58, voices: 4, range: ['g3', 'e5'], hold: 1.8 })
    a.line(flute, `${ROAD} | ${ROAD_ANSWER}`, { vel: 78 })
    a.pad(strings, { vel: 50, voices: 3, range: ['c3', 'c5'] })
    a.bass(low, '1---', { vel: 62, low: 'e2' })
    // Lengths carry over bar lines, which is why a bare _ lasts a full bar here. After b5/2 e6 the
    // running length is 2, so the next bar has to say _/4 again or it would fill half the bar.
    a.line(bell, 'e6/4 | _ | _ | b5/2 e6 | _/4 | _ | c6 | _', { vel: 44 })
  })
  s.section('far', 'F | C/E | Dm7 | Am | F | C/E | Bb | E7', (a) => {
    // In bb5 the first letter is the note and the second the flat, so it fits the Bb chord of bar
    // seven. The plain b5 one bar later is B natural, the fifth of E7, and g#5 is that chord's
    // third.
    a.line(
      violin,
      'c5/2 a4/1 c5 | g5/3 e5/1 | f5/1.5 e5/.5 d5/1 c5 | e5/3 _/1 | a5/2 g5/1 f5 | g5/1.5 e5/.5 c5/2 | d5/1 f5 bb5/2 | b5/1.5 a5/.5 g#5/2',
      {
        vel: [80, 94],
      },
    )
    a.pad(strings, { vel: [58, 74], voices: 4, range: ['c3', 'e5'] })
    // In bars two, four and six the horn rests for two beats and then moves on beats three and
    // four, when the violin is holding a note or nearly so. Shift either line and the two start to
    // talk over each other.
    a.line(horn, '_/4 | _/2 e4/1 g4 | a4/4 | _/2 c4/1 e4 | f4/4 | _/2 e4/1 g4 | f4/4 | e4/2 d4', { vel: 66 })
    a.arp(harp, '0 2 1 2', 0.5, { vel: 52, range: ['g3', 'e5'], hold: 1.5 })
    a.bass(low, '1---', { vel: 72, low: 'e2' })
    // The bars pair counts from 0 and leaves out its end, so [4, 8] is the second half of this
    // eight-bar section: the shaker waits for bar five.
    a.drums(drums, { shaker: 'o.x.o.x.' }, { vel: 54, bars: [4, 8] })
  })
  s.section('departure', ROAD_CHORDS, (a) => {
    // Violin and flute read the same two strings; up: 12 is what sets the violin apart from the
    // flute. Change the tune in ROAD or ROAD_ANSWER and both follow.
    a.line(violin, `${ROAD} | ${ROAD_ANSWER}`, { vel: 84, up: 12 })
    a.line(flute, `${ROAD} | ${ROAD_ANSWER}`, { vel: 70 })
    a.line(horn, 'e4/4 | a4 | d5/3 b4/1 | g4/4 | a4/2 c5 | d5/3 b4/1 | c5/4 | a4/3 g#4/1', { vel: 78 })
    a.pad(strings, { vel: 64, voices: 4, range: ['c3', 'e5'] })
    a.arp(harp, rails, 0.5, { vel: 60, voices: 4, range: ['g3', 'e5'], hold: 1.5 })
    a.bass(low, '1-1-5-1-', { vel: 78, low: 'e2' })
    a.drums(drums, { deep: 'x.....x.', shaker: 'x.o.x.oo', ride: '....o...' }, { vel: 62 })
    // The bars option belongs to a whole drums call. This single stroke needs a call of its own,
    // because in the one above it would come back after the first bar.
    a.drums(drums, { dark: 'x.......' }, { vel: 58, bars: [0, 1] })
  })
  s.section('window', 'Dm9 | Am7 | Fmaj7 | C | Dm9 | Am7 | Bbmaj7 | E7sus4 E7', (a) => {
    // The velocity pair runs downwards here and upwards in the intro, so it is a start and an end,
    // not a minimum and a maximum. Sorting it would turn the fade into a swell.
    a.arp(harp, '0 1 2 3 4 3 2 1', 0.5, { vel: [66, 60], voices: 4, range: ['a3', 'f5'], hold: 1.8 })
    a.line(bell, 'f5/1 a5 e6/2 | c6/3 _/1 | e5/1 g5 c6/2 | g5/3 _/1 | f5/1 a5 e6/2 | e6/1 c6 a5/2 | d6/3 c6/1 | b5/4', {
      vel: 60,
    })
    a.pad(strings, { vel: [64, 54], voices: 3, range: ['c3', 'c5'] })
    a.bass(low, '1---', { vel: 56, low: 'e2' })
  })
  return s
}

/** The train: wheels under a warm lamp. */
const WHEELS = 'c5/1 e5 g5/1.5 e5/.5 | d5/.5 c5 a4/1 b4/2 | c5/1 e5 a5/1.5 g5/.5 | f5/.5 e5 d5/1 b4/2'

export function express(): Score {
  const s = new Score('express', { bpm: 76, swing: 0.14, level: 6 })
  const keys = s.part('piano', 4, { mix: -3, pan: -0.25 })
  const vibes = s.part('vibraphone', 11, { mix: 1, pan: 0.25, room: 0.45 })
  const clarinet = s.part('clarinet', 71, { mix: 1, pan: 0.1, room: 0.4 })
  const flute = s.part('flute', 73, { mix: 0, pan: -0.15, room: 0.45 })
  const strings = s.part('strings', 49, { mix: -6, room: 0.5 })
  const guitar = s.part('guitar', 24, { mix: -5, pan: 0.4 })
  const bass = s.part('bass', 32, { mix: 0, room: 0.1 })
  const drums = s.part('drums', 0, { mix: -3, room: 0.2 })
  const parlour = 'Cmaj7 Am7 | Fmaj7 G7 | Am7 Fmaj7 | Dm7 G7'
  // The first two bars match parlour; the last two go through D9 to rest on C6, where parlour
  // stops on an open G7. The vibraphone's f#5 on beat three of bar seven is the third of that D9,
  // so melody and chord have to change together.
  const home = 'Cmaj7 Am7 | Fmaj7 G7 | Am7 D9 | G7sus4 C6'
  // The three strings have sixteen characters each, four to a beat, so the snare marks at
  // positions 4 and 12 (counted from 0) fall on beats two and four. Four sections use the whole
  // set, and two more take the shaker alone.
  const brushes = { kick: 'x.......o.......', shaker: 'x.oxx.oxx.oxx.ox', snare: '....o.......o...' }

  s.section('platform', 'Cmaj7 | Fmaj7 | Cmaj7 | G7sus4', (a) => {
    a.arp(keys, '0 1 2 3 _ 3 2 1', 0.5, { vel: 78, voices: 4, range: ['g3', 'e5'], hold: 1.6 })
    a.drums(drums, { shaker: brushes.shaker }, { vel: 66 })
    a.line(vibes, 'g5/4 | a5 | g5/2 b5 | d6/4', { vel: 66 })
  })
  s.loopStart()
  s.section('parlour', `${parlour} | ${home}`, (a) => {
    // WHEELS gives the first half; the four answering bars are written out here and once more for
    // the flute in 'dining'. Keep the two copies alike, since both sections stand on the same
    // chords.
    a.line(vibes, `${WHEELS} | c5/1 e5 g5/1.5 e5/.5 | d5/.5 c5 a4/1 b4/1 d5 | c5/1.5 e5/.5 f#5/1 a5 | g5/1.5 f5/.5 e5/2`, {
      vel: 82,
    })
    a.comp(keys, '..x-..x-..x-..x-', { vel: 62, voices: 4, range: ['e3', 'd5'] })
    a.bass(bass, '1-5-1-5<', { vel: 80 })
    a.drums(drums, brushes, { vel: 70 })
  })
  s.section('corridor', 'Fmaj7 | Em7 A7 | Dm7 | G7 | Em7 | Am7 | D9 | G7sus4 G7', (a) => {
    // Where a bar holds two chords, the melody meets the second on beat three: c#5 is the third of
    // A7 in bar two, and in bar eight c5, the fourth of G7sus4, falls to b4, the third of G7.
    a.line(
      clarinet,
      'a4/1 c5/.5 e5/1.5 d5/1 | b4/1.5 d5/.5 c#5/2 | f5/1 e5/.5 d5/1.5 c5/1 | b4/3 d5/1 | g5/1.5 f#5/.5 e5/1 d5 | c5/1 e5 a5/2 | f#5/1.5 e5/.5 d5/1 c5 | c5/2 b4',
      {
        vel: 84,
      },
    )
    a.comp(guitar, 'x.x.x.x.', { vel: 68, voices: 4, range: ['e3', 'd5'], hold: 0.5 })
    a.pad(strings, { vel: 60, voices: 3, range: ['g3', 'e5'] })
    a.bass(bass, '1-3-5-8-', { vel: 80 })
    a.drums(drums, brushes, { vel: 72 })
  })
  s.section('dining', `${parlour} | ${home}`, (a) => {
    a.line(flute, `${WHEELS} | c5/1 e5 g5/1.5 e5/.5 | d5/.5 c5 a4/1 b4/1 d5 | c5/1.5 e5/.5 f#5/1 a5 | g5/1.5 f5/.5 e5/2`, {
      vel: 78,
      up: 12,
    })
    a.line(clarinet, 'g4/2 e4 | a4/2 d4/1 f4 | e4/2 c5/1 a4 | f4/2 b4 | g4/2 e4 | a4/2 g4/1 b4 | a4/2 c5 | c5/2 g4', { vel: 70 })
    a.comp(keys, '..x-..x-..x-..xx', { vel: 64, voices: 4, range: ['e3', 'd5'] })
    a.pad(strings, { vel: 58, voices: 3, range: ['g3', 'e5'] })
    a.bass(bass, '1-5-1358', { vel: 82 })
    // The spread copies the three brush strings into a new object and adds the ride, so brushes
    // itself stays as it was for the 'arrival' section.
    a.drums(drums, { ...brushes, ride: 'x...x..ox...x..o' }, { vel: 70 })
  })
  s.section('night', 'Am9 | Am7 | Fmaj7 | Fmaj7 | Dm9 | Em7 | Fmaj7 | G7sus4', (a) => {
    a.arp(keys, '0 1 2 3 _ 3 2 1', 0.5, { vel: 64, voices: 4, range: ['g3', 'e5'], hold: 1.6 })
    a.line(vibes, 'e5/3 g5/1 | c6/2 b5/1 g5 | a5/4 | _/2 e5/1 g5 | f5/3 a5/1 | g5/1.5 b5/.5 d6/2 | c6/3 a5/1 | g5/4', { vel: 72 })
    a.pad(strings, { vel: 60, voices: 4, range: ['e3', 'e5'] })
    a.bass(bass, '1---5---', { vel: 72 })
    a.drums(drums, { shaker: brushes.shaker }, { vel: 62 })
  })
  s.section('arrival', 'Fmaj7 G | Em7 Am7 | Dm7 G7 | C6 C7 | Fmaj7 G | Em7 Am7 | Dm7 G7sus4 | C6', (a) => {
    a.line(
      clarinet,
      'a4/1 c5 b4/1 d5 | g5/2 e5 | f5/1 a5/.5 f5/.5 d5/1 b4 | e5/3 _/1 | a4/1 c5 b4/1 d5 | g5/1.5 b5/.5 a5/2 | f5/1 e5 d5 c5 | b4/1 c5/3',
      { vel: 80 },
    )
    // The bb5 in bar four lands on beat three, just where C6 turns into C7, and is the seventh
    // that leads on to the Fmaj7 of bar five.
    a.line(flute, 'c5/2 d5 | b5/2 c6 | a5/2 f5 | g5/2 bb5 | c6/2 d6 | e6/2 c6 | a5/2 c6 | b5/1 g5/3', { vel: 62 })
    a.comp(guitar, 'x.x.x.x.', { vel: 70, voices: 4, range: ['e3', 'd5'], hold: 0.5 })
    a.comp(keys, '..x-..x-..x-..x-', { vel: 60, voices: 4, range: ['e3', 'd5'] })
    a.bass(bass, '1-5-1-5-', { vel: 82 })
    a.drums(drums, brushes, { vel: 72 })
  })
  return s
}

/** Between two dates: the road's theme and yesterday's promise at once. */
export function fate(): Score {
  const s = new Score('fate', { bpm: 130, level: 3.5 })
  const piano = s.part('piano', 0, { mix: -1, pan: -0.2, room: 0.55 })
  const choir = s.part('choir', 52, { mix: 0, room: 0.6 })
  const violin = s.part('violin', 40, { mix: 2, pan: 0.2, room: 0.5 })
  const bell = s.part('bells', 14, { mix: -3, pan: 0.4, room: 0.7 })
  const cello = s.part('cello', 42, { mix: 0, pan: -0.1, room: 0.4 })
  const turning = '0 1 2 3 4 3 2 1'
  // Eight bars. The first and third memories play them twice, so the lines over them run to
  // sixteen bars; a change in the number of bars counts double there.
  const chords = 'Am | Am | F | F | C | C | G | E7'

  s.section('no ground', 'Am9 | Am9 | Fmaj7 | Fmaj7', (a) => {
    a.arp(piano, turning, 0.5, { vel: [62, 72], range: ['a3', 'e5'], hold: 2 })
    a.line(bell, 'e6/4 | _ | c6 | _', { vel: 70 })
  })
  s.loopStart()
  s.section('first memory', `${chords} | ${chords}`, (a) => {
    a.arp(piano, turning, 0.5, { vel: 68, range: ['a3', 'e5'], hold: 2 })
    a.line(
      violin,
      'a4/2 c5 | e5/3 d5/1 | c5/4 | a4 | g4/2 c5 | e5/3 g5/1 | d5/4 | b4/2 d5 | a4/2 c5 | e5/3 d5/1 | f5/4 | c5/2 a4 | g4/2 c5 | g5/3 e5/1 | d5/4 | g#4',
      { vel: 82 },
    )
    a.bass(cello, '1---', { vel: 70, low: 'c2' })
  })
  s.section(
    'second memory',
    'Dm | Dm | Bbmaj7 | Bbmaj7 | F | F | C | C | Dm | Dm | Bbmaj7 | Bbmaj7 | Gm | Gm | E7sus4 | E7',
    (a) => {
      // Sixteen bars against sixteen chords. The last two belong together: a4 is the fourth of
      // E7sus4, and g#4, which keeps the length of 4, is the third of E7.
      a.line(
        choir,
        'd5/2 c5/1 bb4 | a4/2 f4 | d5/4 | f5 | c5/2 bb4/1 a4 | f4/4 | e4/2 g4 | c5/4 | d5/2 c5/1 bb4 | a4/2 d5 | f5/4 | d5/2 f5 | g5/2 f5/1 d5 | bb4/4 | a4/4 | g#4',
        { vel: 86 },
      )
      a.arp(piano, '0 2 1 2', 0.5, { vel: 66, range: ['a3', 'f5'], hold: 1.5 })
      a.line(bell, 'd6/4 | _ | f5 | _ | c6 | _ | g5 | _ | d6 | _ | f6 | _ | bb5 | _ | e6 | b5', { vel: 72 })
      a.bass(cello, '1---', { vel: 76, low: 'c2' })
    },
  )
  s.section('third memory', `${chords} | ${chords}`, (a) => {
    a.line(
      violin,
      'a5/2 c6 | e6/3 d6/1 | c6/4 | a5 | g5/2 c6 | e6/3 c6/1 | d6/4 | b5/2 g#5 | a5/2 c6 | e6/3 d6/1 | c6/4 | f5/2 a5 | g5/2 e5 | c6/3 g5/1 | b5/4 | g#5',
      { vel: 80 },
    )
    a.line(
      choir,
      'c5/4 | _/2 a4 | a4/4 | f4 | e4/4 | _/2 g4 | b4/4 | g#4 | c5/4 | _/2 e5 | f5/4 | c5 | g4/4 | _/2 c5 | d5/4 | b4',
      { vel: 78 },
    )
    a.arp(piano, turning, 0.5, { vel: 70, range: ['a3', 'e5'], hold: 2 })
    a.bass(cello, '1-5-', { vel: 76, low: 'c2' })
  })
  s.section('a fire kept in by hand', 'Fmaj7 | Fmaj7 | Em7 | Em7 | Dm9 | Dm9 | E7sus4 | E7', (a) => {
    a.arp(piano, turning, 0.5, { vel: [68, 58], voices: 4, range: ['a3', 'f5'], hold: 2 })
    a.line(choir, 'a4/4 | c5 | b4 | g4 | a4 | f4 | a4 | g#4', { vel: 70 })
    a.line(bell, 'e6/1 c6 a5/2 | _/4 | d6/1 b5 g5/2 | _/4 | c6/1 a5 f5/2 | _/4 | b5/4 | _', { vel: 72 })
    a.bass(cello, '1---', { vel: 68, low: 'c2' })
  })
  return s
}

/** Something doesn't add up, and nobody admits it. */
export function mystery(): Score {
  // The name handed to Score differs from that of the function, so anyone tracing this piece by
  // name has to look for both.
  const s = new Score('zelkor-mystery', { bpm: 94, swing: 0.12, level: 5.5 })
  const pizzicato = s.part('pizzicato', 45, { mix: -1, pan: -0.3, room: 0.35 })
  const clarinet = s.part('clarinet', 71, { mix: 2, pan: 0.15, room: 0.45 })
  const vibes = s.part('vibraphone', 11, { mix: 0, pan: 0.35, room: 0.5 })
  const pad = s.part('strings', 49, { mix: -4, room: 0.5 })
  const bass = s.part('bass', 32, { mix: 1, room: 0.1 })
  const drums = s.part('drums', 0, { mix: -3, room: 0.3 })
  const tiptoe = { kick: 'x.......o.......', shaker: '..x...x...x...x.', ride: '....o.......o...' }
  // Four bars, used whole in two sections. The last beats of bars two and four, e5 and b4, sit
  // over an E7 both times, so those two sections share their first four chord bars.
  const trail = 'a4/.5 c5 e5/1 eb5/1 c5 | b4/.5 d5 f5/1 e5/2 | a4/.5 c5 e5/1 g5/.5 f#5 f5/1 | e5/1 c5 b4/2'

  s.section('tiptoe', 'Am | Dm6 | Am | E7', (a) => {
    a.bass(bass, '1.5.1.5<', { vel: 80 })
    a.comp(pizzicato, '..x...x.', { vel: 74, range: ['c4', 'f5'], hold: 0.5 })
    a.drums(drums, tiptoe, { vel: 70 })
  })
  s.loopStart()
  s.section('trail', 'Am | Bm7b5 E7 | Am | C E7 | Am | Bm7b5 E7 | Am D9 | E7 Am', (a) => {
    a.line(clarinet, `${trail} | a4/.5 c5 e5/1 eb5/1 c5 | b4/.5 d5 f5/1 g#5/2 | a5/1 e5 f#5 c5 | b4/1 g#4 a4/2`, { vel: 84 })
    a.comp(pizzicato, '..x...x.', { vel: 70, range: ['c4', 'f5'], hold: 0.5 })
    a.bass(bass, '1.5.1.5<', { vel: 80 })
    a.drums(drums, tiptoe, { vel: 72 })
  })
  s.section('two answers', 'Fmaj7 | Em7 | Dm7 | Am | Fmaj7 | Em7 A7 | Dm7 | E7', (a) => {
    a.line(
      vibes,
      'c5/1 e5 a5/2 | g5/1 d5 b4/2 | f5/1 a5 c6/1.5 a5/.5 | e5/4 | c5/1 e5 a5/2 | b5/1 g5 c#5/2 | d5/1 f5 a5 c6 | b5/2 g#5',
      { vel: 80 },
    )
    a.pad(pad, { vel: 66, voices: 4, range: ['a3', 'f5'] })
    a.arp(pizzicato, '0 1 2 1', 0.5, { vel: 62, range: ['c4', 'f5'] })
    a.bass(bass, '1---5-3-', { vel: 78 })
    a.drums(drums, { shaker: tiptoe.shaker }, { vel: 72 })
  })
  s.section('caught', 'Am | Bm7b5 E7 | Am | C E7 | F | C/E | Bm7b5 | E7', (a) => {
    // The trail is four bars long and the section eight, so bars: [0, 4] keeps it to the first
    // half, where the chords are those it was written for.
    a.line(vibes, trail, { vel: 78, up: 12, bars: [0, 4] })
    a.line(clarinet, 'e4/2 c4 | d4/2 g#4 | c5/2 a4 | g4/2 g#4 | a4/1 c5 f5/2 | g5/1 e5 c5/2 | d5/1 f5 a5 f5 | e5/2 g#4', {
      vel: 78,
    })
    a.comp(pizzicato, '..x...xx', { vel: 72, range: ['c4', 'f5'], hold: 0.5 })
    a.bass(bass, '1.5.1.5<', { vel: 80 })
    a.drums(drums, tiptoe, { vel: 74 })
  })
  // Each name here is that of a section built above, so renaming a section means changing it in
  // both places. The opening comes back last, without a number.
  s.again('two answers', 3)
  s.again('trail', 3)
  s.again('tiptoe')
  return s
}

/** The alarm that nobody called off. */
export function threat(): Score {
  const s = new Score('zelkor-threat', { bpm: 116, level: 2.5 })
  const low = s.part('low strings', 43, { mix: 1, pan: -0.1, room: 0.2 })
  const brass = s.part('brass', 61, { mix: 2, pan: 0.1, room: 0.35 })
  const strings = s.part('strings', 48, { mix: 0, room: 0.35 })
  const alarm = s.part('alarm', 80, { mix: -4, pan: 0.4, room: 0.5 })
  const bass = s.part('bass', 38, { mix: 0, room: 0.05 })
  const drums = s.part('drums', 0, { mix: 1, room: 0.25 })
  // Capital X and small x stand side by side in one string, so they are different marks; keep the
  // case when editing. The last two sections build on this set by spreading it.
  const run = { kick: 'X.....x...x.....', low: '....x.......x.x.', hat: 'x.o.x.o.x.o.x.o.' }

  s.section('red light', 'Dm | Dm | Eb/D | Dm', (a) => {
    a.comp(low, 'x.xx.xx.', { vel: [72, 86], voices: 2, range: ['d2', 'a3'], hold: 0.6 })
    a.line(alarm, 'a5/1 f5 a5 f5 | _/4 | bb5/1 g5 bb5 g5 | _/4', { vel: 70 })
    a.drums(drums, { deep: 'x...............' }, { vel: 78 })
  })
  s.loopStart()
  s.section('corridors', 'Dm | Dm | Bb | A | Dm | Dm | Gm | A', (a) => {
    a.line(
      brass,
      'd4/2 f4/1 a4 | g4/1 f4 e4/2 | d4/1.5 f4/.5 bb4/2 | a4/4 | d4/2 f4/1 a4 | c5/1 bb4 a4/2 | bb4/1.5 a4/.5 g4/2 | e4/2 c#4',
      { vel: 88 },
    )
    a.comp(low, 'x.xx.xx.', { vel: 80, voices: 2, range: ['d2', 'a3'], hold: 0.6 })
    a.bass(bass, '1..1..1.', { vel: 84 })
    a.drums(drums, run, { vel: 82 })
  })
  s.section('sealed doors', 'Gm | Eb | Dm | A7 | Gm | Eb | Bb | A7', (a) => {
    a.line(
      strings,
      'd5/1.5 g5/.5 bb5/2 | g5/1 eb5 bb4/2 | a4/1 d5 f5/1.5 e5/.5 | c#5/4 | g5/1.5 bb5/.5 d6/2 | eb6/1 bb5 g5/2 | f5/1 bb5 d6 f5 | e5/2 g5',
      { vel: [82, 94] },
    )
    a.comp(low, 'x.xx.xx.', { vel: 80, voices: 2, range: ['d2', 'a3'], hold: 0.6 })
    a.line(alarm, '_/4 | _ | a5/1 f5 a5 f5 | _/4 | _ | _ | bb5/1 f5 bb5 f5 | _/4', { vel: 72 })
    a.bass(bass, '1..1..5.', { vel: 86 })
    a.drums(drums, { ...run, snare: '....o.......x.oo' }, { vel: 84 })
  })
  s.section('they are inside', 'Dm | Eb | Dm | Eb | Dm | F | Gm | A7', (a) => {
    a.arp(strings, '0 1 2 1 3 2 1 2', 0.5, { vel: [70, 90], range: ['d4', 'bb5'], hold: 0.8 })
    a.line(
      brass,
      "d4'/.5 d4 f4/1 d4/2 | eb4'/.5 eb4 g4/1 eb4/2 | d4'/.5 d4 a4/1 f4/2 | g4/1 eb4 bb3/2 | a4'/.5 a4 d5/1 a4/2 | c5/1 a4 f4/2 | bb4/1 d5 g4/2 | a4/2 c#5",
      { vel: 92 },
    )
    a.bass(bass, '1.11.11.', { vel: 88 })
    // The later key wins in an object literal, so this kick replaces the one from run while low
    // and hat stay. Put the spread last and the old kick would come back.
    a.drums(drums, { ...run, kick: 'X..x..x.X..x..x.' }, { vel: 88 })
    a.drums(drums, { dark: 'x...............' }, { vel: 80, bars: [0, 1] })
  })
  s.again('corridors', 3)
  s.again('sealed doors', 3)
  s.again('red light')
  return s
}

/** What the conductor before Hidreskan sang to him: two verses that he knows, and the one that he slept through. */
export function lullaby(): Score {
  const s = new Score('lullaby', { bpm: 84, beats: 3, level: 6 })
  const box = s.part('music box', 10, { mix: 0, pan: 0.2, room: 0.6 })
  const voice = s.part('flute', 73, { mix: 1, pan: -0.1, room: 0.5 })
  const harp = s.part('harp', 46, { mix: -4, pan: -0.3, room: 0.5 })
  const strings = s.part('strings', 49, { mix: -7, room: 0.55 })
  const low = s.part('cellos', 42, { mix: -4, room: 0.35 })
  const verse = 'a4/2 c5/1 | a4/2 f4/1 | bb4/1 c5 d5 | c5/3 | d5/2 bb4/1 | c5/2 a4/1 | g4/1 bb4 e4 | f4/3'
  const chords = 'F | Dm | Bb | F | Gm | F | C7 | F'
  // Four harp calls share these options. With as const the range keeps its type as a fixed pair of
  // two note names, where a plain literal would widen to an array of strings, and the compiler
  // refuses any assignment to the shared object.
  const rocking = { vel: 58, voices: 3, range: ['f3', 'f4'], hold: 1.8 } as const

  s.section('winding', 'F | C7', (a) => a.arp(harp, '0 1 2 3 2 1', 0.5, rocking))
  s.loopStart()
  s.section('lamps', chords, (a) => {
    a.line(box, verse, { vel: 80, up: 12 })
    // Three steps of a whole beat fill the 3-beat bar, as six steps of half a beat do in the other
    // sections. The harp thus moves at half the pace for the first verse.
    a.arp(harp, '0 1 2', 1, rocking)
  })
  s.section('boiler', chords, (a) => {
    a.line(voice, verse, { vel: 72 })
    a.arp(harp, '0 1 2 3 2 1', 0.5, rocking)
    a.bass(low, '1--', { vel: 58, low: 'e2' })
  })
  // Twelve bars of three beats, 36 in all, where the verse has eight bars and 24 beats. The verse
  // string therefore doesn't fit here, and the voice has a tune of its own.
  s.section('her station', 'Dm | Am | Bb | F | Gm | Dm | Bb | C | Bb | F | Gm | C7', (a) => {
    a.line(
      voice,
      'd5/2 f5/1 | e5/2 c5/1 | d5/1 f5 g5 | a5/3 | g5/2 d5/1 | f5/2 d5/1 | bb4/1 c5 d5 | e5/3 | f5/2 d5/1 | c5/2 a4/1 | bb4/1 d5 bb4 | g4/3',
      { vel: 76 },
    )
    a.arp(harp, '0 1 2 3 2 1', 0.5, rocking)
    a.pad(strings, { vel: 54, voices: 3, range: ['f3', 'd5'] })
    a.bass(low, '1--', { vel: 62, low: 'e2' })
  })
  s.section('asleep', chords, (a) => {
    a.line(box, verse, { vel: 68, up: 12 })
    a.pad(strings, { vel: 46, voices: 3, range: ['f3', 'c5'] })
  })
  return s
}
