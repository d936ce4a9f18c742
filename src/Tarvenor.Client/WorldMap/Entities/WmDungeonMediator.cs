/*
 * Hooks the three dungeon signals to the handling in the base class, and supplies the two steps
 * that are particular to dungeons: removal from the model by index, and the notice that the
 * selected one has changed.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Connects the view of dungeons to their model.</summary>
public sealed class WmDungeonMediator : WmEntityMediator<WmDungeonView, MapDataDungeon>
{
    [Inject] public WmDungeonDataModel Model { get; set; }
    [Inject] public WmDungeonAddedSignal DungeonAddedSignal { get; set; }
    [Inject] public WmDungeonUpdatedSignal DungeonUpdatedSignal { get; set; }
    [Inject] public WmDungeonRemovedSignal DungeonRemovedSignal { get; set; }
    [Inject] public WmSelectedDungeonDataChangedSignal SelectedDungeonDataChangedSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        ListenToEntities(DungeonAddedSignal, DungeonUpdatedSignal, DungeonRemovedSignal);
    }

    protected override void RemoveFromModel(MapDataDungeon dungeon) => Model.RemoveElement(dungeon.GetIndex());

    protected override void NotifyUpdated(MapDataDungeon dungeon, bool isSelected)
    {
        // An update of a dungeon that is not selected dispatches nothing here; the signal itself
        // carries no data.
        if (isSelected) SelectedDungeonDataChangedSignal.Dispatch();
    }
}
