// The Glaiklor Path on the battle screen.
import './events.ts'
import './hud.ts'
import './overlays.ts'
import './plolok.ts'
import './glaiklor.en.ts'
