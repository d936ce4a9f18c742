/*
 * Plays throne wars from both sides: as an alliance that attacks, garrisons and rules, and as a
 * player who joins the bots holding the throne. Wars are started by developer commands or come
 * round within a week of clock time, and titles are settled when a war ends. The helpers move
 * cities, guards and troops directly in the world, while marches and titles go through requests.
 * Throne and Titles return snapshots, so tests ask again after each change.
 */
using System.Text.Json;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Thrones;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Server.Tests.Services.AllianceBuildings;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Tests.Services;

public sealed class ThroneTests : BuildingTest
{
    const string CHANGE = "player/title/change", TITLE = "base.thronewars.TITLE_", RULER = TITLE + "RULER", COMMANDER = TITLE + "COMMANDER",
        BUILDER = TITLE + "BUILDER";
    const int HOUR = 3600, WEEK = 7 * 24 * HOUR;
    const Shr.TroopId ELITE = Shr.TroopId.TroopId_TROOP_T4_DAMAGER;

    [Fact]
    public async Task Whoever_holds_the_throne_at_the_end_of_a_war_rules_until_the_next_one()
    {
        var throne = await Throne();
        Assert.NotEqual(Alliance, throne.alliance!.id);
        Assert.Equal(RULER, (await Titles()).Single().Title);

        // Each refusal is checked before the step that removes its cause: first no war runs, then
        // the city stands too far away. A garrison is refused while another alliance holds the
        // throne.
        Assert.Equal(NO_WAR, await CodeOf(Player, "march/rally/start", Rally(throne)));
        await Server.Developer.Run(ME, "throne_wars/start_or_extend_event", ("duration", HOUR));
        Assert.Equal(OUTSIDE_BATTLEGROUND, await CodeOf(Player, "march/rally/start", Rally(throne)));
        Assert.Equal(NOT_ALLOWED, await CodeOf(Player, "march/send", March(MarchType_GARRISON, throne)));
        await MoveToBattleground();
        await Attack(throne);
        Assert.NotEqual(Alliance, (await Throne()).alliance!.id);       // the guards were stronger

        // The same kind of attack now meets no guards, and the player has 1000 more to fight with.
        await GuardsLeave(throne);
        await Give(ME, 1000);
        await Attack(throne);
        Assert.Equal(Alliance, (await Throne()).alliance!.id);
        await Friend.Ask<Resp.ExtendedMarch>("march/send", March(MarchType_GARRISON, throne));
        // The two attacks have already used at least 720 seconds of the one-hour war, so another
        // hour passes its end.
        Clock.Advance(HOUR);
        var state = await State();
        Assert.Equal((RULER, 0.1f), (state.playerInfo!.title, Bonus(state, Shr.ModifierTarget.ModifierTarget_TROOP_FIELD_DAMAGE)));
        Assert.Equal([(RULER, ME)], await Titles());
        var news = (await Friend.Ask<Resp.SystemMailHeaderList>("systemmails/list", new Req.MessageRange { limit = 2 })).headers;
        // Takes the second line of each summary and its second part between underscores:
        // "x\ny_taken_z" gives "taken". The newest message comes first.
        Assert.Equal(["ruled", "taken"], news.Select(header => header.summary.Split('\n')[1].Split('_')[1]));

        // The title goes to whoever leads the alliance when a war ends, so the new leader gets it
        // a week later and the old one loses it.
        await Player.Ask("alliance/management/transfer_leadership", new Shr.PlayerInfo { id = FRIEND_ID });
        Clock.Advance(WEEK);
        Assert.Equal([(RULER, FRIEND_ID)], await Titles());
        Assert.Equal("", (await State()).playerInfo!.title);
    }

