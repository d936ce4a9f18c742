namespace Tarvenor.CityScene.Gfx;

/// <summary>A flickering bolt from this object to a target, drawn by the line renderer beside it.</summary>
public sealed class LightningFX : FadeableScenelet
{
    const int POINTS = 21;

    float m_timeCounter;

    [Authored] public Transform m_target;
    [Authored] public LineRenderer m_lineRend;
    /// <summary>A segment is between `m_arcLength` × `m_arcVariation` and `m_arcLength` long.</summary>
    [Authored] public float m_arcLength = 1, m_arcVariation = 1;
    /// <summary>How far a segment's direction strays from the target; 0 draws a straight line.</summary>
    [Authored] public float m_inaccuracy = 0.5f;
    /// <summary>Seconds until the next bolt.</summary>
    [Authored] public float m_UpdateTime = 0.05f;

    protected override void SetColor(Color color) => m_lineRend.StartColor = m_lineRend.EndColor = color;

    protected override void OnFrame()
    {
        m_timeCounter += Time.Delta;
        if (m_timeCounter <= m_UpdateTime) return;
        m_timeCounter %= m_UpdateTime;
        BuildBolt();
    }

    void BuildBolt()
    {
        var (random, point, end) = (Rng.Shared, Transform.Position, m_target.Position);
        m_lineRend.Count = POINTS;
        m_lineRend.SetPoint(0, point);
        for (int i = 1; i < POINTS - 1; i++)
        {
            var stray = new Vector3(random.Range(-1f, 1), random.Range(-1f, 1), random.Range(-1f, 1)) * m_inaccuracy;
            if (point != end) point += Vector3.Normalize(Vector3.Normalize(end - point) + stray) * random.Range(m_arcLength * m_arcVariation, m_arcLength);
            m_lineRend.SetPoint(i, point);
        }
        m_lineRend.SetPoint(POINTS - 1, end);
    }
}
