// Whoever has a name in a fight has a theme.
import { Score } from '../compose.ts'
import { TOMORROW, TOMORROW_CHORDS } from '../themes.ts'

/** A guardian robot that reports in capitals. */
export function tresodrun(): Score {
  const s = new Score('tresodrun', { bpm: 128, level: 2.5 })
  const machine = s.part('machine', 38, { mix: 3, room: 0.05 })
  const brass = s.part('brass', 62, { mix: 2, pan: -0.1, room: 0.3 })
  const bell = s.part('bells', 14, { mix: -2, pan: 0.4, room: 0.5 })
  const choir = s.part('choir', 52, { mix: 0, room: 0.5 })
  const lead = s.part('lead', 80, { mix: 2, pan: 0.15, room: 0.3 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.2 })
  // Sixteen characters fill a four-beat bar, four to the beat. The kick sits on 0, 4, 8 and 12,
  // the clap on 4 and 12 (beats two and four), and the ride on 2, 6, 10 and 14, halfway between
  // kicks. All four sections draw on this object, so a change here is heard throughout the piece.
  const press = { kick: 'X...X...X...X...', clap: '....X.......X...', ride: '..x...x...x...x.', low: '..............x.' }
  // A number after the slash is a length in beats, and a note without one keeps the last length
  // given. The first bar is therefore 1 + .5 + .5 + 1 + 1 = 4. Keep that sum at four in each bar,
  // or the tune slides off the chords it was written against. In bar four, b4, ab4 and f4 are all
  // tones of the G7b9 below them.
  const report = "f4'/1 f4/.5 f4 ab4/1 f4 | bb4/1 ab4 f4/2 | f4'/1 f4/.5 f4 ab4/1 c5 | b4/1 ab4 f4/2"

  s.section('start-up', 'Fm | Fm | Fm | Fm', (a) => {
    a.bass(machine, '1.1.8.1.1.1.7.8.', { vel: [76, 92] })
    // The carried length also crosses bar lines: the lone rest in bar two inherits /4 from c6 and
    // so fills the whole bar.
    a.line(bell, 'c6/4 | _ | c6/2 ab5 | f5/4', { vel: 74 })
    // Only kick and ride are picked out of the pattern here, which holds the clap and low drum
    // back until the report begins.
    a.drums(drums, { kick: press.kick, ride: press.ride }, { vel: 84 })
  })
  // Order matters here: the start-up is laid down before the loop point, so repeats come back to
  // the report. The same start-up is recalled at the very end, where it becomes the bridge from
  // the last section into the loop.
  s.loopStart()
  s.section('report', 'Fm | Bbm | Fm | G7b9 | Fm | Bbm | Fm | C7', (a) => {
    // The shared phrase covers four bars and the text after it four more, matching the eight
    // chords of the section. The second half ends on e4 and g4, both in C7, instead of repeating
    // the G7b9 ending.
    a.line(brass, `${report} | f4'/1 f4/.5 f4 ab4/1 f4 | bb4/1 db5 f5/2 | eb5/1 c5 ab4 f4 | e4/2 g4`, { vel: 92 })
    a.bass(machine, '1.1.8.1.1.1.5.8.', { vel: 88 })
    a.drums(drums, press, { vel: 86 })
  })
  s.section('until tomorrow', 'Db | Eb | Ab | Fm | Db | Eb | Bbm | C7', (a) => {
    // Each note belongs to the chord of its bar, for example f4 and ab4 over Db, then bb4 and g4
    // over Eb. Changing a chord in the section line means checking the same bar here.
    a.line(choir, 'f4/2 ab4 | bb4/2 g4 | ab4/1 c5 eb5/2 | c5/4 | db5/2 ab4 | eb5/2 bb4 | db5/1 f5 bb4/2 | c5/2 e5', { vel: 90 })
    // Four steps of half a beat make two beats, so the figure goes round twice in each bar.
    a.arp(bell, '0 2 1 2', 0.5, { vel: 68, range: ['f4', 'f6'] })
    a.bass(machine, '1.1.1.1.1.1.5.8.', { vel: 86 })
    // The spread keeps the four basic lanes and adds a crash. Its string is 32 characters long
    // with one hit at the front, twice the length of the other lanes, so the crash falls on every
    // second bar.
    a.drums(drums, { ...press, crash: 'x...............................' }, { vel: 86 })
  })
  s.section('measures taken', 'Fm | Gb | Fm | Gb | Fm | Ab | Bbm | C7', (a) => {
    a.line(
      lead,
      'c6/.5 ab5 f5 c5 f5/2 | db6/.5 bb5 gb5 db5 gb5/2 | c6/.5 ab5 f5 ab5 c6/2 | bb5/.5 gb5 db5 bb4 db5/2 | f5/.5 ab5 c6 f6 c6/2 | eb6/.5 c6 ab5 eb5 ab5/2 | db6/.5 bb5 f5 db5 bb4/1 db5 | e5/1 g5 bb5 c6',
      { vel: 90 },
    )
    // For four bars the brass only states the root, f4 or gb4, following the chords as they rock
    // between Fm and Gb. It starts to move when the harmony does, in the second half.
    a.line(brass, "f4'/2 f4 | gb4'/2 gb4 | f4'/2 f4 | gb4'/2 gb4 | ab4'/2 ab4 | c5/2 ab4 | bb4/2 f4 | g4/2 bb4", { vel: 84 })
    a.bass(machine, '11.1.11.11.1.118', { vel: 90 })
    a.drums(drums, { ...press, snare: '..........x..xxx' }, { vel: 90 })
  })
  s.again('report', 2)
  // Recalls go by section name, so these strings have to stay spelled exactly as in the section
  // calls above.
  s.again('until tomorrow', 2)
  s.again('start-up')
  return s
}

