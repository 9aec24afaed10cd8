// The screens of the auto-chess run.
import './art/glyphs.ts'
import './art/foes.ts'
import './rivals/on-screen.ts'
import './screens/index.ts'
import './kits/on-screen.ts'
import './kits/on-screen.en.ts'
