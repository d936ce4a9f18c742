using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Troops;

/// All troops of one kind in a player's city. Its key is the kind.
[Table("troop")]
public sealed class TroopRow : Row
{
    public Shr.TroopId Id { get; set; }
    public int Ready { get; set; }
    /// The wounded troops in the hospital, without those that are being healed.
    public int Wounded { get; set; }
    /// The total number that the player has trained, for missions.
    public long Trained { get; set; }
    public TroopOrder? Training { get; set; }
    public TroopOrder? Healing { get; set; }
}
