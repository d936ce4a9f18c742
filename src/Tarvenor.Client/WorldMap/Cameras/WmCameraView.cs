/*
 * Links the injected camera signals to WmCameraStateMachine, which decides whether a request is
 * granted. PostConstruct adds the listeners and then initializes the machine; OnDestroyed removes
 * them again. Signals whose arguments fit are bound straight to the machine's methods, while the
 * private handlers add what the signal does not carry, such as the sector model or the arrival
 * signal.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Marches;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Turns the camera's signals into requests to its state machine.</summary>
public sealed class WmCameraView : View, IPostConstruct
{
    [Authored] public WmCameraStateMachine m_cameraStateMachine;

    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTasksModel { get; set; }
    [Inject] public WmCameraSetToPlayerControlledSignal CameraSetToPlayerControlledSignal { get; set; }
    [Inject] public WmCameraSetToEdgeNavigationControlledSignal CameraSetToEdgeNavigationControlledSignal { get; set; }
    [Inject] public WmCameraStartFollowEntitySignal CameraStartFollowEntitySignal { get; set; }
    [Inject] public WmCameraJumpToPositionInstantlySignal CameraJumpToPositionInstantlySignal { get; set; }
    [Inject] public WmCameraJumpTo2dPositionAnimatedSignal CameraJumpTo2dPositionAnimatedSignal { get; set; }
    [Inject] public WmCameraJumpTo3dPositionAnimatedSignal CameraJumpTo3dPositionAnimatedSignal { get; set; }
    [Inject] public WmLockCameraInputSignal LockCameraInputSignal { get; set; }
    [Inject] public WmUnlockCameraInputSignal UnlockCameraInputSignal { get; set; }
    [Inject] public WmEntitySelectedSignal EntitySelectedSignal { get; set; }
    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectSelectedEntityAndCloseAllDialogsSignal { get; set; }
    [Inject] public WmCameraReachedDestinationSignal CameraReachedDestinationSignal { get; set; }
    [Inject] public WmCancelAutomatedTasksSignal CancelAutomatedTasksSignal { get; set; }

    /// <summary>
    /// Stays false if the view is destroyed before PostConstruct, when the signals may not have
    /// been injected and removing listeners could hit null.
    /// </summary>
    bool m_listening;

    /// <summary>
    /// Needs the injected properties and the authored state machine, since it uses them at once.
    /// </summary>
    public void PostConstruct()
    {
        m_listening = true;
        LockCameraInputSignal.AddListener(m_cameraStateMachine.LockCameraInput);
        UnlockCameraInputSignal.AddListener(m_cameraStateMachine.UnlockCameraInput);
        CameraSetToPlayerControlledSignal.AddListener(m_cameraStateMachine.EnablePlayerControl);
        CameraSetToEdgeNavigationControlledSignal.AddListener(m_cameraStateMachine.EnableEdgeControl);
        CameraStartFollowEntitySignal.AddListener(OnFollow);
        CameraJumpToPositionInstantlySignal.AddListener(OnJumpInstantly);
        CameraJumpTo2dPositionAnimatedSignal.AddListener(OnFlyToTile);
        CameraJumpTo3dPositionAnimatedSignal.AddListener(OnFlyToPoint);
        CancelAutomatedTasksSignal.AddListener(OnCancelTasks);
        // Puts the machine into the player's control, with the signals and the task model that its
        // states and Reset work with.
        m_cameraStateMachine.Initialize(EntitySelectedSignal, UnselectSelectedEntityAndCloseAllDialogsSignal, AutomatedTasksModel);
    }

    protected override void OnDestroyed()
    {
        if (m_listening) RemoveListeners();
        base.OnDestroyed();
    }

    /// <summary>
    /// Must mirror PostConstruct line by line: a listener missing here would keep the destroyed
    /// view or its state machine reachable from the signal. Naming the same method on the same
    /// object gives an equal delegate, which a newly written lambda would not.
    /// </summary>
    void RemoveListeners()
    {
        LockCameraInputSignal.RemoveListener(m_cameraStateMachine.LockCameraInput);
        UnlockCameraInputSignal.RemoveListener(m_cameraStateMachine.UnlockCameraInput);
        CameraSetToPlayerControlledSignal.RemoveListener(m_cameraStateMachine.EnablePlayerControl);
        CameraSetToEdgeNavigationControlledSignal.RemoveListener(m_cameraStateMachine.EnableEdgeControl);
        CameraStartFollowEntitySignal.RemoveListener(OnFollow);
        CameraJumpToPositionInstantlySignal.RemoveListener(OnJumpInstantly);
        CameraJumpTo2dPositionAnimatedSignal.RemoveListener(OnFlyToTile);
        CameraJumpTo3dPositionAnimatedSignal.RemoveListener(OnFlyToPoint);
        CancelAutomatedTasksSignal.RemoveListener(OnCancelTasks);
    }

    /// <summary>
    /// Passes the unselect signal along, because the follow state takes it at each start, unlike
    /// the player's state, which gets it from the machine.
    /// </summary>
    void OnFollow(IWmRunningMarch march, bool useCameraOffset) =>
        m_cameraStateMachine.FollowEntity(march, UnselectSelectedEntityAndCloseAllDialogsSignal, useCameraOffset);

    void OnJumpInstantly(IntVector2 position, WmGridPointType gridPointType, bool useCameraOffset, bool keepCameraDistance) =>
        m_cameraStateMachine.JumpImmediatly(SectorManagerModel, position, gridPointType, useCameraOffset, keepCameraDistance);

    /// <summary>
    /// The tile's height is not known here. The flight looks it up, and corrects its end if the
    /// sector loads on the way.
    /// </summary>
    void OnFlyToTile(IntVector2 position, WmGridPointType gridPointType, bool useCameraOffset) =>
        m_cameraStateMachine.JumpAnimated(SectorManagerModel, position, gridPointType, CameraReachedDestinationSignal, useCameraOffset);

    /// <summary>
    /// The point brings its own height, so this flight does not wait for the sector. Both kinds of
    /// flight report through the same arrival signal.
    /// </summary>
    void OnFlyToPoint(Vector3 point, bool useCameraOffset) =>
        m_cameraStateMachine.JumpAnimated(SectorManagerModel, point, CameraReachedDestinationSignal, useCameraOffset);

    /// <summary>
    /// The argument is ignored: whichever sequence is cancelled, even null, the current state is
    /// interrupted. A flight under way then ends without its arrival signal, so a listener must not
    /// count on one after a cancellation.
    /// </summary>
    void OnCancelTasks(WmAutomatedTaskBase? cancelSequence) => m_cameraStateMachine.InterruptCurrentState();
}
