using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Missions;

/// How far a player is in one chain of missions. Its key is the chain.
[Table("mission")]
public sealed class MissionRow : Row
{
    /// The mission that is open now.
    public string Id { get; set; } = "";
    public bool IsDone { get; set; }
}
