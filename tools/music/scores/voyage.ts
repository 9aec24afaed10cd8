// The ship that set out to find a shore: one theme in the dress of each of its decks.
import { Score } from '../compose.ts'

/**
 * Five sections in three scores (cumulus, paean and foresight) are built on this string, so an
 * edit here is heard in all of them. Its last note, e5, belongs to the open A7sus4 of bar four and
 * asks for the answer.
 */
const VOYAGE = 'd5/1.5 e5/.5 f#5/1 a5 | b5/1 a5/.5 f#5 e5/2 | d5/1.5 e5/.5 f#5/1 d5 | b4/1 d5 e5/2'
/**
 * It opens with the same bar as VOYAGE and then climbs to d6. The last note fills its bar with d5,
 * the root of the closing D chord, so the two halves work in this order and not the other way
 * round.
 */
const VOYAGE_ANSWER = 'd5/1.5 e5/.5 f#5/1 a5 | d6/1 b5/.5 a5 f#5/2 | g5/1 f#5 e5 b4 | d5/4'
/**
 * Eight bars for the eight of VOYAGE and VOYAGE_ANSWER together. Bars two, four, six and seven
 * hold two chords, and the tune is shaped to that: in bar six d6 and b5 belong to G, and f#5 comes
 * in on beat three with the D.
 */
const VOYAGE_CHORDS = 'D | Bm7 A | G | Em7 A7sus4 | D | G D | Em7 A7sus4 | D'

/** The harbour under sail. */
export function cumulus(): Score {
  const s = new Score('cumulus', { bpm: 104, level: 3.5 })
  const flute = s.part('flute', 75, { mix: 2, pan: 0.1, room: 0.45 })
  const zither = s.part('zither', 25, { mix: 0, pan: -0.3, room: 0.35 })
  const strings = s.part('strings', 48, { mix: -2, room: 0.45 })
  const horn = s.part('horn', 60, { mix: 0, pan: 0.25, room: 0.45 })
  const bass = s.part('bass', 32, { mix: 0, room: 0.12 })
  const drums = s.part('drums', 0, { mix: 0, room: 0.3 })
  // Three of the sections play the whole set, one of them with a crash added by a spread; 'clouds
  // below' takes out the shaker alone. A change to that string is therefore heard in four places.
  const sail = { deep: 'x.....x.x.......', low: '............x.x.', shaker: 'x.oxx.oxx.oxx.ox', tamb: '....x.......x...' }

  s.section('gulls', 'D | G/D | D | A7sus4', (a) => {
    a.arp(zither, '0 2 1 3 2 4 3 2', 0.5, { vel: 80, range: ['d4', 'f#5'], hold: 1.4 })
    a.pad(strings, { vel: [54, 72], range: ['a3', 'f#5'] })
  })
  s.loopStart()
  s.section('sail', VOYAGE_CHORDS, (a) => {
    a.line(flute, `${VOYAGE} | ${VOYAGE_ANSWER}`, { vel: 86 })
    a.arp(zither, '0 2 1 2', 0.5, { vel: 74, range: ['d4', 'f#5'] })
    a.bass(bass, '1-.15-..', { vel: 80 })
    a.drums(drums, sail, { vel: 78 })
  })
  s.section('no shore', 'Bm7 | F#m7 | G | D/F# | Em7 | Bm7 | G | A', (a) => {
    a.line(strings, 'f#5/3 d5/1 | c#5/2 e5 | d5/1.5 e5/.5 g5/1 b5 | a5/4 | g5/3 e5/1 | d5/2 f#5 | b5/1 a5 g5 d5 | e5/4', {
      vel: 86,
    })
    // The bar a4/2 d5 leaves a running length of 2, so b4/4 has to state its own. The bars before
    // and after it can go without, because the 4 carries on.
    a.line(horn, 'b4/4 | a4 | b4 | a4/2 d5 | b4/4 | a4 | d5 | c#5/2 a4', { vel: 74 })
    a.arp(zither, '0 1 2 3 2 1 2 1', 0.5, { vel: 74, range: ['d4', 'f#5'] })
    a.bass(bass, '1-.11.5.', { vel: 80 })
    a.drums(drums, sail, { vel: 80 })
  })
  s.section('all hands', VOYAGE_CHORDS, (a) => {
    // Strings and flute read the same melody, with up: 12 on the flute to part them. The strings
    // carry the tune here, so this section has no pad.
    a.line(strings, `${VOYAGE} | ${VOYAGE_ANSWER}`, { vel: 86 })
    a.line(flute, `${VOYAGE} | ${VOYAGE_ANSWER}`, { vel: 76, up: 12 })
    a.line(horn, 'f#4/2 a4 | f#4/2 e4 | b4/4 | g4/2 a4 | f#4/2 a4 | b4/2 a4 | b4/2 a4 | f#4/4', { vel: 80 })
    a.arp(zither, '0 2 1 3 2 4 3 2', 0.5, { vel: 76, range: ['d4', 'f#5'] })
    a.bass(bass, '1-.15-81', { vel: 84 })
    a.drums(drums, { ...sail, crash: 'x...............................' }, { vel: 82 })
  })
  s.section('clouds below', 'Gmaj7 | A/G | F#m7 | Bm7 | Gmaj7 | A/G | D | A7sus4', (a) => {
    a.pad(strings, { vel: 70, voices: 4, range: ['f#3', 'e5'] })
    a.line(flute, 'b5/3 a5/1 | e5/4 | a5/1.5 c#6/.5 e6/2 | d6/3 b5/1 | a5/1 b5 f#5/2 | e5/4 | d5/1 f#5 a5 d6 | e6/4', { vel: 80 })
    a.arp(zither, '0 _ 1 _ 2 3 _ 2', 0.5, { vel: 72, range: ['d4', 'f#5'] })
    a.bass(bass, '1-------', { vel: 76 })
    a.drums(drums, { shaker: sail.shaker }, { vel: 72 })
  })
  return s
}

