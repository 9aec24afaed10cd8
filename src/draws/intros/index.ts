// The entrances of drawn heroes. Each is a file in `heroes/` (a pack's hero keeps it in its own folder) with its English beside it:
//
//   Kit.SHOWS.lablun = { d: 4.2, line: '…', sfx: [[0.1, 'whoosh'], …], act: Kit.shots([1.4, 2.8], [arrival, closeUp, finale]) }
//
// The pass flies into the hero's world, the hero notices it in a close-up, and stands with it (`settle`, `stand`, `pose`, `held`).
// Draw the hero by `P.look`. Pictures are painted ahead by themselves, as long as busts keep their size and tints their strength.
// `npm run look -- entrance/ID` is the act as a strip in both layouts, `draw-hero/ID` the film's screen, `entrance-props` the props.
import './heroes/quainyk.ts'
import './heroes/quainyk.en.ts'
import './heroes/lablun.ts'
import './heroes/lablun.en.ts'
import './heroes/gabesku.ts'
import './heroes/gabesku.en.ts'
import './heroes/trikeshal.ts'
import './heroes/trikeshal.en.ts'
import './heroes/bigroth.ts'
import './heroes/bigroth.en.ts'
import './heroes/bigar.ts'
import './heroes/bigar.en.ts'
import './heroes/zhiragan.ts'
import './heroes/zhiragan.en.ts'
