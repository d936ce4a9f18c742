namespace Tarvenor.Core;

/// Short questions to messages.
public static class ProtobufExtensions
{
    public static IntVector2 ToIntVector2(this Shr.Coordinates coordinates) => new(coordinates.x, coordinates.y);

    public static bool IsBoostItem(this Resp.ItemData item) => item.modifierMetadata is { boostCategory: not Shr.BoostCategory.BoostCategory_INVALID };

    /// The second one: the first is what everybody gets.
    public static Resp.Reward? GetFirstFeaturedItem(this Resp.PersonalOfferData offer) => offer.product?.additionalInfo?.rewards.ElementAtOrDefault(1);
}
