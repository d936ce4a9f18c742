namespace Tarvenor.Ui.Framework.Views;

/// <summary>The views that are refreshed once a second. They take turns, which spreads the work over the second.</summary>
sealed class OneSecondRotation
{
    /// <summary>After a long frame, at most one round is caught up.</summary>
    const float MOST_BEHIND = 1;

    readonly List<UiServerDrivenView> _views = [];
    float _timer, _interval = 1;        // Floats on purpose: their rounding decides how many turns a long frame gives.
    int _next;

    public void Advance(float seconds, Action<UiServerDrivenView> refresh)
    {
        if (_views.Count == 0) return;
        _timer = MathF.Max(_timer - seconds, -MOST_BEHIND);
        while (_timer < 0 && _views.Count > 0)
        {
            _timer += _interval;
            if (_next >= _views.Count) _next = 0;
            refresh(_views[_next++]);
        }
    }

    /// <summary>Adds or removes the view according to its event mask.</summary>
    public void Update(UiServerDrivenView view)
    {
        if ((view.EventType & UiLogicEventType.OneSecondUpdate) == 0) Remove(view);
        else if (!_views.Contains(view))
        {
            _views.Add(view);
            Spread();
        }
    }

    public void Remove(UiServerDrivenView view)
    {
        if (_views.Remove(view)) Spread();
    }

    void Spread() => _interval = _views.Count == 0 ? 1 : 1f / _views.Count;
}
