using Tarvenor.CityScene.Cameras;

namespace Tarvenor.Services.Sounds;

/// <summary>Cross-fades the music of the city's four sides according to the direction of the camera.</summary>
public sealed class CityMusicMixer : Component
{
    /// <param name="m_angle">The camera angle in degrees at which this track plays alone.</param>
    public readonly record struct Side(SoundSource m_source, float m_angle);

    const float ONE_DIV_90 = 1f / 90;

    [Authored] public Side[] m_sides = [];
    [Authored] public CameraOrbital m_camera;
    /// <summary>Seconds for a quarter turn, even if the camera turns faster.</summary>
    [Authored] public float m_fadeTimeSeconds = 2;
    float m_currentCameraAngle;

    /// <summary>Returns 1 at the side's angle, and 0 from 90 degrees away.</summary>
    public static float VolumeAt(float cameraAngle, float sideAngle) =>
        Maths.Clamp01(1 - MathF.Abs(MathF.IEEERemainder(cameraAngle - sideAngle, 360)) * ONE_DIV_90);

    protected override void OnEnabled()
    {
        m_currentCameraAngle = m_camera.Angle;
        Mix();
    }

    protected override void OnFrame()
    {
        float step = Time.Delta * 90 / m_fadeTimeSeconds, way = m_camera.Angle - m_currentCameraAngle;
        if (way == 0) return;
        m_currentCameraAngle += Math.Clamp(way, -step, step);
        Mix();
    }

    void Mix()
    {
        foreach (var (source, angle) in m_sides) source.Volume = VolumeAt(m_currentCameraAngle, angle);
    }
}
