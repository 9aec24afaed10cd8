// The third world on the screen: its field, its puzzles and its consoles.
import './pieces.ts'
import './field.ts'
import './abacus.ts'
import './mutare.ts'
import './console.ts'
import './grethax.en.ts'
