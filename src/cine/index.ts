// Films: their stage, their player and the places they play in.
import './english-tables.ts'
import './screen.ts'
