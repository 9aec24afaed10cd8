// What the player can set out to do. It watches all other rules, so it comes last.
import './goals.ts'
import './watch.ts'
import './goals.en.ts'
