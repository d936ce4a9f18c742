using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Tutorials;

/// A player's progress in the tutorial.
[Table("tutorial")]
public sealed class TutorialRow : Row
{
    /// The ids of finished blocks.
    public List<string> Finished { get; set; } = [];
}
