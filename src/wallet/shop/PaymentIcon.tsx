/*
 * Turns a payment provider into its icon. Some providers have a ready icon component, while two
 * are drawn here, one as a word in a coloured box and one as inline vector paths.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { IcAppleFill24 } from '@/design/icons/apple';
import { IcCardOutline24 } from '@/design/icons/card';
import { IcGoogle24 } from '@/design/icons/google';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';
import { ProductProvider } from '@/wallet/products/productRecords';

export function PaymentIcon({ provider }: { provider: ProductProvider }) {
  // There is no default branch, so a new provider needs its own case: without one the function
  // ends with no icon to return.
  switch (provider) {
    case ProductProvider.GOOGLE:
      return <IcGoogle24 size={18} />;
    case ProductProvider.CREDIT_CARD:
      return <IcCardOutline24 size={20} />;
    case ProductProvider.STRIPE:
      return (
        <View style={styles.stripe}>
          <Typography variant="smallCaption" style={styles.stripeText}>
            stripe
          </Typography>
        </View>
      );
    case ProductProvider.PAYPAL:
      // The order of the paths matters, since later ones are painted on top. The light shape
      // starts 1.6 units further right and 4 lower than the dark one, which then covers part of
      // it.
      return (
        <Svg viewBox="0 0 18 18" width={18} height={18}>
          <Path
            fill="#009CDE"
            d="M6.4 5h5.4c2.7 0 4 1.6 3.5 4-.5 2.6-2.4 3.9-5 3.9H8.9L8.1 17H4.5z"
          />
          <Path
            fill="#003087"
            d="M4.8 1h5.4c2.7 0 4 1.6 3.5 4-.5 2.6-2.4 3.9-5 3.9H7.3L6.3 14H2.5z"
          />
        </Svg>
      );
    case ProductProvider.APPLE:
      return <IcAppleFill24 size={18} />;
  }
}

const styles = StyleSheet.create({
  stripe: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 20,
    borderRadius: 4,
    backgroundColor: '#635BFF',
  },
  stripeText: { ...font('PlusJakartaSans-Bold'), fontSize: 10 },
});
