using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Marches;

/// The target of a march, and the costs to go there.
sealed record MarchGoal(long Id, Tile Tile)
{
    /// See `MarchRow.TargetName`.
    public string Name { get; init; } = "";
    /// 0 for targets without a level.
    public int Level { get; init; }
    /// The player or bot who owns the target; 0 for none.
    public long Player { get; init; }
    /// The rally that the march joins; 0 for none.
    public long Rally { get; init; }
    public IReadOnlyCollection<Shr.Cost> Costs { get; init; } = [];
    /// True if the march ends the shield of the player's own city.
    public bool IsHostile { get; init; }
}
