// The story's films, in the order of the story.
import './siege.ts'
import './rescue.ts'
import './snow.ts'
import './summit.ts'
import './founders.ts'
import './stills.ts'
import './feast-stills.ts'
import './films.en.ts'
