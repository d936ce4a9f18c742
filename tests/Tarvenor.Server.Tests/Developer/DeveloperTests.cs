/*
 * Checks who may use the developer and automation commands, how bad commands are refused, and what
 * the commands do to the player and to others. Requests go over HTTP through Player or a second
 * PlainPlayer, while Server.Developer.Run calls a command inside the process without such a
 * request. The two fields feed Configure, so a test that changes them has to call Restart before
 * the server follows. Most effects are read back from the state that a client receives.
 */
using System.Net;
using System.Text;
using Tarvenor.Server.Core;
using Tarvenor.Server.Tests.Services;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Tests.Developer;

public sealed class DeveloperTests : CityTest
{
    const int PLAYER = 2, FARM = 25;

    /// <summary>
    /// Set by tests before Restart; the server that is already running keeps the options it was
    /// started with.
    /// </summary>
    bool _isDeveloper = true;
    string? _password = "open sesame";

    protected override ServerOptions Configure(ServerOptions options) =>
        options with { Developer = _isDeveloper, AutomationUser = "robot", AutomationPassword = _password };

    [Fact]
    public async Task Without_developer_mode_commands_work_only_from_inside_the_process()
    {
        _isDeveloper = false;
        await Restart();
        await Player.Enter();
        Player.Authorization = Basic("robot:open sesame");
        // The whole state is compared as bytes, so a change to any part of it would show, not only
        // one that these three commands are meant to make.
        byte[] before = (await State()).ToBytes();
        foreach (string address in new[] { "game/api/city/max_city", "restart", "automation/api/shield/deactivate" })
            Assert.Null(await Player.Ask(address, new Req.Player { username = "Player1" }));
        Assert.Equal(before, (await State()).ToBytes());

        // The same command that was just ignored over HTTP works here, although developer mode is
        // still off.
        await Server.Developer.Run(PLAYER, "city/max_city");
        var buildings = (await State()).building;
        Assert.Equal(20, buildings.Single(b => b.buildingType == BuildingType_PALACE).level);
        Assert.Contains(buildings, b => b is { buildingType: BuildingType_HOSPITAL, level: 20 });
    }

    [Fact]
    public Task Developer_mode_is_not_offered_to_other_machines() => Assert.ThrowsAsync<ArgumentException>(
        () => LocalServer.StartAsync(new() { DataFolder = Path.Combine(Folder, "other"), Port = 0, Developer = true, Listen = "127.0.0.2" }));

    [Fact]
    public async Task A_command_acts_on_the_player_who_sends_it_whomever_it_names()
    {
        using var other = new PlainPlayer(Server.Url, "device-2");
        await other.LogIn();
        // Resources writes the id of the first player into the message, but the second player
        // sends it. The 7 ankhs must arrive at the sender, while the player who is named keeps
        // 500.
        await other.Ask("game/api/resource/set", Resources("ResourceName_ANKHS", 7));
        Assert.Equal((500, 7), (Amount(await State(), "ANKHS"), Amount(await other.Ask<Resp.DynamicStartupData>("load/current"), "ANKHS")));
    }

    [Fact]
    public async Task Bad_commands_are_refused_and_change_nothing()
    {
        await Refused(UNKNOWN_ID, "game/api/no/such/command");
        // Enum.Parse in .NET accepts any number as text, even if no member has that value, so an
        // undefined number is worth a case of its own.
        await Refused(UNKNOWN_ID, "game/api/resource/set", Resources("99", 1));
        await Refused(LIMIT_REACHED, "game/api/resource/set", Resources("ResourceName_GOLD", -1));
        await Refused(UNKNOWN_ID, "game/api/items/add", new Req.ItemBuy { itemId = "ITEM_NONE", amount = 1 });
        await Refused(LIMIT_REACHED, "game/api/items/add/all", new Req.ItemBuy { amount = int.MaxValue });
        await Refused(LIMIT_REACHED, "game/api/city/upgrade_building_to", new Req.Building { slotId = FARM, newSlotId = 21 });
        await Refused(LIMIT_REACHED, "game/api/clock/advance", Fields("seconds", "-5"));
        await Refused(BAD_TEXT, "game/api/vip/points", Fields("points", "many"));
    }

    /// <summary>
    /// Both commands complete the upgrade to level 2, but only the first moves the time.
    /// clock/finish_all is sent the same field and leaves the server time at START, hence the 0.
    /// </summary>
    [Theory]
    [InlineData("clock/advance", 3600)]
    [InlineData("clock/finish_all", 0)]
    public async Task Waiting_can_be_skipped(string command, int secondsLater)
    {
        await Player.Ask<Resp.Building>("buildings/upgrade", new Req.Building { slotId = 1 });
        await Player.Ask($"game/api/{command}", Fields("seconds", "3600"));
        var state = await State();
        Assert.Equal((2, START + secondsLater), (state.building.Single(b => b.slotId == 1).level, state.serverTime));
    }

