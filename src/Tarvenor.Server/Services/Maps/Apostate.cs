namespace Tarvenor.Server.Services.Maps;

/// One of the enemies in a dungeon. Its army, cost and rewards are derived from its character and level.
public sealed class Apostate
{
    public long Id { get; set; }
    /// The index of the character in `DungeonRules`.
    public int Character { get; set; }
    public int Level { get; set; }
    /// 0 while the apostate is alive.
    public long KilledAt { get; set; }
}
