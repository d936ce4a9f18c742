namespace Tarvenor.WorldMap.Entities;

/// <summary>Gives its object a random heading each time it becomes active, and lifts it off the ground the first time.</summary>
public sealed class WmPlayRandomAnimation : Component
{
    const float HEIGHT_OFFSET = 0.05f;

    [Authored] public float m_minSpawnAngleY = 180, m_maxSpawnAngleY = 230, m_xAxisOverride = 270;

    bool m_heightOffsetSet;

    protected override void OnEnabled()
    {
        Transform.LocalAngles = new(m_xAxisOverride, Rng.Shared.Range(m_minSpawnAngleY, m_maxSpawnAngleY), 0);
        if (!m_heightOffsetSet) Transform.Position += new Vector3(0, HEIGHT_OFFSET, 0);
        m_heightOffsetSet = true;
    }
}
