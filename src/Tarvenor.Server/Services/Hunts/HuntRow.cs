using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Hunts;

/// <summary>A player's record against one kind of beast, which is the key.</summary>
[Table("hunt")]
public sealed class HuntRow : Row
{
    /// <summary>The highest level that was killed.</summary>
    public int Level { get; set; }
}
