using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Helps;

/// A request of a player or bot for help with a running task. The key is its id.
[Table("help")]
public sealed class HelpRow : Row
{
    public long Id { get; set; }
    public Shr.HelpRequestType Type { get; set; }
    /// The id of the building, if the task is a construction or upgrade.
    public long Building { get; set; }
    /// The start of the task, which identifies it.
    public long WorkStartedAt { get; set; }
    /// The time that each help saves.
    public long SecondsPerHelp { get; set; }
    public int Remaining { get; set; }
    public List<long> Helpers { get; set; } = [];

    /// The building type of a bot's task. Such a task exists only in this row.
    public Shr.BuildingType BotBuilding { get; set; }
    public int BotLevel { get; set; }
}
