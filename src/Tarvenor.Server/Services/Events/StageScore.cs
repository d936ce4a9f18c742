namespace Tarvenor.Server.Services.Events;

/// A player's score in a stage.
public sealed class StageScore
{
    public long Points { get; set; }
    /// The number of rewarded milestones.
    public int Milestones { get; set; }
}
