using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Hunts;

/// A player's record against one kind of beast, which is the key.
[Table("hunt")]
public sealed class HuntRow : Row
{
    /// The highest level that was killed.
    public int Level { get; set; }
}
