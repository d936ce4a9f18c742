/*
 * Plays rallies in an alliance that InitializeAsync fills up with bots, and moves the clock to the
 * moments at which they should act. Two tests let Player call a rally and look at who joins, and
 * the third waits for a bot's own call.
 */
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;

namespace Tarvenor.Server.Tests.Services.Rallies;

/// <summary>Tests how bots start and join rallies in their alliance.</summary>
public sealed class BotRallyTests : RallyTest
{
    const int ANSWERS = 150, TWO_HOURS = 7200;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Server.Developer.Run(ME, "alliance/fill", ("members", 12));
    }

    [Fact]
    public async Task Allies_follow_the_call_of_a_player_in_time()
    {
        var called = await StartOnDungeon(SPEARS, 50);
        Clock.Advance(ANSWERS);
        var rally = await RallyOf(Player);
        Assert.InRange(rally.participants.Count, 2, 4);
        Assert.InRange(rally.currentTroopCapacity, 90, rally.maxTroopCapacity);
        // An arrival of -1 means that the ally is already there. The others must arrive before the
        // call expires.
        Assert.All(rally.participants, ally => Assert.InRange(ally.marchArrivalAt, -1, called.expiresAt));
        // The remaining time leads to the start of the rally, and nobody may join or drop out
        // meanwhile.
        Clock.Advance(DELAY - ANSWERS);
        Assert.Equal(rally.participants.Count, (await RallyOf(Player)).participants.Count);
        Clock.Advance(TWO_HOURS / 4);
        Assert.Empty((await State()).ownMarches);
    }

    [Fact]
    public async Task Allies_with_a_handful_of_troops_stay_at_home()
    {
        await Change(_ =>
        {
            var cities = Server.Get<BotGarrisons>();
            // Each kind of troops is cut down to a single one: a stack of 500 loses 499.
            foreach (var bot in Server.Get<AllianceBook>().BotsOf(Server.Get<AllianceBook>().Of(ME)!.Id))
                cities.Lose(bot.Id, [.. cities.Of(bot.Id).Troops.Select(troops => new TroopFate(troops.Id, troops.Amount, Killed: troops.Amount - 1))]);
        });
        await StartOnDungeon(SPEARS, 50);
        Clock.Advance(ANSWERS);
        Assert.Empty((await RallyOf(Player)).participants);
    }

    [Fact]
    public async Task An_ally_calls_a_rally_every_two_hours_and_players_can_join()
    {
        // Ten minutes are enough for the first call of a bot.
        Clock.Advance(600);
        var rally = await RallyOf(Player);
        Assert.InRange(rally.initiator!.playerInfo!.id, BotRoster.FIRST_ID, int.MaxValue);
        await Join(Friend, rally, 10, SPEARS);
        // One second before the next call is due the old rally must be over, and the last second
        // below brings a new one with another id.
        Clock.Advance(TWO_HOURS - 1);
        Assert.Empty((await State()).rallies);
        var battle = (await ReportsOf(Friend, Shr.ReportType.ReportType_BATTLE_REPORT)).Single().report!.battleReport!;
        int friend = battle.troopOwners.FindIndex(owner => owner.id == FRIEND_ID);
        int killed = battle.attacker!.statistics.Where(kind => kind.troopOwnerIndex == friend).Sum(kind => kind.summary!.killedAmount);
        // Friend owned 200 troops before sending 10, so only the killed may be missing once the
        // army is home.
        Assert.Equal(200 - killed, (await StateOf(Friend)).cityTroops.Sum(troop => troop.amount + troop.inHospitalAmount));
        Clock.Advance(1);
        Assert.NotEqual(rally.id, (await RallyOf(Player)).id);
    }
}
