/*
 * Places the camera anew over the march's SnapPoint in each Update and sets StateFinished when it
 * should stop. Initialize must run before the first Update, since it supplies the march and
 * listens for the unselect signal; OnExitState undoes both, so the same object can be initialized
 * again.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Marches;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>The camera follows a march until it is gone or unselected, the overview opens, or the player touches the map anew.</summary>
public sealed class WmCameraStateFollowEntity : WmCameraStateBase
{
    IWmRunningMarch? m_entity;
    WmUnselectSelectedEntityAndCloseAllDialogsSignal? m_unselectSelectedEntityAndCloseAllDialogsSignal;
    bool m_initialTouchReleased;
    bool m_useCameraOffset;

    public override bool StateFinished { get; set; }

    public void Initialize(IWmCameraControllerExtended controller, IWmRunningMarch entity,
        WmUnselectSelectedEntityAndCloseAllDialogsSignal unselect, bool useCameraOffset)
    {
        Initialize(controller);
        // Cleared for reuse, as the last run left it true.
        StateFinished = false;
        m_initialTouchReleased = false;
        m_entity = entity;
        m_useCameraOffset = useCameraOffset;
        m_unselectSelectedEntityAndCloseAllDialogsSignal = unselect;
        unselect.AddOnce(Interrupt);
    }

    public override void OnExitState()
    {
        // If the state ended for another reason, the listener is still waiting and could finish a
        // later run.
        m_unselectSelectedEntityAndCloseAllDialogsSignal?.RemoveListener(Interrupt);
        m_entity = null;
    }

    public override void Update()
    {
        bool leavesMap = m_cameraController.CameraState == WmCameraController.State.SnapOut;        // following would hold the camera back for good
        if (m_entity.OrNone() is not { } entity || leavesMap || PlayerTouchedSomewhere())
        {
            StateFinished = true;
            return;
        }
        var controller = m_cameraController;
        WmCameraUtils.CalculateCameraPos(entity.SnapPoint, controller.ForwardVector, controller.CurrentCameraDistance, out var centered);
        // The variant with offset goes to the maximum distance, whatever the distance was before.
        controller.CamPos = m_useCameraOffset ? controller.CalculateCameraPositionWithOffset(entity.SnapPoint) : centered;
        controller.UpdateUsedLookAt();
    }

    /// <summary>The finger that selected the march does not count.</summary>
    bool PlayerTouchedSomewhere()
    {
        // Touches do not end the following while input is locked or a snap runs.
        if (!m_cameraController.ProcessInput) return false;
        // Latches at the first frame without fingers: touch counts of 1, 1, 0, 1 end the following
        // at the fourth.
        m_initialTouchReleased |= TouchCount == 0;
        return m_initialTouchReleased && TouchCount > 0;
    }
}
