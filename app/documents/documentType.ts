/** Which icon stands for a document of this format. */
export const convertFileFormatToDocumentType = (
  fileFormat: string,
): 'pdf' | 'docx' | 'xlsx' | 'other' => {
  switch (fileFormat) {
    case 'PDF':
      return 'pdf';
    case 'DOCX':
    case 'DOC':
      return 'docx';
    case 'XLSX':
    case 'XLS':
      return 'xlsx';
    default:
      return 'other';
  }
};
