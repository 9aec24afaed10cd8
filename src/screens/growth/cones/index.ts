// Raising a cone: its level, its ascension and its superimposition.
import './open.ts'
import './cones.en.ts'
