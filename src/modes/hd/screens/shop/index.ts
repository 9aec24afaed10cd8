import './shop.en.ts'
import './shop.ts'
