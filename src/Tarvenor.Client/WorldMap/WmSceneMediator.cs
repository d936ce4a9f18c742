using Tarvenor.Frame;

namespace Tarvenor.WorldMap;

/// <summary>Base class of the map's mediators that listen until they are removed, also while the map is parked, so that view and models stay in step.</summary>
public abstract class WmSceneMediator : TvMediator
{
    readonly List<Action> m_removals = [];

    public override void OnRemove()
    {
        StopListening();
        base.OnRemove();
    }

    protected void StopListening()
    {
        foreach (var remove in m_removals) remove();
        m_removals.Clear();
    }

    protected void Listen(Signal signal, Action listener)
    {
        signal.AddListener(listener);
        m_removals.Add(() => signal.RemoveListener(listener));
    }

    protected void Listen<T>(Signal<T> signal, Action<T> listener)
    {
        signal.AddListener(listener);
        m_removals.Add(() => signal.RemoveListener(listener));
    }

    protected void Listen<T1, T2>(Signal<T1, T2> signal, Action<T1, T2> listener)
    {
        signal.AddListener(listener);
        m_removals.Add(() => signal.RemoveListener(listener));
    }

    protected void Listen<T1, T2, T3>(Signal<T1, T2, T3> signal, Action<T1, T2, T3> listener)
    {
        signal.AddListener(listener);
        m_removals.Add(() => signal.RemoveListener(listener));
    }
}
