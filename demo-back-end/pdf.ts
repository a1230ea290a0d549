/** One A4 page with these lines of text. */
export function pdfOf(lines: string[]): Uint8Array<ArrayBuffer> {
  // Hex strings spare the escaping of brackets and backslashes. Each line is followed by a step of
  // 28 points down from 780, so about 27 lines fit; nothing wraps.
  const text = `BT /F1 12 Tf 28 TL 60 780 Td ${lines.map((line) => `<${hex(line)}> Tj T*`).join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 4 0 R >> >> /Contents 5 0 R >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
  ];

  let body = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  objects.forEach((object, index) => {
    // The offset must be noted before the object is appended: the first is 0000000009, the length
    // of the header. Characters count as bytes here because the body is pure ASCII.
    table += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return new TextEncoder().encode(body + table + trailer);
}

/**
 * One byte per character, as the font's encoding expects: ü becomes fc.
 */
const hex = (line: string) => Buffer.from(line, 'latin1').toString('hex');
