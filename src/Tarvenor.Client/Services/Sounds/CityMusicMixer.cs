using Tarvenor.CityScene.Cameras;

namespace Tarvenor.Services.Sounds;

/// Each side of the city has its own music. The player hears that of the side he looks at, and on his way from one to the other both.
public sealed class CityMusicMixer : Component
{
    /// <param name="m_angle">Of the camera, in degrees, where this music is heard alone.</param>
    public readonly record struct Side(SoundSource m_source, float m_angle);

    const float ONE_DIV_90 = 1f / 90;

    [Authored] public Side[] m_sides = [];
    [Authored] public CameraOrbital m_camera;
    /// From one side to the next, however fast the camera turns.
    [Authored] public float m_fadeTimeSeconds = 2;
    float m_currentCameraAngle;

    /// 1 where the camera faces the side, and 0 from a quarter of the circle away.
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
