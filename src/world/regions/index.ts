// The puzzles and battle mechanics of the third world, and the guest town.
import './grethax/index.ts'
import '../stories/grethax/voyage/call.ts'
