// The arena's pictures.
import './manipulator.ts'
import './icons.ts'
import './world.ts'
