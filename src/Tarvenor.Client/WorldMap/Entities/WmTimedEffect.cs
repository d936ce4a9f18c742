namespace Tarvenor.WorldMap.Entities;

/// Base class of the decorations of a city that tell their owner when their time is up.
public abstract class WmTimedEffect : Component
{
    Action<long>? m_onEffectExpired;
    long m_key;
    double m_endsAt;

    /// The seconds that are left.
    public float TTL
    {
        get => (float)(m_endsAt - Time.Now);
        set => m_endsAt = Time.Now + value;
    }

    /// Replaces an earlier time. The callback gets the key once, unless the effect is deactivated first.
    public void Run(Vector3 position, float ttl, Action<long> onExpired, long key)
    {
        Transform.LocalPosition = position;
        m_onEffectExpired = onExpired;
        m_key = key;
        TTL = ttl;
    }

    protected override void OnFrame()
    {
        if (Time.Now < m_endsAt || m_onEffectExpired is not { } onExpired) return;
        m_onEffectExpired = null;
        onExpired(m_key);
    }
}
