// The shell: what every screen stands on.
import '../art/backdrops.ts'
import './input.ts'
import './widgets/index.ts'
import './language.ts'
