import { bookedDealDetailMock } from './bookedDealDetailMock';
import { cartRestaurantMock, cartScreenMock, createPaymentLinkMock } from './cartMocks';
import { homeBaseMock } from './homeBaseMock';
import { payBillLandingMock, paymentSuccessMock } from './paymentMocks';
import { preSearchLandingMock, searchExplorationMock, searchSuggestionsMock } from './searchMocks';

/** Root fields with a sample; answers to all others are made from the schema. */
const mockQueryRoots = {
  ...homeBaseMock,
  ...searchSuggestionsMock,
  ...payBillLandingMock,
  ...paymentSuccessMock,
  ...cartScreenMock,
  ...searchExplorationMock,
  ...preSearchLandingMock,
  ...cartRestaurantMock,
  ...createPaymentLinkMock,
  ...bookedDealDetailMock,
};

export const mockResolvers = { Query: () => mockQueryRoots };
