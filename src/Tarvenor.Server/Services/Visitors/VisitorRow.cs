using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Visitors;

/// The next visit to a player's harbour.
[Table("visitor")]
public sealed class VisitorRow : Row
{
    public long Id { get; set; }
    /// The one-based number of the ship's chest.
    public int Chest { get; set; }
    public long ArrivesAt { get; set; }
}
