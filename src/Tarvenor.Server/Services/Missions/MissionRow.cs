using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Missions;

/// A player's progress in a chain of missions. The key is the chain's id.
[Table("mission")]
public sealed class MissionRow : Row
{
    /// The id of the open mission.
    public string Id { get; set; } = "";
    public bool IsDone { get; set; }
}
