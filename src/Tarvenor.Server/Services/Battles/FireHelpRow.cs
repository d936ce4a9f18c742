using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Battles;

/// <summary>The help that a player has had after fires in the city.</summary>
[Table("fire_help")]
public sealed class FireHelpRow : Row
{
    public int Times { get; set; }
    public long LastAt { get; set; }
}
