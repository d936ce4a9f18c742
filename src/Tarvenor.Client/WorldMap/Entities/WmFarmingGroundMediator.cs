/*
 * Registers the signals of farming grounds with the base class, which drives the view from them.
 * Two things are added here: requests to display changes go straight to the view, and an update of
 * the selected ground is announced by a further signal. Deselecting is left as the base class does
 * it.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Connects the view of farming grounds to their model.</summary>
public sealed class WmFarmingGroundMediator : WmEntityMediator<WmFarmingGroundView, MapDataFarmingGround>
{
    [Inject] public WmFarmingGroundDataModel Model { get; set; }
    [Inject] public WmFarmingGroundAddedSignal FarmingGroundAddedSignal { get; set; }
    [Inject] public WmFarmingGroundUpdatedSignal FarmingGroundUpdatedSignal { get; set; }
    [Inject] public WmFarmingGroundRemovedSignal FarmingGroundRemovedSignal { get; set; }
    [Inject] public MapDataFarmingGroundSelectedSignal FarmingGroundSelectedSignal { get; set; }
    [Inject] public MapDataFarmingGroundUnselectedSignal FarmingGroundUnselectedSignal { get; set; }
    [Inject] public WmFarmingGroundTriggerDisplayChangesSignal FarmingGroundTriggerDisplayChangesSignal { get; set; }
    [Inject] public WmSelectedFarmingGroundDataChangedSignal SelectedFarmingGroundDataChangedSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        ListenToEntities(FarmingGroundAddedSignal, FarmingGroundUpdatedSignal, FarmingGroundRemovedSignal);
        ListenToSelection(FarmingGroundSelectedSignal, FarmingGroundUnselectedSignal);
        Listen(FarmingGroundTriggerDisplayChangesSignal, View.DisplayChanges);
    }

    /// <summary>
    /// Reached only if the removed signal counts the model among its observers. The model is
    /// addressed by the ground's index, not by its tile.
    /// </summary>
    protected override void RemoveFromModel(MapDataFarmingGround ground) => Model.RemoveElement(ground.GetIndex());

    /// <summary>
    /// Runs after the view's update. The signal carries no data, so a listener has to get the
    /// ground elsewhere.
    /// </summary>
    protected override void NotifyUpdated(MapDataFarmingGround ground, bool isSelected)
    {
        if (isSelected) SelectedFarmingGroundDataChangedSignal.Dispatch();
    }
}
