import { useBusinessDivisionParams, useQvPublicIDParams } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { useRestRequest } from '@libs/network/data/useRestRequest';
import { isRefusal } from '@libs/network/rest/FetchError';
import { getDiscountCommunication } from '../data/discountCommunication';
import { postReactivationPrice } from '../data/reactivationPrice';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { postVoucherValidation } from '../data/voucherValidation';
import { type Voucher, type VoucherSource, VoucherStatus } from './Voucher';

const nothing = () => undefined;

/** Only a code that the gateway refuses is invalid. One that could not be checked may be asked for again. */
const nothingIfRefused = (error: unknown) => {
  if (!isRefusal(error)) throw error;
  return undefined;
};

/**
 * Asks the gateway about a code for a cancelled plan. A price that can't be loaded is no failure: it is asked for again when
 * the voucher is applied.
 */
export const useVoucherRequests = () => {
  const qvPublicID = useQvPublicIDParams();
  const businessDivision = useBusinessDivisionParams();
  const validate = useRestRequest(RequestIds['voucher.validation'], postVoucherValidation);
  const describe = useRestRequest(RequestIds['price-presentation.discount-communication'], getDiscountCommunication);
  const price = useRestRequest(RequestIds['reactivation.price'], postReactivationPrice);

  const fetchStatus = async (code: string, subscription: ReactivationSubscription) => {
    const { id, customerId, productHandle } = subscription;
    if (!customerId) return VoucherStatus.PENDING;
    const isAccepted = await validate({
      voucher: code,
      products: [productHandle],
      customer_id: Number(customerId),
      subscription_id: Number(id),
    }).catch(nothingIfRefused);
    return isAccepted ? VoucherStatus.VALID : VoucherStatus.INVALID;
  };

  const fetchDiscountInfo = (code: string, { sku, shippingAddress }: ReactivationSubscription) =>
    describe({ voucher: code, skus: sku, zipcode: shippingAddress.postcode, qvPublicID }).catch(nothingIfRefused);

  const fetchPriceInfo = (code: string, subscription: ReactivationSubscription) =>
    price({ voucherCode: code, subscription, qvPublicID, businessDivision }).catch(nothing);

  return {
    fetchStatus,
    fetchDiscountInfo,
    fetchPriceInfo,
    /** For a code that the customer brings along. */
    fetchVoucher: async (
      source: VoucherSource,
      code: string,
      subscription: ReactivationSubscription,
    ): Promise<Voucher> => {
      const [status, discountInfo] = await Promise.all([
        fetchStatus(code, subscription),
        fetchDiscountInfo(code, subscription),
      ]);
      return { code, source, status: discountInfo ? status : VoucherStatus.INVALID, discountInfo };
    },
  };
};
