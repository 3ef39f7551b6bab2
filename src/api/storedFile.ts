import { AppConfig } from './AppConfig'
import { endpoints } from './endpoints'

/** Where a file lies on our server, by its storage key. */
export const storedFile = (key: string) => `${AppConfig.API_HOST}/${endpoints.GetFileS3}?file_key=${key}`
