// The snow planet: a city that has hung its lanterns for fourteen years, the fields around it and the galleries below.
import { Score } from '../compose.ts'
import { TOMORROW, TOMORROW_CHORDS } from '../themes.ts'

/** The eve of the feast: it dances, and turns round in the middle. */
const EVE = 'g4/.5 b4 d5/1 c5/.5 b4 a4/1 | b4/.5 a4 g4/1 a4/.5 b4 g4/1 | g4/.5 b4 d5/1 e5/.5 d5 c5/1 | b4/.5 c5 b4 g4 a4/2'
/**
 * A number after the slash is a length in beats and stays in force until the next one, so the
 * first bar adds up as .5 + .5 + 1 + .5 + .5 + 1 = 4. This ending replaces the last two bars of
 * EVE: its first bar is the same as EVE's third, and its second falls to g4 where EVE stops open
 * on a4.
 */
const EVE_CLOSE = 'g4/.5 b4 d5/1 e5/.5 d5 c5/1 | b4/.5 d5 a4/1 g4/2'

/**
 * The tune in 'eve' and 'eve again' is put together as four bars of EVE, two bars written out, and
 * two of EVE_CLOSE, which gives the eight bars that the two chord strings have between them.
 * Change the length of one piece and melody and harmony no longer end together.
 */
export function city(): Score {
  const s = new Score('city', { bpm: 96, level: 5 })
  // The second argument follows the General MIDI program list counted from 0: 21 accordion, 40
  // violin, 45 pizzicato strings, 71 clarinet. A table counted from 1 gives 22 for the accordion,
  // and 22 here would be the harmonica that heat() uses. The drums also pass 0, the number ghost()
  // gives its piano.
  const accordion = s.part('accordion', 21, { mix: 2, pan: -0.2, room: 0.35 })
  const fiddle = s.part('fiddle', 40, { mix: 2, pan: 0.2, room: 0.4 })
  const bells = s.part('bells', 9, { mix: -3, pan: 0.4, room: 0.6 })
  const pizzicato = s.part('pizzicato', 45, { mix: -5, pan: -0.4, room: 0.3 })
  const clarinet = s.part('clarinet', 71, { mix: 0, pan: 0.05, room: 0.4 })
  const strings = s.part('strings', 49, { mix: -5, room: 0.5 })
  const bass = s.part('bass', 32, { mix: 0, room: 0.15 })
  const drums = s.part('drums', 0, { mix: -2, room: 0.25 })
  // Two chords written between bar lines share that bar. Both strings open with the same kind of
  // four-bar walk from G, but this one stops on D and so asks for more, while eveClose goes D7 to
  // G and comes home, matching the a4 and g4 on which EVE and EVE_CLOSE end.
  const eve = 'G D | G/B Em | G C | G D'
  const eveClose = 'G D | G/B Em | G C | D7 G'
  const dance = { kick: 'x...x...', tamb: '..x...xo', snare: '......o.' }

  s.section('lanterns', 'G | Em7 | Cmaj7 | D7sus4', (a) => {
    a.line(bells, 'd6/.5 b5 g5/1 d6/.5 b5 g5/1 | d6/.5 b5 g5/1 e6/2 | e6/.5 c6 g5/1 e6/.5 c6 g5/1 | d6/.5 c6 a5/1 g5/2', {
      vel: 76,
    })
    a.pad(strings, { vel: 66, voices: 4, range: ['g3', 'e5'] })
    a.bass(bass, '1---', { vel: 66 })
  })
  // 'lanterns' is built before this call, so it stands outside the loop as an introduction, and
  // the loop begins with 'eve'. Moving a section across this line changes whether it belongs to
  // the part that comes round again.
  s.loopStart()
  s.section('eve', `${eve} | ${eveClose}`, (a) => {
    // The two bars in the middle are EVE's first two, copied out by hand. The same copy stands in
    // the fiddle and clarinet lines of 'eve again', so a change to the opening of EVE has to be
    // made in all three places or the reprise drifts away from itself.
    a.line(accordion, `${EVE} | g4/.5 b4 d5/1 c5/.5 b4 a4/1 | b4/.5 a4 g4/1 a4/.5 b4 g4/1 | ${EVE_CLOSE}`, { vel: 86 })
    a.comp(pizzicato, '..x...x.', { vel: 70, range: ['b3', 'g5'], hold: 0.5 })
    a.bass(bass, '1.5.', { vel: 80 })
    a.drums(drums, dance, { vel: 74 })
  })
  s.section('tram', 'C | G/B | Am7 | G | C | G/B | A7 | D7', (a) => {
    a.line(
      fiddle,
      'e5/1 g5/.5 e5/.5 c5/2 | d5/1 g5/.5 d5/.5 b4/2 | c5/1 e5/.5 c5/.5 a4/1 g4 | b4/1 d5 g5/2 | e5/1 g5/.5 a5/.5 g5/1 e5 | d5/1 g5/.5 b5/.5 g5/2 | a5/1 g5 e5 c#5 | d5/1.5 e5/.5 f#5/1 a5',
      {
        vel: 86,
      },
    )
    a.comp(accordion, '..x...x.', { vel: 66, range: ['b3', 'g5'], hold: 0.5 })
    a.pad(strings, { vel: 60, voices: 3, range: ['g3', 'e5'] })
    a.bass(bass, '1.5.1.5<', { vel: 80 })
    a.drums(drums, dance, { vel: 76 })
  })
  s.section('eve again', `${eve} | ${eveClose}`, (a) => {
    // The fiddle has the tune an octave up, 12 semitones, while the clarinet doubles it at written
    // pitch and more softly, 66 against 84. That frees the accordion, which carried the tune in
    // 'eve', for a slower second voice mostly in half notes.
    a.line(fiddle, `${EVE} | g4/.5 b4 d5/1 c5/.5 b4 a4/1 | b4/.5 a4 g4/1 a4/.5 b4 g4/1 | ${EVE_CLOSE}`, { vel: 84, up: 12 })
    a.line(accordion, 'b4/2 a4 | d5/2 b4 | b4/2 g4 | d5/1 b4 f#4/2 | b4/2 a4 | d5/2 b4 | b4/2 g4 | f#4/2 b4', { vel: 74 })
    a.line(clarinet, `${EVE} | g4/.5 b4 d5/1 c5/.5 b4 a4/1 | b4/.5 a4 g4/1 a4/.5 b4 g4/1 | ${EVE_CLOSE}`, { vel: 66 })
    a.comp(pizzicato, '..x...xx', { vel: 70, range: ['b3', 'g5'], hold: 0.5 })
    a.bass(bass, '1.5.1.35', { vel: 82 })
    // The kick must come after the spread, because the later key wins; the other way round, the
    // plain kick of dance would overwrite it. The spread makes a new object, so 'garlands' still
    // gets dance with its own kick.
    a.drums(drums, { ...dance, kick: 'x...x.x.' }, { vel: 80 })
  })
  s.section('fourteen years', 'Em | Em/D | Cmaj7 | G/B | Am7 | Em/G | F#m7b5 | B7', (a) => {
    a.line(
      clarinet,
      'g4/2 b4/1 e5 | d5/3 b4/1 | e5/2 g5/1 b4 | d5/3 _/1 | c5/2 e5/1 a5 | g5/1.5 f#5/.5 e5/2 | c5/1 e5 a5 g5 | f#5/2 d#5',
      { vel: 82 },
    )
    a.pad(strings, { vel: [60, 74], voices: 4, range: ['g3', 'e5'] })
    a.arp(pizzicato, '0 1 2 1', 0.5, { vel: 58, range: ['b3', 'g5'] })
    // The bells answer in the clarinet's long notes. In bar 2 the clarinet holds d5 for three
    // beats; the bells rest for two, then play .5 + .5 + 1 to fill the bar. They are silent in the
    // odd bars and close with one whole note over B7.
    a.line(bells, '_/4 | _/2 b5/.5 g5 d5/1 | _/4 | _/2 d6/.5 b5 g5/1 | _/4 | _/2 b5/.5 g5 e5/1 | _/4 | b5/4', { vel: 66 })
    a.bass(bass, '1---5---', { vel: 74 })
  })
  s.section('garlands', 'C | D/C | Bm7 | Em | C | D | G/D | D7sus4 D7', (a) => {
    a.line(
      accordion,
      'e5/1 g5/.5 e5/.5 c5/1 e5 | d5/1 f#5/.5 d5/.5 a4/2 | d5/1 f#5/.5 d5/.5 b4/1 d5 | e5/3 d5/1 | c5/1 e5/.5 g5/.5 c6/1 b5 | a5/1.5 g5/.5 f#5/1 d5 | b4/1 d5 g5 b5 | a5/2 c5',
      {
        vel: 84,
      },
    )
    // A bare f#5 in the second bar takes over the /4 from the bar before and lasts the whole bar.
    // In the last bar g5 is the suspended fourth of D7sus4 and f#5 the third of D7, so the two
    // half notes have to change exactly where the chords do.
    a.line(fiddle, 'g5/4 | f#5 | f#5/2 a5 | g5/4 | e5/2 g5 | f#5/4 | d5/2 g5 | g5/2 f#5', { vel: 74 })
    a.comp(pizzicato, '..x...x.', { vel: 70, range: ['b3', 'g5'], hold: 0.5 })
    a.bass(bass, '1.5.', { vel: 82 })
    a.drums(drums, dance, { vel: 78 })
  })
  return s
}

