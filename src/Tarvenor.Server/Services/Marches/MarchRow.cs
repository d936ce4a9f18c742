using Tarvenor.Rules;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Marches;

/// <summary>An army away from its city. The row belongs to a player or a bot, and its key is its id.</summary>
[Table("march")]
public sealed class MarchRow : Row
{
    public long Id { get; set; }
    public MarchStage Stage { get; set; }
    /// <summary>The current type, which changes at the target and again on the way home.</summary>
    public Shr.MarchType Type { get; set; }
    /// <summary>The type with which the march set out.</summary>
    public Shr.MarchType Errand { get; set; }

    /// <summary>True once the army has met its target.</summary>
    public bool HasArrived { get; set; }

    public Shr.TargetType TargetType { get; set; }
    public long TargetId { get; set; }
    /// <summary>The id of the apostate that the army attacks in a dungeon; 0 for other targets.</summary>
    public long TargetChildId { get; set; }
    /// <summary>A monster's identifier or the name of a resource, from which clients derive the target's name.</summary>
    public string TargetName { get; set; } = "";
    public int TargetLevel { get; set; }
    /// <summary>The player or bot that owned the target when the army set out; 0 for none.</summary>
    public long TargetPlayer { get; set; }

    /// <summary>0 for marches without a rally.</summary>
    public long RallyId { get; set; }

    /// <summary>The start and end of the current path. On the way home, the origin is the tile where the army turned back.</summary>
    public Tile Origin { get; set; }
    public Tile Target { get; set; }
    public long StartAt { get; set; }
    /// <summary>The end of the current path or stay; -1 for an unlimited stay.</summary>
    public long ArrivalAt { get; set; }
    /// <summary>The travel time for the whole path without speed-up items.</summary>
    public int TravelSeconds { get; set; }

    public List<MarchTroop> Troops { get; set; } = [];
    /// <summary>The id of the guardian who leads the army; 0 for none.</summary>
    public long Guardian { get; set; }
    public List<MarchLoot> Loot { get; set; } = [];

    /// <summary>In units per second. Only set while the army gathers.</summary>
    public double GatheringSpeed { get; set; }
    /// <summary>The army's capacity. Only set while it gathers.</summary>
    public long Capacity { get; set; }

    /// <summary>What the army has gathered since it began.</summary>
    public long Gathered(long now) => Math.Min(Capacity, GameRound.Down(GatheringSpeed * (now - StartAt)));

    /// <summary>Adds loot.</summary>
    public void Take(string category, string type, long amount)
    {
        if (amount > 0) Loot.Add(new(category, type, amount));
    }
}
