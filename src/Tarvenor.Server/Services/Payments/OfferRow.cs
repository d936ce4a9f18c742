using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Payments;

/// The offer that a player has for himself.
[Table("offer")]
public sealed class OfferRow : Row
{
    public long Id { get; set; }
    public long StartsAt { get; set; }
    public long EndsAt { get; set; }
    /// The player has opened the shop since then.
    public bool IsViewed { get; set; }
}