/** Footsteps in snow: up to the sixth, and home again. */
const SNOW = 'e4/1 g4 b4 c5/.5 b4 | a4/1 g4 e4/2 | d4/1 e4 g4 a4/.5 g4 | e4/1 d4 b3/2'
/**
 * It sets out like SNOW but climbs to c5 and e5 in the second bar instead of sinking back. SNOW
 * rests on b3 over Bm; this half ends on e4 over Em, so the order SNOW, then SNOW_ON, gives a
 * question and its answer.
 */
const SNOW_ON = 'e4/1 g4 b4 c5/.5 b4 | a4/1 c5 e5/2 | d5/1 c5 b4 a4/.5 g4 | f#4/1 g4 e4/2'
/**
 * Eight bars with two chords in each: the first four lie under SNOW, the last four under SNOW_ON.
 * Both 'footsteps' and 'lamp in a window' use this string, so one change here reaches both, and
 * the cello line written out in the second has to be checked against it by hand.
 */
const SNOW_CHORDS = 'Em C | Am7 Em | G C | Em Bm | Em C | Am7 C | G/D B7 | D Em'

export function snow(): Score {
  const s = new Score('snow', { bpm: 88, level: 5 })
  const flute = s.part('flute', 73, { mix: 2, pan: 0.1, room: 0.5 })
  const box = s.part('music box', 10, { mix: 0, pan: 0.35, room: 0.6 })
  const harp = s.part('harp', 46, { mix: -3, pan: -0.3, room: 0.45 })
  const strings = s.part('strings', 49, { mix: -4, room: 0.5 })
  const cello = s.part('cello', 42, { mix: -1, pan: -0.15, room: 0.4 })
  const drums = s.part('drums', 0, { mix: -5, room: 0.3 })

  s.section('flakes', 'Em9 | Cmaj7 | Em9 | Cmaj7', (a) => {
    a.arp(harp, '0 2 1 3 2 1 0 1', 0.5, { vel: 70, voices: 4, range: ['b3', 'g5'], hold: 1.8 })
    a.line(box, 'b5/1 g5 f#5/2 | e5/3 g5/1 | b5/1 g5 f#5/2 | g5/4', { vel: 68 })
  })
  s.loopStart()
  s.section('footsteps', SNOW_CHORDS, (a) => {
    a.line(flute, `${SNOW} | ${SNOW_ON}`, { vel: 80, up: 12 })
    a.arp(harp, '0 2 1 2', 0.5, { vel: 64, range: ['b3', 'g5'], hold: 1.6 })
    a.pad(strings, { vel: 60, range: ['g3', 'e5'] })
    a.bass(cello, '1---', { vel: 70, low: 'c2' })
    a.drums(drums, { shaker: 'x...o...x...o.o.', tamb: '....o.......o...' }, { vel: 72 })
  })
  s.section('white field', 'Cmaj7 | G/B | Am7 | Em | Cmaj7 | D | Bm7 | Em', (a) => {
    // The strings carry the melody here, so they have no pad as they do in the other looped
    // sections, and the harp fills the harmony with four voices instead of three or so notes of
    // its shorter figure.
    a.line(strings, 'g5/3 e5/1 | d5/4 | c5/2 e5 | g5/4 | e5/2 g5 | a5/3 f#5/1 | d5/2 a5 | g5/4', { vel: 80 })
    a.line(
      box,
      '_/2 b5/.5 g5 e5/1 | _/2 b5/.5 g5 d5/1 | _/2 c6/.5 a5 e5/1 | _/2 b5/.5 g5 e5/1 | _/2 b5/.5 g5 e5/1 | _/2 a5/.5 f#5 d5/1 | _/2 a5/.5 f#5 d5/1 | b5/4',
      { vel: 70 },
    )
    a.arp(harp, '0 1 2 3 2 1 2 1', 0.5, { vel: 62, voices: 4, range: ['g3', 'e5'], hold: 1.6 })
    a.bass(cello, '1---', { vel: 76, low: 'c2' })
    a.drums(drums, { shaker: 'x...o...x...o.o.' }, { vel: 72 })
  })
  s.section('lamp in a window', SNOW_CHORDS, (a) => {
    // The same eight bars as in 'footsteps', but raised by 24 instead of 12, so the opening e4
    // sounds as e6 where the flute had e5. The flute now stays silent for two bars out of every
    // four and joins only in the second pair.
    a.line(box, `${SNOW} | ${SNOW_ON}`, { vel: 84, up: 24 })
    a.line(cello, 'e3/2 c3 | a2/2 e3 | g3/2 d3 | e3/2 b2 | e3/2 c3 | a2/2 c3 | d3/2 b2 | d3/2 e3', { vel: 74 })
    a.pad(strings, { vel: 64, voices: 4, range: ['g3', 'e5'] })
    a.line(flute, '_/4 | _ | b5/2 a5 | g5/2 f#5 | _/4 | _ | b5/3 a5/1 | a5/2 g5', { vel: 66 })
  })
  s.section('far hills', 'Am7 | Em/G | F#m7b5 | B7 | Cmaj7 | G/B | Am7 | B7sus4 B7', (a) => {
    // The last bar, e5 then d#5, is tied to its chords: e is the fourth that B7sus4 holds back and
    // d# the third of B7. That leaves the section leaning towards E minor, the chord on which
    // 'footsteps' starts.
    a.line(flute, 'c6/2 b5/1 a5 | b5/3 g5/1 | a5/2 e5/1 c5 | b4/2 d#5 | g5/2 b5/1 g5 | d6/3 b5/1 | c6/1 b5 a5 g5 | e5/2 d#5', {
      vel: 80,
    })
    a.pad(strings, { vel: [60, 74], voices: 4, range: ['g3', 'e5'] })
    a.arp(harp, '0 1 2 3 2 1 2 1', 0.5, { vel: 62, voices: 4, range: ['g3', 'e5'], hold: 1.6 })
    a.bass(cello, '1---', { vel: 74, low: 'c2' })
    a.drums(drums, { shaker: 'x...o...x...o.o.', deep: 'x...............' }, { vel: 72 })
  })
  return s
}