    [Fact]
    public async Task A_bot_who_rules_gives_titles_to_the_players_of_its_alliance()
    {
        int holder = (await Throne()).alliance!.id;
        await Join(FRIEND_ID);
        Clock.Advance(WEEK);
        var titles = await Titles();
        // Any bot may rule, so its id is taken from the answer itself; only its title and the
        // whole second entry are really tested.
        Assert.Equal([(RULER, titles[0].Holder), (BUILDER, FRIEND_ID)], titles);
        await HearUntil<Shr.PlayerInfo>(Friend, info => info.title == BUILDER);
        await Join(ME);
        Clock.Advance(WEEK);
        // A later member gets the next title, and the earlier holders keep theirs.
        Assert.Equal([.. titles, (COMMANDER, ME)], await Titles());
        await Friend.Ask("alliance/membership/leave");
        Clock.Advance(WEEK);
        // Leaving the alliance costs the title at the next settlement, but does not move the other
        // player to it.
        Assert.Equal([titles[0], (COMMANDER, ME)], await Titles());

        // Writes the membership directly, without an application or the consent of a leader.
        Task Join(int player) => Change(_ => Server.Get<AllianceBook>().SetMember(player, holder, Shr.AllianceRank.AllianceRank_RANK_1));
    }

    /// <summary>
    /// One share is 3000 troops, which the guards withstand; three shares make 9000, which they do
    /// not.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public async Task The_throne_falls_to_several_players_but_not_to_one(int marches, bool falls)
    {
        await AttackInWar(marches);
        Assert.Equal(falls, (await Throne()).alliance!.id == Alliance);
    }

    [Fact]
    public async Task Guards_who_have_suffered_are_relieved_before_the_next_war()
    {
        await AttackInWar(marches: 1);
        long throne = (await Throne()).id;
        // Leaves each guard march a single troop. If these marches still stood there in the next
        // war, 3000 attackers would win, so the failed attack below proves that they were
        // replaced. ToArray copies the matches before the rows are edited.
        await Change(world =>
        {
            foreach (var guard in world.Table<MarchRow>().All.Where(march => march.TargetId == throne && march.Owner != ME).ToArray())
                world.Table<MarchRow>().Edit(guard).Troops = [new() { Id = ELITE, Ready = 1 }];
        });
        Clock.Advance(WEEK);
        await AttackInWar(marches: 1);
        Assert.NotEqual(Alliance, (await Throne()).alliance!.id);
    }

    [Fact]
    public async Task Bots_do_not_leave_the_alliance_on_the_throne_to_join_players()
    {
        int holder = (await Throne()).alliance!.id, before = await SizeOf(holder);
        await MoveToBattleground();                                     // the nearest bots come first
        await SetJoinMode(Shr.AllianceJoinMode.AllianceJoinMode_OPEN);
        Clock.Advance(HOUR);
        // Shows that bots did move in this hour; without it, the unchanged size below would prove
        // nothing.
        Assert.True(await SizeOf(Alliance) > 10);
        Assert.Equal(before, await SizeOf(holder));

        Task<int> SizeOf(int alliance) => Server.Run(_ => Server.Get<AllianceBook>().MembersOf(alliance).Count);
    }

    [Fact]
    public async Task Developers_can_lead_a_throne_war()
    {
        const string LOCATION = "base.thronewars.location_throne";
        await Server.Developer.Run(ME, "throne_wars/remove_locations");
        await Server.Developer.Run(ME, "throne_wars/spawn_locations");
        await Server.Developer.Run(ME, "throne_wars/start_or_extend_event", ("duration", HOUR));
        // The second call extends the running war to two hours. The checks below rely on it: after
        // half an hour and another hour, 1.5 hours have passed and no title may have been given
        // yet.
        await Server.Developer.Run(ME, "throne_wars/start_or_extend_event", ("duration", HOUR));
        await Server.Developer.Run(ME, "throne_wars/leave_location", ("locationId", LOCATION));
        Assert.Null((await Throne()).alliance);
        await Server.Developer.Run(ME, "throne_wars/occupy_location", ("locationId", LOCATION));
        await MoveToBattleground();
        await Player.Ask<Resp.ExtendedMarch>("march/send", March(MarchType_GARRISON, await Throne()));
        Clock.Advance(HOUR / 2);
        // Giving up the location must also send the garrison home, not only clear the holder.
        await Server.Developer.Run(ME, "throne_wars/leave_location", ("locationId", LOCATION));
        Assert.Equal(MarchType_RETURNING_GARRISON, (await State()).ownMarches.Single().march!.marchType);
        await Server.Developer.Run(ME, "throne_wars/occupy_location", ("locationId", LOCATION));
        Clock.Advance(HOUR);
        Assert.DoesNotContain((RULER, ME), await Titles());
        await Server.Developer.Run(ME, "throne_wars/end_event");
        Assert.Equal([(RULER, ME)], await Titles());
    }

