using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Hunts;

/// What a player has achieved against one kind of beast, which is its key.
[Table("hunt")]
public sealed class HuntRow : Row
{
    /// The highest level killed.
    public int Level { get; set; }
}
