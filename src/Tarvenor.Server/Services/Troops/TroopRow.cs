using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Troops;

/// All troops of one kind in a player's city. Its key is the kind.
[Table("troop")]
public sealed class TroopRow : Row
{
    public Shr.TroopId Id { get; set; }
    public int Ready { get; set; }
}