    [Fact]
    public async Task A_planned_fault_hits_as_many_requests_as_asked_and_keeps_them_from_the_world()
    {
        var upgrade = new Req.Building { slotId = FARM };
        // The first fault is used up by one request. The second lasts for two and answers with
        // status 200, so the client gets a GameError in an answer that looks successful to HTTP.
        // The last upgrade is the first to reach the world and returns a building.
        await Server.Developer.Run(PLAYER, "net/fail", ("service", "buildings"), ("method", "upgrade"), ("status", 503), ("times", 1));
        await Player.Ask("buildings/upgrade", upgrade);
        Assert.Equal(HttpStatusCode.ServiceUnavailable, Player.LastAnswer.StatusCode);
        await Server.Developer.Run(PLAYER, "net/fail", ("service", "buildings"), ("method", "upgrade"), ("status", 200), ("times", 2));
        await Player.Ask<Resp.GameError>("buildings/upgrade", upgrade);
        await Player.Ask<Resp.GameError>("buildings/upgrade", upgrade);
        await Player.Ask<Resp.Building>("buildings/upgrade", upgrade);
    }

    [Fact]
    public async Task A_restart_gives_the_player_a_new_game_and_leaves_others_alone()
    {
        using var other = new PlainPlayer(Server.Url, "device-2");
        await other.LogIn();
        // Both cities are raised to the maximum first, so that level 1 for one player and palace
        // level 20 for the other show whose game was restarted.
        foreach (var player in new[] { Player, other }) await player.Ask("game/api/city/max_city");
        var signIn = new Req.Connect { socialNetwork = Shr.SocialNetwork.SocialNetwork_GOOGLE_PLAY, socialAccountId = "nefer@example.test" };
        // The sign-in is linked before the restart, because the last check is about whether the
        // link outlives it.
        await Player.Ask($"account/social_connect?deviceId={Player.Device}", signIn);
        await Player.Ask("restart", new Req.Player());
        await Player.LogIn();
        Assert.All((await State()).building, building => Assert.Equal(1, building.level));
        Assert.Equal(20, (await other.Ask<Resp.DynamicStartupData>("load/current")).playerInfo!.palaceLevel);
        // The sign-in still belongs to the player who has restarted the game.
        Assert.Equal(LINKED_ELSEWHERE, (await other.Ask<Resp.GameError>($"account/social_connect?deviceId={other.Device}", signIn)).errorCode);
    }

    [Theory]
    [InlineData("open sesame", "robot:open sesame", true)]
    [InlineData("open sesame", "robot:guess", false)]
    [InlineData("open sesame", null, false)]            // a session is not sufficient
    [InlineData(null, "robot:", false)]
    public async Task Automation_needs_the_credentials_that_the_server_was_given(string? password, string? sent, bool isAdmitted)
    {
        _password = password;
        await Restart();
        await Player.LogIn();
        Player.Authorization = sent == null ? null : Basic(sent);
        await Player.Ask("automation/api/shield/deactivate", new Req.Player { username = "Player1" });
        Assert.Equal(isAdmitted ? HttpStatusCode.OK : HttpStatusCode.Unauthorized, Player.LastAnswer.StatusCode);
        // The city still has its shield at START, so only a command that was carried out can bring
        // the end of it down to START or earlier. A refused one has to leave it in place, which
        // the status code alone would not prove.
        Assert.Equal(isAdmitted, (await State()).city!.city!.shieldActiveUntil <= START);
    }

    [Fact]
    public async Task Automation_moves_cities_together_and_starts_games_over()
    {
        using var other = new PlainPlayer(Server.Url, "device-2");
        await other.LogIn();
        Player.Authorization = Basic("robot:open sesame");
        var names = Fields("movingPlayer", "Player2");
        // Fields makes a message with one field, so the second is added by hand.
        names.fields.Add(new() { key = "targetPlayer", value = "Player1" });
        var tile = await Player.Ask<Shr.Coordinates>("automation/api/city/move", names);
        var home = (await State()).city!.coordinates!;
        // The larger of the two differences is the distance in tiles, counting diagonal steps as
        // one: 3 across and 5 down gives 5. The lower bound of 1 rules out that both cities share
        // a tile.
        Assert.InRange(Math.Max(Math.Abs(tile.x - home.x), Math.Abs(tile.y - home.y)), 1, 5);

        // Raises the palace first, as level 1 would prove nothing about the reset otherwise.
        await Server.Developer.Run(PLAYER, "city/max_city");
        await Player.Ask("automation/api/reset", new Req.Player { username = "Player1" });
        await Player.LogIn();
        Assert.Equal(1, (await State()).playerInfo!.palaceLevel);
    }

    /// <summary>
    /// Builds the header of HTTP Basic authentication, which is the Base64 form of "user:password".
    /// </summary>
    static string Basic(string credentials) => $"Basic {Convert.ToBase64String(Encoding.UTF8.GetBytes(credentials))}";
    static Req.GenericMessage Fields(string key, string value) => new() { fields = [new() { key = key, value = value }] };

    /// <summary>
    /// Names the first player as the owner, whoever sends the message.
    /// </summary>
    static Shr.ResourceItemList Resources(string name, long amount) =>
        new() { player = new() { id = PLAYER }, items = [new() { resourceName = name, amount = amount }] };
}
