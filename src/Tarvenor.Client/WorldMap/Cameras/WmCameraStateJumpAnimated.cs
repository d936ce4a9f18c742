/*
 * Moves the camera from where it stands to a target position, in a time that depends on the
 * distance. Both public Initialize overloads set the target through the base class and end in
 * StartFlight. Update then advances the flight by one step a frame, with Fly along the curve or,
 * after an interruption, with Coast. Both steps write StateFinished, whose setter reports the
 * arrival. The object serves one flight after another, so StartFlight resets the progress.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Flies the camera to a tile and reports the arrival. An interrupted flight coasts to a stop and reports nothing.</summary>
public sealed class WmCameraStateJumpAnimated : WmCameraStateJumpBase
{
    /// <summary>Assumed for a target whose sector is not loaded yet.</summary>
    const float HIGHEST_POSSIBLE_LEVEL = 1.5f;

    public WmCameraAnimation m_cameraAnimation = new();
    /// <summary>Seconds of coasting. A flight with less time left goes on to its end.</summary>
    public float m_ttlAfterInterruption = 0.1f;

    WmCameraReachedDestinationSignal? m_reachedSignal;
    Vector3 m_startPos, m_endPos;
    float m_timeElapsed, m_totalDuration;
    float m_speed;
    double m_interruptedAt;
    bool m_active, m_finalPositionFound, m_interrupted, m_finishDollyShot;

    public override bool StateFinished
    {
        get => !m_active;
        set
        {
            // Writing the same value again does nothing, so a flight cannot report its arrival
            // twice.
            if (value == StateFinished) return;
            m_active = !value;
            if (value && !m_interrupted) m_reachedSignal?.Dispatch();
        }
    }

    public void Initialize(
        WmSectorManagerModel sectorManager, IWmCameraControllerExtended controller, IntVector2 position, WmGridPointType gridPointType,
        WmCameraReachedDestinationSignal reached, bool useCameraOffset)
    {
        Initialize(sectorManager, controller, position, gridPointType, useCameraOffset, keepCameraDistance: false);
        m_finalPositionFound = IsTargetLoaded;
        // For a sector not yet loaded the flight heads for the guessed height. Fly puts in the
        // true end later, but the duration stays the one worked out from the guess.
        StartFlight(m_finalPositionFound ? GetFinalCameraPosition() : GetFinalCameraPosition(HIGHEST_POSSIBLE_LEVEL), reached);
    }

    public void Initialize(
        WmSectorManagerModel sectorManager, IWmCameraControllerExtended controller, Vector3 point,
        WmCameraReachedDestinationSignal reached, bool useCameraOffset)
    {
        // The casts cut off the fractions: X 12.7 and Z 8.3 select tile (12, 8), and the flight
        // ends over the middle of that tile. Only the height is taken from the point unchanged.
        Initialize(sectorManager, controller, new((int)point.X, (int)point.Z), WmGridPointType.LowerLeft, useCameraOffset, keepCameraDistance: false);
        m_finalPositionFound = true;
        StartFlight(GetFinalCameraPosition(point.Y), reached);
    }

    public override void Interrupt()
    {
        m_interrupted = true;
        // With 0.1 seconds of coasting, a flight of 2 seconds interrupted at 1.95 goes on to its
        // end, while one interrupted at 1.5 coasts.
        m_finishDollyShot = m_ttlAfterInterruption >= m_totalDuration - m_timeElapsed;
        m_interruptedAt = Time.Now;
    }

    public override void Update()
    {
        if (StateFinished) return;
        if (m_interrupted && !m_finishDollyShot) Coast();
        else Fly();
    }

    void StartFlight(Vector3 end, WmCameraReachedDestinationSignal reached)
    {
        m_reachedSignal = reached;
        // Must be set before the check for a flight of no length below, or the setter would see no
        // change and the arrival would go unreported.
        m_active = true;
        m_interrupted = false;
        m_timeElapsed = 0;
        m_speed = 0;
        m_startPos = m_cameraController.CamPos;
        m_endPos = end;
        m_totalDuration = m_cameraAnimation.DurationOf(Vector3.Distance(m_startPos, end));
        if (Maths.SamePoint(m_startPos, end)) StateFinished = true;
    }

    void Fly()
    {
        if (!m_finalPositionFound && IsTargetLoaded)
        {
            m_endPos = GetFinalCameraPosition();
            m_finalPositionFound = true;
        }
        m_timeElapsed += Time.Delta;
        var arrived = m_timeElapsed > m_totalDuration;
        var position = arrived ? m_endPos : Maths.LerpFree(m_startPos, m_endPos, m_cameraAnimation.m_curve.Evaluate(m_timeElapsed / m_totalDuration));
        // Measured before MoveTo overwrites the old position. Coast starts from this speed.
        m_speed = Vector3.Distance(position, m_cameraController.CamPos) / Time.Delta;
        MoveTo(position);
        // Set after the move, so that listeners to the arrival find the camera at its destination.
        StateFinished = arrived;
    }

    void Coast()
    {
        StateFinished = Time.Now - m_interruptedAt >= m_ttlAfterInterruption;
        // The speed halves with each frame: from 8 units per second the steps are made at 4, 2, 1
        // and so on.
        m_speed /= 2;
        MoveTo(m_cameraController.CamPos + Maths.Normalize(m_endPos - m_startPos) * m_speed * Time.Delta);
    }

    void MoveTo(Vector3 position)
    {
        m_cameraController.CamPos = position;
        m_cameraController.TriggerParameterRecalculation();
    }
}
