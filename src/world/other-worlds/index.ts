// The puzzles and battle mechanics of the third world, and the guest town.
import './baitre/index.ts'
import './grethax/index.ts'
import '../stories/grethax/voyage/call.ts'
