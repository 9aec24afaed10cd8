// What money buys, and what testers are given.
import './shops.ts'
import './debug-grants.ts'
import './shops.en.ts'
