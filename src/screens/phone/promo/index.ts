// The dialog for promo codes.
import './dialog.en.ts'
