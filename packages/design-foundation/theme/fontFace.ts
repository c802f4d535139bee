/** The host app's font files, by family, weight and style. */
const FACES: Record<string, string> = {
  Gilroy_200_normal: 'Gilroy-Medium-Rupee',
  Gilroy_400_normal: 'Gilroy-SemiBold-Rupee',
  Gilroy_600_normal: 'Gilroy-SemiBold-Rupee',
  Gilroy_800_normal: 'Gilroy-ExtraBold-Rupee',
  Gilroy_Bold_700_normal: 'Gilroy-Bold-Rupee',
  ProximaNovaCond_400_normal: 'ProximaNovaCond-Medium',
  ProximaNovaCond_600_normal: 'ProximaNova-SemiBold',
  ProximaNovaCond_800_normal: 'ProximaNovaCond-Black',
  ProximaNovaCond_Black_800_normal: 'ProximaNovaCond-Black',
  ProximaNovaCond_Extrabold_700_normal: 'ProximaNovaCond-Bold',
};

/** None for a face the host doesn't ship: the system font is drawn. */
export const fontFace = (family: string, weight?: number): string | undefined =>
  FACES[`${family}_${weight}_normal`];
