namespace Tarvenor.Frame.Application;

/// <summary>Who wants the loading indicator. Each kind holds it once, however often it asks.</summary>
public sealed class LoadingIndicatorRequests
{
    readonly HashSet<IndicatorHandleType> m_held = [];

    public bool IsShown => m_held.Count > 0;

    public void Set(IndicatorHandleType kind, bool show)
    {
        if (show) m_held.Add(kind);
        else m_held.Remove(kind);
    }

    public void Reset() => m_held.Clear();
}
