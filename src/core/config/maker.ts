/** Who runs the application, as its links and legal pages name it. A release puts its own company here. */
export const maker = {
  name: 'Velmora Health, Inc.',
  street: '400 Lantern Street, Suite 210',
  town: 'Harborview, MA 02100, USA',
  mail: 'support@velmora.example.com',
  phone: '(555) 010-2000',
  site: 'https://www.velmora.example.com',
} as const;
