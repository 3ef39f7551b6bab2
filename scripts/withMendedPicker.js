const { readFileSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

const folder = 'node_modules/react-native-image-crop-picker/ios/src'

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

/** Xcode compiles the picker from its source, which is mended whenever the project for Xcode is written. */
module.exports = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      for (const [name, line, mended] of mends) {
        const file = join(project.modRequest.projectRoot, folder, name)
        const code = readFileSync(file, 'utf8')
        if (code.includes(mended)) continue
        if (!code.includes(line))
          throw new Error(`${name} of the picker is another one: see withMendedPicker.js`)
        writeFileSync(file, code.replace(line, mended))
      }
      return project
    },
  ])
