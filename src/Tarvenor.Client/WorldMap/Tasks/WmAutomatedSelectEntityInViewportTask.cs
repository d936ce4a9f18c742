/*
 * Waits until the tile can be judged, selects what stands there and then waits for its card. While
 * the task is Running, a tile that is not shown fails it, one that is still loading is looked at
 * again in the next frame, and a loaded one goes to Select. After the selection the dialog signals
 * decide the result, or PerformTask succeeds when it finds no dialog open.
 */
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Selects the entity of one kind on a tile and succeeds when its card opens.</summary>
public sealed class WmAutomatedSelectEntityInViewportTask() : WmAutomatedTileTask(WmAutomatedTaskType.WmAutomatedSelectEntityInViewportTask)
{
    WmEntityType m_type;

    [Inject] public IDynamicMapDataProvider DataProvider { get; set; }
    [Inject] public WmSectorManagerModel SectorManager { get; set; }
    [Inject] public WmEntitySelectedSignal EntitySelectedSignal { get; set; }
    [Inject] public WmEntitySelectionFailedSignal SelectionFailedSignal { get; set; }
    [Inject] public UiOpenedDialogChangedSignal DialogChangedSignal { get; set; }
    [Inject] public DialogOpenCompletedSignal DialogOpenCompletedSignal { get; set; }

    public void Initialize(WmEntityType type) => m_type = type;

    public override void Prepare()
    {
        base.Prepare();
        // Heard from the start and not only after the selection, so a dialog that opens while the
        // tile is loading ends the task as well.
        DialogChangedSignal.AddListener(OnDialogChanged);
        DialogOpenCompletedSignal.AddListener(OnDialogOpenCompleted);
        SelectionFailedSignal.AddListener(Fail);
    }

    public override void PerformTask()
    {
        if (State == TaskState.WaitingForExternalStateChange)
        {
            // An entity without a card opens none, and the camera must not stay locked waiting for it.
            if (UiView.DialogManager is not { HasOpenDialogs: true }) Succeed();
        }
        else if (!DataProvider.IsShown(PositionInServerArea(SectorManager.GlobalWidth, SectorManager.GlobalHeight)))
        {
            // Fail has listened to this signal since Prepare, so the dispatch also ends this task.
            SelectionFailedSignal.Dispatch();
        }
        else if (WmCameraUtils.IsLoadingOver(SectorManager, Position)) Select();
    }

    protected override void StopListening()
    {
        DialogChangedSignal.RemoveListener(OnDialogChanged);
        DialogOpenCompletedSignal.RemoveListener(OnDialogOpenCompleted);
        SelectionFailedSignal.RemoveListener(Fail);
    }

    void Select()
    {
        if (m_type == WmEntityType.Tile)
        {
            // Ends before the dispatch, because bare ground has no card in CardOf and a dialog
            // opened by the selection would otherwise count as a failure.
            Succeed();
            EntitySelectedSignal.Dispatch(Position.x, Position.y);
            return;
        }
        // A march is not looked up by tile, so a task of that kind fails on the next line.
        var entity = m_type == WmEntityType.March ? null : DataProvider.GetEntityOfType(m_type, Position);
        if (entity == null) Fail();
        else if (!entity.IsOccupyingCell(Position.x, Position.y)) Succeed();
        else if (!entity.IsSelectable()) Fail();
        else
        {
            // Set before the dispatch, because a listener may open the card at once and finish the
            // task; set afterwards, it would overwrite that result.
            State = TaskState.WaitingForExternalStateChange;
            EntitySelectedSignal.Dispatch(Position.x, Position.y);
        }
    }

    /// <summary>
    /// For a kind without a card CardOf gives null, which equals no dialog, so a change then means
    /// failure.
    /// </summary>
    void OnDialogChanged(DialogType dialog) => Finish(dialog == CardOf(m_type));
    void OnDialogOpenCompleted() => OnDialogChanged(UiView.DialogManager?.GetCurrentDialogType() ?? DialogType.Invalid);

    static DialogType? CardOf(WmEntityType type) => type switch
    {
        WmEntityType.City => DialogType.City,
        WmEntityType.Dungeon => DialogType.Dungeon,
        WmEntityType.FarmingGround => DialogType.FarmingGround,
        WmEntityType.March => DialogType.MarchInfo,
        WmEntityType.Monster => DialogType.Monster,
        WmEntityType.AllianceBuilding => DialogType.AllianceBuildingInfo,
        _ => null,
    };
}
