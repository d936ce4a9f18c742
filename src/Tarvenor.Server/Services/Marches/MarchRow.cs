using Tarvenor.Rules;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Marches;

/// An army away from its city. The row belongs to a player or a bot, and its key is its id.
[Table("march")]
public sealed class MarchRow : Row
{
    public long Id { get; set; }
    public MarchStage Stage { get; set; }
    /// The current type, which changes at the target and again on the way home.
    public Shr.MarchType Type { get; set; }
    /// The type with which the march set out.
    public Shr.MarchType Errand { get; set; }

    /// True once the army has met its target.
    public bool HasArrived { get; set; }

    public Shr.TargetType TargetType { get; set; }
    public long TargetId { get; set; }
    /// The id of the apostate that the army attacks in a dungeon; 0 for other targets.
    public long TargetChildId { get; set; }
    /// A monster's identifier or the name of a resource, from which clients derive the target's name.
    public string TargetName { get; set; } = "";
    public int TargetLevel { get; set; }
    /// True for a march against another player. The owner's city cannot have a shield until the army turns back.
    public bool IsHostile { get; set; }
    /// The player or bot that owned the target when the army set out; 0 for none.
    public long TargetPlayer { get; set; }

    /// 0 for marches without a rally.
    public long RallyId { get; set; }

    /// The start and end of the current path. On the way home, the origin is the tile where the army turned back.
    public Tile Origin { get; set; }
    public Tile Target { get; set; }
    public long StartAt { get; set; }
    /// The end of the current path or stay; -1 for an unlimited stay.
    public long ArrivalAt { get; set; }
    /// The travel time for the whole path without speed-up items.
    public int TravelSeconds { get; set; }

    public List<MarchTroop> Troops { get; set; } = [];
    /// The id of the guardian who leads the army; 0 for none.
    public long Guardian { get; set; }
    public List<MarchLoot> Loot { get; set; } = [];

    /// In units per second. Only set while the army gathers.
    public double GatheringSpeed { get; set; }
    /// The army's capacity. Only set while it gathers.
    public long Capacity { get; set; }

    /// What the army has gathered since it began.
    public long Gathered(long now) => Math.Min(Capacity, GameRound.Down(GatheringSpeed * (now - StartAt)));

    /// Adds loot.
    public void Take(string category, string type, long amount)
    {
        if (amount > 0) Loot.Add(new(category, type, amount));
    }
}
