import type { AreaKey } from '../../experience/catalogue.ts'
import { bali } from './bali.ts'
import { semarang, yogyakarta } from './centralJava.ts'
import { labuanBajo, lombok, rajaAmpat } from './east.ts'
import { malang, surabaya } from './eastJava.ts'
import { bandung, jakarta } from './jakarta.ts'
import type { PlaceSeed } from './types.ts'
import { elsewhere, makassar, medan } from './west.ts'

export const places: Record<AreaKey | 'elsewhere', PlaceSeed[]> = {
  bali,
  jakarta,
  yogyakarta,
  bandung,
  lombok,
  'labuan-bajo': labuanBajo,
  malang,
  medan,
  'raja-ampat': rajaAmpat,
  semarang,
  surabaya,
  makassar,
  elsewhere,
}