/** The great fair: everybody sells at once. */
export function haven(): Score {
  const s = new Score('haven', { bpm: 118, level: 3 })
  const zither = s.part('zither', 26, { mix: 3, pan: -0.2, room: 0.3 })
  const fife = s.part('fife', 72, { mix: 1, pan: 0.2, room: 0.35 })
  const marimba = s.part('marimba', 13, { mix: -1, pan: 0.4, room: 0.3 })
  const strings = s.part('strings', 48, { mix: -4, room: 0.4 })
  const bass = s.part('bass', 32, { mix: 0, room: 0.1 })
  const drums = s.part('drums', 0, { mix: 0, room: 0.25 })
  const crowd = { kick: 'x...x.x.x...x...', tamb: '..x...x...x...xo', high: '............o.o.', shaker: 'xoxoxoxoxoxoxoxo' }
  // Four quick notes at .5 make two beats, then 1 + .5 + .5 fills the bar. The half closes on e5,
  // the fifth of A7sus4, so it doesn't settle until bargain follows.
  const stall = 'a4/.5 b4 d5 e5 f#5/1 e5/.5 d5 | b4/.5 d5 a4/1 b4/2 | a4/.5 b4 d5 e5 f#5/1 a5/.5 f#5 | e5/1 d5/.5 b4 e5/2'
  // The answering half ends on d5 for three beats over the D chord, with one beat of rest to part
  // it from whatever comes next. It needs the last four bars of chords, not the first.
  const bargain = 'a5/.5 f#5 e5 d5 e5/1 f#5/.5 a5 | b5/.5 a5 f#5/1 d5/2 | b4/.5 d5 e5 d5 b4/1 a4/.5 b4 | d5/3 _/1'
  const chords = 'D | G | D | A7sus4 | D | Bm7 | G A | D'

  s.section('shutters', 'D | D | G | A', (a) => {
    a.comp(marimba, 'x.xx.xx.', { vel: 78, range: ['a4', 'f#5'], hold: 0.5, voices: 2 })
    // The drums rise from 66 to 78, and 78 is the level at which the stalls then go on, so the
    // step into the loop isn't heard. Change one of the two and the other should follow.
    a.drums(drums, crowd, { vel: [66, 78] })
    a.bass(bass, '1...5...', { vel: 78 })
  })
  s.loopStart()
  s.section('stalls', chords, (a) => {
    a.line(zither, `${stall} | ${bargain}`, { vel: 88 })
    a.comp(marimba, 'x.xx.xx.', { vel: 70, range: ['a4', 'f#5'], hold: 0.5, voices: 2 })
    a.bass(bass, '1.5.1.58', { vel: 80 })
    a.drums(drums, crowd, { vel: 78 })
  })
  s.section('tea house', 'G | D/F# | Em7 | D | G | D/F# | Em7 | A', (a) => {
    a.line(
      fife,
      'b5/1 d6/.5 b5 a5/2 | f#5/1 a5/.5 f#5 d5/2 | e5/1 g5/.5 e5 b4/1 d5 | f#5/3 a5/1 | b5/1 d6/.5 e6 d6/1 b5 | a5/1 f#5 d5 a5 | g5/1 e5 b4 d5 | e5/4',
      { vel: 82 },
    )
    a.pad(strings, { vel: 72, range: ['a3', 'f#5'] })
    a.arp(zither, '0 1 2 1 3 2 1 2', 0.5, { vel: 72, range: ['d4', 'f#5'] })
    a.bass(bass, '1.5.', { vel: 80 })
    a.drums(drums, crowd, { vel: 78 })
  })
  s.section('everybody', chords, (a) => {
    a.line(fife, `${stall} | ${bargain}`, { vel: 78, up: 12 })
    a.line(zither, `${stall} | ${bargain}`, { vel: 84 })
    a.line(strings, 'f#4/4 | g4/2 b4 | a4/4 | g4/2 e4 | f#4/4 | d4/2 f#4 | g4/2 e4 | f#4/4', { vel: 80 })
    a.comp(marimba, 'x.xx.xx.', { vel: 74, range: ['a4', 'f#5'], hold: 0.5, voices: 2 })
    a.bass(bass, '1.5.1.58', { vel: 84 })
    a.drums(drums, { ...crowd, snare: '....o.......x.oo' }, { vel: 82 })
  })
  s.section('side street', 'Bm7 | Bm7 | F#m7 | F#m7 | G | G | A7sus4 | A', (a) => {
    a.line(
      marimba,
      'd5/.5 f#5 b5 a5 f#5/2 | _/4 | c#5/.5 e5 a5 f#5 e5/2 | _/4 | d5/.5 g5 b5 a5 g5/2 | _/4 | d5/.5 e5 a5 b5 d6/2 | c#6/4',
      { vel: 84 },
    )
    // A conversation with the marimba: one plays a bar while the other rests, and both sound
    // together in bar eight. Since each phrase ends on a note of length 2, the rest after it must
    // say _/4, or the answer would come two beats early.
    a.line(zither, '_/4 | b4/.5 d5 f#5 e5 d5/2 | _/4 | a4/.5 c#5 e5 f#5 e5/2 | _/4 | b4/.5 d5 g5 f#5 d5/2 | _/4 | e5/2 a5', {
      vel: 80,
    })
    a.bass(bass, '1-.15-..', { vel: 78 })
    // Built afresh instead of spread from crowd, so that the tambourine and the high drum drop out
    // and a plainer kick takes over.
    a.drums(drums, { shaker: crowd.shaker, kick: 'x.......x.......' }, { vel: 74 })
  })
  // The way back runs through the sections in reverse, from the tea house to the stalls to the
  // shutters. The strings have to match the section names above letter for letter.
  s.again('tea house', 2)
  s.again('stalls', 2)
  s.again('shutters')
  return s
}

