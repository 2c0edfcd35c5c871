/** The lowest price that can be paid in installments. */
export const INSTALLMENTS_FROM = 3000;

const MONTHS = [3, 6, 10];

export const leftToInstallments = (price: number) => Math.max(0, INSTALLMENTS_FROM - price);

/** The possible periods in months. `null`: all of them. */
export const monthLimit = (price: number) => (price < 5000 ? [3, 6] : null);

/** The monthly price for each period. */
export const installmentPlans = (price: number, limit = monthLimit(price)) =>
  leftToInstallments(price) > 0
    ? []
    : MONTHS.filter((month) => !limit || limit.includes(month)).map((month) => ({
        month,
        price: Math.ceil((price / month) * 100) / 100,
      }));
