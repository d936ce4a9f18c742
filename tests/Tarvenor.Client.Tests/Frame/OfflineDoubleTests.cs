/*
 * Gives building and troop orders in a loaded city scene that has no server behind it, and reads
 * the outcome back from the models. The constructor loads the scene, collects error texts in
 * _refusals and fills the building model with three idle buildings. Orders are accepted or refused
 * at once, while their work ends as the rig steps time forward. The last test gives no orders but
 * feeds fixed start-up data into the models.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Troops;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Client.Tests.Frame;

/// <summary>Tests the offline services of the gallery, which replace the server.</summary>
public sealed class OfflineDoubleTests : IDisposable
{
    const int PALACE = 1, FARM = 25, OTHER = 28;

    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly List<string> _refusals = [];

    public OfflineDoubleTests()
    {
        // The scene comes first, because Binder reads Context.Root and has nothing to return until
        // a context has started.
        _rig.Load("Hud.City");
        Binder.Get<GameErrorSignal>().AddListener(error => _refusals.Add(error.ErrorText));
        Model.Initialize([Building(1, PALACE, BuildingType_PALACE), Building(2, FARM, BuildingType_FARM), Building(3, OTHER, BuildingType_BRICK_MAKER)]);
    }

    public void Dispose() => _rig.Dispose();

    static Binder Binder => Context.Root!.Binder;
    static BuildingsModel Model => Binder.Get<BuildingsModel>();
    static BuildingOrders Orders => Binder.Get<BuildingOrders>();

    [Fact]
    public void One_worker_does_one_order_in_three_seconds()
    {
        var done = new List<int>();
        // The callback reports that an order was accepted, not that it is finished: it has run for
        // the palace before any time passes, while the farm is refused because the worker is
        // taken.
        foreach (int slot in new[] { PALACE, FARM }) Orders.Upgrade(slot, UiBuildingType.Invalid, 0, 1, () => done.Add(slot));
        Assert.Equal([PALACE], done);
        Assert.Equal(["Fake Server exception - 'No worker avaiable' for method 'upgrade'"], _refusals);
        // Four steps of one second outlast the order, so the palace goes from level 1 to 2 and no
        // building stays busy.
        _rig.Step(4, dt: 1);
        Assert.Equal((2, 1, 0), (Model.GetBySlotId(PALACE)!.level, Model.GetBySlotId(FARM)!.level, Model.GetNonIdleCount()));
    }

    [Fact]
    public void Cancelled_work_never_finishes_and_moved_buildings_change_places()
    {
        Orders.Destruct(FARM, UiBuildingType.Farm, 1);
        Orders.Cancel(FARM, UiBuildingType.Farm);
        Orders.Move(FARM, OTHER);
        // Lets more time pass than an order takes, so a destruction that survived its cancel would
        // show up as a missing farm.
        _rig.Step(4, dt: 1);
        Assert.Equal((BuildingType_BRICK_MAKER, BuildingType_FARM), (Model.GetBySlotId(FARM)?.buildingType, Model.GetBySlotId(OTHER)?.buildingType));
    }

    [Fact]
    public void Troops_are_trained_and_healed_unless_the_order_was_cancelled()
    {
        const UiTroopId archers = UiTroopId.TROOP_T1_RANGED;
        var orders = Binder.Get<TroopOrders>();
        var troops = Binder.Get<TroopDataModel>();
        troops.Initialize([new() { troopId = Shr.TroopId.TroopId_TROOP_T1_RANGED, inHospitalAmount = 9 }]);
        orders.Train(archers, 500, 0);
        orders.CancelTraining(archers);
        // Accepted because the cancel has freed the training. The 7 that follow are refused while
        // these 20 are in work, but healing may run beside them.
        orders.Train(archers, 20, 0);
        orders.Train(archers, 7, 0);
        orders.Heal(new Dictionary<UiTroopId, int> { [archers] = 4 }, 0);
        _rig.Step(32, dt: 1);
        // 24 is 20 trained plus 4 healed, and 9 in hospital less 4 leaves 5. The cancelled 500 and
        // the refused 7 add nothing.
        Assert.Equal((24, 5), (troops.GetTroopByType(archers)!.amount, troops.GetTroopByType(archers)!.inHospitalAmount));
        Assert.Contains("already another production", Assert.Single(_refusals));
    }

    [Fact]
    public void The_fixed_start_up_data_can_be_taken_in()
    {
        // Uses signals without commands, because the complete startup would also send tracking requests.
        var service = new FakeStartupDataService { StaticReceived = new(), DynamicReceived = new(), AnswerWatch = new() };
        service.Static().Then(definitions => Binder.Get<StartupDataModel>().Initialize(definitions.data!, definitions.hash));
        service.Current().Then(state => Model.Initialize(state.building));
        Assert.Equal((7, BuildingType_TEMPLE_OF_WAR), (Model.GetIdleSlots().Count, Model.GetBySlotId(5)?.buildingType));
    }

    static Resp.Building Building(long id, int slot, Shr.BuildingType type) =>
        new() { buildingId = id, slotId = slot, buildingType = type, level = 1, cityBuildingState = Shr.CityBuildingState.CityBuildingState_IDLE };
}
