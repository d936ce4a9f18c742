using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Stats;

/// <summary>One statistic of a player. The key is its name.</summary>
[Table("stat")]
public sealed class StatRow : Row
{
    public double Value { get; set; }
}