/** The general's hall. */
export function paean(): Score {
  const s = new Score('paean', { bpm: 76, level: 3.5 })
  const brass = s.part('brass', 61, { mix: 1, pan: 0.1, room: 0.45 })
  const horn = s.part('horn', 60, { mix: 1, pan: -0.2, room: 0.5 })
  const strings = s.part('strings', 48, { mix: -1, room: 0.45 })
  const low = s.part('low strings', 43, { mix: 0, room: 0.35 })
  const bell = s.part('bells', 14, { mix: -5, pan: 0.4, room: 0.6 })
  const drums = s.part('drums', 0, { mix: -1, room: 0.4 })
  const guard = { deep: 'x.......x.......', snare: '....o..o....o.oo' }

  // It stands before the first section, so this piece has no opening outside the loop and
  // everything below belongs to it.
  s.loopStart()
  s.section('banner', VOYAGE_CHORDS, (a) => {
    // The horn takes the theme lowered by up: -12, which leaves the written register free: the
    // brass plays the same strings there, unshifted, in 'hymn'.
    a.line(horn, `${VOYAGE} | ${VOYAGE_ANSWER}`, { vel: 82, up: -12 })
    a.pad(strings, { vel: 62, voices: 4, range: ['a3', 'f#5'] })
    a.bass(low, '1-5-', { vel: 72, low: 'd2' })
    a.drums(drums, guard, { vel: 70 })
  })
  s.section('board', 'Bm | G | D/F# | A | Em7 | D/F# | G | A7sus4 A', (a) => {
    // The last bar waits for its chord: a5 sounds over A7sus4, and c#6 comes on beat three with
    // the plain A. Any earlier, the third would rub against the suspended fourth, which the horn
    // holds as d4 in those two beats.
    a.line(
      strings,
      'd5/2 f#5/1 b5 | a5/1 g5 d5/2 | f#5/2 a5/1 d6 | c#6/2 a5 | b5/1 g5 e5/2 | a5/1 f#5 d5/2 | b4/1 d5 g5 b5 | a5/2 c#6',
      { vel: [80, 92] },
    )
    a.line(horn, 'f#4/4 | g4/2 b4 | a4/4 | e4 | g4 | f#4/2 a4 | g4/4 | d4/2 e4', { vel: 78 })
    a.bass(low, '1-5-', { vel: 78, low: 'd2' })
    a.drums(drums, guard, { vel: 76 })
  })
  s.section('hymn', VOYAGE_CHORDS, (a) => {
    a.line(brass, `${VOYAGE} | ${VOYAGE_ANSWER}`, { vel: 92 })
    a.line(horn, 'f#4/2 d4 | f#4/2 a4 | b4/4 | g4/2 a4 | a4/2 f#4 | g4/2 a4 | b4/2 g4 | f#4/4', { vel: 82 })
    a.pad(strings, { vel: 72, voices: 4, range: ['a3', 'a5'] })
    // One stroke every second bar up to bar seven, then one more in bar eight to mark the end of
    // the theme. The single /4 at the start serves the whole line.
    a.line(bell, 'd6/4 | _ | b5 | _ | d6 | _ | b5 | d6', { vel: 76 })
    a.bass(low, '1-5-1-1-', { vel: 82, low: 'd2' })
    a.drums(drums, { ...guard, dark: 'x...............................' }, { vel: 80 })
  })
  s.again('board', 2)
  s.again('banner', 2)
  // The board closes the piece because its last chord is A, which leads home to the D that opens
  // the banner when the loop comes round.
  s.again('board')
  return s
}

/** The hall of predictions: answers in pairs. */
export function foresight(): Score {
  const s = new Score('foresight', { bpm: 88, level: 4.5 })
  const bell = s.part('bells', 14, { mix: 0, pan: 0.3, room: 0.6 })
  const glass = s.part('glass', 8, { mix: 1, pan: -0.3, room: 0.6 })
  const flute = s.part('flute', 77, { mix: 1, pan: 0.05, room: 0.5 })
  const pad = s.part('pad', 88, { mix: -3, room: 0.6 })
  const bass = s.part('bass', 32, { mix: -2, room: 0.2 })
  const drums = s.part('drums', 0, { mix: -4, room: 0.4 })

  s.loopStart()
  s.section('question', 'Gmaj7 | A/G | F#m7 | Bm7 | Gmaj7 | A/G | Dmaj9 | Dmaj9', (a) => {
    // The glass asks in the first two beats of a bar (.5 + .5 + 1) and is silent for the other
    // two, which belong to the bell. Both lines leave bar eight empty.
    a.line(
      glass,
      'd5/.5 f#5 b5/1 _/2 | c#5/.5 e5 a5/1 _/2 | c#5/.5 e5 a5/1 _/2 | d5/.5 f#5 a5/1 _/2 | d5/.5 f#5 b5/1 _/2 | c#5/.5 e5 a5/1 _/2 | f#5/.5 a5 e6/1 _/2 | _/4',
      { vel: 82 },
    )
    // The bell gives back the same three notes in reverse: d5 f#5 b5 from the glass returns as b5
    // f#5 d5. That holds for bars one to seven, so a note changed in one line has to be changed in
    // its mirror as well.
    a.line(
      bell,
      '_/2 b5/.5 f#5 d5/1 | _/2 a5/.5 e5 c#5/1 | _/2 a5/.5 e5 c#5/1 | _/2 a5/.5 f#5 d5/1 | _/2 b5/.5 f#5 d5/1 | _/2 a5/.5 e5 c#5/1 | _/2 e6/.5 a5 f#5/1 | _/4',
      { vel: 76 },
    )
    a.pad(pad, { vel: 66, voices: 4, range: ['a3', 'f#5'] })
    a.bass(bass, '1---', { vel: 72 })
  })
  s.section('seal', 'Em9 | F#m7 | Gmaj7 | A | Em9 | F#m7 | Bbmaj7 | A7sus4', (a) => {
    // Bar seven has f5 and not f#5, because the chord there is Bbmaj7 and F natural is its fifth.
    // It is the one bar of the section that steps outside the key.
    a.line(flute, 'b5/2 g5/1 f#5 | e5/3 c#5/1 | d5/2 f#5/1 b5 | c#6/4 | b5/2 g5/1 b5 | a5/3 e5/1 | f5/1 a5 d6/2 | e6/2 d6', {
      vel: 78,
    })
    a.arp(glass, '0 1 2 3 2 1 2 1', 0.5, { vel: 66, voices: 4, range: ['b3', 'a5'] })
    a.pad(pad, { vel: 66, range: ['a3', 'f#5'] })
    a.bass(bass, '1---5---', { vel: 76 })
    a.drums(drums, { shaker: 'x...o...x...o.o.', ride: 'x.......o.......' }, { vel: 74 })
  })
  s.section('answer', VOYAGE_CHORDS, (a) => {
    a.line(glass, `${VOYAGE} | ${VOYAGE_ANSWER}`, { vel: 84 })
    // The bell comes in on beat three, as it does in the question, so it still answers the glass
    // although the glass now plays the theme straight through. In bar two its c#6 is the third of
    // the A chord that starts there.
    a.line(bell, '_/2 a5/2 | _/2 c#6 | _/2 b5 | _/2 a5 | _/2 a5 | _/2 d6 | _/2 e6 | _/2 a5', { vel: 70 })
    a.pad(pad, { vel: 68, voices: 4, range: ['a3', 'f#5'] })
    a.bass(bass, '1---5---', { vel: 76 })
    a.drums(drums, { shaker: 'x...o...x...o.o.' }, { vel: 72 })
  })
  s.again('seal', 3)
  s.again('question', 3)
  s.again('answer')
  return s
}