/** Big, horned, and through the platform. */
export function doomsday(): Score {
  const s = new Score('doomsday', { bpm: 152, level: -0.5 })
  const guitar = s.part('guitar', 30, { mix: -2, pan: -0.3, room: 0.1 })
  const brass = s.part('brass', 61, { mix: 3, pan: 0.1, room: 0.3 })
  const choir = s.part('choir', 52, { mix: 1, room: 0.5 })
  const strings = s.part('strings', 48, { mix: 0, pan: 0.2, room: 0.3 })
  const bass = s.part('bass', 34, { mix: 0, room: 0.04 })
  const drums = s.part('drums', 0, { mix: 3, room: 0.15 })
  // This pattern fills all sixteen kick steps and is kept for the falling section. The sparser one
  // below serves both the shadow and the rings, so those two change together.
  const double = { kick: 'XxXxXxXxXxXxXxXx', snare: '....X.......X...', ride: 'x...x...x...x...' }
  const heavy = { kick: 'X..x..X.x.X.....', snare: '........X.......', ride: 'x...x...x...x...' }
  // Four bars that close on d5 over the Dm half of the fourth bar. The section below plays them
  // twice and rewrites that last bar the second time, so the final bar has to remain recognisable
  // as text.
  const roar = 'd5/1 c#5/.5 d5/1 f5/1 d5/.5 | c5/1 bb4 a4/1 bb4/.5 c5 | d5/1 c#5/.5 d5/1 a5/1 g5/.5 | f5/1 e5 d5/2'

  s.section('shadow', 'Dm | Dm | Eb | Dm', (a) => {
    a.line(
      guitar,
      "d3'/.5 d3 d3 eb3/1 d3/.5 f3/1 | d3'/.5 d3 d3 ab3/1 g3/.5 f3/1 | eb3'/.5 eb3 eb3 f3/1 eb3/.5 g3/1 | d3'/.5 d3 d3 ab3/1 g3/.5 eb3/1",
      { vel: 88 },
    )
    a.bass(bass, '1.11.11.', { vel: 88 })
    a.drums(drums, heavy, { vel: 90 })
  })
  s.loopStart()
  // Two chords between bar lines share one bar. "Bb C" gives two beats to each, which is why the
  // melody bars still number eight although there are more chord names than that.
  s.section('roar', 'Dm | Bb C | Dm | Gm Dm | Dm | Bb C | Dm | Bb A', (a) => {
    // The second pass must end over "Bb A" instead of "Gm Dm", so its last bar becomes f5, d5,
    // c#5, with c#5 as the third of A. The replacement works on literal text: if the last bar of
    // the phrase is edited and no longer matches, the string comes back unchanged without an
    // error, and d5 sounds against the A chord.
    a.line(brass, `${roar} | ${roar.replace('f5/1 e5 d5/2', 'f5/1 d5 c#5/2')}`, { vel: 94 })
    a.comp(guitar, 'X.xxX.xxX.xxX.xx', { vel: 80, voices: 2, range: ['d2', 'c4'], hold: 0.6 })
    a.bass(bass, '1.111.111.111.11', { vel: 88 })
    a.drums(drums, { kick: 'X.x.X.x.X.x.X.x.', snare: '....X.......X...', hat: 'x.x.x.x.x.x.x.x.' }, { vel: 90 })
    // The bars option applies to a whole call, so the crash needs its own call to the same drum
    // part. The range counts from zero and leaves out its end: [0, 1] is the first bar alone, just
    // as [7, 8] further down is the last bar of eight.
    a.drums(drums, { crash: 'x...............' }, { vel: 86, bars: [0, 1] })
  })
  s.section('falling', 'Gm | Eb | Bb | F | Gm | Eb | C | A', (a) => {
    // The last bar, c#5 and e5 over A, leaves the phrase hanging on the dominant, and the Dm that
    // opens the rings resolves it.
    a.line(choir, 'd5/2 bb4 | g4/2 eb5 | d5/2 f5 | c5/4 | bb4/2 d5 | eb5/2 g5 | e5/4 | c#5/2 e5', { vel: 94 })
    a.arp(strings, '0 1 2 3 2 1 2 1', 0.5, { vel: 84, range: ['g4', 'eb6'], hold: 0.8 })
    a.comp(guitar, 'X-------X---X---', { vel: 82, voices: 2, range: ['d2', 'c4'] })
    a.bass(bass, '1.1.1.1.', { vel: 90 })
    a.drums(drums, double, { vel: 84 })
    a.drums(drums, { crash: 'x...............' }, { vel: 88, bars: [0, 1] })
  })
  s.section('rings', 'Dm | Eb | Dm | Ab | Dm | Eb | Gm | A', (a) => {
    a.line(
      guitar,
      "d3'/.5 d3 d3 eb3/1 d3/.5 f3/1 | eb3'/.5 eb3 eb3 f3/1 eb3/.5 bb3/1 | d3'/.5 d3 d3 ab3/1 g3/.5 f3/1 | ab3'/1 g3 eb3/2 | d3'/.5 d3 d3 eb3/1 d3/.5 f3/1 | eb3'/.5 eb3 eb3 f3/1 eb3/.5 bb3/1 | g3/1 bb3 d4 bb3 | a3/1 c#4 e4/2",
      { vel: 90 },
    )
    // In bars one, two, three, five and six the brass rests for two beats while the guitar riff
    // speaks, then answers in the other two. Shortening a rest would put the answer on top of the
    // riff and push the bar under four beats.
    a.line(
      brass,
      "_/2 a5'/1 f5 | _/2 bb5'/1 g5 | _/2 a5'/1 d5 | c5/1 eb5 ab5/2 | _/2 a5'/1 f5 | _/2 bb5'/1 g5 | d5/1 g5 bb5/2 | a5/4",
      { vel: 90 },
    )
    a.bass(bass, '1.11.11.', { vel: 90 })
    a.drums(drums, heavy, { vel: 92 })
    // This roll is added over the heavy pattern, which keeps playing in the same bar. The hits go
    // from every second step to every step in the second half, driving into whatever follows.
    a.drums(drums, { snare: 'x.x.x.x.XxXxXXXX' }, { vel: 88, bars: [7, 8] })
  })
  s.again('roar', 3)
  s.again('falling', 3)
  s.again('shadow')
  return s
}

