import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

type Props = { imageSrc: ImageSourcePropType; imageStyle?: StyleProp<ImageStyle> };

/** A picture that comes with the app. */
export const StaticImage = ({ imageSrc, imageStyle }: Props) => (
  <Image source={imageSrc} style={imageStyle} />
);
