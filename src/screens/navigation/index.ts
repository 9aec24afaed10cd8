// Star map, charts, minimap, atlas and guide.
import './guide/coupon.ts'