/** A knight who asks everybody to button up first. */
export function trikeshal(): Score {
  const s = new Score('trikeshal', { bpm: 140, level: 1 })
  const horn = s.part('horns', 60, { mix: 3, pan: -0.15, room: 0.35 })
  const strings = s.part('strings', 48, { mix: 1, pan: 0.1, room: 0.3 })
  const brass = s.part('trumpets', 56, { mix: 2, pan: 0.2, room: 0.3 })
  const bell = s.part('ice', 14, { mix: -4, pan: 0.4, room: 0.6 })
  const bass = s.part('bass', 34, { mix: 0, room: 0.05 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.2 })
  const gallop = { kick: 'X..xx...X..xx...', snare: '....X..o....X.oo', hat: 'x.x.x.x.x.x.x.x.' }
  // The theme comes in two halves of four bars, this one and the next constant, and always appears
  // as the pair over the eight-bar chord string below. Lengthening one of the three without the
  // others breaks the fit in both the honour and parade sections.
  const honour = 'b4/1.5 f#5/.5 f#5/2 | e5/1 d5 c#5/1 a4 | d5/1.5 b4/.5 g5/2 | f#5/3 e5/1'
  const oath = 'b4/1.5 f#5/.5 b5/2 | a5/1 g5 f#5/1 d5 | e5/1 g5 f#5 e5 | d5/1 c#5 b4/2'
  const chords = 'Bm | A | G | F#m | Bm | D | Em F# | G Bm'

  s.section('shield', 'Bm | Bm | G | A', (a) => {
    a.arp(strings, '0 1 2 1 0 2 1 2', 0.5, { vel: [72, 88], range: ['b3', 'f#5'], hold: 0.8 })
    a.bass(bass, '1..11...', { vel: 84 })
    a.drums(drums, { kick: gallop.kick, snare: 'o..oo...o..oo.oo' }, { vel: 84 })
  })
  s.loopStart()
  s.section('honour', chords, (a) => {
    // The theme is written at trumpet height and taken down twelve semitones here, so b4 sounds as
    // b3. The parade plays the same text without the shift, which saves a second copy of the tune.
    a.line(horn, `${honour} | ${oath}`, { vel: 92, up: -12 })
    a.arp(strings, '0 1 2 1 0 2 1 2', 0.5, { vel: 76, range: ['b3', 'f#5'], hold: 0.8 })
    a.bass(bass, '1..11.5.', { vel: 86 })
    a.drums(drums, gallop, { vel: 86 })
  })
  s.section('family', 'G | D/F# | Em | Bm | G | D | A | F#7', (a) => {
    a.line(
      strings,
      'd5/2 b5/1 g5 | a5/3 f#5/1 | g5/2 e5/1 b4 | d5/4 | b5/2 d6/1 b5 | a5/2 f#5/1 a5 | c#6/2 e6/1 c#6 | a#5/2 f#5',
      { vel: 92 },
    )
    // The slow line rests on chord tones: b3 in G, d4 in D/F#, then g4 and e4 in Em. It ends on
    // a#4, the third of F#7, which pulls back towards the home chord Bm.
    a.line(horn, 'b3/4 | d4 | g4/2 e4 | f#4/4 | g4/2 b4 | a4/4 | e4/2 a4 | a#4/4', { vel: 84 })
    a.line(bell, 'd6/4 | _ | b5 | _ | d6 | _ | e6 | c#6', { vel: 76 })
    a.bass(bass, '1..11.1.', { vel: 86 })
    a.drums(drums, { ...gallop, crash: 'x...............................' }, { vel: 86 })
  })
  s.section('wall of ice', 'Bm | C | Bm | C | Em | F# | Em | F#7', (a) => {
    a.line(
      brass,
      "f#5'/.5 f#5 b4/1 d5 f#5 | e5'/.5 e5 g4/1 c5 e5 | f#5'/.5 f#5 b4/1 d5 b5 | g5/1 e5 c5/2 | g5'/.5 g5 e5/1 b4 e5 | f#5/1 a#4 c#5/2 | g5/1 b5 e5 g5 | f#5/2 a#5",
      { vel: 92 },
    )
    a.arp(bell, '0 1 2 1', 0.5, { vel: 70, range: ['b4', 'g6'] })
    a.bass(bass, '1.11.11.', { vel: 88 })
    a.drums(drums, { kick: 'X..x..x.X..x..x.', snare: '....X.......X...', low: '......x.......x.' }, { vel: 88 })
  })
  s.section('parade', chords, (a) => {
    a.line(brass, `${honour} | ${oath}`, { vel: 92 })
    // With the trumpets now carrying the theme, the horns get a counter-line that changes note
    // where the harmony does. In the split bars that is g4 for Em and a#4 for F#, then b4 for G
    // and f#4 for Bm.
    a.line(horn, 'd4/2 b3 | e4/4 | b3/2 d4 | c#4/2 a3 | d4/2 f#4 | a4/4 | g4/2 a#4 | b4/2 f#4', { vel: 86 })
    a.arp(strings, '0 1 2 3 2 1 2 1', 0.5, { vel: 80, range: ['b4', 'g6'], hold: 0.8 })
    a.bass(bass, '1..11.58', { vel: 88 })
    a.drums(drums, { ...gallop, crash: 'x...............................' }, { vel: 90 })
  })
  s.again('family', 3)
  // The reprise turns the order round, with the family before the honour. The family ends on the
  // dominant of the key in which the honour starts, and giving both recalls the same number
  // preserves that relation.
  s.again('honour', 3)
  s.again('shield')
  return s
}