export function floe(): Score {
  const s = new Score('floe', { bpm: 92, level: 5.5 })
  const guitar = s.part('guitar', 24, { mix: -1, pan: -0.3, room: 0.35 })
  const horn = s.part('horn', 60, { mix: 2, pan: 0.15, room: 0.5 })
  const flute = s.part('flute', 75, { mix: 1, pan: -0.1, room: 0.5 })
  const strings = s.part('strings', 48, { mix: -3, room: 0.45 })
  const bell = s.part('bells', 14, { mix: -6, pan: 0.4, room: 0.7 })
  const bass = s.part('bass', 32, { mix: -1, room: 0.12 })
  const drums = s.part('drums', 0, { mix: -2, room: 0.25 })
  const walk = { kick: 'x.......x..x....', shaker: 'x.o.x.o.x.o.x.oo', snare: '....o.......o...' }
  // 'plain' and 'both' share these eight bars of harmony, which is what lets the horn's melody
  // from the first come back in the strings in the second. A changed chord has to suit both
  // settings, and the horn's second voice as well.
  const plain = 'Em | D/E | C/E | Em | Em | D | Am7 | Bm7'

  s.section('wind', 'Em | D/E | Em | D/E', (a) => {
    a.arp(guitar, '0 2 1 2 3 2 1 2', 0.5, { vel: 70, range: ['e3', 'e5'], hold: 1.3 })
    // Only the shaker row is taken out of walk, so the pulse is already there before the kick and
    // snare join it in 'plain'. Editing that row in walk alters this introduction too.
    a.drums(drums, { shaker: walk.shaker }, { vel: 70 })
  })
  s.loopStart()
  s.section('plain', plain, (a) => {
    a.line(horn, 'e4/2 g4/1 b4 | a4/3 f#4/1 | g4/2 e4/1 c4 | e4/4 | e4/2 g4/1 b4 | d5/3 a4/1 | c5/1 b4 a4 g4 | f#4/4', {
      vel: 82,
    })
    a.arp(guitar, '0 2 1 2 3 2 1 2', 0.5, { vel: 68, range: ['e3', 'e5'], hold: 1.3 })
    a.bass(bass, '1---..1.', { vel: 76 })
    a.drums(drums, walk, { vel: 72 })
  })
  s.section('drift', 'Cmaj7 | D | Em | Em/D | Cmaj7 | D | G | B7', (a) => {
    a.line(
      flute,
      'e5/1 g5 b5/1.5 a5/.5 | f#5/1 a5 d5/2 | g5/1 f#5/.5 e5 b4/2 | e5/1 g5 b5/2 | c6/1.5 b5/.5 g5/1 e5 | d5/1 f#5 a5/1.5 c6/.5 | b5/2 g5/1 d5 | f#5/2 d#5',
      { vel: 80 },
    )
    a.pad(strings, { vel: 68, voices: 4, range: ['g3', 'e5'] })
    a.arp(guitar, '0 1 2 1', 0.5, { vel: 66, range: ['e3', 'e5'] })
    a.bass(bass, '1-.11.5.', { vel: 78 })
    a.drums(drums, walk, { vel: 76 })
  })
  s.section('both', plain, (a) => {
    // This is the horn melody of 'plain' note for note, one octave higher, but written out instead
    // of raised with the up option. A correction to one of them does not reach the other.
    a.line(strings, 'e5/2 g5/1 b5 | a5/3 f#5/1 | g5/2 e5/1 c5 | e5/4 | e5/2 g5/1 b5 | d6/3 a5/1 | c6/1 b5 a5 g5 | f#5/4', {
      vel: 82,
    })
    a.line(horn, 'b3/4 | d4 | c4 | b3/2 d4 | e4/4 | f#4 | e4 | d4/2 a4', { vel: 74 })
    a.arp(guitar, '0 2 1 2 3 2 1 2', 0.5, { vel: 70, range: ['e3', 'e5'], hold: 1.3 })
    a.line(bell, 'b5/4 | _ | e6 | _ | b5 | _ | e6 | _', { vel: 66 })
    a.bass(bass, '1-.11.5.', { vel: 80 })
    a.drums(drums, { ...walk, ride: 'x...x...x...x...' }, { vel: 74 })
  })
  // Each of the first three chords lasts two bars, so that the bell can speak in the odd bars and
  // the flute reply in the even ones. In the last pair the bell ends on g5 over D7sus4 and the
  // flute settles it with f#5, the third of D.
  s.section('still air', 'Am9 | Am9 | Em9 | Em9 | Cmaj7 | Cmaj7 | D7sus4 | D', (a) => {
    a.pad(strings, { vel: 62, voices: 4, range: ['e3', 'e5'] })
    a.line(bell, 'e6/1 c6 b5/2 | _/4 | f#6/1 d6 b5/2 | _/4 | e6/1 b5 g5/2 | _/4 | d6/1 a5 g5/2 | _/4', { vel: 70 })
    a.line(flute, '_/4 | c5/1 e5 b5/2 | _/4 | b4/1 d5 g5/2 | _/4 | g5/1 b5 e5/2 | _/4 | f#5/4', { vel: 70 })
    a.bass(bass, '1-------', { vel: 70 })
    a.drums(drums, { shaker: 'x...o...x...o...' }, { vel: 66 })
  })
  return s
}

