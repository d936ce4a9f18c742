/*
 * Checks what a client loads at its start: the static definitions, plain and compressed, and the
 * current state of the player. The first two tests read the load requests directly. The other two
 * edit the saved account rows through Change, restart the server and log in again, to see that
 * existing players are completed without getting their start resources a second time.
 */
using System.IO.Compression;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.DailyLogins;

namespace Tarvenor.Server.Tests.Services;

public sealed class LoadTests : ServerTest
{
    [Fact]
    public async Task A_client_gets_definitions_and_a_state_that_belong_together()
    {
        await Player.LogIn();
        string hash = (await Player.Ask<Resp.CurrentStartupHash>("load/hash")).hash;
        var plain = await Player.Ask<Resp.StaticStartupDataWithHash>("load/static");
        var zipped = await Player.Ask<Resp.CompressedStaticStartupDataWithHash>("load/static/compressed");
        var state = await Player.Ask<Resp.DynamicStartupData>("load/current");

        // A client can keep its definitions as long as the hash stays the same, so all four
        // answers must name the same one.
        Assert.All([plain.hash, zipped.hash, state.staticDataHash], h => Assert.Equal(hash, h));
        using var unzipped = new MemoryStream();
        // Unpacks the data to compare it byte by byte with the plain answer.
        using (var zip = new GZipStream(new MemoryStream(zipped.data!), CompressionMode.Decompress)) zip.CopyTo(unzipped);
        Assert.Equal(plain.data!.ToBytes(), unzipped.ToArray());
        Assert.Equal((long)START, state.serverTime);
    }

    /// <summary>Clients read these fields without a null check.</summary>
    [Fact]
    public async Task The_state_lacks_nothing_that_clients_rely_on()
    {
        await Player.LogIn();
        var state = await Player.Ask<Resp.DynamicStartupData>("load/current");
        object?[] needed =
        [
            state.playerInfo, state.city?.city, state.city?.coordinates, state.city?.playerInfo, state.visitor,
            state.messageCount, state.reportCount, state.guardianGearCraftingProgress,
            state.equippedGuardianGear, state.dailyPlayerActivityDynamicData, state.allianceDivinePowerDonationCooldown, state.serverInfo,
        ];
        Assert.All(needed, Assert.NotNull);
        Assert.Equal(16, state.building.Count);
        Assert.Single(state.taskQueues);
        // Counts distinct flags, so that a duplicate cannot hide a missing one.
        Assert.Equal(27, state.featureFlags.Select(f => f.flag).Distinct().Count());
        Assert.Equal(5000, Amount(state, "GOLD"));
        // the names of beast materials have no prefix
        Assert.Contains(state.resource, r => r.resourceName == "MONSTERMATERIAL_MONSTER_ASSASSIN_CROCODILE");
    }

    /// <summary>Otherwise existing players could not use new features.</summary>
    [Fact]
    public async Task Players_get_what_the_game_did_not_have_when_they_came()
    {
        await Player.LogIn();
        // The upgrade costs bricks, so a second grant of the start resources would show in the
        // amount.
        await Player.Ask("buildings/upgrade", new Req.Building { buildingType = Shr.BuildingType.BuildingType_FARM, slotId = 25 });
        double bricks = Amount(await State(), "BRICK");
        await Change(world =>
        {
            var days = world.Table<DailyLoginRow>();
            // ToArray copies the rows first, because the loop removes from the table it reads.
            foreach (var row in days.All.ToArray()) days.Remove(row);
            // Without its name in Begun and without its rows, the daily login looks like a service
            // that this account has not met yet.
            foreach (var account in world.Table<AccountRow>().All.ToArray()) world.Table<AccountRow>().Edit(account).Begun.Remove(nameof(DailyLoginService));
        });
        await Restart();
        await Player.LogIn();
        var state = await State();
        // Starting the missing service must leave the spent bricks and the 16 buildings alone.
        Assert.Equal(bricks, Amount(state, "BRICK"));
        Assert.Equal(16, state.building.Count);
    }

    [Fact]
    public async Task Players_of_a_world_without_such_records_keep_what_they_have()
    {
        await Player.LogIn();
        await Player.Ask("buildings/upgrade", new Req.Building { buildingType = Shr.BuildingType.BuildingType_FARM, slotId = 25 });
        double bricks = Amount(await State(), "BRICK");
        await Change(world =>
        {
            // Clears the whole list, unlike the test above, so the account has no record of any
            // service it has begun with. The login must still take its resources and buildings as
            // given.
            foreach (var account in world.Table<AccountRow>().All.ToArray()) world.Table<AccountRow>().Edit(account).Begun.Clear();
        });
        await Restart();
        await Player.LogIn();
        var state = await State();
        Assert.Equal(bricks, Amount(state, "BRICK"));
        Assert.Equal(16, state.building.Count);
    }
}
