// What a new player is taught.
import './tips.ts'
import './tips.en.ts'
