namespace Tarvenor.Ui.Framework.Views;

/// The views that want a refresh each second. They take turns, so that the work spreads over the second.
sealed class OneSecondRotation
{
    /// After a long frame, at most one round is caught up.
    const float MOST_BEHIND = 1;

    readonly List<UiServerDrivenView> _views = [];
    float _timer, _interval = 1;        // 32 bits on purpose: the rounding decides how many turns a long frame gives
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

    /// Takes the view in or out, as its mask says.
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
