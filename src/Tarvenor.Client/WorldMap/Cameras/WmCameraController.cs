/*
 * Turns requests to move, centre or follow into a camera position over the map. They arrive
 * through CamPos, whose setter hands a changed position to PlaceOverMap; that finds the ground
 * point in view, clamps it to the map, lets the distance half of the class place the camera, then
 * refreshes CurrentLookAt and raises OnCameraPositionChange. Initialize must come before such
 * moves, because the map's size is read from the sector manager. The view direction is only read
 * here, and the distances rely on it staying the same.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Owns the position of the world map's camera. The camera never turns: it slides over the map and along its view direction.</summary>
[FrameOrder(-90)]
public sealed partial class WmCameraController : Component, ICameraInputHandler, IWmCameraControllerExtended, ICameraEvents
{
    const float FLOAT_THRESHOLD = 0.01f;
    const byte MAX_LEVEL = 2;

    [Authored] public float m_viewportBufferSize;
    /// <summary>A drag step of at least this length suspends requests to the server.</summary>
    [Authored] public float m_viewportSuspendUpdateSpeed;
    /// <summary>Seconds of slower movement until they resume.</summary>
    [Authored] public float m_definedTimeToUnlockViewport;
    /// <summary>Where a selected entity is shown, as a fraction of the screen's height from the bottom.</summary>
    [Authored] public float m_selectedEntitiesAnchorY;

    WmSectorManagerModel? m_sectorManager;
    IUiSelectionModel? m_selectionModel;
    WmEnableStrategicMapSignal? m_enableStrategicMapSignal;
    WmUnselectSelectedEntityAndCloseAllDialogsSignal? m_unselectSelectedEntityAndCloseAllDialogsSignal;
    WmSectorsInViewportAreLoadedSignal? m_sectorsInViewportAreLoaded;
    float m_oldShadowDistance;
    double m_viewportSuspendedUntil;
    bool m_processInput = true;
    bool m_isMoving;

    public event Action? OnCameraPositionChange;

    public Camera Camera { get; private set; }
    public ICameraInput? Input { get; private set; }
    public Vector3 ForwardVector => Transform.Forward;
    public Vector3 CurrentLookAt { get; private set; }
    public bool SuspendViewportUpdates => Time.Now < m_viewportSuspendedUntil;
    public float ViewportBufferSize => m_viewportBufferSize;
    public bool ProcessInput => m_processInput && CameraState == State.UserControlled;
    public int MaxLevel => MAX_LEVEL;
    /// <summary>
    /// Zero before Initialize, as is WorldHeight, so PlaceOverMap would pull the view to the corner
    /// at 0, 0.
    /// </summary>
    public int WorldWidth => m_sectorManager?.GlobalWidth ?? 0;
    public int WorldHeight => m_sectorManager?.GlobalHeight ?? 0;

    public Vector3 CamPos
    {
        get => Transform.Position;
        set
        {
            // An unchanged position stops here, so a camera at rest raises no
            // OnCameraPositionChange.
            if (!Maths.SamePoint(value, CamPos)) PlaceOverMap(value);
        }
    }

    /// <summary>
    /// Looks on the camera's own object. Input may be absent and stays null then; a component
    /// exchanged later is seen only after another call.
    /// </summary>
    public void FindComponents()
    {
        Camera = Get<Camera>()!;
        Input = Get<ICameraInput>();
    }

    public void Initialize(
        WmSectorManagerModel sectorManager, WmEnableStrategicMapSignal? enableStrategicMap, WmSectorsInViewportAreLoadedSignal sectorsLoaded,
        IUiSelectionModel? selectionModel, WmUnselectSelectedEntityAndCloseAllDialogsSignal? unselect)
    {
        m_sectorManager = sectorManager;
        m_enableStrategicMapSignal = enableStrategicMap;
        m_sectorsInViewportAreLoaded = sectorsLoaded;
        m_selectionModel = selectionModel;
        m_unselectSelectedEntityAndCloseAllDialogsSignal = unselect;
        enableStrategicMap?.AddListener(OnEnableStrategicMap);
        SetCameraToGroundDistance(m_startDistance);
    }

    /// <summary>
    /// A flag, not a counter: one UnlockInput ends any number of locks.
    /// </summary>
    public void LockInput() => m_processInput = false;
    public void UnlockInput() => m_processInput = true;

    /// <summary>The camera keeps its height above the water, so the view does not bob between tiles of different levels.</summary>
    public void CenterCameraAt(int x, int z, WmGridPointType gridPointType)
    {
        if (m_sectorManager == null) return;
        var tile = WmGridData.ConvertToLowerLeftGridPoint(new(x, z), gridPointType);
        int level = WmCameraUtils.GetLookAtLevel(m_sectorManager, tile);
        CurrentLookAt = WmCameraUtils.GetTileCenter(tile, WmUnitConverter.ConvertLogicalToRenderHeight(level));
        // Taking off the stretch between the tile's level and height 0 keeps the distance to
        // height 0 as it was. With a distance of 14 and a stretch of 1, the camera stands 13 from
        // the tile, and PlaceOverMap measures 14 again.
        WmCameraUtils.CalculateCameraPos(CurrentLookAt, ForwardVector, CurrentCameraDistance - GetGroundToLevelDistance(level), out var position);
        CamPos = position;
    }

    public void MoveCamera(Vector3 delta)
    {
        var wasMoving = m_isMoving;
        m_isMoving = MathF.Abs(delta.X) > FLOAT_THRESHOLD || MathF.Abs(delta.Y) > FLOAT_THRESHOLD || MathF.Abs(delta.Z) > FLOAT_THRESHOLD;
        // Only the step that begins a movement dismisses anything; a step within FLOAT_THRESHOLD
        // on each axis counts as rest and arms this again.
        if (m_isMoving && !wasMoving) DismissDialogsOrSelection();
        // Each fast step restarts the wait. With a limit of 0.2 and 60 steps a second, requests
        // pause from a speed of 12 units a second.
        if (delta.Length() >= m_viewportSuspendUpdateSpeed) m_viewportSuspendedUntil = Time.Now + m_definedTimeToUnlockViewport;
        CamPos -= delta;
        UpdateUsedLookAt();
    }

    public byte UpdateUsedLookAt()
    {
        CurrentLookAt = WmCameraUtils.GetLookAtTile(m_sectorManager, MAX_LEVEL, out var level, CamPos, ForwardVector);
        return level;
    }

    public void TriggerParameterRecalculation() => UpdateUsedLookAt();

    /// <summary>
    /// Looks from the origin backwards along the view direction, up to the level's plane. At a tilt
    /// of 45 degrees, a plane at height 1 gives about 1.41.
    /// </summary>
    public float GetGroundToLevelDistance(int level)
    {
        WmCameraUtils.CalculateLookAtPointOnLevel(Vector3.Zero, -ForwardVector, Math.Clamp(level, 0, MAX_LEVEL), out var distance, out _);
        return MathF.Max(0, distance);
    }

    public Vector3 GetCameraOffsetForSelectedEntity(int level)
    {
        WmCameraUtils.CalculateCameraPos(Vector3.Zero, ForwardVector, m_maxDistance, out var position);
        var height = WmUnitConverter.ConvertLogicalToRenderHeight(level);
        // Both points lie at the same height, so the offset is level: it moves the camera by the
        // gap between what the middle and the anchor show.
        return PointSeenAt(0.5f, position, height) - PointSeenAt(m_selectedEntitiesAnchorY, position, height);
    }

    public Vector3 CalculateCameraPositionWithOffset(Vector3 lookAt)
    {
        // First extend the view line through the point down to height 0, because the maximum
        // distance is measured from there.
        WmCameraUtils.CalculateLookAtPointOnLevel(lookAt, ForwardVector, 0, out var distance, out _);
        WmCameraUtils.CalculateCameraPos(lookAt + ForwardVector * distance, ForwardVector, m_maxDistance, out var position);
        // The shift is level too, since both points share the height lookAt.Y, so the distance to
        // height 0 stays at the maximum.
        return position + lookAt - PointSeenAt(m_selectedEntitiesAnchorY, position, lookAt.Y);
    }

    protected override void OnAuthored() => FindComponents();
    protected override void OnWake() => m_oldShadowDistance = RenderState.ShadowDistance;
    protected override void OnEnabled() => ResetCameraState();
    /// <summary>
    /// Brings the starting position within the limits and tells listeners where the camera is, even
    /// though it has not moved.
    /// </summary>
    protected override void OnFirstFrame() => PlaceOverMap(CamPos);

    protected override void OnDisabled()
    {
        // A snap cut short here no longer opens the strategic map, which would have accepted
        // clicks again.
        if (CameraState == State.SnapOut) BlockClicks(false);
        SetFog(0);
    }

    protected override void OnDestroyed()
    {
        RenderState.ShadowDistance = m_oldShadowDistance;
        m_enableStrategicMapSignal?.RemoveListener(OnEnableStrategicMap);
        m_sectorsInViewportAreLoaded?.RemoveListener(ResetCameraState);
    }

    /// <summary>
    /// Measures the distance to height 0 instead of to the tile, so it does not jump with the level
    /// of the terrain. The ground point is clamped, not the camera, which may itself stand outside
    /// the map's edge.
    /// </summary>
    void PlaceOverMap(Vector3 position)
    {
        WmCameraUtils.CalculateLookAtPointOnLevel(position, ForwardVector, 0, out var distance, out var ground);
        SetCameraToGroundDistance(distance, new(Math.Clamp(ground.X, 0, WorldWidth), 0, Math.Clamp(ground.Z, 0, WorldHeight)));
        UpdateUsedLookAt();
        OnCameraPositionChange?.Invoke();
    }

    /// <summary>The point at a height that a camera at the position shows in the middle column of the screen.
    /// It does not depend on the window's size.</summary>
    Vector3 PointSeenAt(float screenHeightFraction, Vector3 position, float height)
    {
        // Only the direction of the ray is taken from the real camera; the origin is replaced, so
        // a position can be tried without moving there.
        WmCameraUtils.MeetHeight(Camera.ViewportRay(0.5f, screenHeightFraction) with { Origin = position }, height, out _, out var point);
        return point;
    }

    /// <summary>
    /// Open dialogs go first; the selection is dropped only if none is open. The signal also ends
    /// the following of a march.
    /// </summary>
    void DismissDialogsOrSelection()
    {
        if (UiView.DialogManager is { HasOpenDialogs: true } dialogs) dialogs.CloseAll(immediate: false);
        else if (m_selectionModel is { EntitySelected: true }) m_unselectSelectedEntityAndCloseAllDialogsSignal?.Dispatch();
    }
}
