/*
 * Passes the three signals about alliance buildings to the shared handling of entities in the base
 * class, and supplies the two steps that depend on the type of entity.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Connects the view of alliance buildings to their model.</summary>
public sealed class WmAllianceBuildingMediator : WmEntityMediator<WmAllianceBuildingView, MapDataAllianceBuilding>
{
    [Inject] public WmAllianceBuildingDataModel Model { get; set; }
    [Inject] public WmAllianceBuildingAddedSignal AllianceBuildingAddedSignal { get; set; }
    [Inject] public WmAllianceBuildingUpdatedSignal AllianceBuildingUpdatedSignal { get; set; }
    [Inject] public WmAllianceBuildingRemovedSignal AllianceBuildingRemovedSignal { get; set; }
    [Inject] public WmSelectedAllianceBuildingDataChangedSignal SelectedAllianceBuildingDataChangedSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        ListenToEntities(AllianceBuildingAddedSignal, AllianceBuildingUpdatedSignal, AllianceBuildingRemovedSignal);
    }

    /// <summary>
    /// The model removes by index, so the index is taken from the building.
    /// </summary>
    protected override void RemoveFromModel(MapDataAllianceBuilding building) => Model.RemoveElement(building.GetIndex());

    /// <summary>
    /// Only a change to the selected building is announced. The signal carries no data, so its
    /// listeners have to fetch the building themselves.
    /// </summary>
    protected override void NotifyUpdated(MapDataAllianceBuilding building, bool isSelected)
    {
        if (isSelected) SelectedAllianceBuildingDataChangedSignal.Dispatch();
    }
}
