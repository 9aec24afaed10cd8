// The heroes' own scenes in the blast's film. A hero's file fills `PAINTERS`, `LINES` and `QUOTES` (see `cuts.ts`), with its English
// beside it. The `card` beat is `advCard`; the closing pose comes by itself.
import './fogor.ts'
import './peretrain.ts'
import './kaiskyn.ts'
import './fogor.en.ts'
import './peretrain.en.ts'
import './kaiskyn.en.ts'
import './brokefas.ts'
import './brokefas.en.ts'
import './vaiho.ts'
import './vaiho.en.ts'
import './queblik.ts'
import './queblik.en.ts'