/** A waltz for somebody whose strings are held from elsewhere. */
export function flyhusi(): Score {
  // Three beats to the bar govern everything below: melody bars add up to three, and drum patterns
  // are six characters long, two to a beat.
  const s = new Score('flyhusi', { bpm: 168, beats: 3, level: 3 })
  const violin = s.part('violin', 40, { mix: 3, pan: 0.15, room: 0.4 })
  const piano = s.part('piano', 0, { mix: 0, pan: -0.25, room: 0.3 })
  const strings = s.part('strings', 48, { mix: -1, room: 0.35 })
  const box = s.part('music box', 10, { mix: -1, pan: 0.4, room: 0.6 })
  const bass = s.part('bass', 33, { mix: 1, room: 0.06 })
  const drums = s.part('drums', 0, { mix: 1, room: 0.2 })
  const waltz = { kick: 'X.....', snare: '..o.x.', hat: 'x.x.x.' }
  const thread = 'b4/1 e5 g5 | f#5/2 e5/1 | d#5/1 f#5 a5 | g5/3 | e5/1 g5 b5 | a5/2 g5/1 | f#5/1 e5 d#5 | e5/3'
  // It opens with the same b4, e5, g5 as the first half and parts from it in the second bar.
  // Together the halves make sixteen bars, one for each chord in the string below.
  const cut = 'b4/1 e5 g5 | b5/2 a5/1 | g5/1 a5 c6 | b5/3 | c6/1 b5 a5 | g5/1 f#5 e5 | f#5/1 a5 d#5 | e5/3'
  const chords = 'Em | Em | B7 | Em | C | Am | B7 | Em | Em | G | C | G/B | Am | Em | B7 | Em'

  s.section('key', 'Em | Em | B7 | B7', (a) => {
    // These are the first three bars of the main tune an octave higher. The tune's fourth bar
    // would settle on g over Em, but here the harmony stays on B7 and the box falls silent, so the
    // answer only comes when the violin enters.
    a.line(box, 'b5/1 e6 g6 | f#6/2 e6/1 | d#6/1 f#6 a6 | _/3', { vel: 78 })
    a.comp(piano, '..x.x.', { vel: 74, range: ['b3', 'g5'], hold: 0.6 })
    a.bass(bass, '1..', { vel: 82 })
  })
  s.loopStart()
  s.section('thread', chords, (a) => {
    a.line(violin, `${thread} | ${cut}`, { vel: 92 })
    // At two characters to a beat, the piano chords land on beats two and three. The bass has the
    // first beat to itself, which gives the waltz its lilt.
    a.comp(piano, '..x.x.', { vel: 76, range: ['b3', 'g5'], hold: 0.6 })
    a.bass(bass, '1..', { vel: 86 })
    a.drums(drums, waltz, { vel: 84 })
  })
  s.section('moon', 'C | D | G | Em | Am | B7 | Em | Em | C | D | G | Em | F | F | B7 | B7', (a) => {
    a.line(
      strings,
      'e5/2 g5/1 | a5/2 f#5/1 | g5/1 b5 d6 | b5/3 | c6/2 a5/1 | f#5/1 a5 b5 | g5/3 | e5/3 | g5/2 c6/1 | a5/2 d6/1 | b5/1 d6 g5 | e5/3 | f5/1 a5 c6 | a5/3 | b5/1 f#5 a5 | d#5/3',
      { vel: 90 },
    )
    a.arp(piano, '0 1 2 3 2 1', 0.5, { vel: 74, range: ['b3', 'g5'] })
    a.bass(bass, '1.5', { vel: 86 })
    // The kick has to follow the spread, since the later key wins. Written before it, the plain
    // waltz kick would replace this one.
    a.drums(drums, { ...waltz, kick: 'X..x..' }, { vel: 86 })
  })
  s.section('broken step', 'Em | F | Em | F | Em | F | B7 | B7', (a) => {
    a.line(box, 'b5/1 g5 e5 | c6/1 a5 f5 | b5/1 g5 e5 | _/3 | e6/1 b5 g5 | f6/1 c6 a5 | d#6/1 b5 a5 | f#5/3', { vel: 84 })
    // The violin leaves the first two bars of each group of four to the music box and enters in
    // the third, so the two overlap instead of strictly taking turns.
    a.line(violin, '_/3 | _ | e5/.5 f#5 g5 a5 b5/1 | a5/1 f5 c5 | _/3 | _ | f#5/.5 g5 a5 b5 c6/1 | b5/3', { vel: 88 })
    a.comp(piano, 'x..x..', { vel: 80, range: ['b3', 'g5'], hold: 0.6 })
    a.bass(bass, '1..', { vel: 88 })
    a.drums(drums, { kick: 'X..x..', low: '....x.', ride: 'x.x.x.' }, { vel: 86 })
  })
  s.section('all strings', chords, (a) => {
    a.line(violin, `${thread} | ${cut}`, { vel: 92 })
    // A single /3 on the first note sets the length of all sixteen, one whole bar each. Each is a
    // tone of its chord, such as g4 in Em and a4 in B7.
    a.line(strings, 'g4/3 | b4 | a4 | b4 | g4 | c5 | b4 | b4 | e5 | d5 | e5 | d5 | e5 | b4 | a4 | g4', { vel: 84 })
    a.line(box, `${thread} | ${cut}`, { vel: 70, up: 12 })
    a.comp(piano, '..x.x.', { vel: 78, range: ['b3', 'g5'], hold: 0.6 })
    a.bass(bass, '1.5', { vel: 88 })
    a.drums(drums, { ...waltz, crash: 'x.......................' }, { vel: 90 })
  })
  // The negative number shows that the second argument is a signed shift and not a count of
  // repeats. The 2s and 3s in the other pieces read the same way.
  s.again('moon', -2)
  s.again('key')
  return s
}

/** The mast remembers growing. */
export function deer(): Score {
  const s = new Score('deer', { bpm: 124, level: 2.5 })
  const flute = s.part('flute', 77, { mix: 2, pan: 0.15, room: 0.5 })
  const marimba = s.part('marimba', 12, { mix: 0, pan: -0.3, room: 0.35 })
  const strings = s.part('strings', 48, { mix: 0, room: 0.4 })
  const horn = s.part('horn', 60, { mix: 1, pan: -0.1, room: 0.45 })
  const bass = s.part('bass', 32, { mix: 0, room: 0.08 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.35 })
  const hooves = { deep: 'X..x..x.X..x....', low: '..x..x....x..x..', mid: '.......x.......x', shaker: 'x.o.x.o.x.o.x.o.' }
  const call = 'a4/1 e5/1.5 d5/.5 e5/1 | g5/1 e5/.5 d5 c5/1 a4 | a4/1 e5/1.5 f#5/.5 g5/1 | a5/1 g5/.5 e5 d5/2'

  s.section('bark', 'Am7 | Am7 | D/A | Am7', (a) => {
    // The rests are steps too: eight entries of half a beat fill the four-beat bar. Dropping a
    // rest would leave 3.5 beats and make the figure drift against the bar line.
    a.arp(marimba, '0 2 1 _ 2 0 _ 1', 0.5, { vel: [70, 84], range: ['a4', 'g5'] })
    a.drums(drums, hooves, { vel: [72, 84] })
  })
  s.loopStart()
  s.section('call', 'Am | C | Am | G D | Am | C | F | G', (a) => {
    // The last four bars of this string are written out again in both the flute and string lines
    // of the stampede. An edit to the tune has to be made in all three places, or the doubled
    // parts will disagree.
    a.line(flute, `${call} | a4/1 e5/1.5 d5/.5 e5/1 | g5/1 c6/.5 b5 g5/1 e5 | a5/1 f5 c5 f5 | g5/1 d5 b4/2`, { vel: 88 })
    a.arp(marimba, '0 2 1 _ 2 0 _ 1', 0.5, { vel: 74, range: ['a4', 'g5'] })
    a.bass(bass, '1..1..5.', { vel: 82 })
    a.drums(drums, hooves, { vel: 86 })
  })
  s.section('antlers', 'Dm | Am | F | C | Dm | Am | Bb | E7', (a) => {
    a.line(
      horn,
      'd4/1 f4 a4/2 | e4/1 a4 c5/2 | a4/1.5 c5/.5 f4/2 | g4/4 | d5/1 c5 a4/2 | c5/1 a4 e4/2 | f4/1 bb4 d5/2 | b4/2 g#4',
      { vel: 90 },
    )
    a.arp(strings, '0 1 2 1 3 2 1 2', 0.5, { vel: 80, range: ['a4', 'f6'], hold: 0.8 })
    a.bass(bass, '1..1..1.', { vel: 84 })
    a.drums(drums, { ...hooves, snare: '....o.......o...' }, { vel: 88 })
  })
  s.section('rings of a year', 'Am7 | Am7 | Fmaj7 | Fmaj7 | Dm7 | Dm7 | E7sus4 | E7', (a) => {
    a.pad(strings, { vel: [66, 84], voices: 4, range: ['a3', 'f5'] })
    // Flute and marimba alternate bar by bar and meet only in the eighth. There the flute's a5
    // from E7sus4 drops to g#5, the third of E7, while the marimba runs down through the tones of
    // the same chord.
    a.line(flute, 'e5/1 g5 a5/2 | _/4 | c6/1 a5 e5/2 | _/4 | f5/1 a5 d6/2 | _/4 | b5/2 a5 | g#5/4', { vel: 84 })
    a.line(
      marimba,
      '_/4 | e5/.5 g5 a5 c6 e6/2 | _/4 | c5/.5 e5 f5 a5 c6/2 | _/4 | d5/.5 f5 a5 c6 d6/2 | _/4 | b5/.5 g#5 e5 d5 b4/2',
      { vel: 82 },
    )
    a.drums(drums, { deep: 'X.......x..x....', shaker: hooves.shaker }, { vel: 80 })
  })
  s.section('stampede', 'Am | C | Am | G D | Am | C | F | G', (a) => {
    a.line(strings, `${call} | a4/1 e5/1.5 d5/.5 e5/1 | g5/1 c6/.5 b5 g5/1 e5 | a5/1 f5 c5 f5 | g5/1 d5 b4/2`, { vel: 90 })
    a.line(flute, `${call} | a4/1 e5/1.5 d5/.5 e5/1 | g5/1 c6/.5 b5 g5/1 e5 | a5/1 f5 c5 f5 | g5/1 d5 b4/2`, { vel: 80, up: 12 })
    a.line(horn, 'a3/4 | c4 | e4 | d4/2 f#4 | a4/4 | g4 | f4/2 a4 | b4/4', { vel: 86 })
    a.bass(bass, '1.11.15.', { vel: 86 })
    // The shared pattern has no kick lane of its own, so this adds one on every beat and leaves
    // the deep drum's uneven pattern running beneath it.
    a.drums(drums, { ...hooves, kick: 'X...X...X...X...' }, { vel: 90 })
  })
  s.again('antlers', 2)
  s.again('bark')
  return s
}

