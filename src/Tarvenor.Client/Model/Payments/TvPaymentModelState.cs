namespace Tarvenor.Model.Payments;

/// <summary>How far the shop's catalogue is.</summary>
public enum TvPaymentModelState
{
    Uninitialized = 0,
    WaitingForProductList = 1,
    Initialized = 2,
}
