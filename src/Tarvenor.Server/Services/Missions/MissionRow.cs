using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Missions;

/// <summary>A player's progress in a chain of missions. The key is the chain's id.</summary>
[Table("mission")]
public sealed class MissionRow : Row
{
    /// <summary>The id of the open mission.</summary>
    public string Id { get; set; } = "";
    public bool IsDone { get; set; }
}
