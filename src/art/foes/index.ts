// Foes: their pictures in battle, on the field and in icons.
import './foes.ts'
