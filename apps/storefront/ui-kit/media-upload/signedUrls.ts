import { AppConfig } from '@storefront/shell/AppConfig';
import { dataOf } from '@storefront/shell/api/dataOf';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import type { AssetSource } from './MediaFile';

export type MediaUploadRequest = {
  contentType: string;
  fileName: string;
  /** In bytes. */
  contentLength: number;
  source: AssetSource;
};

export type MediaUploadUrl = {
  url: string;
  /** Must be sent with the file, unchanged. */
  headers: Record<string, string>;
  /** The id of the file once it is stored. */
  mediaId: string;
};

export type AssetDownloadUrl = { url: string };

const MEDIA = `${AppConfig.SELLER_SERVICE_HOST}/api/v1/media`;

export async function generateMediaUploadUrlApi(request: MediaUploadRequest) {
  const answer = await getApiClient().post<MediaUploadUrl>({
    endpoint: `${MEDIA}/generate-signed-url`,
    body: { ...request },
  });
  return dataOf(answer, 'Could not generate url for upload');
}

export async function downloadAssetApi(query: { mediaId: string; source: AssetSource }) {
  const answer = await getApiClient().get<AssetDownloadUrl>({
    endpoint: `${MEDIA}/signed-url`,
    queryParams: { ...query },
  });
  return dataOf(answer, 'Could not generate url for download');
}
