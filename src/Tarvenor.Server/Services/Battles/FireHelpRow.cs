using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Battles;

/// The help that a player has had after fires in the city.
[Table("fire_help")]
public sealed class FireHelpRow : Row
{
    public int Times { get; set; }
    public long LastAt { get; set; }
}