/** Below: five lamps, biscuits and an off-beat. */
const LAMPS = 'c5/1 eb5/1 f5 g5 | bb5/1 g5/.5 f5 eb5/2 | c5/1 eb5 f5 eb5 | c5/1 bb4 c5/2'

export function under(): Score {
  const s = new Score('under', { bpm: 92, swing: 0.1, level: 4.5 })
  const trombone = s.part('trombone', 57, { mix: 2, pan: -0.1, room: 0.4 })
  const organ = s.part('organ', 16, { mix: -5, pan: 0.3, room: 0.3 })
  const marimba = s.part('marimba', 12, { mix: -1, pan: -0.35, room: 0.4 })
  const sax = s.part('saxophone', 66, { mix: 2, pan: 0.15, room: 0.4 })
  const pad = s.part('pad', 91, { mix: -5, room: 0.5 })
  const bass = s.part('bass', 33, { mix: 2, room: 0.06 })
  const drums = s.part('drums', 0, { mix: 0, room: 0.25 })
  // Kick and snare both fall on the ninth of the sixteen steps and leave the first one empty; the
  // bass and the hat mark the start of the bar. 'warm stone' replaces only the kick row, and there
  // the first step is struck as well.
  const dub = { kick: '........X.......', snare: '........o.......', hat: 'x.oxx.oxx.oxx.ox', shaker: '..o...o...o...o.' }
  // The lower-case name holds the chords, the upper-case LAMPS the melody, and both are four bars
  // long. The sections double the chords to eight bars, so LAMPS needs four more bars after it,
  // and these are written out in both 'lamps' and 'biscuits'.
  const lamps = 'Cm | Bb Eb | Cm | Bb Cm'

  s.section('water', 'Cm | Bb | Cm | Bb', (a) => {
    a.bass(bass, '1.1.5...1.1.5.5.', { vel: 82 })
    a.drums(drums, dub, { vel: 76 })
    a.line(marimba, '_/2 g5/.5 eb5 c5/1 | _/2 f5/.5 d5 bb4/1 | _/2 g5/.5 eb5 c5/1 | _/2 f5/.5 d5 bb4/1', { vel: 74 })
  })
  s.loopStart()
  s.section('lamps', `${lamps} | ${lamps}`, (a) => {
    a.line(trombone, `${LAMPS} | c5/1 eb5 f5 g5 | bb5/1 g5/.5 f5 eb5/1 f5 | g5/1.5 f5/.5 eb5/1 c5 | d5/1 bb4 c5/2`, { vel: 88 })
    a.comp(organ, '..x...x.', { vel: 72, range: ['c4', 'a5'], hold: 0.4 })
    a.bass(bass, '1.1.5...1.1.5.5.', { vel: 84 })
    a.drums(drums, dub, { vel: 80 })
  })
  s.section('warm stone', 'Abmaj7 | Bb | Gm7 | Cm | Abmaj7 | Bb | Eb | G7', (a) => {
    a.line(
      sax,
      'c5/1.5 eb5/.5 g5/2 | f5/1 d5 bb4/2 | d5/1.5 f5/.5 bb5/1 f5 | eb5/3 _/1 | ab5/1 g5 eb5 c5 | d5/1 f5 bb5/2 | g5/1.5 bb5/.5 g5/1 eb5 | f5/2 b4',
      { vel: 88 },
    )
    a.comp(organ, '..x...x.', { vel: 70, voices: 4, range: ['c4', 'a5'], hold: 0.4 })
    a.pad(pad, { vel: 64, range: ['g3', 'eb5'] })
    a.bass(bass, '1.1.5.3.', { vel: 84 })
    a.drums(drums, { ...dub, kick: 'x.......X..x....' }, { vel: 80 })
  })
  s.section('biscuits', `${lamps} | ${lamps}`, (a) => {
    a.line(marimba, `${LAMPS} | c5/1 eb5 f5 g5 | bb5/1 g5/.5 f5 eb5/1 f5 | g5/1.5 f5/.5 eb5/1 c5 | d5/1 bb4 c5/2`, { vel: 88 })
    // The trombone gives the tune to the marimba and slips in beneath its held note. In bar 2 the
    // marimba reaches a long eb5 on the third beat; the trombone rests for three beats, then f4
    // and d4, half a beat each, lead into eb4 on the next bar line.
    a.line(trombone, '_/4 | _/3 f4/.5 d4 | eb4/2 _ | _/2 eb4/.5 d4 c4/1 | _/4 | _/3 f4/.5 d4 | eb4/2 g4 | f4/2 eb4', { vel: 78 })
    a.comp(organ, '..x...x.', { vel: 72, range: ['c4', 'a5'], hold: 0.4 })
    a.bass(bass, '1.1.5.8.1.1.5.5.', { vel: 84 })
    a.drums(drums, { ...dub, tamb: '....x.......x...' }, { vel: 80 })
  })
  s.section('lowest gallery', 'Fm9 | Fm9 | Cm9 | Cm9 | Abmaj7 | Abmaj7 | Dm7b5 | G7', (a) => {
    a.pad(pad, { vel: 74, voices: 4, range: ['g3', 'eb5'] })
    a.line(
      marimba,
      'c5/.5 ab4 c5 eb5 g5/2 | _/4 | g4/.5 eb4 g4 bb4 d5/2 | _/4 | c5/.5 ab4 c5 eb5 g5/2 | _/4 | f5/.5 d5 ab4 f4 d4/2 | b4/4',
      { vel: 76 },
    )
    a.line(sax, '_/4 | ab4/1 c5 bb4/2 | _/4 | eb5/1.5 d5/.5 g4/2 | _/4 | eb5/1 g5 c5/2 | ab5/2 f5 | d5/2 b4', { vel: 78 })
    a.bass(bass, '1-..5-..', { vel: 78 })
    // A new set of rows with just the hat borrowed from dub, so the snare, the shaker and the kick
    // in mid-bar drop out. Spreading dub here would bring them back.
    a.drums(drums, { hat: dub.hat, kick: 'x...............' }, { vel: 70 })
  })
  return s
}

