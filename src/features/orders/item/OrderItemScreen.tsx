import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOwnPhoneNumber } from '@/api/users/useOwnPhoneNumber';
import { openRoute } from '@/base/routes/navigation';
import type { OrderStackParams } from '@/base/routes/params';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { useTrackPurchaseView } from '@/events/viewEvents';
import { useProviderContact } from '../contact/useProviderContact';
import { ReserveModal } from '../list/ReserveModal';
import { useOrderItem } from '../orderQueries';
import { PurchasePage } from '../PurchasePage';
import { AppointmentCard } from './AppointmentCard';
import { BoughtPackage } from './BoughtPackage';
import type { ItemActions } from './itemActions';
import { itemBills } from './itemBills';
import { JourneyCard } from './JourneyCard';
import { OrderItemComplexPaymentBreakdown } from './OrderItemComplexPaymentBreakdown';
import { OrderItemFreebieGalleryModal } from './OrderItemFreebieGalleryModal';
import { OrderItemPackageDetails } from './OrderItemPackageDetails';
import { OrderItemPriceDeposit } from './OrderItemPriceDeposit';
import { PayAfterVisitCard } from './PayAfterVisitCard';
import { PurchaseCard } from './PurchaseCard';

/** The page of a purchased item: its appointment or journey, its payments and its details. */
const OrderItem = ({ route, navigation }: NativeStackScreenProps<OrderStackParams, 'details'>) => {
  const { id = '' } = route.params ?? {};
  const phoneNumber = useOwnPhoneNumber();
  const query = useOrderItem(id);
  const bought = query.data?.data;
  const item = bought?.attributes;
  const slug = item?.slug ?? id;

  const { contact, contactWindow } = useProviderContact();
  const [isReserving, setReserving] = useState(false);
  const [isGiftShown, setGiftShown] = useState(false);
  useTrackPurchaseView({
    screen: 'order',
    shown: item && { name: item.name, category: item.category, brand: item.brand_name },
  });

  const actions: ItemActions = {
    reserve: (step) => {
      if (item?.branches?.length) return setReserving(true);
      const stepParams = step && {
        order_item_step_id: step.id,
        allow_same_day_booking: step.attributes.allow_same_day_booking ?? false,
      };
      openRoute('reservation', { screen: 'details', params: { id: slug, mode: 'create', ...stepParams } });
    },
    viewReservation: (order_item_step_id) =>
      openRoute('reservation', { screen: 'details', params: { id: slug, order_item_step_id } }),
    contact: (status, appointment) => contact({ slug, phoneNumber, reservationStatus: status }, appointment),
  };

  return (
    <PurchasePage
      name="order"
      id={id}
      subject={{ slug: id, phoneNumber, reservationStatus: item?.reservation_status }}
      query={query}
      onPressBack={() => navigation.popTo('list')}
      windows={
        <>
          <ReserveModal
            item={isReserving ? item : undefined}
            phoneNumber={phoneNumber}
            onClose={() => setReserving(false)}
          />
          {contactWindow}
          <OrderItemFreebieGalleryModal slug={slug} isOpen={isGiftShown} onClose={() => setGiftShown(false)} />
        </>
      }
    >
      {({ data }) => {
        const { attributes } = data;
        const payments = { bills: itemBills(data), readAt: query.dataUpdatedAt };
        const { name, complex_journey: journey, complex_package: isJourney } = attributes;
        const hasSkipped = journey?.skipped_steps ?? false;
        return (
          <>
            <BoughtPackage item={attributes} onPressGift={() => setGiftShown(true)} />
            <View style={styles.cards}>
              {isJourney && journey && !hasSkipped && (
                <JourneyCard journey={journey} slug={slug} name={name} actions={actions} {...payments} />
              )}
              {!isJourney && <AppointmentCard item={attributes} actions={actions} />}
              {!isJourney && (
                <PayAfterVisitCard
                  isAsked={attributes.c2qx_payment_info?.should_pay}
                  bill={payments.bills.rest}
                  readAt={payments.readAt}
                />
              )}
              {isJourney ? (
                <OrderItemComplexPaymentBreakdown
                  key={slug}
                  journey={journey}
                  slug={slug}
                  startsOpen={hasSkipped}
                  {...payments}
                />
              ) : (
                <OrderItemPriceDeposit price={attributes.price} depositFee={attributes.deposit_fee} />
              )}
              <PurchaseCard
                orderId={slug}
                paidAt={attributes.paid_at}
                expireAt={attributes.expire_at}
                daysLeft={attributes.days_left}
                facCodes={attributes.fac_codes}
                taxInvoiceUrl={attributes.tax_invoice_url}
              />
              <OrderItemPackageDetails details={attributes.details} />
            </View>
          </>
        );
      }}
    </PurchasePage>
  );
};

export const OrderItemScreen = withSignInGuard(OrderItem);

const styles = StyleSheet.create({ cards: { gap: 8, marginHorizontal: 12 } });