    /// <summary>
    /// Saved rows may hold titles as an object from name to player id. Reading one must turn it
    /// into list entries and map the name "River king" to the ruler's title.
    /// </summary>
    [Fact]
    public void Titles_of_an_earlier_version_keep_their_holders() =>
        Assert.Equal([new(RULER, 7)], JsonSerializer.Deserialize<ThroneRow>("""{"Titles":{"River king":7}}""")!.Titles);

    [Fact]
    public async Task The_ruler_gives_each_title_to_one_person()
    {
        await Refused(NOT_ALLOWED, CHANGE, new Req.ChangePlayerTitle { playerId = FRIEND_ID, title = COMMANDER });
        await Server.Developer.Run(ME, "player/set_title", ("title", RULER));
        // Even a ruler cannot take a second title, give away the ruler's own, or name a player who
        // does not exist.
        await Refused(NOT_ALLOWED, CHANGE, new Req.ChangePlayerTitle { playerId = ME, title = COMMANDER });
        await Refused(UNKNOWN_NAME, CHANGE, new Req.ChangePlayerTitle { playerId = FRIEND_ID, title = RULER });
        await Refused(UNKNOWN_ID, CHANGE, new Req.ChangePlayerTitle { playerId = 99, title = COMMANDER });

        await Player.Ask(CHANGE, new Req.ChangePlayerTitle { playerId = FRIEND_ID, title = COMMANDER });
        await HearUntil<Shr.PlayerInfo>(Friend, info => info.title == COMMANDER);
        Assert.Equal(0.1f, Bonus(await Friend.Ask<Resp.DynamicStartupData>("load/current"), Shr.ModifierTarget.ModifierTarget_MARCH_SIZE));
        const int BOT = 1000;
        // The friend holds this title, so taking it away needs the confirmed flag.
        await Refused(WRONG_STATE, CHANGE, new Req.ChangePlayerTitle { playerId = BOT, title = COMMANDER });
        await Player.Ask(CHANGE, new Req.ChangePlayerTitle { playerId = BOT, title = COMMANDER, confirmed = true });
        // A person holds one title at a time: the bot's new one replaces the old, which then stays
        // vacant and does not return to the friend.
        await Player.Ask(CHANGE, new Req.ChangePlayerTitle { playerId = BOT, title = BUILDER });
        Assert.Equal([(RULER, ME), (BUILDER, BOT)], await Titles());
        // A request without a title takes away the one the player holds.
        await Player.Ask(CHANGE, new Req.ChangePlayerTitle { playerId = BOT });
        Assert.Equal([(RULER, ME)], await Titles());
    }

    /// <summary>
    /// Asks for the map view that covers just the clearing. Single makes the test fail if the view
    /// holds no throne or more than one.
    /// </summary>
    async Task<Resp.MapThroneWarsLocation> Throne()
    {
        var middle = MapStore.ThroneClearing;
        var request = new Req.MapViewport { minX = middle.MinX, minY = middle.MinY, maxX = middle.MaxX, maxY = middle.MaxY };
        return (await Player.Ask<Resp.Viewport>("map/get", request)).throneWarsLocations.Single();
    }

