import { getDocumentAsync } from 'expo-document-picker';

export const FILES_TYPES = {
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  pdf: 'application/pdf',
  images: 'image/*',
  video: 'video/*',
} as const;

export type DocumentPickerOptions = {
  /** MIME types; "image/*" takes every picture. */
  type?: readonly string[];
};

export type PickedDocument = { uri?: string; size?: number; type?: string; name?: string };

/** Resolves with one document; undefined when the shopper cancels. */
export async function pickDocument({ type }: DocumentPickerOptions = {}): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: type && [...type], base64: false });
  const document = assets?.[0];
  return document
    ? { uri: document.uri, size: document.size, type: document.mimeType, name: document.name }
    : null;
}
