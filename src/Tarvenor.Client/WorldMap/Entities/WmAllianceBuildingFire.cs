namespace Tarvenor.WorldMap.Entities;

/// <summary>One fire of an alliance building, which grows over a range of the building's damage.</summary>
public sealed class WmAllianceBuildingFire
{
    /// <summary>An inactive object that holds the flames.</summary>
    public required SceneObject m_parentToAddTo;
    public float m_startValue, m_endValue, m_startScale, m_endScale;

    /// <param name="normVal">The damage, 0..1.</param>
    public void Set(float normVal)
    {
        m_parentToAddTo.SetActive(normVal >= m_startValue);
        SetScale(normVal >= m_endValue ? m_endScale : Maths.Lerp(m_startScale, m_endScale, (normVal - m_startValue) / (m_endValue - m_startValue)));
    }

    public void Clear() => m_parentToAddTo.SetActive(false);

    void SetScale(float scale) => m_parentToAddTo.Transform.LocalScale = new(scale);
}
