using System.Collections;

namespace Tarvenor.CityScene.Cameras;

/// <summary>The automatic turn towards an object.</summary>
public sealed partial class CameraOrbital
{
    const float CLOSE_ENOUGH = 1;

    Routine? m_focusCo;
    double m_focusCoStartTime;

    /// <summary>Degrees per second squared.</summary>
    [Authored] public float m_autoScrollAccelaration = 10;

    /// <summary>During a close-up, the turn begins when the camera has returned.</summary>
    public void ScrollToBuildingSlot(SceneObject target, float deviation)
    {
        StopCoroutine(m_focusCo);
        m_focusCoStartTime = Time.Now;
        m_focusCo = StartCoroutine(TurnTo(target, deviation));
    }

    /// <summary>The angle between two horizontal directions plus `deviation`, from -180 to 180 degrees.</summary>
    public static float GetAngleAroundY(Vector3 target, Vector3 forward, float deviation)
    {
        float angle = deviation + (MathF.Atan2(target.Z, target.X) - MathF.Atan2(forward.Z, forward.X)) * Maths.RadiansToDegrees;
        if (MathF.Abs(angle) > 180) angle -= MathF.CopySign(360, angle);
        return angle;
    }

    /// <summary>The angle to turn in this frame. The turn accelerates until it reaches the target.</summary>
    public float GetStepAngle(float leftoverAngle)
    {
        float seconds = (float)(Time.Now - m_focusCoStartTime);
        return MathF.CopySign(MathF.Min(MathF.Abs(leftoverAngle), m_autoScrollAccelaration * seconds * seconds), leftoverAngle);
    }

    IEnumerator TurnTo(SceneObject target, float deviation)
    {
        var zoom = Get<CameraZoomToBuilding>();
        while (zoom is { InOverview: false }) yield return null;
        StopMovementAbruptly();
        var point = target.GetInChildren<Collider>()?.Bounds.Center ?? target.Transform.Position;
        var inwards = -Maths.Normalize(point);
        while (true)
        {
            float angle = GetAngleAroundY(inwards, Transform.Forward, deviation);
            if (MathF.Abs(angle) <= CLOSE_ENOUGH) break;
            m_angleYAxis += GetStepAngle(-angle);
            yield return null;
        }
        LookAt(point, deviation);
        m_focusCo = null;
    }
}
