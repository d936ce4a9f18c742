using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Marches;

/// An army that is away from home. It belongs to a player or a bot, and its key is its id.
[Table("march")]
public sealed class MarchRow : Row
{
    public long Id { get; set; }
    public MarchStage Stage { get; set; }
    /// What the army does now. Changes at the target, and again on the way home.
    public Shr.MarchType Type { get; set; }
    /// The type with which it set out.
    public Shr.MarchType Errand { get; set; }

    /// The army has been at its target.
    public bool HasArrived { get; set; }

    public Shr.TargetType TargetType { get; set; }
    public long TargetId { get; set; }
    /// The apostate whom the army seeks in a dungeon; 0 for all other targets.
    public long TargetChildId { get; set; }
    /// A monster's identifier or the name of a resource, from which clients form the target's name.
    public string TargetName { get; set; } = "";
    public int TargetLevel { get; set; }
    /// True if the march was sent against another player. The owner's city can have no shield until the army turns back.
    public bool IsHostile { get; set; }
    /// The player or bot who owned the target when the army set out; 0 for none.
    public long TargetPlayer { get; set; }

    /// 0 for marches outside of rallies.
    public long RallyId { get; set; }

    /// The ends of the present way. On the way home, the origin is the tile where the army turned back.
    public Tile Origin { get; set; }
    public Tile Target { get; set; }
    public long StartAt { get; set; }
    /// When the present way or stay ends; -1 for a stay without end.
    public long ArrivalAt { get; set; }
    /// How long the whole way takes, without speed-up items.
    public int TravelSeconds { get; set; }

    public List<MarchTroop> Troops { get; set; } = [];
    /// The id of the guardian who leads the army; 0 for none.
    public long Guardian { get; set; }
    public List<MarchLoot> Loot { get; set; } = [];

    /// In units per second, while the army gathers.
    public double GatheringSpeed { get; set; }
    /// How much the army can carry, while it gathers.
    public long Capacity { get; set; }

    /// Adds to what the army carries home.
    public void Take(string category, string type, long amount)
    {
        if (amount > 0) Loot.Add(new(category, type, amount));
    }
}
