// What the title needs: it stands and answers while the browser still reads the rest of the game.
import './shell/content-packs.ts'
// From here on errors are remembered.
import './diagnostics/trace/start.ts'
import './audio/index.ts'
import './art/icons/index.ts'
import './shell/input.ts'
import './shell/widgets/index.ts'
import './shell/language.ts'
import './shell/saves/slots.ts'
// The toasts.
import './shell/dialogue/box.ts'
import './shell/title/menu.ts'
import './shell/saves/saves.en.ts'
import './shell/title/menu.en.ts'
