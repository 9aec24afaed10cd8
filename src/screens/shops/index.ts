// Shops, and what is heard at their counters.
import './power.ts'
import './calyx-drops.ts'
import './shop.ts'
import './rumors.ts'
import './shops.en.ts'
