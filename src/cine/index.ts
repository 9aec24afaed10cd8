// Films: their stage, their player, the places they play in, and the story's own.
import './english-tables.ts'
import './screen.ts'
import './films/index.ts'
import './pictures/pictures.en.ts'
