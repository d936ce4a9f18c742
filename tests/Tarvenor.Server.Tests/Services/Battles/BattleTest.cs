/*
 * Prepares two neighbouring players for battle tests and offers helpers to set their troops, order
 * an attack and read the results. Setup runs after that of the base class, because it needs the
 * server and the player's home. A typical test calls Garrison for both sides, sends an attack,
 * advances the clock by THERE and then reads reports or state.
 */
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Server.Tests.Services.Marches;

namespace Tarvenor.Server.Tests.Services.Battles;

/// <summary>Base class for server tests with a second player, whose city is ten tiles away.</summary>
public abstract class BattleTest : MarchTest
{
    /// <summary>
    /// March times for the ten tiles that InitializeAsync puts between the cities. Change the
    /// distance and these must change too.
    /// </summary>
    protected const int THERE = 20, BACK = 20;

    protected PlainPlayer Other { get; private set; } = null!;
    protected int Them { get; private set; }
    protected long TheirCity { get; private set; }

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        Other = new(Server.Url, "device-2");
        await Other.Enter();
        var state = await Other.Ask<Resp.DynamicStartupData>("load/current");
        (Them, TheirCity) = (state.playerInfo!.id, state.city!.city!.id);
        await Change(_ =>
        {
            var map = Server.Get<MapBook>();
            var tile = Home with { X = Home.X + 10 };
            // Clears the target tile and its surroundings before the city moves there. The copy is
            // needed because Remove changes what is being listed.
            foreach (var thing in map.ThingsIn(tile.Square(1)).ToArray()) map.Remove(thing);
            map.MoveCity(Them, tile);
            // Takes the shield from both cities, so that either can be attacked at once.
            foreach (long player in new[] { Me, Them }) Server.Get<CityBook>().Shield(player, 0);
        });
    }

    /// <summary>
    /// Replaces the troops instead of adding to them, so a test can call it again between battles.
    /// Without any troops it leaves the city undefended.
    /// </summary>
    protected Task Garrison(long player, params (Shr.TroopId Id, int Amount)[] troops) => Change(world =>
    {
        var table = world.Table<TroopRow>();
        foreach (var row in table.Of(player).ToArray()) table.Remove(row);
        foreach (var (id, amount) in troops) table.Add(player, id.ToString(), new() { Id = id, Ready = amount });
    });

    protected static Req.March Attack(long city, params (Shr.TroopId Id, int Amount)[] troops) => Order(Shr.TargetType.TargetType_CITY, city, troops);

    /// <summary>Returns the player's only report of this type.</summary>
    protected static async Task<Resp.Report> ReportOf(PlainPlayer player, Shr.ReportType type)
    {
        // Single throws if there is no such report or more than one, so ask for a type that has
        // occurred just once. The list holds only headers; the report itself takes a second
        // request.
        var list = await player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 100 });
        return await player.Ask<Resp.Report>("reports/read", new Req.ReportId { id = list.headers.Single(header => header.reportType == type).id });
    }

    /// <summary>Returns the text key and the arguments of the game's last mail to the player.</summary>
    protected async Task<string> NewestLetter() =>
        (await Player.Ask<Resp.SystemMailHeaderList>("systemmails/list", new Req.MessageRange { limit = 1 })).headers[0].summary;

    protected Task<Resp.DynamicStartupData> TheirState() => Other.Ask<Resp.DynamicStartupData>("load/current");

    /// <summary>Returns the number of all troops of the player: ready, wounded and on marches.</summary>
    protected static int Soldiers(Resp.DynamicStartupData state) =>
        state.cityTroops.Sum(troop => troop.amount + troop.inHospitalAmount)
        + state.ownMarches.Sum(march => march.army!.troops.Sum(troop => troop.amount + troop.inHospitalAmount));
}