/** Fights on the ship: its theme at full sail. */
export function gleaming(): Score {
  const s = new Score('gleaming', { bpm: 146, level: 1 })
  const zither = s.part('zither', 26, { mix: 1, pan: -0.3, room: 0.25 })
  const fiddle = s.part('fiddle', 40, { mix: 3, pan: 0.15, room: 0.3 })
  const brass = s.part('brass', 61, { mix: 2, pan: 0.1, room: 0.25 })
  const strings = s.part('strings', 48, { mix: -1, room: 0.3 })
  const guitar = s.part('guitar', 29, { mix: -6, pan: 0.35, room: 0.1 })
  const bass = s.part('bass', 34, { mix: 0, room: 0.05 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.2 })
  const sails = { kick: 'X..x..x.X..x..x.', snare: '....X.......X..o', hat: 'x.x.x.x.x.x.x.x.' }
  const deck = { kick: 'X.....x.X.x.....', snare: '....X.......X...', low: '..........x..x.x', shaker: 'xoxoxoxoxoxoxoxo' }
  // This half ends open, on a4 over the A chord. The other half comes home, with c#5 over F#m
  // stepping down to b4 over Bm. Both sections that use the chord string play the halves in this
  // order.
  const voyage = 'b4/1 d5/.5 e5 f#5/1 a5 | b5/.5 a5 f#5 e5 d5/1 e5 | b4/1 d5/.5 e5 f#5/1 d5 | e5/.5 d5 b4/1 a4/2'
  const shore = 'b4/1 d5/.5 e5 f#5/1 b5 | d6/.5 b5 a5 f#5 a5/2 | g5/1 f#5/.5 e5 d5/1 e5 | f#5/1 c#5 b4/2'
  const chords = 'Bm | G Em | Bm | Em A | Bm | D | G Em | F#m Bm'

  s.section('rigging', 'Bm | Bm | G | A', (a) => {
    a.arp(zither, '0 2 1 2 3 2 1 2', 0.5, { vel: 86, range: ['b3', 'f#5'] })
    a.bass(bass, '1..1..5.', { vel: 84 })
    a.drums(drums, deck, { vel: [80, 90] })
  })
  s.loopStart()
  s.section('boarding', chords, (a) => {
    a.line(fiddle, `${voyage} | ${shore}`, { vel: 92 })
    a.arp(zither, '0 2 1 2', 0.5, { vel: 76, range: ['b3', 'f#5'] })
    a.bass(bass, '1..11.5.', { vel: 86 })
    a.drums(drums, deck, { vel: 88 })
  })
  s.section('open sky', 'G | A | F#m | Bm | G | A | D | F#7', (a) => {
    a.line(strings, 'b5/2 d6/1 b5 | c#6/3 a5/1 | a5/2 f#5/1 c#5 | d5/4 | b5/1 d6 g5/2 | e6/2 c#6 | a5/1 d6 f#6 d6 | c#6/2 a#5', {
      vel: 92,
    })
    a.line(brass, 'd5/4 | e5 | c#5/2 a4 | b4/2 f#5 | d5/4 | c#5/2 e5 | f#5/4 | a#4/2 c#5', { vel: 84 })
    a.comp(guitar, 'X---X---X--X--X-', { vel: 78, voices: 2, range: ['f#2', 'f#3'] })
    a.bass(bass, '1.11.11.', { vel: 88 })
    a.drums(drums, { ...sails, crash: 'x...............................' }, { vel: 88 })
  })
  s.section('duel on the mast', 'Bm | Bm | Em | Em | G | G | F#7 | F#7', (a) => {
    // The duel is a strict exchange: the zither plays bars one, three, five and seven, the fiddle
    // the even ones. Each chord lasts two bars, so question and answer share the same harmony. The
    // full-bar rests hold the two lines in step.
    a.line(
      zither,
      'b4/.5 d5 f#5 b5 a5 f#5 e5 d5 | _/4 | e5/.5 g5 b5 e6 d6 b5 a5 g5 | _/4 | d5/.5 g5 b5 d6 b5 a5 g5 d5 | _/4 | c#5/.5 f#5 a#5 c#6 a#5 f#5 e5 c#5 | _/4',
      { vel: 92 },
    )
    a.line(
      fiddle,
      '_/4 | f#5/.5 e5 d5 b4 d5/2 | _/4 | b5/.5 a5 g5 e5 b4/2 | _/4 | b5/.5 d6 b5 a5 g5/2 | _/4 | a#5/1 c#6 e6 f#6',
      { vel: 92 },
    )
    a.bass(bass, '1..1....', { vel: 88 })
    a.drums(drums, deck, { vel: 88 })
    a.drums(drums, { snare: 'x...x.x.xxxxXXXX' }, { vel: 84, bars: [7, 8] })
  })
  s.section('full sail', chords, (a) => {
    a.line(brass, `${voyage} | ${shore}`, { vel: 94 })
    // Both lines come from the same two constants, so they cannot drift apart. The fiddle sits an
    // octave above the brass and is set softer, 84 against 94, so that it colours the tune without
    // taking it over.
    a.line(fiddle, `${voyage} | ${shore}`, { vel: 84, up: 12 })
    a.line(strings, 'd5/4 | d5/2 b4 | f#5/4 | g5/2 e5 | d5/2 f#5 | a5/4 | b5/2 g5 | a5/2 f#5', { vel: 82 })
    a.comp(guitar, 'X--X--X-X--X--X-', { vel: 78, voices: 2, range: ['f#2', 'f#3'] })
    a.bass(bass, '1.11.158', { vel: 90 })
    a.drums(drums, { ...sails, crash: 'x...............................' }, { vel: 92 })
  })
  s.again('duel on the mast', 2)
  s.again('boarding', 2)
  s.again('open sky', 2)
  s.again('rigging')
  return s
}

