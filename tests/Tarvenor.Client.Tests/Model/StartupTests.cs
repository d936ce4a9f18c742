/*
 * Checks how the player's state sent at startup is spread over the models of the client. The
 * constructor pushes static definitions with the hash "a", and most tests follow with a
 * DynamicStartupData from State, which names the same hash. They then read single values back from
 * the models or compare the signals in the rig's journal. When the hashes disagree, the outcome is
 * a logout instead of a completed login. The class is not disposable itself, so each test takes
 * over the rig with a using declaration.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.StartupData;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Cities;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Items;
using Tarvenor.Model.Mails;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.Reports;
using Tarvenor.Model.Stats;
using Tarvenor.Model.Tasks;
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Model;

public class StartupTests
{
    const string GOLD = "ResourceName_GOLD";

    readonly FeatureRig _rig = new();

    /// <summary>
    /// A state is checked against the definitions, so these have to arrive before any test pushes
    /// one. xUnit runs this anew for each test.
    /// </summary>
    public StartupTests() => _rig.Push<IStartupDataService>(new Resp.StaticStartupDataWithHash { hash = "a", data = new() });

    [Fact]
    public void Each_part_of_the_players_state_reaches_its_model()
    {
        using var rig = _rig;
        // The signal comes during the push, so the listener has to be there beforehand.
        rig.Note<LoginCompletedSignal>();
        rig.Push<IStartupDataService>(State());

        Assert.Equal(["LoginCompleted"], rig.Journal);
        Assert.True(rig.Get<FeatureFlagModel>().IsFeatureActive("GLOBAL_CHAT"));
        Assert.Equal("eu1", rig.Get<CurrentWorldModel>().ServerInfo.worldId);
        Assert.Equal("eu1", rig.Get<WorldSelectionModel>().CurrentWorld.worldId);
        Assert.Equal(3, rig.Get<BuildingsModel>().GetPalaceLevel());
        // The model works out the amount for the time it is asked about: 100 at 5000 plus 5
        // seconds at 10 each gives 150, which is below the maximum of 1000.
        Assert.Equal(150, rig.Get<CityResourcesModel>().GetValue(GOLD, 5005));
        Assert.Equal(7, rig.Get<TroopDataModel>().GetTroopByType(UiTroopId.TROOP_T1_DAMAGER)?.amount);
        Assert.Equal("Ann", rig.Get<PlayerModel>().PlayerInfo?.name);
        // The message counts unread and read reports, while the model gives unread and total, so 2
        // and 3 become 2 and 5. For messages countRead is left out and counts as 0, which makes 1
        // and 1.
        Assert.Equal((2, 5), (rig.Get<ReportModel>().GetUnreadCount(), rig.Get<ReportModel>().GetCount()));
        Assert.Equal((1, 1), (rig.Get<MessageModel>().GetUnreadCount(), rig.Get<MessageModel>().GetCount()));
        Assert.Equal(new IntVector2(3, 4), rig.Get<PlayerCityModel>().Coordinates);
        Assert.Equal(9, rig.Get<ItemsModel>().GetItem("speedup")?.amount);
        Assert.NotNull(rig.Get<ExtendedMarchModel>().Get(11));
        Assert.Equal("small", rig.Get<VisitorModel>().NextChestType);
        Assert.Single(rig.Get<MissionsModel>().GetActiveMissions());
        // Here 42 is the player's own id. State contains no list of members, so the membership in
        // alliance 8 can only come from the alliance in playerInfo.
        Assert.Equal((1, 8), (rig.Get<AlliancesDataModel>().GetJoinRequestCount(), rig.Get<AlliancesDataModel>().GetAllianceMemberShipStatus(42)?.allianceId));
        Assert.Equal(3, rig.Get<AllianceGiftsDataModel>().ClaimableGiftsCount);
        Assert.Single(rig.Get<ContinuousEventsModel>().GetAllEvents());
        Assert.Equal(12, rig.Get<StatsModel>().GetStat(StatName.HIGHEST_MONSTER_LEVEL_KILLED)?.value);
        Assert.Equal(1, rig.Get<RallyModel>().GetRallyCount());
        Assert.Equal(1, rig.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE));
        Assert.Single(rig.Get<GuardianGearDataModel>().GetEquippedGear(5));
    }

    [Fact]
    public void An_empty_state_is_a_state()
    {
        using var rig = _rig;
        rig.Note<LoginCompletedSignal>();
        // No field is set, so every model has to cope with empty lists and missing objects. The
        // missing hash must not be taken for a mismatch with the loaded "a" either, or the login
        // would not complete.
        rig.Push<IStartupDataService>(new Resp.DynamicStartupData());
        Assert.Equal(["LoginCompleted"], rig.Journal);
        Assert.False(rig.Get<IAllianceDataProvider>().IsPartOfAlliance());
    }

    [Fact]
    public void Other_definitions_than_the_loaded_ones_lead_to_a_new_login()
    {
        using var rig = _rig;
        rig.Get<ApplicationModel>().CurrentSceneName = GameConfig.SCENE_ORBIT;
        rig.Note<LogoutPlayerSignal>();
        rig.Note<LoginCompletedSignal>();
        // These definitions carry "b", while the state pushed next names "a". Both pushes together
        // may cause one logout and no completed login, and PlayerInfo stays null because the state
        // is not applied.
        rig.Push<IStartupDataService>(new Resp.StaticStartupDataWithHash { hash = "b", data = new() });
        rig.Push<IStartupDataService>(State());
        Assert.Equal(["LogoutPlayer"], rig.Journal);
        Assert.Null(rig.Get<PlayerModel>().PlayerInfo);
    }

    [Fact]
    public void A_broken_record_costs_only_itself()
    {
        using var rig = _rig;
        // State builds a new message on each call, so the broken records added here do not reach
        // other tests.
        var state = State();
        state.ownMarches.Add(new());                                                                  // an entry without a march
        state.building.Insert(0, new() { buildingId = 99, slotId = 1 });                              // the slot is already occupied by the palace
        rig.Push<IStartupDataService>(state);
        Assert.Equal(3, rig.Get<BuildingsModel>().GetPalaceLevel());
        Assert.NotNull(rig.Get<ExtendedMarchModel>().Get(11));
        // Each of the two broken records gives one error, while the palace and march 11 from the
        // same lists still arrive.
        Assert.Equal(2, rig.Errors.Count);
        // These errors are expected, so they are removed before the rig is disposed at the end of
        // the test.
        rig.Errors.Clear();
    }

    [Fact]
    public void A_new_state_lets_the_mailboxes_be_loaded_again_and_another_player_empties_them()
    {
        using var rig = _rig;
        rig.Push<IStartupDataService>(State());
        var mails = rig.Get<MessageModel>();
        // Puts mail 9 at the head of the mailbox, as if its first page had been loaded.
        mails.Add([new() { id = 9 }], offset: 0);
        rig.Push<IStartupDataService>(State());
        // After the second state the mail has no place in the list any more, hence the index -1,
        // so the page can be loaded again. Its content is kept and still found by id, since the
        // player is the same.
        Assert.Equal((-1, 9), (mails.GetIndex(9), mails.GetMessage(9L)?.header?.id));
        // From here on the journal shows only report updates. The next state repeats the same
        // player and the same counts, so it must not cause one.
        rig.Note<ReportModelUpdateSignal>();
        rig.Push<IStartupDataService>(State());
        Assert.Empty(rig.Journal);
        var other = State();
        // Only the player's id differs from the state before. The counts are equal, so both
        // updates below are due to the change of player.
        other.playerInfo!.id = 43;
        rig.Push<IStartupDataService>(other);
        Assert.Equal(["ReportModelUpdate", "ReportModelUpdate"], rig.Journal);                        // cleared, and then counted
    }

    /// <summary>
    /// Gives nearly every part one recognizable value. The hash must equal the one pushed by the
    /// constructor, or the state would be refused. The gold was last modified at 5000, the server
    /// time of the message, so its growth counts from there.
    /// </summary>
    static Resp.DynamicStartupData State() => new()
    {
        staticDataHash = "a",
        serverTime = 5000,
        featureFlags = { new() { flag = "GLOBAL_CHAT", isActive = true } },
        serverInfo = new() { worldId = "eu1" },
        building = { new() { buildingId = 1, slotId = 1, level = 3, buildingType = Shr.BuildingType.BuildingType_PALACE } },
        resource = { new() { resourceName = GOLD, amount = 100, maxAmount = 1000, autoAddPerSecond = 10, lastModificationTimestamp = 5000 } },
        cityTroops = { new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 7 } },
        playerInfo = new() { id = 42, name = "Ann", alliance = new() { id = 8 } },
        reportCount = new() { countUnread = 2, countRead = 3 },
        messageCount = new() { countUnread = 1 },
        city = new() { coordinates = new() { x = 3, y = 4 }, city = new() { id = 6 } },
        inventoryItem = { new() { itemId = "speedup", amount = 9 } },
        ownMarches = { new() { march = new() { id = 11 } } },
        visitor = new() { chestType = "small" },
        missions = { new() { id = "build" } },
        openInvitationsCount = new() { count = 1 },
        allianceGifts = 3,
        events = { new() { eventId = "hunt" } },
        stats = { new() { type = "HIGHEST_MONSTER_LEVEL_KILLED", value = 12 } },
        rallies = { new() { id = 2 } },
        taskQueues = { new() { id = 1, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE } },
        equippedGuardianGear = new() { gear = { new() { guardianId = 5 } } },
    };
}
