using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Troops;

/// All troops of one kind in a player's city. Its key is the kind.
[Table("troop")]
public sealed class TroopRow : Row
{
    public Shr.TroopId Id { get; set; }
    public int Ready { get; set; }
    /// Waiting in the hospital, not counting those that are being healed.
    public int Wounded { get; set; }
    /// How many the player has ever trained. Missions count these.
    public long Trained { get; set; }
    public TroopOrder? Training { get; set; }
    public TroopOrder? Healing { get; set; }
}
