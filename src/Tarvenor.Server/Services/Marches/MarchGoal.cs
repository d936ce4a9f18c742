using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Marches;

/// <summary>The target of a march, and the costs to go there.</summary>
sealed record MarchGoal(long Id, Tile Tile)
{
    /// <summary>See `MarchRow.TargetName`.</summary>
    public string Name { get; init; } = "";
    /// <summary>0 for targets without a level.</summary>
    public int Level { get; init; }
    /// <summary>The player or bot who owns the target; 0 for none.</summary>
    public long Player { get; init; }
    /// <summary>The rally that the march joins; 0 for none.</summary>
    public long Rally { get; init; }
    public IReadOnlyCollection<Shr.Cost> Costs { get; init; } = [];
}
