// Runs after each installation of the packages: Xcode compiles the picker for photos and films from its source.
import { readFileSync, writeFileSync } from 'node:fs'

const folder = new URL('../node_modules/react-native-image-crop-picker/ios/src/', import.meta.url)

/** Lines of the picker that end or hang the app on iPhones, and what they have to be. */
const mends = [
  // iCloud may deliver no film at all, and one in slow motion has no file: it has to be drawn anew.
  [
    'ImageCropPicker.mm',
    'NSURL *sourceURL = [(AVURLAsset *)asset URL];',
    `if (!asset) { completion(nil); return; }
    NSURL *sourceURL = [asset isKindOfClass:[AVURLAsset class]] ? [(AVURLAsset *)asset URL] : nil;`,
  ],
  ['ImageCropPicker.mm', 'compressVideo:sourceURL', 'compressVideo:asset'],
  ['Compression.h', '(NSURL*)inputURL', '(AVAsset*)asset'],
  ['Compression.m', '(NSURL*)inputURL', '(AVAsset*)asset'],
  [
    'Compression.m',
    'AVURLAsset *asset = [AVURLAsset URLAssetWithURL:inputURL options:nil];',
    'if ([asset isKindOfClass:[AVComposition class]]) preset = AVAssetExportPresetHighestQuality;',
  ],
  // A photo that can't be loaded keeps the lock, for which the next one waits on the same thread.
  [
    'ImageCropPicker.mm',
    'NSLock *lock = [[NSLock alloc] init];',
    'NSRecursiveLock *lock = [[NSRecursiveLock alloc] init];',
  ],
]

for (const [name, line, mended] of mends) {
  const file = new URL(name, folder)
  const code = readFileSync(file, 'utf8')
  if (code.includes(mended)) continue
  if (!code.includes(line)) throw new Error(`${name} of the picker has changed: see scripts/mendPicker.mjs`)
  writeFileSync(file, code.replace(line, mended))
}
