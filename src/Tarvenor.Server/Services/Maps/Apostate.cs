namespace Tarvenor.Server.Services.Maps;

/// <summary>One of the enemies in a dungeon. Its army, cost and rewards are derived from its character and level.</summary>
public sealed class Apostate
{
    public long Id { get; set; }
    /// <summary>The index of the character in `DungeonRules`.</summary>
    public int Character { get; set; }
    public int Level { get; set; }
    /// <summary>0 while the apostate is alive.</summary>
    public long KilledAt { get; set; }
}
