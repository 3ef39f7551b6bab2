/** The rows of a table; the first one is its head. */
export type Rows = (string | number)[][]

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }
const escaped = (text: string | number) => String(text).replace(/[&<>"]/g, (each) => escapes[each]!)

/** A workbook with one sheet, as the XML that spreadsheet programs open. */
export function workbook(rows: Rows) {
  const cell = (value: string | number) =>
    `<Cell><Data ss:Type="${typeof value === 'number' ? 'Number' : 'String'}">${escaped(value)}</Data></Cell>`
  const table = rows.map((row) => `<Row>${row.map(cell).join('')}</Row>`).join('')
  const text = `<?xml version="1.0"?><?mso-application progid="Excel.Sheet"?>
<Workbook xmlns="urn:schemas-microsoft-com:office:spreadsheet" xmlns:ss="urn:schemas-microsoft-com:office:spreadsheet">
<Worksheet ss:Name="Kelvaro"><Table>${table}</Table></Worksheet></Workbook>`
  return new File([text], 'Kelvaro.xls', { type: 'application/vnd.ms-excel' })
}

const perPage = 44

/** The title and the table on as many pages as it takes. */
export function pdf(title: string, [head = [], ...rows]: Rows) {
  const width = 515 / head.length
  const at = (x: number, y: number, size: number, text: string | number) =>
    `BT /F1 ${size} Tf ${x} ${y} Td (${String(text).replace(/[\\()]/g, '\\$&')}) Tj ET`
  const line = (row: Rows[number], y: number) => row.map((value, i) => at(40 + i * width, y, 9, value))
  const sheets = Array.from({ length: Math.ceil(rows.length / perPage) || 1 }, (_, page) =>
    [
      '0.13 0.18 0.25 rg',
      at(40, 790, 16, title),
      ...line(head, 762),
      ...rows.slice(page * perPage, (page + 1) * perPage).flatMap((row, i) => line(row, 744 - i * 16)),
    ].join('\n'),
  )
  const pages = sheets.map((_, i) => `${4 + 2 * i} 0 R`).join(' ')
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pages}] /Count ${sheets.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...sheets.flatMap((sheet, i) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${5 + 2 * i} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
      `<< /Length ${Buffer.byteLength(sheet, 'latin1')} >>\nstream\n${sheet}\nendstream`,
    ]),
  ]
  let text = '%PDF-1.4\n'
  const offsets = objects.map((object, i) => {
    const offset = text.length
    text += `${i + 1} 0 obj\n${object}\nendobj\n`
    return offset
  })
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('')
  const end = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${text.length}\n%%EOF\n`
  return new File([Buffer.from(text + end, 'latin1')], 'Kelvaro.pdf', { type: 'application/pdf' })
}
