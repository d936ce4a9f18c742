namespace Tarvenor.Model.Payments;

/// How far the shop's catalogue is.
public enum TvPaymentModelState
{
    Uninitialized = 0,
    WaitingForProductList = 1,
    Initialized = 2,
}
