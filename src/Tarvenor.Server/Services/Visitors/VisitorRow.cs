using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Visitors;

/// The ship on its way to a player's harbour.
[Table("visitor")]
public sealed class VisitorRow : Row
{
    public long Id { get; set; }
    /// Which chest it brings, from 1.
    public int Chest { get; set; }
    public long ArrivesAt { get; set; }
}
