/*
 * Checks which signals BuildingsModel raises, and in which order, when building messages arrive.
 * The constructor places farm 1 in slot 4 and farm 2 in slot 5 before it adds the listeners, so
 * the journal holds only what a test causes. Each test takes the rig into a using variable, which
 * disposes it at the end.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Client.Tests.Model;

public class BuildingsTests
{
    readonly FeatureRig _rig = new();

    public BuildingsTests()
    {
        _rig.Get<BuildingsModel>().Initialize([Farm(1, slot: 4, level: 2), Farm(2, slot: 5, level: 1)]);
        _rig.Get<BuildingsModelChangedSignal>().AddListener((list, change) => _rig.Journal.Add($"{change} {list[0].buildingId}@{list[0].slotId}"));
        // The last argument is a bool despite its name here, so it is written as True or False.
        _rig.Get<BuildingStateChangedSignal>().AddListener((slot, type, state, level) =>
            _rig.Journal.Add($"state {slot} {type} {state.m_old}>{state.m_new} {level}".Replace("CityBuildingState_", "")));
        _rig.Get<BuildingLevelChangedSignal>().AddListener(slot => _rig.Journal.Add($"level {slot}"));
    }

    [Fact]
    public void A_new_site_is_added()
    {
        using var rig = _rig;
        // Slot 6 was empty, hence the old state UNDEFINED.
        rig.Push<IBuildingsService>(Farm(3, slot: 6, level: 0, Shr.CityBuildingState.CityBuildingState_CONSTRUCTING));
        Assert.Equal(["Added 3@6", "state 6 Farm UNDEFINED>CONSTRUCTING True", "level 6"], rig.Journal);
    }

    [Fact]
    public void Other_work_times_change_nothing_else()
    {
        using var rig = _rig;
        // Slot, level and state equal those of the constructor, so neither a state nor a level
        // signal may follow.
        rig.Push<IBuildingsService>(Farm(1, slot: 4, level: 2));
        Assert.Equal(["Updated 1@4"], rig.Journal);
    }

    [Fact]
    public void Two_buildings_change_places()
    {
        using var rig = _rig;
        // Between the two pushes both farms claim slot 5. When farm 2 then leaves it, the entry of
        // farm 1 must not be cleared. Removals name the old slot, updates the new one.
        rig.Push<IBuildingsService>(Farm(1, slot: 5, level: 2));
        rig.Push<IBuildingsService>(Farm(2, slot: 4, level: 1));
        Assert.Equal(["Removed 1@4", "Updated 1@5", "Removed 2@5", "Updated 2@4"], rig.Journal);
        var model = rig.Get<BuildingsModel>();
        Assert.Equal((2, 1), (model.GetBySlotId(4)!.buildingId, model.GetBySlotId(5)!.buildingId));
    }

    [Fact]
    public void A_removed_building_leaves_the_slot_to_whoever_stands_there()
    {
        using var rig = _rig;
        rig.Push<IBuildingsService>(Farm(1, slot: 5, level: 2));
        rig.Get<IUiSelectionModel>().BuildingSlotId = 5;
        // Farm 1 already stands in slot 5, so deleting farm 2 must not empty the slot. The
        // selection is reset all the same.
        rig.Push<IBuildingsService>(Farm(2, slot: 5, level: 1), ServerActionType.DELETE);
        var model = rig.Get<BuildingsModel>();
        Assert.Equal(1, model.GetBySlotId(5)!.buildingId);
        Assert.Equal(1, model.GetCount(Shr.BuildingType.BuildingType_FARM));
        Assert.Equal(UiSelectionModel.INVALID_SLOT_ID, rig.Get<IUiSelectionModel>().BuildingSlotId);
    }

    static Resp.Building Farm(long id, int slot, int level, Shr.CityBuildingState state = Shr.CityBuildingState.CityBuildingState_IDLE) =>
        new() { buildingId = id, slotId = slot, level = level, cityBuildingState = state, buildingType = Shr.BuildingType.BuildingType_FARM };
}
