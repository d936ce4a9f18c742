using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Visitors;

/// <summary>The next visit to a player's harbour.</summary>
[Table("visitor")]
public sealed class VisitorRow : Row
{
    public long Id { get; set; }
    /// <summary>The one-based number of the ship's chest.</summary>
    public int Chest { get; set; }
    public long ArrivesAt { get; set; }
}
