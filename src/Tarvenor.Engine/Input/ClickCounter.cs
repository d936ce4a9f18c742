namespace Tarvenor.Engine;

/// <summary>Counts clicks in quick succession at the same position: 2 for the second press of a double click.</summary>
sealed class ClickCounter
{
    const float SECONDS = 0.5f, PIXELS = 8;
    /// <summary>Limits the measured time per frame, because presses are only detected between frames. Otherwise the long frame in which the first click opens a
    /// dialog would split a double click.</summary>
    const float LONGEST_FRAME = 0.1f;

    float _sinceLast = float.PositiveInfinity;
    Vector2 _lastPosition;
    int _count;

    public void Advance(float frameSeconds) => _sinceLast += Math.Min(frameSeconds, LONGEST_FRAME);

    /// <param name="density">Pixels per desktop unit.</param>
    public int Press(Vector2 at, float density = 1)
    {
        _count = _sinceLast <= SECONDS && Vector2.Distance(at, _lastPosition) < PIXELS * density ? _count + 1 : 1;
        _sinceLast = 0;
        _lastPosition = at;
        return _count;
    }
}