/** One fight in three fires: the same six notes each time, faster and in more hands. */
const UNDYING = 'c5/1.5 g5/.5 ab5/1 g5 | f5/1 eb5 d5/2 | c5/1.5 g5/.5 c6/1 bb5 | ab5/1 f5 g5/2'
/**
 * The continuation goes through Eb and returns to c5 over Cm, while the first half stops on g5
 * over G. All three scores below join the halves in the same order, so a note changed here changes
 * in each of them.
 */
const UNDYING_ON = 'eb5/1.5 g5/.5 bb5/1 ab5 | g5/1 f5 eb5/2 | f5/1 ab5 g5 f5 | eb5/1 d5 c5/2'
const UNDYING_CHORDS = 'Cm | Fm G | Cm | Ab G'
/**
 * Four bars, like the tune half it supports. The counter-melodies in the second and third scores
 * are written out against these chords and do not adapt if one is altered.
 */
const UNDYING_CHORDS_ON = 'Eb | Ab Cm | Fm G | Cm'

/**
 * The slowest of the three, at 104 beats a minute. A lone clarinet has the theme over pulsing low
 * strings, and the roots section supplies contrast with a choir tune of its own.
 */
export function morvek1(): Score {
  const s = new Score('morvek1', { bpm: 104, level: 5 })
  const cello = s.part('low strings', 43, { mix: 2, room: 0.3 })
  const clarinet = s.part('clarinet', 71, { mix: 2, pan: 0.15, room: 0.45 })
  const choir = s.part('choir', 53, { mix: 0, room: 0.6 })
  const bell = s.part('bells', 14, { mix: -3, pan: 0.4, room: 0.6 })
  const bass = s.part('bass', 38, { mix: 0, room: 0.06 })
  const drums = s.part('drums', 0, { mix: 1, room: 0.35 })
  const ember = { deep: 'X.....x.x.......', low: '............x.x.', shaker: 'x.o.x.o.x.o.x.o.' }

  s.section('ash', 'Cm | Cm | Ab | G', (a) => {
    a.comp(cello, 'x..x..x.', { vel: 80, voices: 2, range: ['c2', 'g3'], hold: 0.7 })
    a.drums(drums, ember, { vel: [72, 84] })
  })
  s.loopStart()
  s.section('ember', `${UNDYING_CHORDS} | ${UNDYING_CHORDS_ON}`, (a) => {
    a.line(clarinet, `${UNDYING} | ${UNDYING_ON}`, { vel: 88 })
    a.comp(cello, 'x..x..x.', { vel: 80, voices: 2, range: ['c2', 'g3'], hold: 0.7 })
    a.bass(bass, '1..1..1.', { vel: 82 })
    a.drums(drums, ember, { vel: 82 })
  })
  s.section('roots', 'Ab | Bb | Gm | Cm | Ab | Bb | Db | G', (a) => {
    a.line(choir, 'c5/2 eb5 | d5/2 f5 | d5/2 bb4 | c5/4 | eb5/2 ab5 | f5/2 d5 | f5/2 db5 | d5/2 b4', { vel: 90 })
    // The bells fill the second half of every other bar, .5 + .5 + 1 after a two-beat rest, and
    // hold b5 through the last bar as the third of G.
    a.line(
      bell,
      '_/2 eb6/.5 c6 ab5/1 | _/4 | _/2 d6/.5 bb5 g5/1 | _/4 | _/2 eb6/.5 c6 ab5/1 | _/4 | _/2 f6/.5 db6 ab5/1 | b5/4',
      { vel: 74 },
    )
    a.bass(bass, '1..1..5.', { vel: 84 })
    a.drums(drums, { ...ember, snare: '....o.......x...' }, { vel: 84 })
  })
  s.again('ember', 3)
  s.again('roots', 3)
  s.again('ash')
  return s
}

/**
 * At 132 beats a minute the theme is heard in two settings: first on strings over guitar, then on
 * brass with choir and running strings. The beams section separates them.
 */
