namespace Tarvenor.Server.Services.Events;

/// What a player has reached in a stage.
public sealed class StageScore
{
    public long Points { get; set; }
    /// How many milestones have been rewarded.
    public int Milestones { get; set; }
}
