// One cone: its effect as text, its page, and the choice of its wearer.
import './cones.en.ts'
