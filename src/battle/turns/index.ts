// The course of a battle: its opening, whose turn it is, what the party is told to do, and its end.
import './opening.ts'
import './techniques.ts'
import './turns.ts'
import './commands.ts'
import './auto.ts'
import './turns.en.ts'
