// Sound and music.
import './effects.ts'
import './drums.ts'
import './sequencer.ts'
import './songs.ts'
