/*
 * Holds one object for each camera state and decides which of them drives the camera. A request
 * first asks MayEnter, then initializes the state's object, then makes it current through
 * SwitchTo. OnFrame updates the current state and afterwards lets Reset hand control back to the
 * player. The state objects are used again and again, so their Initialize methods must clear what
 * the last use left behind.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Marches;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Runs the camera's current state. When that has finished and no automated task is left, the player gets the camera back.</summary>
[FrameOrder(-100)]
public sealed class WmCameraStateMachine : Component
{
    readonly WmCameraStatePlayerControlled m_statePlayerControlled = new();
    readonly WmCameraStateJumpInstantly m_stateJumpInstantly = new();
    readonly WmCameraStateJumpAnimated m_stateJumpAnimated = new();
    readonly WmCameraStateFollowEntity m_stateFollowEntity = new();
    readonly WmCameraStateMoveOnEdges m_stateEdgeNavigation = new();

    [Authored] public WmCameraController m_cameraController;

    WmAutomatedTaskManagerModel? m_automatedTaskManagerModel;
    WmEntitySelectedSignal? m_entitySelectedSignal;
    WmUnselectSelectedEntityAndCloseAllDialogsSignal? m_unselectSelectedEntityAndCloseAllDialogsSignal;
    WmCameraStateBase? m_currentCameraState;

    public void Initialize(WmEntitySelectedSignal entitySelected, WmUnselectSelectedEntityAndCloseAllDialogsSignal unselect, WmAutomatedTaskManagerModel tasks)
    {
        m_entitySelectedSignal = entitySelected;
        m_unselectSelectedEntityAndCloseAllDialogsSignal = unselect;
        m_automatedTaskManagerModel = tasks;
        // Comes last because it passes the stored signals on to the player's state.
        SetDefaultState();
    }

    /// <summary>
    /// Does not ask MayEnter, so it also replaces a state that cannot be interrupted. Before
    /// Initialize has run, the signals it passes are null, which the player's state accepts.
    /// </summary>
    public void SetDefaultState()
    {
        m_statePlayerControlled.Initialize(m_cameraController, m_entitySelectedSignal, m_unselectSelectedEntityAndCloseAllDialogsSignal);
        SwitchTo(m_statePlayerControlled);
    }

    public void EnablePlayerControl()
    {
        // If the player already has control, nothing is done, which spares the mover a new
        // initialization in the middle of a gesture.
        if (m_currentCameraState != m_statePlayerControlled && MayEnter(m_statePlayerControlled)) SetDefaultState();
    }

    public void EnableEdgeControl()
    {
        if (m_currentCameraState == m_stateEdgeNavigation || !MayEnter(m_stateEdgeNavigation)) return;
        m_stateEdgeNavigation.Initialize(m_cameraController);
        SwitchTo(m_stateEdgeNavigation);
    }

    public void JumpImmediatly(WmSectorManagerModel sectorManager, IntVector2 position,
        WmGridPointType gridPointType, bool useCameraOffset, bool keepCameraDistance)
    {
        // Asked before Initialize, which overwrites the state's data, so a refused request leaves
        // everything as it was.
        if (!MayEnter(m_stateJumpInstantly)) return;
        m_stateJumpInstantly.Initialize(sectorManager, m_cameraController, position, gridPointType, useCameraOffset, keepCameraDistance);
        SwitchTo(m_stateJumpInstantly);
    }

    public void JumpAnimated(
        WmSectorManagerModel sectorManager, IntVector2 position, WmGridPointType gridPointType, WmCameraReachedDestinationSignal reached, bool useCameraOffset)
    {
        // A running flight may be replaced by another: it then starts anew from where the camera
        // is, and the replaced flight reports no arrival.
        if (!MayEnter(m_stateJumpAnimated)) return;
        m_stateJumpAnimated.Initialize(sectorManager, m_cameraController, position, gridPointType, reached, useCameraOffset);
        SwitchTo(m_stateJumpAnimated);
    }

    public void JumpAnimated(WmSectorManagerModel sectorManager, Vector3 point, WmCameraReachedDestinationSignal reached, bool useCameraOffset)
    {
        if (!MayEnter(m_stateJumpAnimated)) return;
        m_stateJumpAnimated.Initialize(sectorManager, m_cameraController, point, reached, useCameraOffset);
        SwitchTo(m_stateJumpAnimated);
    }

    public void FollowEntity(IWmRunningMarch march, WmUnselectSelectedEntityAndCloseAllDialogsSignal unselect, bool useCameraOffset)
    {
        if (!MayEnter(m_stateFollowEntity)) return;
        m_stateFollowEntity.Initialize(m_cameraController, march, unselect, useCameraOffset);
        SwitchTo(m_stateFollowEntity);
    }

    public void LockCameraInput() => m_cameraController.LockInput();
    public void UnlockCameraInput() => m_cameraController.UnlockInput();
    /// <summary>
    /// The state stays current after this. An animated jump, for example, first coasts or completes
    /// its flight, and Reset replaces it once it has finished.
    /// </summary>
    public void InterruptCurrentState() => m_currentCameraState?.Interrupt();

    /// <summary>Returns to the player's control if the current state has finished and no task is left.</summary>
    public void Reset()
    {
        // A missing task manager counts as having no task. While a task is left, the finished
        // state stays current, and MayEnter lets the task's next request replace it.
        if (m_currentCameraState is { StateFinished: true } && m_automatedTaskManagerModel is not { HasTask: true }) SetDefaultState();
    }

    protected override void OnFrame()
    {
        // Updated before Reset, so a state that finishes in this frame can give way in the same
        // frame.
        m_currentCameraState?.Update();
        Reset();
    }

    /// <summary>A flight or glide that the player left behind must not go on when he returns to the map.</summary>
    protected override void OnDisabled() => SetDefaultState();

    protected override void OnDestroyed() => m_statePlayerControlled.StopListening();

    /// <summary>
    /// Refuses only if the current state is unfinished, cannot be interrupted and is not the
    /// requested one. With no current state the answer is yes.
    /// </summary>
    bool MayEnter(WmCameraStateBase state) => m_currentCameraState is not { CanBeInterrupted: false, StateFinished: false } || m_currentCameraState == state;

    /// <summary>
    /// The exit and enter hooks run only when one state replaces another. The first state, and one
    /// that is started again, get by with their Initialize, which the callers run beforehand.
    /// During the hooks m_currentCameraState is still the old state.
    /// </summary>
    void SwitchTo(WmCameraStateBase state)
    {
        if (m_currentCameraState != null && m_currentCameraState != state)
        {
            m_currentCameraState.OnExitState();
            state.OnEnterState();
        }
        m_currentCameraState = state;
    }
}