/**
 * With beats set to 3 every bar must add up to three: c5/2 a4/1 does, and a silent bar is _/3
 * instead of _/4. The arpeggios of three notes, one beat each, fill a bar exactly, so a figure
 * borrowed from the other scores would not fit without being recut.
 */
export function faded(): Score {
  const s = new Score('faded', { bpm: 96, beats: 3, level: 6 })
  const piano = s.part('piano', 1, { mix: -1, pan: -0.1, room: 0.6, bright: -0.3 })
  const box = s.part('music box', 10, { mix: 2, pan: 0.2, room: 0.7 })
  const clarinet = s.part('clarinet', 71, { mix: 1, pan: -0.2, room: 0.6 })
  const pad = s.part('pad', 89, { mix: -4, room: 0.6 })
  const bass = s.part('cello', 42, { mix: -3, room: 0.5 })
  // The dance of the city, slow, in minor and with steps missing.
  const dance = 'g4/1 b4 d5 | c5/2 a4/1 | b4/1 g4/2 | _/3 | g4/1 b4 e5 | d5/2 c5/1 | b4/3 | _/3'

  s.section('dust', 'Em | Em | Cmaj7 | Cmaj7', (a) => {
    a.arp(piano, '0 1 2', 1, { vel: 66, range: ['b3', 'g5'], hold: 1.6 })
    a.bass(bass, '1--', { vel: 60, low: 'c2' })
  })
  s.loopStart()
  s.section('empty ballroom', 'Em | Am7 | Em | Bm7 | Cmaj7 | Am7 | Em | Em', (a) => {
    a.line(box, dance, { vel: 80, up: 12 })
    a.arp(piano, '0 1 2', 1, { vel: 62, range: ['b3', 'g5'], hold: 1.6 })
    a.bass(bass, '1--', { vel: 62, low: 'c2' })
  })
  s.section('posters', 'Cmaj7 | G/B | Am7 | Em | Fmaj7 | C/E | F#m7b5 | B7', (a) => {
    a.line(clarinet, 'e5/2 g5/1 | d5/3 | c5/2 e5/1 | b4/3 | a4/2 c5/1 | e5/1 g5/2 | a5/2 e5/1 | d#5/3', { vel: 76 })
    a.arp(piano, '0 1 2', 1, { vel: 62, range: ['b3', 'g5'], hold: 1.6 })
    a.pad(pad, { vel: 64, range: ['g3', 'e5'] })
    a.bass(bass, '1--', { vel: 66, low: 'c2' })
  })
  // The harmony is that of 'empty ballroom' except for the seventh bar, where B7 stands in place
  // of Em. The tune can stay as it is because it holds only b4 in that bar, a note that belongs to
  // both chords.
  s.section('somebody danced', 'Em | Am7 | Em | Bm7 | Cmaj7 | Am7 | B7 | Em', (a) => {
    a.line(box, dance, { vel: 74, up: 12 })
    a.line(clarinet, 'b4/3 | e5 | g5 | d5 | e5/2 b4/1 | c5/3 | a4/2 f#4/1 | g4/3', { vel: 70 })
    a.arp(piano, '0 2 1', 1, { vel: 64, range: ['b3', 'g5'], hold: 1.6 })
    a.pad(pad, { vel: 62, range: ['g3', 'e5'] })
    a.bass(bass, '1--', { vel: 66, low: 'c2' })
  })
  s.section('nobody', 'Am9 | Am9 | Em9 | Em9 | Fmaj7 | Fmaj7 | B7sus4 | B7', (a) => {
    a.pad(pad, { vel: 66, voices: 4, range: ['e3', 'e5'] })
    // Piano and music box take turns: the piano plays bars 1, 3 and 5 and the box answers in 2, 4
    // and 6. The last two bars are the piano's alone, and no bass is written for the section.
    a.line(piano, 'e5/1 c5 b4 | _/3 | f#5/1 d5 b4 | _/3 | e5/1 c5 a4 | _/3 | e5/1 b4 a4 | d#5/3', { vel: 70 })
    a.line(box, '_/3 | b5/1 c6 e6 | _/3 | g5/1 b5 d6 | _/3 | a5/1 c6 e6 | _/3 | _', { vel: 64 })
  })
  s.again('posters', -2)
  s.again('empty ballroom', -2)
  // A section is called back by its title, so the text has to match the one given above letter for
  // letter. 'dust' lies before loopStart, yet through this call it also closes the loop, and so
  // leads into 'empty ballroom' just as it does at the beginning.
  s.again('dust')
  return s
}

