using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Tutorials;

/// <summary>A player's progress in the tutorial.</summary>
[Table("tutorial")]
public sealed class TutorialRow : Row
{
    /// <summary>The ids of finished blocks.</summary>
    public List<string> Finished { get; set; } = [];
}
