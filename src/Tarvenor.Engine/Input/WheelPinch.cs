namespace Tarvenor.Engine;

/// Turns the mouse wheel into two touches that move apart or together around the cursor, so that whoever zooms needs to know fingers only.
sealed class WheelPinch(Touches touches)
{
    const float FACTOR_OF_A_NOTCH = 1.1f;
    const int FRAMES_OF_A_NOTCH = 6;
    /// Shares of the screen's height between the two touches. At the outer ones they end and begin anew.
    const float CLOSEST = 0.05f, FIRST = 0.2f, WIDEST = 0.8f;

    Vector2 _middle;
    float _apart, _notches;
    int _frames;
    bool _down;

    public void Add(float notches, Vector2 at)
    {
        if (touches.Count > 0 && !_down) return;        // the button is held, or real fingers are there
        if (!_down) _middle = at;
        _notches += notches;
        _frames = FRAMES_OF_A_NOTCH;
    }

    public void Step()
    {
        if (!_down)
        {
            if (_frames == 0) return;
            _apart = FIRST * Screen.Height;
            _down = true;
            Place(TouchPhase.Began);
            return;
        }
        if (_frames == 0 || _apart < CLOSEST * Screen.Height || _apart > WIDEST * Screen.Height)
        {
            _down = false;
            Place(TouchPhase.Ended);
            return;
        }
        float step = _notches / _frames--;
        _notches -= step;
        _apart *= MathF.Pow(FACTOR_OF_A_NOTCH, step);
        Place(TouchPhase.Moved);
    }

    /// A real touch needs the numbers of these; true if it has to wait until they have ended.
    public bool StopsNow()
    {
        _frames = 0;
        _notches = 0;
        return _down;
    }

    public void Clear()
    {
        StopsNow();
        _down = false;
    }

    void Place(TouchPhase phase)
    {
        var half = new Vector2(_apart / 2, 0);
        touches.Synthetic(0, phase, _middle - half);
        touches.Synthetic(1, phase, _middle + half);
    }
}
