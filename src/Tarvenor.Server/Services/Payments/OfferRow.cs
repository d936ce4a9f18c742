using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Payments;

/// A player's personal offer.
[Table("offer")]
public sealed class OfferRow : Row
{
    public long Id { get; set; }
    public long StartsAt { get; set; }
    public long EndsAt { get; set; }
    /// True if the player has opened the shop since the offer began.
    public bool IsViewed { get; set; }
}