export function ghost(): Score {
  const s = new Score('ghost', { bpm: 66, level: 7.5 })
  const bell = s.part('bells', 14, { mix: 0, pan: 0.35, room: 0.8 })
  const choir = s.part('choir', 53, { mix: -1, room: 0.7 })
  const low = s.part('low strings', 43, { mix: 0, pan: -0.1, room: 0.5 })
  const piano = s.part('piano', 0, { mix: -2, pan: -0.3, room: 0.7, bright: -0.4 })
  const wind = s.part('wind', 119, { mix: -8, pan: 0.1, room: 0.6 })
  const drums = s.part('drums', 0, { mix: -3, room: 0.6 })

  // The loop starts before the first section, so this score has no separate introduction: 'crack'
  // opens the loop, and the call at the end brings it back to close it.
  s.loopStart()
  s.section('crack', 'Am | Am | Eb/A | Am', (a) => {
    // The eb4 held through bar 2 lies a tritone above the low a and clashes with the Am chord on
    // purpose of the line: e4 slips down to eb4, then f4 leads to a settled e4. Changing it to fit
    // the chord would take away that step.
    a.line(piano, 'a3/1 c4 e4/2 | eb4/4 | a3/1 c4 f4/2 | e4/4', { vel: 76 })
    a.bass(low, '1---', { vel: 66, low: 'a1' })
    a.line(wind, '_/4 | c4/4 | _/4 | c4/4', { vel: 80 })
    a.drums(drums, { deep: 'x.......' }, { vel: 56 })
  })
  s.section('old evening', 'Am | F | Dm | E7 | Am | F | Bb | E7', (a) => {
    a.line(choir, 'a4/3 c5/1 | c5/2 a4 | f4/2 a4 | g#4/4 | c5/3 e5/1 | f5/2 c5 | d5/2 f5 | e5/2 g#4', { vel: 76 })
    a.line(bell, '_/2 e6/.5 c6 a5/1 | _/4 | _/2 f6/.5 d6 a5/1 | _/4 | _/2 e6/.5 c6 a5/1 | _/4 | _/2 f6/.5 d6 bb5/1 | b5/4', {
      vel: 74,
    })
    a.bass(low, '1---', { vel: 70, low: 'a1' })
    a.drums(drums, { deep: 'x...........o...' }, { vel: 58 })
  })
  s.section('echo', 'Am9 | Am9 | Fmaj7 | Fmaj7 | Dm9 | Dm9 | Eb | E7', (a) => {
    a.pad(choir, { vel: 62, voices: 3, range: ['a3', 'e5'] })
    // A rest without a number also keeps the length in force: in 'a4/1 c5 e5 _' it lasts one beat
    // and completes the four. Most bars are half empty, and the bell sounds in the even bars, over
    // the piano's two-beat rests.
    a.line(
      piano,
      'a4/1 c5 e5 _ | _/2 a4/1 c5 | e5/1 eb5 c5 _ | _/2 a4/1 f4 | d4/1 f4 a4 _ | _/2 e5/1 c5 | bb4/1 g4 eb4/2 | g#4/4',
      { vel: 74 },
    )
    a.line(bell, '_/4 | e6/1 b5/3 | _/4 | c6/1 a5/3 | _/4 | a5/1 f5/3 | _/4 | b5/4', { vel: 66 })
    a.bass(low, '1---', { vel: 62, low: 'a1' })
    a.line(wind, '_/4 | _ | _ | c4/4 | _ | _ | _ | c4/4', { vel: 80 })
  })
  s.again('old evening', 3)
  s.again('crack')
  return s
}

