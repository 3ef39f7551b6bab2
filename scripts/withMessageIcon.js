const { copyFileSync, mkdirSync } = require('node:fs')
const { join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

/** Android's icon beside push messages. OneSignal looks for it by this name, and shows a bell without it. */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest
      const folder = join(platformProjectRoot, 'app/src/main/res/drawable')
      mkdirSync(folder, { recursive: true })
      copyFileSync(
        join(projectRoot, 'src/asset/brand/message-icon.xml'),
        join(folder, 'ic_stat_onesignal_default.xml'),
      )
      return project
    },
  ])
