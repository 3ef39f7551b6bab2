import { downloadAndOpenFile } from '@/utilities/downloadAndOpenFile'
import { registerExperience } from './actions'

export const experienceSlice = registerExperience({
  downloadExperienceStatistic: {
    done({ data }, { payload }) {
      if (!data?.s3_url) return
      const ending = payload.fileType === 'pdf' ? 'pdf' : 'xls'
      const fileName = `Kelvaro-Experience_Statistics-${Date.now()}.${ending}`
      downloadAndOpenFile({ url: data.s3_url, fileName })
    },
  },
})
