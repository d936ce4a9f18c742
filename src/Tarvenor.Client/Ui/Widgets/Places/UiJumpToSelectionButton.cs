/*
 * Moves the camera to whatever is selected on the world map when its button is clicked. The click
 * handler, attached on the first frame, splits on the kind of selection. A fixed map position goes
 * out as a single camera signal, while a march becomes a task sequence built from its id and its
 * target coordinates.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Widgets.Places;

/// <summary>Brings the camera back to what is selected on the world map.</summary>
public sealed class UiJumpToSelectionButton : UiView
{
    [Authored] public UiButton m_button;
    /// <summary>Shows the selection above the middle, clear of its card.</summary>
    [Authored] public bool m_offsetSelection = true;

    [Inject] public WmCameraJumpTo2dPositionAnimatedSignal CameraJumpTo2dPositionAnimatedSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnClick);
    }

    bool OnClick(UiButton button)
    {
        // Without a selection there is no position to read, so nothing is dispatched.
        if (!SelectionModel.EntitySelected) return false;
        if (SelectionModel.SelectedWmEntityType == WmEntityType.March) JumpToMarch(SelectionModel.SelectedMarch);
        else CameraJumpTo2dPositionAnimatedSignal.Dispatch(SelectionModel.SelectedMapPosition, WmGridPointType.LowerLeft, m_offsetSelection);
        return true;
    }

    void JumpToMarch(long marchId)
    {
        Data.AffairMarchDataProvider.GetTargetCoordinates(marchId, out var x, out var z);
        // Store the sequence before dispatching, because the signal itself carries no arguments.
        AutomatedTaskManagerModel.Task = AutomatedTaskManagerModel.CreateJumpToMarchAndSelectInstantlySequence(marchId, x, z);
        RunAutomatedTasksSignal.Dispatch();
    }
}