/** The machine of answers: rings that turn five against four. */
export function firmament(): Score {
  // With beats: 5 the lines, step figures and drum strings below are all counted to five, so
  // material from the four-beat scores doesn't fit here without being rewritten.
  const s = new Score('firmament', { bpm: 112, beats: 5, level: 5 })
  const ring = s.part('ring', 25, { mix: 0, pan: -0.35, room: 0.35 })
  const counter = s.part('counter', 12, { mix: 0, pan: 0.35, room: 0.4 })
  const lead = s.part('lead', 80, { mix: 2, room: 0.45 })
  const pad = s.part('pad', 90, { mix: -3, room: 0.5 })
  const bass = s.part('bass', 38, { mix: 0, room: 0.06 })
  const drums = s.part('drums', 0, { mix: 0, room: 0.2 })
  // Ten characters make two to a beat in the 5-beat bar, where the four-beat pieces mostly write
  // sixteen. The clap at position 4, counted from 0, falls on beat three.
  const turn = { kick: 'x.....x...', clap: '....x.....', hat: 'xoxoxoxoxo' }

  s.section('wake', 'Bm7 | Bm7 | Gmaj7 | A', (a) => {
    // Ten steps of 0.5 beat last 5 beats, exactly one bar, so the figure starts again with the
    // chord.
    a.arp(ring, '0 1 2 3 4 3 2 1 2 1', 0.5, { vel: [66, 82], range: ['b3', 'f#5'] })
    a.bass(bass, '1....', { vel: 76 })
  })
  s.loopStart()
  s.section('rings', 'Bm7 | Bm7 | Gmaj7 | A | Bm7 | D/F# | Gmaj7 | F#m7', (a) => {
    a.arp(ring, '0 1 2 3 4 3 2 1 2 1', 0.5, { vel: 76, range: ['b3', 'f#5'] })
    // The bars lean in turn: odd ones are 3 + 2, even ones 1 + 1 + 3, which is 2 + 3. Keep that
    // alternation when changing notes, for it is what makes the five beats sway.
    a.line(
      lead,
      'f#5/3 d5/2 | e5/1 f#5 b4/3 | d5/3 b4/2 | c#5/1 d5 e5/3 | f#5/3 a5/2 | b5/1 a5 f#5/3 | d5/3 f#5/2 | e5/1 c#5 a4/3',
      { vel: 86 },
    )
    a.bass(bass, '1..1.', { vel: 82 })
    a.drums(drums, turn, { vel: 78 })
  })
  s.section('terminals', 'Em9 | Em9 | F#m7 | F#m7 | Gmaj7 | Gmaj7 | A7sus4 | A7sus4', (a) => {
    // Here the two metres meet. Four steps of half a beat last 2 beats and the ring's five last
    // 2.5, so a 5-beat bar holds two turns of the ring but two and a half of the counter.
    a.arp(counter, '0 2 1 3', 0.5, { vel: 80, range: ['b3', 'a5'] })
    a.arp(ring, '0 1 2 3 4', 0.5, { vel: 70, range: ['b3', 'f#5'] })
    a.pad(pad, { vel: 72, voices: 4, range: ['a3', 'f#5'] })
    a.bass(bass, '1..5.', { vel: 82 })
    a.drums(drums, { ...turn, open: '........x.' }, { vel: 80 })
  })
  s.section('core', 'Bm7 | A/C# | D | Em7 | F#m7 | Gmaj7 | A | A', (a) => {
    // Most bars now go 2 + 1 + 2, the same forwards and backwards, in place of the leaning bars of
    // 'rings'. The last note is written c#6/5 to fill its whole bar.
    a.line(
      lead,
      'd5/2 f#5/1 b5/2 | c#6/2 a5/1 e5/2 | f#5/2 a5/1 d6/2 | b5/3 g5/2 | a5/2 c#6/1 e6/2 | d6/2 b5/1 f#5/2 | e5/1 a5 c#6 e6/2 | c#6/5',
      { vel: 90 },
    )
    a.arp(ring, '0 1 2 3 4 3 2 1 2 1', 0.5, { vel: 76, range: ['b3', 'f#5'] })
    a.arp(counter, '0 2 1 3', 0.5, { vel: 70, range: ['b3', 'a5'] })
    a.pad(pad, { vel: 74, voices: 4, range: ['a3', 'f#5'] })
    a.bass(bass, '1..1.1.1.1', { vel: 86 })
    a.drums(drums, { kick: 'x..x..x...', clap: '....x...x.', hat: 'xoxoxoxoxo' }, { vel: 84 })
  })
  s.again('rings', 3)
  s.again('wake')
  return s
}

