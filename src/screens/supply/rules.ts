// The supply shop, the pass, contracts, outfits and the pet.
import './shop/shelves.ts'
import './pass/allowance.ts'
import './contracts/book.ts'
import './pet/rules.ts'
import './shop/shop.en.ts'
import './pass/pass.en.ts'
import './contracts/contracts.en.ts'
