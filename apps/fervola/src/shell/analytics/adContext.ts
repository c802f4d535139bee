type AdInfo = Partial<Record<'cid' | 'bp' | 'adgrpid' | 'cndid', string | null>>;
type AdValue = { keyName: string; value?: string | number | boolean | null };

/** The part of an advertised entry's context that follows its tracking id. */
export function appendValuesToAdContext(values: AdValue[]) {
  return values.map(({ keyName, value }) => `~~${keyName}=${value ?? ''}`).join('');
}

/** The common values of every click on an advertised restaurant. */
export function getCommonAdAnalyticsData<Info extends AdInfo>(
  adInfo?: Info | null,
  ad_tracking_id?: string | null,
  restaurant_id?: string | null,
) {
  return {
    ...adInfo,
    ad_tracking_id,
    campaignId: adInfo?.cid,
    bid_price: adInfo?.bp,
    ad_group: adInfo?.adgrpid,
    cndid: adInfo?.cndid,
    restaurant_id,
    timestamp: Date.now(),
  };
}