/** Night lanterns over tiles and second-hand books. */
export function moonlight(): Score {
  const s = new Score('moonlight', { bpm: 72, swing: 0.16, level: 5 })
  const zither = s.part('zither', 24, { mix: 1, pan: -0.2, room: 0.4 })
  const clarinet = s.part('clarinet', 71, { mix: 1, pan: 0.15, room: 0.45 })
  const vibes = s.part('vibraphone', 11, { mix: -2, pan: 0.35, room: 0.5 })
  const pad = s.part('strings', 51, { mix: -4, room: 0.5 })
  const bass = s.part('bass', 32, { mix: 0, room: 0.12 })
  const drums = s.part('drums', 0, { mix: -3, room: 0.3 })
  const night = { kick: 'x.......x.......', snare: '....o.......o...', ride: 'x...x..ox...x..o' }
  // The last bar is spelled b4/1 a4 b4/2 to close on the B of Bm7. The lanterns section looks for
  // exactly that piece of text, so a change to this bar has to be made there too.
  const tiles = 'f#5/1.5 e5/.5 d5/1 b4 | a4/1 b4/.5 d5 e5/2 | f#5/1.5 a5/.5 e5/1 d5 | b4/1 a4 b4/2'

  s.loopStart()
  s.section('lanterns', 'Bm7 | Em7 A7 | Dmaj7 | Gmaj7 F#7 | Bm7 | Em7 A7 | Dmaj7 G | Bm7', (a) => {
    // The tune is played twice with two endings. On the first pass bar four is Gmaj7 F#7, so the
    // replacement puts b4 and d5 over the Gmaj7 and c#5, the fifth of F#7, on beat three: 1 + 1 +
    // 2 = 4. With a string as its pattern, replace changes the first match alone, and if nothing
    // matches it returns the text unchanged without any error.
    a.line(zither, `${tiles.replace('b4/1 a4 b4/2', 'b4/1 d5 c#5/2')} | ${tiles}`, { vel: 84 })
    a.comp(vibes, '..x-..x-', { vel: 68, voices: 4, range: ['a3', 'f#5'] })
    a.bass(bass, '1-5-1-5<', { vel: 78 })
    a.drums(drums, night, { vel: 68 })
  })
  s.section('tile tables', 'Gmaj7 | F#m7 | Em7 | Dmaj7 | Gmaj7 | F#m7 B7 | Em7 | F#7', (a) => {
    // The sharps follow the chords: d#5 on beat three of bar six is the third of B7, and a#5 in
    // bar eight is the third of F#7, which leads to the Bm7 of the next section.
    a.line(
      clarinet,
      'b4/1 d5 f#5/1.5 d5/.5 | c#5/1 e5 a4/2 | g4/1 b4 d5 e5 | f#5/3 a5/1 | b5/1.5 a5/.5 f#5/1 d5 | e5/2 d#5 | e5/1 g5 b5 a5 | a#5/2 f#5',
      { vel: 80 },
    )
    a.pad(pad, { vel: 66, voices: 4, range: ['a3', 'f#5'] })
    a.arp(zither, '0 1 2 1', 0.5, { vel: 64, range: ['b3', 'f#5'] })
    a.bass(bass, '1-3-5-3-', { vel: 78 })
    a.drums(drums, night, { vel: 70 })
  })
  s.section('closing time', 'Bm7 | Em7 A7 | Dmaj7 | Gmaj7 | Em7 | A7sus4 | Dmaj7 | F#7', (a) => {
    // The a#5 held through the last bar is the third of F#7. It leans towards B, so the loop falls
    // naturally back on the Bm7 of the lanterns.
    a.line(vibes, 'f#5/2 d5 | e5/1 g5 c#5/2 | f#5/1 a5 e5/2 | b5/4 | g5/2 e5 | d5/2 e5 | f#5/1 a5 c#6/2 | a#5/4', { vel: 78 })
    a.arp(zither, '0 2 1 3', 0.5, { vel: 68, range: ['b3', 'f#5'] })
    a.pad(pad, { vel: 62, range: ['a3', 'f#5'] })
    a.bass(bass, '1---5---', { vel: 74 })
    a.drums(drums, { ride: night.ride }, { vel: 64 })
  })
  return s
}

/** The forge that grows tools from roots. */
export function ingenuity(): Score {
  const s = new Score('ingenuity', { bpm: 110, level: 3 })
  const marimba = s.part('marimba', 12, { mix: 1, pan: -0.3, room: 0.3 })
  const zither = s.part('zither', 26, { mix: 0, pan: 0.3, room: 0.3 })
  const horn = s.part('horn', 60, { mix: 2, pan: 0.1, room: 0.4 })
  const strings = s.part('strings', 48, { mix: -3, room: 0.4 })
  const bass = s.part('bass', 33, { mix: 1, room: 0.06 })
  const drums = s.part('drums', 0, { mix: 1, room: 0.25 })
  const forge = { kick: 'X.....x...x.....', ride: '..x...x...x...x.', low: '....x.......x...', hat: 'x.o.x.o.x.o.x.o.' }

  s.section('bellows', 'Em | Em | G | A', (a) => {
    a.arp(marimba, '0 _ 1 0 _ 2 1 _', 0.5, { vel: 82, range: ['e4', 'g5'] })
    a.drums(drums, forge, { vel: [66, 80] })
  })
  s.loopStart()
  s.section('hammer', 'Em | Em | G | A | Em | Em | G A | Em', (a) => {
    // Bar seven holds two chords, and the horn splits with them: d5 and b4 over G, then c#5 and a4
    // over A. The b4 after it fills bar eight over Em.
    a.line(
      horn,
      'e4/1 g4/.5 a4 b4/2 | a4/.5 b4 a4/1 g4/.5 e4 d4/1 | b3/1 d4/.5 e4 g4/2 | a4/1 e4 a4/2 | e4/1 g4/.5 a4 b4/1 d5 | e5/1.5 d5/.5 b4/2 | d5/1 b4 c#5 a4 | b4/4',
      { vel: 90 },
    )
    a.arp(marimba, '0 _ 1 0 _ 2 1 _', 0.5, { vel: 76, range: ['e4', 'g5'] })
    a.bass(bass, '1..11.5.', { vel: 84 })
    a.drums(drums, forge, { vel: 82 })
  })
  s.section('growing', 'C | D | Em | Bm7 | C | D | G | B7', (a) => {
    // The closing d#5 is the third of B7, the chord that leads back to Em. The section after this
    // one starts on Em7, so the pull is answered.
    a.line(strings, 'e5/2 g5 | f#5/2 a5 | g5/1 f#5 e5 b4 | d5/4 | g5/2 c6 | a5/2 d6 | b5/1 a5 g5 d5 | f#5/2 d#5', { vel: 88 })
    a.arp(zither, '0 1 2 3 2 1 2 1', 0.5, { vel: 76, range: ['e4', 'g5'] })
    a.bass(bass, '1.1.5.1.', { vel: 84 })
    a.drums(drums, { ...forge, tamb: '....x.......x...' }, { vel: 84 })
  })
  s.section('apprentices', 'Em7 | A | Em7 | A | Em7 | A | C | D', (a) => {
    a.line(
      zither,
      'e5/.5 g5 b5 a5 g5/1 e5 | c#5/.5 e5 a5 g5 e5/2 | e5/.5 g5 b5 d6 b5/1 g5 | a5/.5 g5 e5 c#5 a4/2 | e5/.5 g5 b5 a5 g5/1 e5 | c#5/.5 e5 a5 b5 c#6/2 | c6/1 b5/.5 g5 e5/2 | a5/1 f#5 d5/2',
      { vel: 86 },
    )
    a.comp(marimba, 'x..x..x.', { vel: 74, range: ['e4', 'g5'], hold: 0.5 })
    a.bass(bass, '1..1..5.', { vel: 84 })
    // The ride is all that is kept from forge; the clap takes over beats two and four, where the
    // low drum was, and the kick is a new one. Spreading forge instead would bring the low drum
    // and the hats back in.
    a.drums(drums, { clap: '....X.......X...', kick: 'X.....x.X.......', ride: forge.ride }, { vel: 84 })
  })
  s.again('growing', 3)
  s.again('hammer', 3)
  s.again('bellows')
  return s
}

