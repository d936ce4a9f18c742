namespace Tarvenor.Vocabulary;

/// To which part of the shop the player is led.
public enum PaymentOfferType
{
    None = 0,
    LimitedOffer = 1,
    UnlimitedOffer = 2,
    AnkhProduct = 3,
}
