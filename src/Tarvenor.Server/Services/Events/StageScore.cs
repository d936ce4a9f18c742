namespace Tarvenor.Server.Services.Events;

/// <summary>A player's score in a stage.</summary>
public sealed class StageScore
{
    public long Points { get; set; }
    /// <summary>The number of rewarded milestones.</summary>
    public int Milestones { get; set; }
}
