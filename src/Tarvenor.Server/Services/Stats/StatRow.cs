using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Stats;

/// One thing that is counted of a player's life. Its key is its name.
[Table("stat")]
public sealed class StatRow : Row
{
    public double Value { get; set; }
}
