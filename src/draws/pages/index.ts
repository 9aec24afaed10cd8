// The pages of the banners.
import './pages.en.ts'
import './picker.ts'
import './standard.ts'
import './backdrops.ts'
import './event.ts'
