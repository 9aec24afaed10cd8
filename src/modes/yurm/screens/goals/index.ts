// What the player sets out to do.
import './goals.en.ts'
