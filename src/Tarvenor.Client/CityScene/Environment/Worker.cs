namespace Tarvenor.CityScene.Environment;

/// <summary>Walks back and forth between two points of its parent, and bows to its work.</summary>
public sealed class Worker : Component
{
    const float METRES_PER_SECOND = 1.1f, STROKES_PER_SECOND = 0.8f, BOW = 24;

    [Authored] public Vector3 m_from, m_to;
    /// <summary>Seconds by which the movement is shifted, so that workers do not move in step.</summary>
    [Authored] public float m_offset;

    protected override void OnFrame()
    {
        var way = m_to - m_from;
        float length = way.Length(), walked = (float)((Time.Now + m_offset) * METRES_PER_SECOND % (2 * length));
        bool returns = walked > length;
        Transform.LocalPosition = Vector3.Lerp(m_from, m_to, (returns ? 2 * length - walked : walked) / length);
        float stroke = (float)((Time.Now + m_offset) * STROKES_PER_SECOND % 1);
        Transform.LocalRotation = Maths.LookRotation(returns ? -way : way) * Maths.FromAngles(new(BOW * MathF.Abs(MathF.Sin(stroke * MathF.PI)), 0, 0));
    }
}
