using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Troops;

/// The troops of all cities.
sealed class TroopBook(World world, StaticDataBook definitions) : IPlayerPart, IPowerSource
{
    const int FIRST_TROOPS = 30;

    public IReadOnlyCollection<TroopRow> Of(long player) => world.Table<TroopRow>().Of(player);

    /// Food that all troops eat in an hour.
    public double UpkeepPerHour(long player) => Of(player).Sum(t => t.Ready * definitions.Troop(t.Id).upkeep!.value);

    public long Power(long player) => Of(player).Sum(t => (long)t.Ready * definitions.Troop(t.Id).power);

    public void Add(long player, Shr.TroopId id, int amount, PushQueue push)
    {
        Change(player, id, amount);
        push.Save(player, Message(world.Table<TroopRow>().Get(player, id.ToString())!));
    }

    public void Begin(long player) => Change(player, Shr.TroopId.TroopId_TROOP_T1_DAMAGER, FIRST_TROOPS);

    public void Tell(long player, Resp.DynamicStartupData state) => state.cityTroops = [.. Of(player).Select(Message)];

    void Change(long player, Shr.TroopId id, int amount)
    {
        var table = world.Table<TroopRow>();
        (table.Edit(player, id.ToString()) ?? table.Add(player, id.ToString(), new() { Id = id })).Ready += amount;
    }

    static Resp.Troop Message(TroopRow row) => new() { troopId = row.Id, amount = row.Ready };
}
