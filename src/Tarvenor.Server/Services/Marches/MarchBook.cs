using Tarvenor.Rules;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Marches;

/// <summary>The marches of players and bots. Changes are sent to the players who see them on the map.</summary>
sealed class MarchBook(World world, MapChanges changes)
{
    public IEnumerable<MarchRow> All => world.Table<MarchRow>().All;
    public IReadOnlyCollection<MarchRow> Of(long player) => world.Table<MarchRow>().Of(player);
    public MarchRow? Find(long id) => All.FirstOrDefault(march => march.Id == id);

    /// <summary>True while an army of the player is out against another player.</summary>
    public bool IsAtWar(long player) => Of(player).Any(march => WarMarches.Contains(march.Type, march.TargetType));

    /// <summary>Returns the march that gathers on a farming ground.</summary>
    public MarchRow? OccupierOf(long ground) =>
        All.FirstOrDefault(march => march.Type == Shr.MarchType.MarchType_OCCUPIER && march.TargetId == ground);

    /// <summary>Returns the armies that accompany the leader of a rally to its target.</summary>
    public IEnumerable<MarchRow> CompanionsOf(MarchRow leader) => leader.RallyId == 0 ? []
        : All.Where(march => march.RallyId == leader.RallyId && march.Stage == MarchStage.Following).OrderBy(march => march.Id);

    /// <summary>Returns the reinforcements that are in a player's city.</summary>
    public IEnumerable<MarchRow> GuestsOf(long host) => All.Where(march =>
        march is { Type: Shr.MarchType.MarchType_REINFORCEMENT, Stage: MarchStage.AtTarget } && march.TargetPlayer == host);

    /// <summary>Returns the marches whose path crosses the area.</summary>
    public IEnumerable<MarchRow> Crossing(TileArea area) => All.Where(march => area.IsCrossedBy(march.Origin, march.Target));

    public MarchRow Add(long owner, MarchRow march)
    {
        march.Id = world.NextId();
        changes.Note(march.Origin, march.Target);
        return world.Table<MarchRow>().Add(owner, march.Id, march);
    }

    public MarchRow Edit(MarchRow march)
    {
        changes.Note(march.Origin, march.Target);
        return world.Table<MarchRow>().Edit(march);
    }

    public void Remove(MarchRow march)
    {
        changes.Note(march.Origin, march.Target);
        world.Table<MarchRow>().Remove(march);
    }
}
