/*
 * Keeps the distance between the camera and the ground, and runs the state machine that changes it
 * over several frames. A snap starts only from UserControlled; OnFrame then moves it one SnapStep
 * at a time through SetCameraToGroundDistance, which also sets the fog. SnapOut ends by
 * dispatching the signal that opens the strategic map, and the same signal, sent to close it,
 * brings the camera back through SnapIn or at once.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>The camera's distance: zooming, snapping, and the over-zoom through the fog into the strategic map.</summary>
public sealed partial class WmCameraController
{
    /// <summary>
    /// SnapOut leads from the normal range to the strategic map and SnapIn leads back to
    /// m_maxDistance; ProcessInput is true in UserControlled alone.
    /// </summary>
    public enum State { SnapIn, SnapOut, SnapToMinDistance, SnapToMaxDistance, UserControlled, InStrategicMapView }

    [Authored] public float m_minDistance = 5;
    [Authored] public float m_maxDistance = 7;
    /// <summary>The distance at which the strategic map takes over.</summary>
    [Authored] public float m_maxAllowedDistanceViolation = 10;
    [Authored] public float m_startDistance = 5;
    /// <summary>Units of distance per second.</summary>
    [Authored] public float m_snapBackSpeed = 5;

    public State CameraState { get; private set; } = State.UserControlled;
    public float CurrentCameraDistance { get; private set; }
    public float ConsumedMaxDistanceViolationPercentage { get; private set; }
    public bool InTransition => CameraState is State.SnapIn or State.SnapOut;
    public bool InStrategicMapView => CameraState == State.InStrategicMapView;
    public Action? OnMinimumDistanceSet { get; set; }
    public Action? OnMaximumDistanceSet { get; set; }

    /// <summary>
    /// At a speed of 12 and 60 frames a second, a step is 0.2 units.
    /// </summary>
    float SnapStep => m_snapBackSpeed * Time.Delta;

    public float GetClampedCameraDistance(float distance, int level) => Math.Clamp(distance, m_minDistance, m_maxDistance);
    public float GetMaximumCameraDistance() => m_maxDistance;
    /// <summary>
    /// The stretch from the level's plane down to height 0 is part of m_maxDistance, so a higher
    /// level leaves less.
    /// </summary>
    public float GetRemainingMaximumCameraDistance(int level) => m_maxDistance - GetGroundToLevelDistance(level);

    public void Zoom(float factor) => SetCameraToGroundDistance(CurrentCameraDistance * factor);
    public void ZoomToMinDistance() => StartSnap(State.SnapToMinDistance);
    public void ZoomToMaxDistance() => StartSnap(State.SnapToMaxDistance);

    /// <summary>The interface takes no clicks from here on; the strategic map accepts them again when it has opened.</summary>
    public void SnapToMinimap()
    {
        if (StartSnap(State.SnapOut)) BlockClicks(true);
    }

    public void SetCameraToGroundDistance(float distance)
    {
        WmCameraUtils.CalculateLookAtPointOnLevel(CamPos, ForwardVector, 0, out _, out var lookAt);
        SetCameraToGroundDistance(distance, lookAt);
    }

    /// <summary>
    /// Keeps the given ground point in the middle and slides the camera along the view direction.
    /// The limit beyond m_maxDistance opens only on the way into or out of the strategic map or
    /// inside it, so an ordinary Zoom stops at m_maxDistance. With limits of 14 and 20, a distance
    /// of 17 during a snap uses 0.5 of the over-zoom.
    /// </summary>
    public void SetCameraToGroundDistance(float distance, Vector3 lookAt)
    {
        var overZoomed = distance > m_maxDistance && (InTransition || InStrategicMapView);
        CurrentCameraDistance = Math.Clamp(distance, m_minDistance, overZoomed ? m_maxAllowedDistanceViolation : m_maxDistance);
        ConsumedMaxDistanceViolationPercentage = overZoomed ? (distance - m_maxDistance) / (m_maxAllowedDistanceViolation - m_maxDistance) : 0;
        SetFog(ConsumedMaxDistanceViolationPercentage);
        Transform.Position = lookAt - ForwardVector * CurrentCameraDistance;
    }

    public void ResetCameraDistance() => ResetCameraDistance(m_maxDistance);

    /// <summary>
    /// Ends a running snap. The state changes first, so the distance is clamped to the normal range
    /// and the callbacks already find UserControlled.
    /// </summary>
    public void ResetCameraDistance(float distance)
    {
        CameraState = State.UserControlled;
        SetCameraToGroundDistance(distance);
        if (Maths.Approximately(distance, m_minDistance)) OnMinimumDistanceSet?.Invoke();
        if (Maths.Approximately(distance, m_maxDistance)) OnMaximumDistanceSet?.Invoke();
    }

    /// <summary>
    /// Picks the state that fits the distance: a camera left at 17 with a maximum of 14 snaps back
    /// in, one at 14 or less goes to the player.
    /// </summary>
    public void ResetCameraState() => CameraState = CurrentCameraDistance > m_maxDistance ? State.SnapIn : State.UserControlled;

    protected override void OnFrame()
    {
        switch (CameraState)
        {
            case State.SnapIn or State.SnapToMaxDistance: SnapTowards(m_maxDistance); break;
            case State.SnapToMinDistance: SnapTowards(m_minDistance); break;
            case State.SnapOut: SnapOut(); break;
        }
    }

    /// <summary>
    /// Returns false while another snap runs or the strategic map is open, and then changes
    /// nothing.
    /// </summary>
    bool StartSnap(State snap)
    {
        if (CameraState != State.UserControlled) return false;
        m_sectorsInViewportAreLoaded?.RemoveListener(ResetCameraState);     // it would end this snap
        CameraState = snap;
        return true;
    }

    void SnapTowards(float target)
    {
        var way = target - CurrentCameraDistance;
        // Less than one step remains, so land exactly on the target instead of swinging around it.
        if (MathF.Abs(way) < SnapStep) ResetCameraDistance(target);
        else SetCameraToGroundDistance(CurrentCameraDistance + MathF.CopySign(SnapStep, way));
    }

    void SnapOut()
    {
        if (m_maxAllowedDistanceViolation - CurrentCameraDistance >= SnapStep)
        {
            SetCameraToGroundDistance(CurrentCameraDistance + SnapStep);
            return;
        }
        // Set before the dispatch, so that listeners already find the camera in the strategic map.
        CameraState = State.InStrategicMapView;
        m_enableStrategicMapSignal?.Dispatch(new(m_enable: true, m_instant: false));
    }

    void OnEnableStrategicMap(WmMinimapEnableParams parameters)
    {
        // Opening is what SnapOut itself announces, with the state already set; only closing needs
        // work here.
        if (parameters.m_enable) return;
        if (parameters.m_instant)
        {
            ResetCameraDistance();
            return;
        }
        CameraState = State.SnapIn;
        // Full fog until the next step of the snap derives it from the distance again.
        SetFog(1);
        m_sectorsInViewportAreLoaded?.AddOnce(ResetCameraState);
    }

    static void BlockClicks(bool block)
    {
        if (UiManager.InstanceExists) UiManager.Instance!.m_invisibleClickCatcher.OrNone()?.SetActive(block);
    }

    static void SetFog(float intensity)
    {
        if (UiManager.InstanceExists) UiManager.Instance!.SetFogIntensity(intensity);
    }
}
