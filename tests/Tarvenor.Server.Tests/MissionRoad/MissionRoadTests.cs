using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.Tests.MissionRoad;

/// <summary>Tests that the game can be completed by a player who only does what the open missions require, without any planning.</summary>
public sealed class MissionRoadTests : ServerTest
{
    const int DAY = 86_400, SHORTEST_BREAK = 600, LONGEST_BREAK = DAY / 6;

    /// <summary>The highest palace level takes more than two days.</summary>
    const int LONGEST_WAIT = 4 * DAY;

    readonly HashSet<string> _claimed = [];

    [Fact]
    public async Task Missions_lead_from_a_new_account_to_the_highest_level_of_everything()
    {
        await Player.Enter();
        var city = new Visit(Player, (await Player.Ask<Resp.StaticStartupDataWithHash>("load/static")).data!);
        var (work, army) = (new CityWork(city), new ArmyWork(city));
        double lastClaim = START;
        do
        {
            await city.Look();
            if (await ClaimMissions(city)) lastClaim = Clock.Exact;
            await UseItems(city);
            await work.HireBuilder();
            await work.Build();
            await work.Hurry();
            await work.Research();
            await work.HoldCeremony();
            await army.Heal();
            await army.Summon();
            await army.Hunt();
            await army.Gather();
            await army.Train();
            // The player stays online for hours at first, and later returns a few times a day.
            Clock.Advance(Math.Clamp((Clock.Exact - START) / 20, SHORTEST_BREAK, LONGEST_BREAK));
            if (Clock.Exact - lastClaim > LONGEST_WAIT) Assert.Fail($"Stuck with {string.Join(", ", city.State.missions.Select(mission => mission.id))}.");
        }
        while (city.State.missions.Count > 0);

        // Other kinds of beasts live in other sectors.
        var chains = MissionTable.All.Where(mission => mission.Type != Resp.MissionType.HUNT).GroupBy(mission => mission.Chain);
        Assert.Empty(chains.Select(chain => chain.MaxBy(mission => mission.Step)!.Id).Except(_claimed));
    }

    async Task<bool> ClaimMissions(Visit city)
    {
        int before = _claimed.Count;
        while (city.State.missions.Find(mission => mission.state == Resp.MissionState.CLAIMABLE) is { } done)
        {
            await city.Order("missions/claim", new Req.ClaimMissionReward { missionID = done.id });
            _claimed.Add(done.id);
        }
        return _claimed.Count > before;
    }

    /// <summary>Opens chests for which there is a key, and uses resource items when stocks are low.</summary>
    static async Task UseItems(Visit city)
    {
        foreach (var stack in city.State.inventoryItem.ToArray())
        {
            var (item, inventory) = (city.Item(stack), city.State.inventoryItem);
            bool isUseful = item.effectMetadata is { effectType: Shr.EffectType.EffectType_ADD_RESOURCE } effect
                ? !city.HasPlentyOf(Enum.Parse<Shr.ResourceName>(effect.parameterType))
                : item.rewards.Count > 0 && item.itemConsumptionDependencies.TrueForAll(key => inventory.Exists(own => own.itemId == key.itemId));
            if (isUseful) await city.Order("items/use", new Req.ItemUse { id = stack.id });
        }
    }
}
