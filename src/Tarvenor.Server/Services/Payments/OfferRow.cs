using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Payments;

/// <summary>A player's personal offer.</summary>
[Table("offer")]
public sealed class OfferRow : Row
{
    public long Id { get; set; }
    public long StartsAt { get; set; }
    public long EndsAt { get; set; }
    /// <summary>True if the player has opened the shop since the offer began.</summary>
    public bool IsViewed { get; set; }
}
