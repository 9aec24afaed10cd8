// Shops, and what is heard at their counters.
import './shop.ts'
import './rumors.ts'
import './shops.en.ts'
