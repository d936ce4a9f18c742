namespace Tarvenor.CityScene.Gfx;

/// <summary>Gives a decorative object a random heading each time it is shown, and lifts it off the ground once.</summary>
public sealed class WmPlayRandomAnimation : Component
{
    const float HEIGHT_OFFSET = 0.05f;

    bool m_heightOffsetSet;

    /// <summary>Degrees.</summary>
    [Authored] public float m_minSpawnAngleY = 180, m_maxSpawnAngleY = 230, m_xAxisOverride = 270;

    protected override void OnEnabled()
    {
        Transform.Rotation = Maths.FromAngles(new(m_xAxisOverride, Rng.Shared.Range(m_minSpawnAngleY, m_maxSpawnAngleY), 0));
        if (!m_heightOffsetSet) Transform.Position += Vector3.UnitY * HEIGHT_OFFSET;
        m_heightOffsetSet = true;
    }
}
