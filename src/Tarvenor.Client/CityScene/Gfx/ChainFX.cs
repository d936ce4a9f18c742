namespace Tarvenor.CityScene.Gfx;

/// <summary>A jittering chain from this object to a target, drawn by the line renderer beside it.</summary>
public sealed class ChainFX : Component
{
    static readonly int s_mainTexture = Shader.Id("_MainTex");

    Transform? m_target;
    float m_timeCounter;

    [Authored] public LineRenderer m_lineRenderer;
    [Authored] public Material m_material;
    /// <summary>How far a link strays sideways, in link lengths.</summary>
    [Authored] public float m_inaccuracy = 0.5f;
    /// <summary>Seconds until the links move again.</summary>
    [Authored] public float m_updateTime = 0.05f;
    /// <summary>Repetitions of the texture per unit of length.</summary>
    [Authored] public float m_uvTiling = 1;
    [Authored] public int m_segmentCount = 21;

    public void Init(Transform target)
    {
        m_target = target;
        m_timeCounter = 0;
        m_lineRenderer.Count = m_segmentCount;
        // The line renderer maps the texture onto each segment.
        m_material.SetTextureScale(s_mainTexture, new(Vector3.Distance(Transform.Position, target.Position) * m_uvTiling / (m_segmentCount - 1), 1));
        BuildChain(target.Position);
    }

    protected override void OnFrame()
    {
        if (!m_target.Exists()) return;
        m_timeCounter += Time.Delta;
        if (m_timeCounter <= m_updateTime) return;
        m_timeCounter %= m_updateTime;
        BuildChain(m_target!.Position);
    }

    void BuildChain(Vector3 end)
    {
        var point = Transform.Position;
        float step = Vector3.Distance(point, end) / m_segmentCount;
        m_lineRenderer.SetPoint(0, point);
        for (int i = 1; i < m_segmentCount - 1; i++)
        {
            var link = point == end ? Vector3.Zero : Vector3.Normalize(end - point) * step;
            point += link + Vector3.Cross(link, Transform.Up) * Stray() + Vector3.Cross(link, Transform.Right) * Stray();
            m_lineRenderer.SetPoint(i, point);
        }
        m_lineRenderer.SetPoint(m_segmentCount - 1, end);
    }

    float Stray() => Rng.Shared.Range(-m_inaccuracy, m_inaccuracy);
}