/** The shipyard and the skiff that nobody finished: a song for hauling. */
export function navalia(): Score {
  const s = new Score('navalia', { bpm: 132, beats: 3, level: 2.5 })
  const concertina = s.part('concertina', 23, { mix: 2, pan: -0.2, room: 0.35 })
  const fiddle = s.part('fiddle', 40, { mix: 2, pan: 0.2, room: 0.4 })
  const choir = s.part('choir', 53, { mix: 0, room: 0.45 })
  const guitar = s.part('guitar', 25, { mix: -2, pan: 0.35, room: 0.3 })
  const bass = s.part('bass', 32, { mix: 0, room: 0.1 })
  const drums = s.part('drums', 0, { mix: -1, room: 0.3 })
  const haul = { kick: 'x.....', tamb: '..x.x.' }
  // Eight bars of three beats that stop on a4 over an A chord, so the verse stays open and needs
  // the refrain after it.
  const verse = 'd5/2 e5/1 | f#5/2 a5/1 | b5/1 a5 f#5 | e5/3 | d5/2 e5/1 | f#5/1 e5 d5 | b4/1 d5 b4 | a4/3'
  // It starts like the verse, turns up to d6 in bar seven of the pair's sixteen counted from its
  // own third, and ends on d5 over D, which closes the tune.
  const refrain = 'd5/2 e5/1 | f#5/2 a5/1 | b5/1 d6 b5 | a5/3 | b5/2 a5/1 | f#5/1 e5 d5 | e5/1 f#5 e5 | d5/3'

  s.loopStart()
  // Sixteen chords, eight for the verse and eight for the refrain. 'all together' has the same
  // list written out again, so a change of harmony has to be made in both.
  s.section('verse', 'D | D | G | A | D | Bm | G | A | D | D | G | D | G | D | A | D', (a) => {
    a.line(concertina, `${verse} | ${refrain}`, { vel: 86 })
    // Six characters, two to a beat: the strokes at positions 2 and 4 are beats two and three. The
    // bass and the kick take beat one, and together they make the swing of the three.
    a.comp(guitar, '..x.x.', { vel: 76, range: ['a3', 'f#5'], hold: 0.7 })
    a.bass(bass, '1--', { vel: 82 })
    a.drums(drums, haul, { vel: 76 })
  })
  s.section('haul', 'Bm | F#m | G | D | Em | Bm | G | A | Bm | F#m | G | D | Em | G | A | A', (a) => {
    a.line(
      fiddle,
      'f#5/2 d5/1 | c#5/2 a4/1 | b4/1 d5 g5 | f#5/3 | g5/2 e5/1 | d5/2 f#5/1 | b5/1 a5 g5 | e5/3 | f#5/2 b5/1 | a5/2 c#5/1 | d5/1 g5 b5 | a5/3 | b5/2 g5/1 | d5/1 g5 b5 | c#6/3 | a5/3',
      { vel: 86 },
    )
    a.pad(choir, { vel: 70, range: ['a3', 'f#5'] })
    a.comp(guitar, '..x.x.', { vel: 74, range: ['a3', 'f#5'], hold: 0.7 })
    a.bass(bass, '1--', { vel: 82 })
    a.drums(drums, { ...haul, snare: '....o.' }, { vel: 78 })
  })
  s.section('all together', 'D | D | G | A | D | Bm | G | A | D | D | G | D | G | D | A | D', (a) => {
    // Choir and fiddle sing the same two strings, the choir lowered by up: -12. Without that shift
    // they would lie on the same notes.
    a.line(choir, `${verse} | ${refrain}`, { vel: 92, up: -12 })
    a.line(fiddle, `${verse} | ${refrain}`, { vel: 82 })
    // The concertina led the verse; here it hands the tune over and plays chords on all three
    // beats, at positions 0, 2 and 4, while the guitar keeps to the last two.
    a.comp(concertina, 'x.x.x.', { vel: 68, range: ['a3', 'f#5'], hold: 0.6 })
    a.comp(guitar, '..x.x.', { vel: 76, range: ['a3', 'f#5'], hold: 0.7 })
    a.bass(bass, '1-5', { vel: 84 })
    a.drums(drums, { kick: 'x.....', tamb: '..x.x.', deep: 'x...........' }, { vel: 82 })
  })
  s.again('haul', 2)
  s.again('verse', 2)
  s.again('haul')
  return s
}

