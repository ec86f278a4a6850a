import { useBusinessDivisionParams, useQvPublicIDParams } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { useRestRequest } from '@libs/network/data/useRestRequest';
import { isRefusal } from '@libs/network/rest/FetchError';
import { getDiscountCommunication } from '../data/discountCommunication';
import {
  getFetchVoucherPriceDetailsParams,
  getReactivationPrice,
  transformReactivationPriceResponse,
} from '../data/reactivationPrice';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { getVoucherValidation } from '../data/voucherValidation';
import { type Voucher, VoucherStatus } from './Voucher';

/** Only a code that the gateway refuses is invalid. One that could not be checked may be asked for again. */
const nothingIfRefused = (error: unknown) => {
  if (!isRefusal(error)) throw error;
  return undefined;
};

interface VoucherOfPlan {
  voucher: Voucher;
  subscription: ReactivationSubscription;
}

/**
 * Asks the gateway about a voucher for a cancelled plan. A price that can't be loaded is no failure: it is asked for again
 * when the voucher is applied.
 */
export const useVoucherRequests = () => {
  const qvPublicID = useQvPublicIDParams();
  const businessDivision = useBusinessDivisionParams();
  const validate = useRestRequest(RequestIds['voucher.validation'], getVoucherValidation);
  const describe = useRestRequest(RequestIds['price-presentation.discount-communication'], getDiscountCommunication);
  const price = useRestRequest(RequestIds['reactivation.price'], getReactivationPrice);

  const validateVoucherForSubscription = async (
    voucher: Voucher,
    { id, customerId, productHandle }: ReactivationSubscription,
  ): Promise<Voucher> => {
    if (!customerId) return { ...voucher, status: VoucherStatus.PENDING };
    const answer = await validate({
      voucher: voucher.code,
      products: [productHandle],
      customer_id: Number(customerId),
      subscription_id: Number(id),
    }).catch(nothingIfRefused);
    return { ...voucher, status: answer?.code === voucher.code ? VoucherStatus.VALID : VoucherStatus.INVALID };
  };

  const fetchDiscountCommunication = ({ code }: Voucher, { sku, shippingAddress }: ReactivationSubscription) =>
    describe({ voucher: code, skus: sku, zipcode: shippingAddress.postcode, qvPublicID }).catch(nothingIfRefused);

  return {
    validateVoucherForSubscription,
    fetchDiscountCommunication,
    /** A code that the customer brings along counts only with a discount. */
    validateWithDiscount: async (voucher: Voucher, subscription: ReactivationSubscription): Promise<Voucher> => {
      const [{ status }, discountInfo] = await Promise.all([
        validateVoucherForSubscription(voucher, subscription),
        fetchDiscountCommunication(voucher, subscription),
      ]);
      return { ...voucher, status: discountInfo ? status : VoucherStatus.INVALID, discountInfo };
    },
    fetchVoucherPriceDetails: ({ voucher, subscription }: VoucherOfPlan) =>
      price({ qvPublicID, businessDivision, ...getFetchVoucherPriceDetailsParams(voucher, subscription) })
        .then(transformReactivationPriceResponse)
        .catch(() => undefined),
  };
};
