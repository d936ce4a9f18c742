using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Tutorials;

/// What a player has seen of the tutorial.
[Table("tutorial")]
public sealed class TutorialRow : Row
{
    /// Ids of blocks.
    public List<string> Finished { get; set; } = [];
}
