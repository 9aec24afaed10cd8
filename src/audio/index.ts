// Sound and music.
import './effects.ts'
import './songs.ts'
