using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Helps;

/// A player or bot asks the alliance for help with running work. The key is the id.
[Table("help")]
public sealed class HelpRow : Row
{
    public long Id { get; set; }
    public Shr.HelpRequestType Type { get; set; }
    /// The id of the building, if it is one that is worked on.
    public long Building { get; set; }
    /// When the work began, by which it is told from later work.
    public long WorkStartedAt { get; set; }
    /// How much time each help saves.
    public long SecondsPerHelp { get; set; }
    public int Remaining { get; set; }
    public List<long> Helpers { get; set; } = [];

    /// What a bot builds. Its work exists in this row only.
    public Shr.BuildingType BotBuilding { get; set; }
    public int BotLevel { get; set; }
}