export function morvek2(): Score {
  const s = new Score('morvek2', { bpm: 132, level: 1.5 })
  const strings = s.part('strings', 48, { mix: 2, pan: 0.1, room: 0.3 })
  const brass = s.part('brass', 61, { mix: 2, pan: -0.1, room: 0.3 })
  const choir = s.part('choir', 52, { mix: 0, room: 0.5 })
  const guitar = s.part('guitar', 30, { mix: -6, pan: -0.35, room: 0.1 })
  const bass = s.part('bass', 38, { mix: 1, room: 0.05 })
  const drums = s.part('drums', 0, { mix: 2, room: 0.2 })
  const flame = { kick: 'X..x..x.X.x.....', snare: '....X.......X..o', hat: 'x.x.x.x.x.x.x.x.' }

  s.section('second fire', 'Cm | Db | Cm | G', (a) => {
    a.arp(strings, '0 1 2 1 3 2 1 2', 0.5, { vel: [74, 90], range: ['c4', 'ab5'], hold: 0.8 })
    a.bass(bass, '1.11.11.', { vel: 86 })
    a.drums(drums, flame, { vel: 84 })
  })
  s.loopStart()
  s.section('flame', `${UNDYING_CHORDS} | ${UNDYING_CHORDS_ON}`, (a) => {
    a.line(strings, `${UNDYING} | ${UNDYING_ON}`, { vel: 92 })
    a.comp(guitar, 'x.xx.x.xx.xx.x.x', { vel: 78, voices: 2, range: ['c2', 'c4'], hold: 0.6 })
    a.bass(bass, '1.11.15.', { vel: 88 })
    a.drums(drums, flame, { vel: 88 })
  })
  s.section('beams', 'Fm | Cm | Db | Ab | Fm | Cm | D7 | G7', (a) => {
    // The closing bars spell out their chords, d, f#, a, c for D7 and b, d, f for G7. That chain
    // of dominants leads straight into the Cm where the theme returns.
    a.line(
      brass,
      'f4/.5 ab4 c5/1 f5 c5 | eb5/1 c5 g4/2 | f4/.5 ab4 db5/1 f5 db5 | eb5/1 c5 ab4/2 | f5/.5 eb5 c5/1 ab4 c5 | g5/1 eb5 c5/2 | d5/1 f#5 a5 c5 | b4/1 d5 f5/2',
      { vel: 92 },
    )
    a.pad(choir, { vel: 78, voices: 4, range: ['c4', 'ab5'] })
    a.bass(bass, '1.1.1.5.', { vel: 88 })
    a.drums(drums, { ...flame, low: '......x.......x.', crash: 'x...............................' }, { vel: 90 })
  })
  s.section('flame again', `${UNDYING_CHORDS} | ${UNDYING_CHORDS_ON}`, (a) => {
    a.line(brass, `${UNDYING} | ${UNDYING_ON}`, { vel: 92 })
    a.line(choir, 'eb5/4 | c5/2 b4 | eb5/4 | c5/2 b4 | g4/3 ab4/1 | c5/2 g4 | ab4/2 b4 | g4/4', { vel: 88 })
    a.arp(strings, '0 1 2 1 3 2 1 2', 0.5, { vel: 82, range: ['c4', 'ab5'], hold: 0.8 })
    a.bass(bass, '1.11.158', { vel: 90 })
    a.drums(drums, flame, { vel: 90 })
  })
  s.again('beams', 2)
  // This recalls the first setting, with the theme on strings. The brass version has a section
  // name of its own, which is what keeps the two apart.
  s.again('flame', 2)
  s.again('second fire')
  return s
}

/**
 * The fastest at 156, with the theme on brass from the start. Choir, high strings and guitar
 * surround it at once, where the second score only reached such a texture on its return.
 */
export function morvek3(): Score {
  const s = new Score('morvek3', { bpm: 156, level: -2 })
  const brass = s.part('brass', 61, { mix: 3, pan: -0.1, room: 0.3 })
  const choir = s.part('choir', 52, { mix: 2, room: 0.5 })
  const strings = s.part('strings', 48, { mix: 1, pan: 0.15, room: 0.3 })
  const fiddle = s.part('fiddle', 40, { mix: 3, pan: 0.1, room: 0.35 })
  const guitar = s.part('guitar', 30, { mix: -5, pan: -0.35, room: 0.1 })
  const bass = s.part('bass', 34, { mix: 0, room: 0.04 })
  const drums = s.part('drums', 0, { mix: 3, room: 0.2 })
  const blaze = { kick: 'X.x.X.x.X.x.X.xx', snare: '....X.......X...', hat: 'x.x.x.x.x.x.x.x.' }

  s.section('third fire', 'Cm | Cm | Ab | G', (a) => {
    a.line(choir, "c5'/4 | g5 | ab5 | g5", { vel: 92 })
    a.comp(guitar, 'X.xxX.xxX.xxX.xx', { vel: 80, voices: 2, range: ['c2', 'c4'], hold: 0.6 })
    a.bass(bass, '1.11.11.', { vel: 88 })
    a.drums(drums, blaze, { vel: 88 })
  })
  s.loopStart()
  s.section('blaze', `${UNDYING_CHORDS} | ${UNDYING_CHORDS_ON}`, (a) => {
    a.line(brass, `${UNDYING} | ${UNDYING_ON}`, { vel: 94 })
    // Note for note the choir line of the second score's brass setting. It follows the split bars,
    // c5 for Fm and b4 for G, and has to be changed in both places if the shared chords change.
    a.line(choir, 'eb5/4 | c5/2 b4 | eb5/4 | c5/2 b4 | g4/3 ab4/1 | c5/2 g4 | ab4/2 b4 | g4/4', { vel: 90 })
    a.arp(strings, '0 1 2 1 3 2 1 2', 0.5, { vel: 84, range: ['c5', 'ab6'], hold: 0.8 })
    a.comp(guitar, 'X.xxX.xxX.xxX.xx', { vel: 78, voices: 2, range: ['c2', 'c4'], hold: 0.6 })
    a.bass(bass, '1.11.15.', { vel: 90 })
    a.drums(drums, { ...blaze, crash: 'x...............................' }, { vel: 90 })
  })
  // The ship's own theme answers.
  s.section('the shore is seen', 'Eb | Cm Bb | Ab | Fm Bb | Eb | Ab Eb | Fm Bb | Eb G', (a) => {
    // The answer stands in Eb, the relative major of the C minor around it. Its last note, d5 over
    // G, belongs to the dominant of Cm and so turns the music back to the dark key.
    a.line(
      fiddle,
      'eb5/1.5 f5/.5 g5/1 bb5 | c6/1 bb5/.5 g5 f5/2 | eb5/1.5 f5/.5 g5/1 eb5 | c5/1 eb5 f5/2 | eb5/1.5 f5/.5 g5/1 bb5 | eb6/1 c6/.5 bb5 g5/2 | ab5/1 g5 f5 d5 | eb5/2 d5',
      { vel: 94 },
    )
    a.line(brass, 'g4/4 | g4/2 f4 | c5/4 | ab4/2 d5 | bb4/4 | c5/2 bb4 | ab4/2 bb4 | g4/2 b4', { vel: 88 })
    a.pad(choir, { vel: 80, voices: 4, range: ['bb3', 'g5'] })
    a.bass(bass, '1.1.1.1.', { vel: 90 })
    a.drums(
      drums,
      {
        kick: 'X..x..x.X..x..x.',
        snare: '....X.......X...',
        ride: 'x...x...x...x...',
        crash: 'x...............................',
      },
      { vel: 90 },
    )
  })
  s.section('undying', 'Cm | Db | Cm | Db | Fm | Cm | D7 | G7', (a) => {
    a.line(
      guitar,
      "c3'/.5 c3 eb3 g3/1 gb3/.5 f3/1 | db3'/.5 db3 f3 ab3/1 f3/.5 db3/1 | c3'/.5 c3 eb3 g3/1 c4/.5 bb3/1 | ab3/1 f3 db3/2 | f3'/.5 f3 ab3 c4/1 ab3/.5 f3/1 | g3/1 eb3 c3/2 | d3/1 f#3 a3 c4 | b3/1 d4 f4/2",
      { vel: 90 },
    )
    // Another exchange by half bars: the brass rests two beats under the guitar riff in bars one,
    // two, three and five. From the sixth bar on both play through to the end.
    a.line(
      brass,
      "_/2 c6'/1 g5 | _/2 db6'/1 ab5 | _/2 c6'/1 eb5 | f5/1 ab5 db6/2 | _/2 c6/1 ab5 | g5/1 c6 eb5/2 | f#5/4 | g5/2 b5",
      { vel: 92 },
    )
    a.arp(strings, '0 1 2 3', 0.5, { vel: [80, 94], range: ['c5', 'ab6'], hold: 0.8 })
    a.bass(bass, '1.11.11.', { vel: 92 })
    a.drums(drums, blaze, { vel: 92 })
    a.drums(drums, { low: 'x...x...x.x.xxxx' }, { vel: 92, bars: [7, 8] })
  })
  s.again('blaze', 2)
  s.again('the shore is seen', 2)
  s.again('third fire')
  return s
}

