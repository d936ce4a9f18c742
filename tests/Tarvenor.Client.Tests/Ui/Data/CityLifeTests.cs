/*
 * Tests what the city screens learn about ceremonies, daily logins, help requests and running
 * works. Each test fills the models of a fresh rig, whose server time is 1000, and asks a provider
 * from IUiLogicData. Times in the test data are therefore before, at or after 1000. A further test
 * reads all properties of that interface to create the providers.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Response.CeremonyStatus;

namespace Tarvenor.Client.Tests.Ui.Data;

public sealed class CityLifeTests : IDisposable
{
    readonly FeatureRig _rig = new(serverTime: 1000);

    IUiLogicData Data => _rig.Get<IUiLogicData>();

    public void Dispose() => _rig.Dispose();

    /// <summary>Providers are created on first access, so errors in their creation would not be noticed otherwise.</summary>
    [Fact]
    public void All_that_screens_may_ask_is_there()
    {
        // Reflection covers a new property of the interface without a change here, but not
        // properties inherited from a base interface.
        foreach (var property in typeof(IUiLogicData).GetProperties()) Assert.NotNull(property.GetValue(Data));
    }

    [Fact]
    public void One_ceremony_at_a_time_and_its_worship_is_fetched_first()
    {
        // Ceremony 1 runs from 900 to 1300, so at 1000 it has 300 seconds left and a progress of
        // 100 / 400 = 0.25.
        _rig.Get<CeremoniesModel>().Initialize([
            new() { id = 1, status = CeremonyStatus_RUNNING, rarity = Shr.Rarity.Rarity_EPIC, worshipProduction = new() { startedAt = 900, doneAt = 1300 } },
            new() { id = 2, status = CeremonyStatus_CLAIMABLE }, new() { id = 3, status = CeremonyStatus_OPEN }]);
        var ceremonies = Data.CeremoniesDataProvider;

        Assert.Equal(UiCeremonyRestriction.AlreadyRunning | UiCeremonyRestriction.NeedsToClaimFirst, ceremonies.GetRestriction(1));
        // The claimable ceremony does not have to wait for its own claim, so only the running one
        // is in its way. The open one is held up by both.
        Assert.Equal(UiCeremonyRestriction.TooManyTasksRunning, ceremonies.GetRestriction(2));
        Assert.Equal(UiCeremonyRestriction.TooManyTasksRunning | UiCeremonyRestriction.NeedsToClaimFirst, ceremonies.GetRestriction(3));
        // Quality is a number derived from the rarity, 3 for EPIC, and an unknown ceremony gives
        // -1.
        Assert.Equal((1L, 2L, 300, 0.25f, 3, -1),
            (ceremonies.GetCeremonyInProgress(), ceremonies.GetCeremonyClaimable(), ceremonies.GetRemainingSecs(1),
                ceremonies.GetProgress(1), ceremonies.GetQuality(1), ceremonies.GetQuality(9)));
    }

    [Theory]
    [InlineData(1000, 3, RewardState.Claimed)]
    [InlineData(1000, 4, RewardState.ReadyToBeClaimed)]
    [InlineData(1001, 4, RewardState.LockedForNextDay)]
    [InlineData(1000, 5, RewardState.Locked)]
    [InlineData(1000, 8, RewardState.Invalid)]
    public void Each_day_brings_the_next_reward(long claimableAt, int day, RewardState state)
    {
        // Seven rewards make day 8 invalid.
        _rig.Get<DailyLoginModel>().Initialize([.. Enumerable.Range(1, 7).Select(_ => new Resp.DailyLoginRewards())]);
        // Three days are claimed, so day 4 is next. It is ready when its time is exactly the
        // present, 1000, and locked for the next day when it is one second later. Day 5 stays
        // locked in either case.
        _rig.Get<DailyLoginModel>().UpdateState(new() { claimedDay = 3, nextRewardClaimableAt = claimableAt });
        Assert.Equal(state, Data.DailyLoginDataProvider.GetStateForDay(day));
    }

    [Fact]
    public void Members_help_others_once_and_ask_once_for_a_building()
    {
        Shr.PlayerInfo me = new() { id = 7, alliance = new() { id = 2 } }, other = new() { id = 8 };
        _rig.Get<PlayerModel>().Initialize(me, vipLevelUp: false);
        // The first list holds the player's own requests, and the one for slot 5 prevents another
        // for that building. In the second list only request 2 can be helped: 3 has no assists
        // left, 4 already has this player among its helpers, and 5 is the player's own.
        _rig.Get<HelpRequestsModel>().Initialize(
            [new() { id = 1, building = new() { slotId = 5 } }],
            [
                new() { id = 2, requester = other, remainingAssists = 1 },
                new() { id = 3, requester = other },
                new() { id = 4, requester = other, remainingAssists = 1, helpers = { me } },
                new() { id = 5, requester = me, remainingAssists = 1 },
            ]);
        var help = Data.HelpRequestsDataProvider;

        Assert.Equal((false, true, true), (help.CanRequestBuildingHelp(5), help.CanRequestBuildingHelp(6), help.CanRequestTroopHealingHelp()));
        Assert.Equal((1, true, false), (help.GetIncomingHelpRequestCount(), help.CanHelp(2), help.CanHelp(4)));
    }

    /// <summary>The last minutes of a construction are free. Before that the alliance can help, and after a help request only items remain.</summary>
    [Theory]
    [InlineData(1000, true, CityTaskActionType.Finish)]
    [InlineData(9000, true, CityTaskActionType.RequestHelp)]
    [InlineData(9000, false, CityTaskActionType.SpeedUp)]
    public void Works_in_the_city_offer_what_helps_most(long buildingEnd, bool isInAlliance, CityTaskActionType action)
    {
        // Membership only matters while much time is left: an end at 1000 is due now and can be
        // finished, whereas 9000 leaves 8000 seconds, for which members ask for help and others
        // speed up.
        _rig.Get<PlayerModel>().Initialize(new() { id = 7, alliance = isInAlliance ? new() { id = 2 } : null }, vipLevelUp: false);
        _rig.Get<BuildingsModel>().Initialize([new()
        {
            buildingId = 1, slotId = 5, buildingType = Shr.BuildingType.BuildingType_FARM, level = 1,
            cityBuildingState = Shr.CityBuildingState.CityBuildingState_UPGRADING,
            levelChange = new() { value = 2, startedAt = 900, doneAt = buildingEnd },
        }]);
        // Two ceremonies lead to one entry, because the claimable one is offered and the running
        // one is not listed beside it.
        _rig.Get<CeremoniesModel>().Initialize(
        [
            new() { id = 1, status = CeremonyStatus_RUNNING, worshipProduction = new() { startedAt = 900, doneAt = 1300 } },
            new() { id = 2, status = CeremonyStatus_CLAIMABLE },
        ]);
        var tasks = new List<CityTaskInformationStruct>();

        Data.AffairCityDataProvider.AddActiveTasks(tasks);

        // Sorting by category keeps the test independent of the order in which the provider adds
        // the tasks.
        Assert.Equal([(action, UiAffairsCategory.Building), (CityTaskActionType.Claim, UiAffairsCategory.Ceremony)],
            tasks.Select(task => (task.m_actionType, task.m_category)).OrderBy(task => task.m_category));
    }
}
