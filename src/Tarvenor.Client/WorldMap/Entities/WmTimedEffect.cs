using Tarvenor.Ui.Data.Cities;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Base class of the decorations of a city that tell their owner when their time is up. They follow the server's clock, which jumps when the player's
/// computer has slept.</summary>
public abstract class WmTimedEffect : Component
{
    ICityDataProvider? m_clock;
    Action<long>? m_onEffectExpired;
    long m_key, m_endsAt;

    /// <summary>Replaces an earlier time. The callback gets the key once, unless the effect is deactivated first.</summary>
    public void Run(Vector3 position, ICityDataProvider clock, long endsAt, Action<long> onExpired, long key)
    {
        Transform.LocalPosition = position;
        (m_clock, m_endsAt, m_onEffectExpired, m_key) = (clock, endsAt, onExpired, key);
    }

    protected override void OnFrame()
    {
        if (m_onEffectExpired is not { } onExpired || m_clock!.ServerTime < m_endsAt) return;
        m_onEffectExpired = null;
        onExpired(m_key);
    }
}
