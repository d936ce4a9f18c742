/*
 * Pushes server messages about alliance buildings and marches through their services and checks
 * what the model, the data provider and the signals make of them. The constructor sets the
 * player's alliance and the definitions of two building types, whose 1000 construction points and
 * 500 resources are the totals behind the expected numbers. Building creates a message and Push
 * delivers it. Several tests set a time of last update relative to Now, because the provider works
 * out values between messages from a rate and the time passed.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Ui.Data.AllianceBuildings.States;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Vocabulary;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingAction;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingState;

namespace Tarvenor.Client.Tests.Model;

/// <summary>Tests how the client interprets the server's messages about alliance buildings.</summary>
public sealed class AllianceBuildingsTests : IDisposable
{
    /// <summary>
    /// OWN is the alliance of the player set up in the constructor; the other two differ from it
    /// and from each other.
    /// </summary>
    const int OWN = 8, OTHER = 9, THIRD = 10;

    readonly FeatureRig _rig = new();

    public AllianceBuildingsTests()
    {
        _rig.Get<PlayerModel>().Initialize(new() { id = 42, alliance = new() { id = OWN } }, vipLevelUp: false);
        Model.Initialize(
            [
                new() { type = Shr.AllianceBuildingType.AllianceBuildingType_CITADEL,
                    category = Shr.AllianceBuildingCategory.AllianceBuildingCategory_CITADEL },
                new()
                {
                    type = Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE,
                    category = Shr.AllianceBuildingCategory.AllianceBuildingCategory_RESOURCES,
                    requiredBuildingTypes = [Shr.AllianceBuildingType.AllianceBuildingType_CITADEL],
                },
            ],
            [
                new() { buildingType = Shr.AllianceBuildingType.AllianceBuildingType_CITADEL, level = 1, constructionPoints = 1000 },
                new() { buildingType = Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE, level = 1, resourcesTotal = 500 },
            ]);
    }

    AllianceBuildingsModel Model => _rig.Get<AllianceBuildingsModel>();
    IAllianceBuildingsDataProvider Data => _rig.Get<IAllianceBuildingsDataProvider>();
    /// <summary>
    /// Read from the same clock as the provider's, so "passed" seconds before Now are exactly the
    /// time it reckons with.
    /// </summary>
    long Now => _rig.Get<ServerTimeModel>().CurrentTime;

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The result depends on owner, state, possible action, troops and rate together. An own
    /// building under construction waits without troops, while another alliance's is shown as
    /// constructing all the same. For an invaded one without troops the sign of the rate decides: 0
    /// is invaded, -1 is being destroyed and 1 is unknown.
    /// </summary>
    [Theory]
    [InlineData(OWN, Constructing, 0, 0, Construct, AllianceBuildingUiState.WaitingForConstruction)]
    [InlineData(OWN, Constructing, 5, 1, Construct, AllianceBuildingUiState.Constructing)]
    [InlineData(OWN, Active, 5, 0, Garrison, AllianceBuildingUiState.ActiveStateGarrisoned)]
    [InlineData(OWN, Invaded, 5, 0, Garrison, AllianceBuildingUiState.ActiveStateGarrisoned)]      // possible actions take precedence
    [InlineData(OWN, Invaded, 0, 0, Recapture, AllianceBuildingUiState.InvadedState)]
    [InlineData(OWN, Invaded, 0, -1, Recapture, AllianceBuildingUiState.DestructingState)]
    [InlineData(OWN, Invaded, 0, 1, Recapture, AllianceBuildingUiState.Unknown)]
    [InlineData(OWN, Repairing, 0, 0, Repair, AllianceBuildingUiState.DamagedState)]
    [InlineData(OWN, Repairing, 5, 1, Repair, AllianceBuildingUiState.Repairing)]
    [InlineData(OWN, Active, 0, 0, Attack, AllianceBuildingUiState.ActiveStateUnprotected)]
    [InlineData(OWN, Active, 5, 0, Farm, AllianceBuildingUiState.ActiveStateFarming)]
    [InlineData(OWN, Active, 0, 0, Farm, AllianceBuildingUiState.ActiveStateWaitingToFarm)]
    [InlineData(OWN, Regenerating, 0, 1, AllianceBuildingAction.Invalid, AllianceBuildingUiState.Regenerating)]
    [InlineData(OWN, Demolished, 0, 0, AllianceBuildingAction.Invalid, AllianceBuildingUiState.Demolished)]
    [InlineData(OTHER, Constructing, 0, 0, Construct, AllianceBuildingUiState.Constructing)]
    [InlineData(OTHER, Active, 0, 0, Attack, AllianceBuildingUiState.ActiveState)]                 // other alliances do not see the defenders
    [InlineData(OTHER, Active, 0, 0, Farm, AllianceBuildingUiState.ActiveStateFarming)]
    public void Buildings_are_shown_by_their_state(
        int owner, AllianceBuildingState state, int troops, double rate, AllianceBuildingAction action, AllianceBuildingUiState shown)
    {
        var message = Building(1, owner, state);
        message.currentTroopCapacity = troops;
        message.constructionPointsPerSecond = rate;
        // The cast goes by number, so both enumerations must keep the same values; the state in
        // Building relies on this too.
        message.possibleActions.Add((Shr.AllianceBuildingAction)action);
        Push(message);
        Assert.Equal(shown, _rig.Get<AllianceBuildingUiStateProvider>().GetBuildingState(Data.GetAllianceBuildingInfo(1)!));
    }

    [Fact]
    public void A_shown_state_is_worked_out_again_after_a_push()
    {
        var states = _rig.Get<AllianceBuildingUiStateProvider>();
        // Resolved for its effect alone: the manager has to exist before the pushes in order to
        // react to them.
        _rig.Get<AllianceBuildingUiStateModelManager>();
        Push(Building(1, OWN, Active));
        // Asking once before the second push matters, since a remembered state would otherwise not
        // be put to the test.
        Assert.Equal(AllianceBuildingUiState.ActiveState, states.GetBuildingState(Data.GetAllianceBuildingInfo(1)!));
        Push(Building(1, OWN, Regenerating));
        Assert.Equal(AllianceBuildingUiState.Regenerating, states.GetBuildingState(Data.GetAllianceBuildingInfo(1)!));
    }

    [Fact]
    public void Changes_are_announced_to_those_whom_they_concern()
    {
        _rig.Get<AllianceBuildingsModelChangedSignal>().AddListener(ids => _rig.Journal.Add($"changed {string.Join(' ', ids)}"));
        _rig.Get<AllianceBuildingStateChangedSignal>().AddListener(id => _rig.Journal.Add($"state {id}"));
        _rig.Get<AllianceBuildingsModelDeletedSignal>().AddListener(id => _rig.Journal.Add($"deleted {id}"));
        _rig.Get<AllianceBuildingInvadedSignal>().AddListener(_ => _rig.Journal.Add("invaded"));
        _rig.Get<AllianceBuildingDestroyedSignal>().AddListener(_ => _rig.Journal.Add("destroyed"));

        // A building seen for the first time is a change but not a change of state.
        Expect(() => Push(Building(1, OWN, Active)), "changed 1");
        Expect(() => Push(Building(1, OWN, Invaded, OTHER)), "invaded", "changed 1", "state 1");
        Expect(() => Push(Building(1, OWN, Repairing)), "changed 1", "state 1");
        // An invasion by the player's own alliance is not announced as one.
        Expect(() => Push(Building(2, OTHER, Invaded, OWN)), "changed 2");
        // Here the own alliance loses its hold to a third one, which is announced. The state stays
        // Invaded, so no change of state follows.
        Expect(() => Push(Building(2, OTHER, Invaded, THIRD)), "invaded", "changed 2");
        // No "destroyed" here, as that is told for the player's own buildings, like the one below.
        Expect(() => Push(Building(2, OTHER, Active), ServerActionType.DELETE), "changed 2", "deleted 2", "state 2");
        Expect(() => Push(Building(1, OWN, Active), ServerActionType.DELETE), "destroyed", "changed 1", "deleted 1", "state 1");
        // The building is already gone, so a second deletion tells nothing.
        Expect(() => Push(Building(1, OWN, Active), ServerActionType.DELETE));

        // Empties the journal first and compares the whole list, so the order of the signals
        // counts as well as their number.
        void Expect(Action act, params string[] told)
        {
            _rig.Journal.Clear();
            act();
            Assert.Equal(told, _rig.Journal);
        }
    }

    [Fact]
    public void The_full_list_replaces_all_buildings_and_the_unlocked_levels()
    {
        Push(Building(1, OWN, Active));
        _rig.Push<IAllianceBuildingsService>(new Resp.AllianceBuildingInfoList
        {
            allianceBuildings = [Building(2, OWN, Constructing)],
            unlockedBuildings = [new() { type = Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE, level = 3 }],
        });
        Assert.Equal([2L], Data.GetBuildingsInfo().Select(info => info.BuildingId));
        Assert.Equal(3, Data.GetBuildingLevel(Data.GetBuildingFullData(AllianceBuildingType.GoldMine, -1)!));
        // The citadel is in the list but still under construction, and that does not fulfil the
        // requirement. It does once isConstructed is set below.
        Assert.Equal([AllianceBuildingType.Citadel], Data.GetMissingRequiredBuildingTypes(AllianceBuildingType.GoldMine));

        var citadel = Building(2, OWN, Active);
        citadel.isConstructed = true;
        Push(citadel);
        Assert.Empty(Data.GetMissingRequiredBuildingTypes(AllianceBuildingType.GoldMine));
    }

    /// <summary>
    /// The first row gives 500 + 10 * 20 = 700 of 1000, so 300 are left for 30 seconds. With 100
    /// seconds passed the sum is 1500: the points shown stop at 1000, but progress and rest do not,
    /// giving 1.5 and -500. A falling count is timed to zero, 50 / 5 = 10 seconds. Without a rate
    /// the time is 0, and a last update in the future counts as no time passed.
    /// </summary>
    [Theory]
    [InlineData(500, 10, 20, 700, 0.7f, 300, 30)]
    [InlineData(500, 10, 100, 1000, 1.5f, -500, -50)]       // the server has not reported the completion yet
    [InlineData(100, -5, 10, 50, 0.05f, 950, 10)]
    [InlineData(500, 0, 50, 500, 0.5f, 500, 0)]
    [InlineData(500, 10, -30, 500, 0.5f, 500, 50)]          // the server's clock is ahead
    public void Construction_goes_on_between_messages(double points, double rate, int passed, long current, float progress, long rest, long seconds)
    {
        var state = new AllianceBuildingStateInfo { ConstructionPoints = points, ConstructionPointsPerSecond = rate, LastUpdated = Now - passed };
        Data.GetConstructionPointsStatus(state, out long shown, out long total);
        Assert.Equal((current, 1000), (shown, total));
        Assert.Equal(progress, Data.GetConstructionPointsProgress(state));
        Assert.Equal((rest, seconds), (Data.GetConstructionPointsRemaining(state), Data.GetConstructionPointsRemainingSecs(state)));
    }

    /// <summary>
    /// With a rate of 4 the stock is 100 + 4 * 50 = 300, and the 200 missing to 500 take 50
    /// seconds. A falling stock stops at 0: 100 - 2 * 60 is -20, and the 260 seconds match (500 +
    /// 20) / 2. A stock above the total is shown as it is with 0 seconds left, and a rate of 0
    /// gives 0 seconds as well.
    /// </summary>
    [Theory]
    [InlineData(100, -2, 60, 0, 260)]
    [InlineData(100, 4, 50, 300, 50)]
    [InlineData(400, 4, 50, 600, 0)]
    [InlineData(400, 0, 50, 400, 0)]
    public void Stocks_change_between_messages(double amount, double rate, int passed, long current, uint seconds)
    {
        var state = new AllianceBuildingStateInfo
        {
            Type = AllianceBuildingType.GoldMine, ResourceAmountRemaining = amount, ResourceAmountChangePerSecond = rate, LastUpdated = Now - passed,
        };
        Assert.Equal((current, seconds), (Data.GetPlunderResourcesAmount(state), Data.GetPlunderRegeneratingRemainingSecs(state)));
    }

    /// <summary>The march has gathered 2 units per second for 100 seconds.</summary>
    [Fact]
    public void An_army_keeps_its_load_when_an_ally_comes_and_the_stock_is_updated()
    {
        // The mine was updated just now and the march 100 seconds ago, so a load reckoned from the
        // mine's time would come out as 0.
        var mine = Building(1, OWN, Active);
        (mine.type, mine.lastUpdated, mine.resourceInfo) = (Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE, Now, new() { amountRemaining = 50 });
        Push(mine);
        _rig.Push<IMarchService>(new Resp.ExtendedMarch { march = new() { id = 5, lastUpdated = Now - 100 }, gatheringSpeed = 2, lootCapacity = 300 });
        Assert.True(Data.GetLoadInformationIfLoaded(5, 1, out long current, out long most));
        // 2 * 100 gives 200 loaded. The most it can reach is 200 plus the 50 still in the mine,
        // which is less than its capacity of 300.
        Assert.Equal((200, 250), (current, most));
    }

    void Push(Resp.AllianceBuildingInfo message, ServerActionType action = ServerActionType.SAVE) => _rig.Push<IAllianceBuildingsService>(message, action);

    /// <summary>
    /// An invader of 0 stands for none and leaves the field null. The type is a citadel unless the
    /// caller changes it afterwards.
    /// </summary>
    static Resp.AllianceBuildingInfo Building(long id, int owner, AllianceBuildingState state, int invader = 0) => new()
    {
        buildingId = id,
        type = Shr.AllianceBuildingType.AllianceBuildingType_CITADEL,
        level = 1,
        state = (Shr.AllianceBuildingState)state,
        alliance = new() { id = owner },
        invaderAlliance = invader == 0 ? null : new() { id = invader },
    };
}
