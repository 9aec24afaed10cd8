// Every feature in its order. What a later feature wraps has to stand above it.
import './shell/content-packs.ts'
import './rules.ts'
import './audio/index.ts'
import './art/people/index.ts'
import './art/foes/index.ts'
import './art/icons/index.ts'
import './map/index.ts'
import './shell/index.ts'
import './battle/screen/index.ts'
import './cine/index.ts'
// After every mode with battles of its own.
import './battle/screen/details/index.ts'
