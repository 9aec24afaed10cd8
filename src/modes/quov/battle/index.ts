// The battles of the blessing run: what acts in them, and the resonance of the Path.
import './moments.ts'
import './battle.en.ts'
