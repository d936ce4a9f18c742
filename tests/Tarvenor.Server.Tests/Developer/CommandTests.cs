/*
 * Runs developer commands inside the process, on behalf of the player ME, and then reads the
 * tables and books of the world, or asks as a client, to see what they changed. Run sends a
 * command and Ask evaluates a question inside the server. The steps of a test share one world and
 * build on each other, so many of them first create what the next command is to change or remove.
 */
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Queues;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.Tests.Services.AllianceBuildings;
using static Tarvenor.Proto.Shared.AllianceBuildingState;

namespace Tarvenor.Server.Tests.Developer;

/// <summary>Tests the developer commands that other tests do not use.</summary>
public sealed class CommandTests : BuildingTest
{
    const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE", RHINO = "MONSTER_SIEGE_RHINO";

    [Fact]
    public async Task Each_command_does_what_it_says()
    {
        await Run("guardians/give", ("guardianId", CROCODILE), ("level", 5), ("evolution", 1));
        // The command wants the id of the row and not the name of the guardian, so the id is
        // looked up first. Level 5 from the step before makes the fall to level 1 visible.
        await Run("guardians/reset", Number(await Ask(world => world.Table<GuardianRow>().Get(ME, CROCODILE)!.Id)));
        Assert.Equal(1, await Ask(world => world.Table<GuardianRow>().Get(ME, CROCODILE)!.Level));
        await Run("guardians/capture", new Resp.Guardian { guardianId = RHINO });
        await Run("guardians/finishState", Number(await Ask(_ => Captive().Id)));
        // The captive may have changed its state or be gone, in which case 0 is compared instead.
        // Captive() would not do here, as it throws when there is none.
        Assert.NotEqual(Resp.GuardianState.GuardianState_CAPTURED, await Ask(_ => Server.Get<GuardianBook>().CaptivesOf(ME).FirstOrDefault()?.State ?? 0));
        await Run("guardians/capture", new Resp.Guardian { guardianId = CROCODILE });
        await Run("guardians/releaseAllFromCity");
        Assert.False(await Ask(_ => Server.Get<GuardianBook>().CaptivesOf(ME).Any()));

        // Adds a limited queue first, so that the command has one to expire. The single queue left
        // afterwards is the one without which the player never is.
        await Server.Step(push => Server.Get<QueueBook>().Extend(ME, 3600, push));
        await Run("taskqueue/expire/premium");
        Assert.Single((await State()).taskQueues);
        await Run("systemmails/seed", ("count", 3));
        // Three mails were seeded, so the expected 4 includes one that the player had before.
        Assert.Equal(4, (await Player.Ask<Resp.SystemMailCount>("systemmails/count")).count);

        await Run("player/set_creation_date", ("timestamp", 5));
        await Run("player/set_last_active", ("timestamp", 6));
        // "is var row" matches null as well and only serves to name the row within an expression.
        // The branch with default is never taken.
        Assert.Equal((5, 6), await Ask(world => world.Table<PlayerRow>().Get(ME) is var row ? (row!.CreatedAt, row.LastActiveAt) : default));
        await Run("player/setStat", ("statType", "MONSTERS_KILLED"), ("statValue", 7));
        Assert.Equal(7, await Ask(_ => Server.Get<StatBook>().Value(ME, "MONSTERS_KILLED")));

        // Help has to be given once, so that a row exists. The reset then clears the time but
        // keeps the count at 1, and only the deletion removes the row.
        await Server.Step(push => Server.Get<FireHelp>().Give(ME, push));
        await Run("safetynet/rewards/resettime");
        Assert.Equal((1, 0), await Ask(world => world.Table<FireHelpRow>().Get(ME) is var row ? (row!.Times, row.LastAt) : default));
        await Run("safetynet/rewards/delete");
        Assert.Null(await Ask(world => world.Table<FireHelpRow>().Get(ME)));
        await Run("reports/addRandomMonsterReport");
        Assert.True(await Ask(world => world.Table<ReportRow>().Of(ME).Count) >= 2);
    }

    [Fact]
    public async Task Buildings_of_alliances_change_hands_and_are_finished_at_once()
    {
        long citadel = (await PlaceCitadel()).buildingId;
        await Run("alliance_building/set_progress_amount_left", ("buildingId", citadel), ("amountLeft", 0));
        Assert.Equal(AllianceBuildingState_ACTIVE, (await Info(Player, citadel)).state);

        // The mill is built for alliance 2, so that taking it over is a real change of hands.
        long mill = await Build(Shr.AllianceBuildingType.AllianceBuildingType_FOOD_MILL, alliance: 2, distance: -DISTANCE / 2);
        await Run("alliance_building/take_over", ("buildingId", mill));
        Assert.Equal(AllianceBuildingState_INVADED, (await Info(Player, mill)).state);
        await Run("alliance_building/give_back", ("buildingId", mill));
        Assert.Equal(AllianceBuildingState_ACTIVE, (await Info(Player, mill)).state);
    }

    /// <summary>
    /// Throws unless there is exactly one captive, so the test must not capture a second guardian
    /// before the first has left. It reads live state and is therefore called from within Ask.
    /// </summary>
    GuardianRow Captive() => Server.Get<GuardianBook>().CaptivesOf(ME).Single();
    Task<T> Ask<T>(Func<World, T> question) => Server.Run(question);
    Task Run(string command, params (string, object)[] fields) => Server.Developer.Run(ME, command, fields);
    Task Run(string command, WireMessage request) => Server.Developer.Run(ME, command, request);

    /// <summary>Some commands take a plain number, which is encoded like the first field of a message.</summary>
    static Req.ClaimByLongId Number(long id) => new() { id = id };
}
