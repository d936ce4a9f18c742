/*
 * Receives what the picker found and turns it into selection signals. The view holds plain
 * callbacks, filled in OnRegister and emptied in OnRemove; marches and taps on nothing are passed
 * straight on, while tiles go through OnEntityPicked. There a tap first ends the old selection if
 * there is one and then, unless it was meant just for that, starts an automated task that selects
 * the new entity.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.WorldMap.Selection;

/// <summary>Decides what a tap means for the selection. A tap on the selected entity, or on a bare tile while anything is selected, only unselects.</summary>
public sealed class WmScenePickerMediator : UiMediator<WmScenePickerMediator, WmScenePicker>
{
    [Inject] public IWmSelectionDataProvider WmSelectionDataProvider { get; set; }
    [Inject] public IFarmingGroundDataProvider FarmingGroundDataProvider { get; set; }
    [Inject] public WmMonsterDataModel MonsterModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectSelectedEntityAndCloseAllDialogsSignal { get; set; }
    [Inject] public WmTriggerMarchEntitySelectedSignal TriggerMarchEntitySelectedSignal { get; set; }
    [Inject] public WmEntitySelectedSignal EntitySelectedSignal { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public MapDataClearSelectionSignal MapDataClearSelectionSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        View.OnEntityPicked = OnEntityPicked;
        View.OnDispatchClearSelectionSignal = UnselectSelectedEntityAndCloseAllDialogsSignal.Dispatch;
        View.TriggerMarchEntitySelectedSignal = march => TriggerMarchEntitySelectedSignal.Dispatch(march.Id);
    }

    public override void OnRemove()
    {
        View.OnEntityPicked = null;
        View.OnDispatchClearSelectionSignal = null;
        View.TriggerMarchEntitySelectedSignal = null;
        base.OnRemove();
    }

    protected override void OnFirstFrame() => MapDataClearSelectionSignal.Dispatch();

    void OnEntityPicked(int x, int z)
    {
        var type = WmSelectionDataProvider.GetEntityTypeAt(x, z);
        // Holds for a bare tile other than the selected one. A tile with an entity, or the
        // selected tile itself, takes the usual way below.
        if (type == WmEntityType.Tile && WmScenePicker.IsChoosingPlace && !WmSelectionDataProvider.IsSelected(x, z))
        {
            EntitySelectedSignal.Dispatch(x, z);        // moves the teleport's target and keeps its card open
            return;
        }

        var hasSelection = WmSelectionDataProvider.GetSelectedEntityType() != WmEntityType.None;
        // With city A selected, a tap on A gives true, on city B false, and on bare ground true.
        // On bare ground an open dialog is enough, even with nothing selected.
        var onlyUnselects = type == WmEntityType.Tile
            ? hasSelection || UiView.DialogManager is { HasOpenDialogs: true }
            : hasSelection && WmSelectionDataProvider.GetEntity(x, z)?.Position == WmSelectionDataProvider.GetSelectedMapPosition();
        // The old selection ends before the new one begins: going from A to B unselects A here and
        // selects B below.
        if (hasSelection || onlyUnselects) UnselectSelectedEntityAndCloseAllDialogsSignal.Dispatch();
        if (onlyUnselects || IsEntityPickingForbidden(type, x, z)) return;

        // The task must be in the model before the signal goes out, as the signal carries no
        // arguments.
        AutomatedTaskManagerModel.Task = AutomatedTaskManagerModel.CreateSelectEntityInViewportTask(type, new IntVector2(x, z));
        RunAutomatedTasksSignal.Dispatch();
    }

    /// <summary>
    /// A forbidden entity gives no new selection, though the old one has been ended by then. A dead
    /// monster can still be picked where IsSpawningShrine holds.
    /// </summary>
    bool IsEntityPickingForbidden(WmEntityType type, int x, int z) => type switch
    {
        WmEntityType.FarmingGround => FarmingGroundDataProvider.GetFarmingGround(x, z) is { IsDepleted: true },
        WmEntityType.Monster => MonsterModel.GetMonster(x, z) is { IsDead: true } && !FarmingGroundDataProvider.IsSpawningShrine(x, z),
        _ => false,
    };
}
