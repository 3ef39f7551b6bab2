/** The contacts of a business outside Kelvaro, in the order in which they are offered. */
export const contacts = {
  website: { label: 'Website', icon: 'globe-outline', ask: 'enter_your_website_url' },
  instagram: { label: 'Instagram', icon: 'logo-instagram', ask: 'enter_your_instagram_username' },
  facebook: { label: 'Facebook', icon: 'logo-facebook', ask: 'enter_your_facebook_username' },
} as const

export type Contact = keyof typeof contacts
