// The story's films, in the order of the story.
import './station.ts'