/** The observatory: charts of every shore that was refused. */
export function astrum(): Score {
  const s = new Score('astrum', { bpm: 62, level: 5 })
  const piano = s.part('piano', 0, { mix: 1, pan: -0.15, room: 0.6, bright: -0.2 })
  const bell = s.part('bells', 10, { mix: -2, pan: 0.35, room: 0.8 })
  const pad = s.part('pad', 89, { mix: -1, room: 0.6 })
  const cello = s.part('cello', 42, { mix: 0, pan: 0.1, room: 0.5 })

  s.loopStart()
  s.section('first star', 'Gmaj7 | D/F# | Em9 | D | Gmaj7 | D/F# | Em9 | A7sus4', (a) => {
    a.pad(pad, { vel: 66, voices: 4, range: ['f#3', 'f#5'] })
    a.line(
      piano,
      'd5/1.5 e5/.5 f#5/2 | a5/3 f#5/1 | b4/1.5 d5/.5 g5/2 | f#5/4 | d5/1.5 e5/.5 f#5/1 b5 | a5/3 d5/1 | e5/1.5 f#5/.5 b4/2 | e5/4',
      { vel: 78 },
    )
    // The bell speaks at the ends of the piano's phrases. Its figure in bar four reaches f#6, the
    // third of D, but in bar eight it stops at e6, the fifth of A7sus4, so the two can't simply be
    // copied.
    a.line(bell, '_/4 | _/3 d6/1 | _/4 | a5/1 d6 f#6/2 | _/4 | _/3 d6/1 | _/4 | a5/1 d6 e6/2', { vel: 66 })
  })
  s.section('chart', 'Bm7 | F#m7 | Gmaj7 | D | Em9 | Bm7 | Gmaj7 | A', (a) => {
    a.line(cello, 'f#3/2 d3 | c#3/2 e3 | d3/1 g3 b3/2 | a3/4 | g3/2 e3 | d3/2 f#3 | g3/1 b3 d4/2 | c#4/4', { vel: 82 })
    a.pad(pad, { vel: 66, voices: 4, range: ['a3', 'f#5'] })
    // Six steps of 0.5 beat last 3 beats in a bar of 4, so the figure doesn't come out even with
    // the bar: four turns of it take as long as three bars.
    a.arp(piano, '0 1 2 3 2 1', 0.5, { vel: 58, voices: 4, range: ['b3', 'a5'], hold: 2 })
    a.line(bell, 'f#6/4 | _ | d6 | _ | b5 | _ | f#6 | e6', { vel: 62 })
  })
  s.again('first star', 3)
  s.again('chart', 3)
  return s
}

/** Crucibles, and what the sea has kept. */
export function erstwhile(): Score {
  const s = new Score('erstwhile', { bpm: 84, beats: 3, level: 5 })
  const harp = s.part('harp', 46, { mix: -1, pan: -0.3, room: 0.5 })
  const choir = s.part('choir', 52, { mix: 0, room: 0.6 })
  const flute = s.part('flute', 77, { mix: 1, pan: 0.15, room: 0.55 })
  const strings = s.part('strings', 49, { mix: -2, room: 0.5 })
  const low = s.part('low strings', 43, { mix: -1, room: 0.4 })
  const drums = s.part('drums', 0, { mix: -3, room: 0.5 })

  s.loopStart()
  // Bars two and three are Em and F#m over B, so B stays below the harmony for the first four
  // bars. The bass has b1 as its lower limit, which leaves room for that note.
  s.section('crucible', 'Bm | Em/B | F#m/B | Bm | G | D/F# | Em7 | F#', (a) => {
    a.arp(harp, '0 1 2 3 2 1', 0.5, { vel: 72, voices: 4, range: ['b3', 'a5'], hold: 1.8 })
    a.line(flute, 'f#5/2 e5/1 | g5/3 | f#5/1 e5 c#5 | d5/3 | b4/1 d5 g5 | f#5/2 a5/1 | g5/1 e5 b4 | c#5/3', { vel: 80 })
    a.bass(low, '1--', { vel: 72, low: 'b1' })
    a.drums(drums, { deep: 'x.....', shaker: 'x.o.o.' }, { vel: 68 })
  })
  s.section('sunken street', 'G | A | Bm | F#m | G | D | Em7 | F#7', (a) => {
    a.line(choir, 'd5/3 | e5 | f#5/2 d5/1 | c#5/3 | b4/2 d5/1 | a5/3 | g5/2 e5/1 | f#5/2 a#4/1', { vel: 84 })
    a.pad(strings, { vel: 70, voices: 4, range: ['b3', 'a5'] })
    a.arp(harp, '0 1 2 3 2 1', 0.5, { vel: 66, voices: 4, range: ['b3', 'a5'], hold: 1.8 })
    a.bass(low, '1-5', { vel: 76, low: 'b1' })
    a.drums(drums, { deep: 'x...o.', shaker: 'x.o.o.' }, { vel: 72 })
  })
  s.section('statues', 'Bm | G | Em | F# | Bm | G | A | F#', (a) => {
    a.line(strings, 'b5/3 | d6/2 b5/1 | g5/3 | a#5/2 f#5/1 | f#5/1 b5 d6 | b5/3 | c#6/2 e6/1 | c#6/3', { vel: 84 })
    // The flute runs where the strings stand still: in bars three and six they hold one note for
    // three beats while it climbs through the chord. It is silent in bar seven, where the strings
    // move.
    a.line(flute, 'd5/3 | _ | b4/1 e5 g5 | _/3 | f#5 | d5/1 g5 b5 | _/3 | a#5/3', { vel: 72 })
    a.pad(choir, { vel: 68, range: ['b3', 'f#5'] })
    a.bass(low, '1-5', { vel: 78, low: 'b1' })
    a.drums(drums, { deep: 'x...x.', low: '....o.' }, { vel: 72 })
  })
  // The first four chords are those of the crucible, but there are no drums here and the choir
  // takes the tune, so the piece thins out instead of starting over.
  s.section('ebb', 'Bm | Em/B | F#m/B | Bm | Em7 | Em7 | F#7 | F#7', (a) => {
    a.arp(harp, '0 1 2 3 2 1', 0.5, { vel: 70, voices: 4, range: ['b3', 'a5'], hold: 1.8 })
    // One length, written once, carries through all eight bars: a single note to a bar. The last,
    // a#4, is the third of F#7 and leads to Bm.
    a.line(choir, 'b4/3 | b4 | a4 | b4 | g4 | e5 | c#5 | a#4', { vel: 68 })
    a.bass(low, '1--', { vel: 68, low: 'b1' })
  })
  s.again('sunken street', 3)
  s.again('crucible', 3)
  s.again('ebb')
  return s
}