export function heat(): Score {
  const s = new Score('heat', { bpm: 104, level: 3 })
  const guitar = s.part('guitar', 27, { mix: 0, pan: -0.3, room: 0.15 })
  const harmonica = s.part('harmonica', 22, { mix: 2, pan: 0.2, room: 0.3 })
  const brass = s.part('brass', 62, { mix: 0, pan: 0.1, room: 0.25 })
  const bass = s.part('bass', 34, { mix: 0, room: 0.05 })
  const organ = s.part('organ', 18, { mix: -6, pan: 0.35, room: 0.25 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.2 })
  const hammer = { kick: 'X.....x.X.......', snare: '....X.......X...', hat: 'x.x.x.x.x.x.x.x.', ride: '..............o.' }
  const riff = 'a2/.5 a2 c3 d3 eb3/1 d3/.5 c3 | a2/.5 a2 c3 d3 c3/1 g2 | a2/.5 a2 c3 d3 eb3/1 d3/.5 c3 | e3/1 eb3/.5 d3 c3/1 a2'

  s.section('anvil', 'Am | Am | Am | Am', (a) => {
    a.line(bass, riff, { vel: 86 })
    // The bars pair counts from 0 and leaves out its end, so [0, 2] and [2, 4] divide the four
    // bars without overlap. The kick and ride go first, and the full hammer pattern enters at the
    // third bar.
    a.drums(drums, { kick: 'X.......X.......', ride: '....x.......x...' }, { vel: 82, bars: [0, 2] })
    a.drums(drums, hammer, { vel: 84, bars: [2, 4] })
  })
  s.loopStart()
  s.section('shift', 'Am | Am | Am | Am | D | D | Am | Am | E7 | D | Am | E7', (a) => {
    // One bass part is handed between written lines and chord patterns: bars 0 to 4, 4 to 6, 6 to
    // 8 and 8 to 12 cover the twelve chords with no gap and no doubling. The piece for 6 to 8 is
    // only the first two bars of riff, since the whole riff needs four.
    a.line(bass, riff, { vel: 86, bars: [0, 4] })
    a.bass(bass, '1.1.5.7.', { vel: 86, bars: [4, 6] })
    a.line(bass, 'a2/.5 a2 c3 d3 eb3/1 d3/.5 c3 | a2/.5 a2 c3 d3 c3/1 g2', { vel: 86, bars: [6, 8] })
    a.bass(bass, '1.1.5.7.', { vel: 86, bars: [8, 12] })
    a.comp(guitar, '..x.....x.x.....', { vel: 78, range: ['a3', 'g5'], hold: 0.5 })
    a.line(
      harmonica,
      'e5/1.5 d5/.5 c5/1 a4 | _/4 | e5/1.5 g5/.5 e5/1 d5 | c5/1 a4/3 | f#5/1.5 e5/.5 d5/1 a4 | _/4 | e5/1.5 d5/.5 c5/1 a4 | _/4 | b4/1 d5 e5 g#5 | a5/1 f#5 d5/2 | c5/1 a4 g4/.5 a4/1.5 | e4/4',
      { vel: 86 },
    )
    a.drums(drums, hammer, { vel: 86 })
  })
  s.section('ring', 'F | G | Am | Am | F | G | C | E7', (a) => {
    a.line(
      brass,
      "a4/.5 a4 c5/1 f5/2 | b4/.5 b4 d5/1 g5/2 | e5'/1 c5/.5 d5 e5/1 c5 | a4/4 | a4/.5 a4 c5/1 f5/2 | b4/.5 b4 d5/1 g5/1 f5 | e5/2 g5 | g#5/2 b4",
      { vel: 90 },
    )
    a.comp(guitar, 'x.x...x.x.x...x.', { vel: 74, range: ['a3', 'g5'], hold: 0.5 })
    a.pad(organ, { vel: 70, range: ['c4', 'g5'] })
    a.bass(bass, '1.11.5.<', { vel: 88 })
    a.drums(drums, { ...hammer, kick: 'X..x..x.X..x....' }, { vel: 88 })
  })
  s.section('sparks', 'Am | Am | Am | Am | Dm | Dm | E7 | E7', (a) => {
    a.line(
      guitar,
      '_/2 e5/.5 g5 a5/1 | _/2 eb5/.5 d5 c5/1 | _/2 e5/.5 g5 a5/1 | c6/1 a5 g5/.5 e5 d5/1 | f5/.5 a5 d5/1 _/2 | _/2 a5/.5 f5 d5/1 | e5/.5 g#5 b5/1 d6/2 | b5/1 g#5 e5/2',
      { vel: 88 },
    )
    a.line(bass, riff, { vel: 86, bars: [0, 4] })
    // The riff is built around A, so it serves the four bars of Am and no more. From Dm onwards
    // the pattern takes over, because it follows the chord of each bar.
    a.bass(bass, '1.1.5.7.', { vel: 86, bars: [4, 8] })
    a.drums(drums, { kick: 'X.......X..x....', tamb: '....x.......x...', clap: '....X.......X...' }, { vel: 88 })
  })
  s.again('ring', 2)
  s.again('shift', 2)
  s.again('anvil')
  return s
}

export function bloreho(): Score {
  const s = new Score('bloreho', { bpm: 80, level: 4.5 })
  const horn = s.part('horn', 60, { mix: 2, pan: 0.15, room: 0.55 })
  const choir = s.part('choir', 52, { mix: 0, room: 0.6 })
  const strings = s.part('strings', 48, { mix: -2, pan: -0.1, room: 0.5 })
  const bell = s.part('bells', 14, { mix: -3, pan: 0.4, room: 0.7 })
  const low = s.part('low strings', 43, { mix: 1, room: 0.4 })
  const drums = s.part('drums', 0, { mix: 0, room: 0.4 })
  // The word low has three uses in this function: a row of drum hits here, the variable for the
  // low strings, and the option that gives a.bass a note such as 'd2'. Renaming one must leave the
  // other two alone.
  const heart = { deep: 'x..x............', low: '........o.o.....' }

  s.section('stones', 'Dm | Dm | Bb/D | Dm', (a) => {
    a.bass(low, '1.1.1.1.', { vel: 70, low: 'd2', hold: 0.7 })
    a.line(bell, 'a5/4 | _ | f5/4 | _', { vel: 76 })
    a.drums(drums, heart, { vel: 70 })
  })
  s.loopStart()
  // The theme and its chords come from themes.ts and are doubled together so that they stay level.
  // The choir pad on bars [4, 8] and the eight-bar horn voice in 'summit' count on the theme being
  // four bars long; a different length there would put both out of place.
  s.section('sentries', `${TOMORROW_CHORDS} | ${TOMORROW_CHORDS}`, (a) => {
    a.line(horn, `${TOMORROW} | ${TOMORROW}`, { vel: 82, up: -12 })
    a.bass(low, '1.1.1.1.', { vel: 74, low: 'd2', hold: 0.7 })
    a.pad(choir, { vel: [54, 72], range: ['a3', 'f5'], bars: [4, 8] })
    a.drums(drums, heart, { vel: 74 })
  })
  s.section('ascent', 'Bb | C | Dm | Dm/C | Bb | F/A | Gm | A7', (a) => {
    a.line(strings, 'd5/2 f5/1 bb5 | g5/3 e5/1 | f5/2 a5/1 d5 | a5/4 | bb5/2 f5/1 d5 | c5/2 a5 | bb5/1 a5 g5 d5 | e5/2 c#5', {
      vel: [80, 94],
    })
    a.pad(choir, { vel: 72, voices: 4, range: ['a3', 'f5'] })
    a.bass(low, '1.1.1.1.', { vel: 80, low: 'd2', hold: 0.7 })
    a.drums(drums, { deep: 'x..x....x..x....', floor: '......x.......x.', snare: '........o.o.o.oo' }, { vel: 76 })
  })
  s.section('summit', `${TOMORROW_CHORDS} | ${TOMORROW_CHORDS}`, (a) => {
    // The theme that the horn played an octave down in 'sentries' now sounds at written pitch in
    // the choir, with the strings an octave above and softer, 76 against 90. The horn moves to a
    // second voice below them.
    a.line(choir, `${TOMORROW} | ${TOMORROW}`, { vel: 90 })
    a.line(strings, `${TOMORROW} | ${TOMORROW}`, { vel: 76, up: 12 })
    a.line(horn, 'f4/4 | f4/2 g4 | f4/2 a4 | d4/2 g4 | f4/4 | f4/2 g4 | a4/2 c5 | d5/4', { vel: 78 })
    a.bass(low, '1.1.5.1.', { vel: 84, low: 'd2', hold: 0.7 })
    a.drums(drums, { deep: 'x..x....x..x....', floor: '......x.......x.' }, { vel: 80 })
    // A drum pattern is repeated for each bar it covers, so this single stroke needs its own call
    // with bars [0, 1]. As another row in the call above it would sound in all eight bars.
    a.drums(drums, { dark: 'x...............' }, { vel: 80, bars: [0, 1] })
  })
  s.section('nothing yet', 'Dm9 | Dm9 | Bbmaj7 | Bbmaj7 | Gm9 | Gm9 | A7sus4 | A7', (a) => {
    // The velocity pair falls from 70 to 58, while the other pairs in these scores rise. Above it
    // the bell moves from d6 over A7sus4 to c#6 over A7, the fourth giving way to the third, which
    // points back to the D minor of 'sentries'.
    a.pad(strings, { vel: [70, 58], voices: 4, range: ['f3', 'e5'] })
    a.line(bell, 'a5/1 f5 e5/2 | _/4 | d6/1 a5 f5/2 | _/4 | bb5/1 a5 f5/2 | _/4 | e6/1 d6 a5/2 | c#6/4', { vel: 74 })
    a.bass(low, '1---', { vel: 68, low: 'd2' })
    a.drums(drums, heart, { vel: 64 })
  })
  return s
}

