using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Helps;

/// <summary>A request of a player or bot for help with a running task. The key is its id.</summary>
[Table("help")]
public sealed class HelpRow : Row
{
    public long Id { get; set; }
    public Shr.HelpRequestType Type { get; set; }
    /// <summary>The id of the building, if the task is a construction or upgrade.</summary>
    public long Building { get; set; }
    /// <summary>The start of the task, which identifies it.</summary>
    public long WorkStartedAt { get; set; }
    /// <summary>The time that each help saves.</summary>
    public long SecondsPerHelp { get; set; }
    public int Remaining { get; set; }
    public List<long> Helpers { get; set; } = [];

    /// <summary>The building type of a bot's task. Such a task exists only in this row.</summary>
    public Shr.BuildingType BotBuilding { get; set; }
    public int BotLevel { get; set; }
}
