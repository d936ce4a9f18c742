using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Troops;

/// <summary>The troops and fortifications of all cities. Healthy troops consume food and count for the player's power, even on a march.</summary>
sealed class TroopBook(World world, StaticDataBook definitions) : IPlayerPart, IPowerSource
{
    /// <summary>The maximum number of units in a city. Clients add them up in 32 bits, so gifts beyond this number are refused.</summary>
    public const int MOST = 1_000_000_000;
    const int FIRST_TROOPS = 30;

    public IReadOnlyCollection<TroopRow> Of(long player) => world.Table<TroopRow>().Of(player);
    public TroopRow? Find(long player, Shr.TroopId id) => world.Table<TroopRow>().Get(player, id.ToString());

    /// <summary>Refuses an unknown id.</summary>
    public Resp.TroopData Definition(Shr.TroopId id) => definitions.Data.troopData.Find(t => t.id == id) ?? throw Refusal.UnknownId();
    public bool IsFortification(TroopRow row) => TroopWork.IsFortification(definitions.Troop(row.Id));

    /// <summary>Returns the food that all troops consume per hour, without modifiers.</summary>
    public double UpkeepPerHour(long player) => Fit(player).Sum(t => t.Amount * definitions.Troop(t.Id).upkeep!.value);

    public long Power(long player) => Fit(player).Sum(t => (long)t.Amount * definitions.Troop(t.Id).power);

    /// <summary>Returns the row of a kind of troops and marks it as changed. Creates it if necessary.</summary>
    public TroopRow Edit(long player, Shr.TroopId id)
    {
        var table = world.Table<TroopRow>();
        return table.Edit(player, id.ToString()) ?? table.Add(player, id.ToString(), new() { Id = id });
    }

    /// <summary>Adds troops that need no training.</summary>
    public void Add(long player, Shr.TroopId id, long amount, PushQueue push)
    {
        if (amount < 0 || amount > MOST - Of(player).Sum(t => (long)t.Ready + t.Wounded)) throw Refusal.LimitReached();
        var row = Edit(player, id);
        row.Ready += (int)amount;
        push.Save(player, Message(row));
    }

    /// <summary>Refuses an amount below 1, and more troops than are ready in the city.</summary>
    public void Require(long player, Shr.TroopId id, int amount)
    {
        if (amount < 1 || amount > (Find(player, Definition(id).id)?.Ready ?? 0)) throw Refusal.LimitReached();
    }

    /// <summary>Removes ready troops from the city. Refuses if there are not enough.</summary>
    public TroopRow Take(long player, Shr.TroopId id, int amount)
    {
        Require(player, id, amount);
        var row = Edit(player, id);
        row.Ready -= amount;
        return row;
    }

    public void Begin(long player) => Edit(player, Shr.TroopId.TroopId_TROOP_T1_DAMAGER).Ready = FIRST_TROOPS;

    public void Tell(long player, Resp.DynamicStartupData state) => state.cityTroops = [.. Of(player).Select(Message)];

    IEnumerable<(Shr.TroopId Id, int Amount)> Fit(long player) =>
        [.. Of(player).Select(t => (t.Id, t.Ready)), .. world.Table<MarchRow>().Of(player).SelectMany(march => march.Troops).Select(t => (t.Id, t.Ready))];

    public static Resp.Troop Message(TroopRow row) => new()
    {
        troopId = row.Id,
        amount = row.Ready,
        inHospitalAmount = row.Wounded,
        healingAmount = row.Healing?.Amount ?? 0,
        produce = row.Training?.ToMessage(),
        heal = row.Healing?.ToMessage(),
    };
}
