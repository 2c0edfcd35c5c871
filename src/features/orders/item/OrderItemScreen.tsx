import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOwnNumber } from '@/api/users/useOwnNumber';
import { open } from '@/base/routes/moves';
import type { OrderStackParams } from '@/base/routes/params';
import { membersOnly } from '@/entries/members/membersOnly';
import { usePurchaseView } from '@/events/viewEvents';
import { useContact } from '../contact/useContact';
import { ReserveModal } from '../list/ReserveModal';
import { PurchasePage } from '../PurchasePage';
import { useOrderItem } from '../reads';
import { AppointmentCard } from './AppointmentCard';
import { BoughtPackage } from './BoughtPackage';
import { GiftGallery } from './GiftGallery';
import type { ItemActions } from './itemActions';
import { itemBills } from './itemBills';
import { JourneyCard } from './JourneyCard';
import { PackageCard } from './PackageCard';
import { PayAfterVisitCard } from './PayAfterVisitCard';
import { PaymentCard } from './PaymentCard';
import { PaymentsCard } from './PaymentsCard';
import { PurchaseCard } from './PurchaseCard';

/** Something bought: its appointment or its journey, what was paid, and what it was. */
const OrderItem = ({ route, navigation }: NativeStackScreenProps<OrderStackParams, 'details'>) => {
  const { id = '' } = route.params ?? {};
  const phoneNumber = useOwnNumber();
  const read = useOrderItem(id);
  const bought = read.data?.data;
  const item = bought?.attributes;
  const slug = item?.slug ?? id;

  const { contact, contactWindow } = useContact();
  const [isReserving, setReserving] = useState(false);
  const [isGiftShown, setGiftShown] = useState(false);
  usePurchaseView({
    screen: 'order',
    shown: item && { name: item.name, category: item.category, brand: item.brand_name },
  });

  const actions: ItemActions = {
    reserve: (step) => {
      if (item?.branches?.length) return setReserving(true);
      const visit = step && {
        order_item_step_id: step.id,
        allow_same_day_booking: step.attributes.allow_same_day_booking ?? false,
      };
      open('reservation', { screen: 'details', params: { id: slug, mode: 'create', ...visit } });
    },
    viewReservation: (order_item_step_id) =>
      open('reservation', { screen: 'details', params: { id: slug, order_item_step_id } }),
    contact: (status, appointment) => contact({ slug, phoneNumber, reservationStatus: status }, appointment),
  };

  return (
    <PurchasePage
      name="order"
      id={id}
      matter={{ slug: id, phoneNumber, reservationStatus: item?.reservation_status }}
      query={read}
      onPressBack={() => navigation.popTo('list')}
      windows={
        <>
          <ReserveModal
            item={isReserving ? item : undefined}
            phoneNumber={phoneNumber}
            onClose={() => setReserving(false)}
          />
          {contactWindow}
          <GiftGallery slug={slug} isOpen={isGiftShown} onClose={() => setGiftShown(false)} />
        </>
      }
    >
      {({ data }) => {
        const { attributes } = data;
        const payments = { bills: itemBills(data), readAt: read.dataUpdatedAt };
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
                <PaymentsCard key={slug} journey={journey} slug={slug} startsOpen={hasSkipped} {...payments} />
              ) : (
                <PaymentCard price={attributes.price} depositFee={attributes.deposit_fee} />
              )}
              <PurchaseCard
                orderId={slug}
                paidAt={attributes.paid_at}
                expireAt={attributes.expire_at}
                daysLeft={attributes.days_left}
                facCodes={attributes.fac_codes}
                taxInvoiceUrl={attributes.tax_invoice_url}
              />
              <PackageCard details={attributes.details} />
            </View>
          </>
        );
      }}
    </PurchasePage>
  );
};

export const OrderItemScreen = membersOnly(OrderItem);

const styles = StyleSheet.create({ cards: { gap: 8, marginHorizontal: 12 } });
