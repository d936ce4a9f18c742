namespace Tarvenor.Server.Services.Maps;

/// One of the enemies in a dungeon. Army, cost and rewards follow from the character and the level.
public sealed class Apostate
{
    public long Id { get; set; }
    /// An index into the characters of `DungeonRules`.
    public int Character { get; set; }
    public int Level { get; set; }
    /// 0 while the apostate is alive.
    public long KilledAt { get; set; }
}