    /// <summary>
    /// Keeps the order of the server's answer, and the tests compare that order as well.
    /// </summary>
    async Task<List<(string Title, int Holder)>> Titles() =>
        [.. (await Player.Ask<Resp.PlayerTitleList>("player/title/list")).assignedTitles.Select(held => (held.player!.title, held.player.id))];

    /// <summary>
    /// Puts both cities on the left edge of the clearing grown by 3, so they stand near the throne
    /// but outside the clearing. Adding the player id to y gives them different tiles. The pattern
    /// only names the area and always matches, so default is never used.
    /// </summary>
    Task MoveToBattleground() => Change(_ =>
    {
        var map = Server.Get<MapBook>();
        foreach (int player in new[] { ME, FRIEND_ID })
            map.MoveCity(player, MapStore.ThroneClearing.Grown(3) is var area ? new Tile(area.MinX, area.MinY + player) : default);
    });

    static Req.RallyAttack Rally(Resp.MapThroneWarsLocation throne)
    {
        var order = March(MarchType_RALLY_ATTACK, throne);
        order.startDelay = 300;
        return new() { march = order };
    }

    /// <summary>
    /// After the march is sent, 360 seconds pass so that it can arrive and fight before the caller
    /// looks at the throne.
    /// </summary>
    async Task Attack(Resp.MapThroneWarsLocation throne)
    {
        await AttackAlone(ME, March(MarchType_RALLY_ATTACK, throne));
        Clock.Advance(HOUR / 10);
    }

    /// <summary>Attacks with as many troops as several players with the highest palace and most of the research can send.</summary>
    async Task AttackInWar(int marches)
    {
        // All shares travel as one army, so a test for three players sends a single march of 9000.
        int size = 3000 * marches;
        await Server.Developer.Run(ME, "throne_wars/start_or_extend_event", ("duration", HOUR));
        await MoveToBattleground();
        await Change(world =>
        {
            // The march size modifier is needed beside the troops: owning them does not allow one
            // march to carry them all. It lasts an hour, which covers the attack.
            world.Table<TroopRow>().Add(ME, ELITE.ToString(), new() { Id = ELITE, Ready = size });
            world.Table<ModifierRow>().Add(ME, "test",
                new() { Target = Shr.ModifierTarget.ModifierTarget_MARCH_SIZE, Summand = size, ExpiresAt = world.Now + HOUR });
        });
        var order = March(MarchType_RALLY_ATTACK, await Throne());
        order.army = new() { troops = [new() { troopId = ELITE, amount = size }] };
        await AttackAlone(ME, order);
        Clock.Advance(HOUR / 10);
    }

    Task GuardsLeave(Resp.MapThroneWarsLocation throne) => Change(world =>
    {
        // Notes the time of the loss together with removing the marches, so the throne's row
        // agrees with the map. Marches of the test player stay.
        world.Table<ThroneRow>().Edit(0)!.GuardsLostAt = world.Now;
        var marches = world.Table<MarchRow>();
        foreach (var guard in marches.All.Where(march => march.TargetId == throne.id && march.Owner != ME).ToArray()) marches.Remove(guard);
    });

    /// <summary>
    /// Confirms the loss of the shield in advance, so a shielded city can still send the march.
    /// </summary>
    static Req.March March(Shr.MarchType type, Resp.MapThroneWarsLocation throne)
    {
        var order = Order(type, throne.id);
        (order.targetType, order.confirmedShieldLoss) = (Shr.TargetType.TargetType_THRONE_WARS_LOCATION, true);
        return order;
    }

    /// <summary>
    /// Counts only modifiers that come from a title, so other bonuses on the same target do not
    /// disturb the result. Without any, the sum is 0.
    /// </summary>
    static float Bonus(Resp.DynamicStartupData state, Shr.ModifierTarget target) => state.modifiers
        .Where(modifier => modifier.appliesTo == target && modifier.source == Shr.ModifierSource.ModifierSource_PLAYER_TITLE)
        .Sum(modifier => modifier.value!.factor);
}
