import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { BrandImage } from '@/catalogue/BrandImage';
import { BrandImageCard } from '@/catalogue/BrandImageCard';
import { CompactBrandCard } from '@/catalogue/CompactBrandCard';
import { FilterBadge } from '@/catalogue/filterBadges/FilterBadge';
import { FilterBadges } from '@/catalogue/filterBadges/FilterBadges';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';
import { Sample } from '../Sample';

const OPTIONS = [
  'up_and_coming_brand',
  'easy_to_get_to',
  'famous_doctors',
  'doctor_at_clinic',
  'celebrity_customers',
  'parking',
  'users_voice',
  'new_branch_opening',
  'new_technologies',
  'closes',
  'no_upsell_tactics',
  'quic_queue',
  'female_doctor',
  'medical_certificate',
  'of_another_kind',
];

/** Cards and badges of a brand from the marketplace, and all other badges. */
export const BrandsSection = () => {
  const [chosen, setChosen] = useState('parking');
  const { data } = useQuery({
    queryKey: ['kit', 'brand'],
    queryFn: () => apiClient.get('/api/v3/brands/:id', { params: { id: 2001 } }),
  });
  if (!data) return <Loader />;
  const { name, logo, brand_options } = data.data.attributes;
  return (
    <>
      <Sample name="CompactBrandCard">
        <CompactBrandCard id={1} name={name} image={logo} distance={0} />
        <CompactBrandCard id={1} name={`${name}, ${name}, ${name}`} image={logo} distance="12.75" />
        <CompactBrandCard id={1} name={name} showImage={false} distanceVariant="secondary" distance={3.6} />
        <CompactBrandCard id={1} name={name} />
      </Sample>
      <Sample name="BrandImageCard, BrandImage" row>
        <BrandImageCard image={logo} width={16} height={16} radius={2} />
        <BrandImageCard image={logo} width={50} height={50} />
        <BrandImageCard image={logo} />
        <BrandImageCard />
        <BrandImage image={logo} />
        <BrandImage />
      </Sample>
      <Sample name="FilterBadges of the brand">
        <FilterBadges>
          {brand_options?.map((option) => (
            <FilterBadge key={option.id} name={option.type} text={option.name} />
          ))}
        </FilterBadges>
      </Sample>
      <Sample name="FilterBadge, all" row style={styles.page}>
        {OPTIONS.map((name) => (
          <FilterBadge key={name} name={name} text={name} active={name === chosen} onPress={() => setChosen(name)} />
        ))}
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({ page: { padding: 10, backgroundColor: colors.fillLight } });
