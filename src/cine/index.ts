// Films: their stage, their player and the places they play in.
import './screen.ts'
