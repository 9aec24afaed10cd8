// The pages of the banners.
import './pages.en.ts'
import './standard.ts'
import './event.ts'
import './signal.ts'
import './convene-stages.ts'
import './convene.ts'
import './guild.ts'