/** The keeper of the calendar asks one last time. */
export function trirasom(): Score {
  const s = new Score('trirasom', { bpm: 126, level: 2 })
  const violin = s.part('violin', 40, { mix: 3, pan: 0.15, room: 0.45 })
  const choir = s.part('choir', 52, { mix: 1, room: 0.55 })
  const strings = s.part('strings', 48, { mix: 0, pan: -0.1, room: 0.4 })
  const horn = s.part('horns', 60, { mix: 1, pan: 0.25, room: 0.4 })
  const bell = s.part('ice', 14, { mix: -3, pan: 0.4, room: 0.6 })
  const low = s.part('low strings', 43, { mix: 1, room: 0.25 })
  const drums = s.part('drums', 0, { mix: 1, room: 0.3 })
  const storm = { kick: 'X..x..x.X..x....', snare: '....x.......x.oo', ride: 'x...x...x...x...' }
  // The first half is imported and the second written here. Melody and chords are joined at the
  // same point, so the imported tune and its chords must cover the same number of bars.
  const twice = `${TOMORROW_CHORDS} | Dm | Bb C | F Dm | A7`
  const asked = `${TOMORROW} | d5/1 c5/.5 bb4 a4/1 bb4/.5 c5 | d5/1 f5 g5/2 | a5/1 c6 f5 d5 | e5/2 c#5`

  s.section('eight in the evening', 'Dm | Dm | Bb | A', (a) => {
    a.line(bell, 'a5/1 f5 d5/2 | a5/1 f5 d5/2 | bb5/1 f5 d5/2 | a5/1 e5 c#5/2', { vel: 80 })
    // This score has no separate bass part. The low strings supply the bottom through chords kept
    // between d2 and a3, so raising that range would leave the music without a foundation.
    a.comp(low, 'x.x.x.x.', { vel: [70, 84], voices: 2, range: ['d2', 'a3'], hold: 0.6 })
  })
  s.loopStart()
  s.section('one more tomorrow', twice, (a) => {
    a.line(violin, asked, { vel: 90 })
    a.comp(low, 'x.x.x.x.', { vel: 80, voices: 2, range: ['d2', 'a3'], hold: 0.6 })
    a.pad(strings, { vel: 66, range: ['a3', 'f5'] })
    a.drums(drums, storm, { vel: 82 })
  })
  s.section('sisters', 'Bb | F/A | Gm | Dm/F | Eb | Bb/D | C | A7', (a) => {
    a.line(
      strings,
      'd5/1.5 f5/.5 bb5/2 | a5/1 f5 c5/2 | bb4/1 d5 g5/1.5 f5/.5 | f5/1 d5 a4/2 | g5/1.5 bb5/.5 eb6/2 | d6/1 bb5 f5/2 | e5/1 g5 c6/2 | a5/2 c#6',
      { vel: [84, 94] },
    )
    a.line(horn, 'f4/4 | f4/2 a4 | g4/4 | a4/2 f4 | g4/2 bb4 | f4/4 | g4/2 e4 | e4/2 g4', { vel: 84 })
    a.comp(low, 'x.xxx.xx', { vel: 82, voices: 2, range: ['d2', 'bb3'], hold: 0.6 })
    a.drums(drums, { ...storm, low: '......x.......x.' }, { vel: 86 })
  })
  s.section('frost on the clocks', 'Dm9 | Dm9 | Bbmaj7 | Bbmaj7 | Gm9 | Gm9 | A7sus4 | A7', (a) => {
    // In the last two bars d5 is the suspended fourth of A7sus4 and falls to c#5, the third of A7.
    // The low strings are silent throughout, which is why the section feels weightless.
    a.line(violin, 'a5/2 f5/1 e5 | d5/4 | f5/2 d5/1 c5 | a4/4 | bb4/2 d5/1 a5 | g5/4 | e5/2 d5 | c#5/4', { vel: 84 })
    a.arp(bell, '0 1 2 3 2 1 2 1', 0.5, { vel: 72, voices: 4, range: ['a4', 'a6'] })
    a.pad(choir, { vel: [62, 84], voices: 4, range: ['a3', 'f5'] })
    a.drums(drums, { deep: 'X...............' }, { vel: 80 })
    // The fill is confined to the eighth bar and breaks the stillness just before the full theme
    // returns. It is a separate call because the single deep stroke runs through the whole
    // section.
    a.drums(drums, { snare: 'o.o.o.o.xxxxXXXX', low: 'x.......x...x.x.' }, { vel: 82, bars: [7, 8] })
  })
  s.section('today', twice, (a) => {
    a.line(choir, asked, { vel: 94 })
    a.line(violin, asked, { vel: 84, up: 12 })
    // Eight bars written by hand, the first four lying over the imported chords. If that theme is
    // ever lengthened or reharmonised, this line needs the same attention, since nothing ties the
    // two together.
    a.line(horn, 'a4/4 | f4/2 g4 | f4/2 a4 | g4/4 | a4/4 | f4/2 g4 | a4/2 f4 | g4/4', { vel: 86 })
    a.comp(low, 'x.xxx.xx', { vel: 86, voices: 2, range: ['d2', 'bb3'], hold: 0.6 })
    a.arp(strings, '0 1 2 1 3 2 1 2', 0.5, { vel: 80, range: ['a4', 'f6'], hold: 0.8 })
    // The kick replaces the one in the shared pattern because it comes after the spread, while the
    // crash is a new lane. Snare and ride carry on unchanged.
    a.drums(drums, { ...storm, kick: 'X.x.X.x.X.x.X.x.', crash: 'x...............................' }, { vel: 90 })
  })
  s.again('sisters', 2)
  // The recalled opening ends on A, the dominant of D minor, so the jump back to the loop point
  // sounds like a resolution.
  s.again('eight in the evening')
  return s
}