/** The garden of evening mist. */
export function evanescent(): Score {
  const s = new Score('evanescent', { bpm: 66, level: 3.5 })
  const flute = s.part('flute', 78, { mix: 1, pan: 0.15, room: 0.65 })
  const harp = s.part('harp', 46, { mix: -1, pan: -0.3, room: 0.6 })
  const pad = s.part('mist', 91, { mix: 0, room: 0.7 })
  const glass = s.part('glass', 9, { mix: -3, pan: 0.4, room: 0.8 })
  const wind = s.part('wind', 119, { mix: -10, pan: -0.2, room: 0.6 })

  s.loopStart()
  s.section('smoke', 'Em9 | Em9 | Cmaj7 | Cmaj7 | Am9 | Am9 | D7sus4 | D', (a) => {
    a.pad(pad, { vel: 70, voices: 4, range: ['g3', 'f#5'] })
    // The odd bars up to five begin with two beats of rest, so the flute enters after the pad has
    // set the chord. Filling those rests would cover the glass, which strikes on the first beat of
    // the same bars.
    a.line(flute, '_/2 b5/1 a5 | f#5/4 | _/2 b5/1 a5 | g5/3 e5/1 | _/2 c6/1 b5 | g5/3 e5/1 | g5/2 a5 | f#5/4', { vel: 78 })
    a.line(glass, 'b5/4 | _ | g5 | _ | e6 | _ | a5 | _', { vel: 70 })
    // The wind sounds in bars three and seven and rests in the other six. The rests have to be
    // written out, since they are what places the two notes.
    a.line(wind, '_/4 | _ | c4 | _ | _ | _ | c4 | _', { vel: 80 })
  })
  s.section('scent', 'G | D/F# | Em7 | Bm7 | Cmaj7 | G/B | Am7 | B7sus4', (a) => {
    a.arp(harp, '0 1 2 3 4 3 2 1', 0.5, { vel: 70, voices: 4, range: ['b3', 'g5'], hold: 2 })
    a.line(
      flute,
      'd5/1.5 e5/.5 g5/2 | f#5/3 a5/1 | b5/2 g5/1 e5 | d5/4 | e5/1.5 g5/.5 b5/2 | d6/3 b5/1 | c6/1 b5 g5 e5 | f#5/4',
      { vel: 80 },
    )
    a.pad(pad, { vel: 66, range: ['g3', 'f#5'] })
  })
  s.again('smoke', 3)
  s.again('scent', 3)
  return s
}

/** A walk with presents. */
export function serene(): Score {
  const s = new Score('serene', { bpm: 80, level: 5 })
  const piano = s.part('piano', 0, { mix: 0, pan: -0.1, room: 0.45 })
  const flute = s.part('flute', 73, { mix: 1, pan: 0.15, room: 0.45 })
  const strings = s.part('strings', 49, { mix: -2, room: 0.5 })
  const zither = s.part('zither', 24, { mix: -1, pan: 0.35, room: 0.4 })
  const bass = s.part('bass', 32, { mix: -1, room: 0.15 })
  const drums = s.part('drums', 0, { mix: -5, room: 0.3 })
  const gift = 'f#5/1 g5/.5 a5 d5/2 | e5/1 f#5/.5 g5 b4/2 | a4/1 d5 f#5 e5/.5 d5 | e5/4'
  // It begins with the same three notes as gift, but leaps up to d6 where gift drops to d5, and
  // ends on d5 over D after gift has stopped on e5 over A7sus4. The order gift, then ribbon,
  // follows from that.
  const ribbon = 'f#5/1 g5/.5 a5 d6/2 | b5/1 a5/.5 g5 e5/2 | f#5/1 e5 d5 b4 | d5/4'
  const chords = 'D | Em7 | D/F# G | A7sus4 | D/F# | G | Em7 A7sus4 | D'

  s.loopStart()
  s.section('gift', chords, (a) => {
    a.line(piano, `${gift} | ${ribbon}`, { vel: 82 })
    a.arp(zither, '0 1 2 1', 0.5, { vel: 66, range: ['a3', 'f#5'], hold: 1.5 })
    a.bass(bass, '1---5---', { vel: 72 })
  })
  s.section('path', 'Bm7 | F#m7 | G | D | Em7 | A | F#m7 Bm7 | Em7 A', (a) => {
    // The last bar holds Em7 and A, and the line moves with them: e5 over the first, c#5, the
    // third of A, on beat three. That leads into the D that opens the next section.
    a.line(
      flute,
      'd5/2 f#5/1 a5 | c#6/2 a5 | b5/1.5 a5/.5 g5/1 d5 | f#5/4 | g5/2 b5/1 e5 | c#6/2 e6 | a5/1 e5 f#5 d5 | e5/2 c#5',
      { vel: 78 },
    )
    a.pad(strings, { vel: 66, voices: 4, range: ['a3', 'f#5'] })
    a.arp(piano, '0 1 2 3 2 1 2 1', 0.5, { vel: 62, voices: 4, range: ['a3', 'f#5'], hold: 1.4 })
    a.bass(bass, '1---5---', { vel: 74 })
    a.drums(drums, { shaker: 'x.o.x.o.x.o.x.o.', tamb: '....o.......o...' }, { vel: 70 })
  })
  s.section('thanks', chords, (a) => {
    // The strings take over the piano's tune and the piano goes on with the broken chords it
    // played in 'path'. The harmony is the same chords string as in 'gift', so melody and bars
    // still match.
    a.line(strings, `${gift} | ${ribbon}`, { vel: 82 })
    a.line(flute, 'a5/4 | g5 | f#5/2 b5 | d6/4 | a5 | d6/2 b5 | b5/2 a5 | f#5/4', { vel: 68 })
    a.arp(piano, '0 1 2 3 2 1 2 1', 0.5, { vel: 64, voices: 4, range: ['a3', 'f#5'], hold: 1.4 })
    a.arp(zither, '0 1 2 1', 0.5, { vel: 64, range: ['a3', 'f#5'], hold: 1.5 })
    a.bass(bass, '1---5-1-', { vel: 76 })
    a.drums(drums, { shaker: 'x.o.x.o.x.o.x.o.', tamb: '....o.......o...' }, { vel: 72 })
  })
  // The path and the gift return in the opposite order to their first hearing, which leaves the D
  // of the gift at the end, the same chord on which the loop begins.
  s.again('path', 2)
  s.again('gift')
  return s
}