export function pillars(): Score {
  const s = new Score('pillars', { bpm: 86, level: 4.5 })
  const brass = s.part('low brass', 58, { mix: 2, pan: -0.1, room: 0.4 })
  const horn = s.part('horn', 60, { mix: 1, pan: 0.2, room: 0.45 })
  const bell = s.part('bells', 14, { mix: -3, pan: 0.4, room: 0.6 })
  const strings = s.part('strings', 48, { mix: -2, room: 0.4 })
  const low = s.part('low strings', 43, { mix: 0, room: 0.3 })
  const drums = s.part('drums', 0, { mix: 1, room: 0.35 })
  const crane = { deep: 'X.......x.......', low: '......x.......x.', ride: '..o...o...o...o.' }
  // Four bars that have to suit two harmonies: in the second bar a3 and e3 sound over Em in 'pit'
  // and over Am/E in 'crane', where both belong to the chord. The fourth bar reaches f#3 halfway
  // through, just as C gives way to B7.
  const giant = 'e3/1.5 e3/.5 g3/1 bb3 | a3/2 e3 | e3/1.5 e3/.5 g3/1 d4 | c4/1 b3 f#3/2'

  s.section('pit', 'Em | Em | Em | C B7', (a) => {
    a.line(brass, giant, { vel: 84 })
    a.drums(drums, crane, { vel: 80 })
  })
  s.loopStart()
  s.section('crane', 'Em | Am/E | Em | C B7 | Em | Am/E | G | C B7', (a) => {
    a.line(brass, `${giant} | ${giant}`, { vel: 84 })
    a.line(strings, 'g4/4 | c5/2 a4 | g4/2 b4 | e5/2 d#5 | g5/4 | e5/2 c5 | d5/2 g5 | e5/2 d#5', { vel: 78 })
    a.bass(low, '1.1.1.1.', { vel: 76, low: 'e2', hold: 0.6 })
    a.drums(drums, crane, { vel: 84 })
  })
  s.section('camp', 'G | D/F# | Em | Bm | C | G/B | Am7 | B7', (a) => {
    a.line(
      horn,
      'b4/1.5 d5/.5 g4/2 | a4/1 f#4 d4/2 | g4/1.5 b4/.5 e5/1 d5 | b4/4 | c5/1.5 b4/.5 g4/1 e4 | d5/2 b4 | c5/1 e5 a4 g4 | f#4/2 d#4',
      { vel: 86 },
    )
    a.pad(strings, { vel: 66, voices: 4, range: ['g3', 'e5'] })
    a.bass(low, '1---1-1-', { vel: 76, low: 'e2' })
    a.line(bell, 'd6/4 | _ | b5 | _ | e6 | _ | c6 | b5', { vel: 72 })
    a.drums(drums, { deep: 'x.......x.......', shaker: 'x.o.x.o.x.o.x.o.' }, { vel: 78 })
  })
  s.section('it breathes', 'Em | Em/D | C | C | F | F | B7 | B7', (a) => {
    a.pad(strings, { vel: [64, 88], voices: 4, range: ['g3', 'f5'] })
    // No a.bass is written in this section, so the low brass supplies the foundation: e3, d3 and
    // c3 follow Em, Em/D and C, then f3 and b3 begin the F and B7 pairs. Leaving this line out
    // would take away the bottom of the harmony as well as the melody.
    a.line(brass, 'e3/4 | d3 | c3 | e3/2 g3 | f3/4 | a3/2 c4 | b3/4 | f#3/2 a3', { vel: [76, 92] })
    a.line(bell, 'b5/1 g5 e5/2 | _/4 | g5/1 e5 c5/2 | _/4 | a5/1 f5 c5/2 | _/4 | b5/1 f#5 d#5/2 | _/4', { vel: 74 })
    a.drums(drums, { deep: 'X.......X.......', snare: '........o.o.oooo' }, { vel: 80 })
  })
  return s
}
