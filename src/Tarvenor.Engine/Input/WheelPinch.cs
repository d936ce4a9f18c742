namespace Tarvenor.Engine;

/// <summary>Converts the mouse wheel to two touches that move apart or together around the cursor, so that zooming code only has to handle touches.</summary>
sealed class WheelPinch(Touches touches)
{
    const float FACTOR_OF_A_NOTCH = 1.1f;
    const int FRAMES_OF_A_NOTCH = 6;
    /// <summary>The distance between the two touches as a fraction of the screen's height. At the limits they end and start again.</summary>
    const float CLOSEST = 0.05f, FIRST = 0.2f, WIDEST = 0.8f;

    Vector2 _middle;
    float _apart, _notches;
    int _frames;
    bool _down;

    public void Add(float notches, Vector2 at)
    {
        if (touches.Count > 0 && !_down) return;        // the mouse button is pressed, or there are real touches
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

    /// <summary>Ends the simulated touches when a real one needs their numbers. Returns true if it has to wait for that.</summary>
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
