namespace Tarvenor.Vocabulary;

/// <summary>To which part of the shop the player is led.</summary>
public enum PaymentOfferType
{
    None = 0,
    LimitedOffer = 1,
    UnlimitedOffer = 2,
    AnkhProduct = 3,
}
