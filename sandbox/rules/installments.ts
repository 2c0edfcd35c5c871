/** Cards split a payment from this sum on. */
export const INSTALLMENTS_FROM = 3000;

const MONTHS = [3, 6, 10];

export const leftToInstallments = (price: number) => Math.max(0, INSTALLMENTS_FROM - price);

/** The monthly amounts of a sum; `allowed` are the plans that every package in it takes part in. */
export const installmentPlans = (price: number, allowed = MONTHS) =>
  leftToInstallments(price) > 0
    ? []
    : MONTHS.filter((month) => allowed.includes(month)).map((month) => ({
        month,
        price: Math.ceil((price / month) * 100) / 100,
      }));
