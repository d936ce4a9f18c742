using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Troops;

/// <summary>All troops of one kind in a player's city. Its key is the kind.</summary>
[Table("troop")]
public sealed class TroopRow : Row
{
    public Shr.TroopId Id { get; set; }
    public int Ready { get; set; }
    /// <summary>The wounded troops in the hospital, without those that are being healed.</summary>
    public int Wounded { get; set; }
    /// <summary>The total number that the player has trained, for missions.</summary>
    public long Trained { get; set; }
    public TroopOrder? Training { get; set; }
    public TroopOrder? Healing { get; set; }
}
