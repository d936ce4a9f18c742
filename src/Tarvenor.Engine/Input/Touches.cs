/*
 * Keeps one entry per pressed source, be it the mouse, a finger or half of a simulated pinch.
 * BeginFrame has to run before the frame's events, as it drops finished touches and resets the
 * rest to Stationary. All events then pass through Step, whose false result tells the caller to
 * keep the event and offer it again after the next BeginFrame.
 */
namespace Tarvenor.Engine;

/// <summary>The current touches. Each changes its phase at most once per frame, so that code that runs once per frame does not miss a quick tap.</summary>
sealed class Touches
{
    /// <summary>
    /// Negative, so that they cannot collide with fingers, whose numbers pass through Math.Abs. The
    /// simulated touches use -2 and downwards.
    /// </summary>
    const long MOUSE = -1, SYNTHETIC = -2;

    struct Entry
    {
        public long Source;
        public int Id;
        public Vector2 Position, Delta;
        public TouchPhase Phase;
    }

    readonly List<Entry> _entries = [];

    public int Count => _entries.Count;

    public Touch this[int i]
    {
        get
        {
            var e = _entries[i];
            return new()
            {
                Id = e.Id,
                Position = e.Position,
                Delta = e.Delta,
                Phase = e.Phase,
                DeltaTime = Time.UnscaledDelta,
                Synthetic = e.Source <= SYNTHETIC,
            };
        }
    }

    public void BeginFrame()
    {
        for (int i = _entries.Count - 1; i >= 0; i--)
        {
            var e = _entries[i];
            // Relies on Ended and Cancelled being the last values of TouchPhase.
            if (e.Phase >= TouchPhase.Ended)
            {
                _entries.RemoveAt(i);
                continue;
            }
            _entries[i] = e with { Phase = TouchPhase.Stationary, Delta = Vector2.Zero };
        }
    }

    /// <summary>Returns false if the event has to wait for the next frame.</summary>
    public bool Mouse(TouchPhase phase, Vector2 at) => Step(MOUSE, phase, at);
    public bool Finger(long finger, TouchPhase phase, Vector2 at) => Step(Math.Abs(finger), phase, at);
    public void Synthetic(int which, TouchPhase phase, Vector2 at) => Step(SYNTHETIC - which, phase, at);

    public int IdOf(long finger) => Find(Math.Abs(finger)) is >= 0 and int i ? _entries[i].Id : -1;

    public void Clear() => _entries.Clear();

    bool Step(long source, TouchPhase phase, Vector2 at)
    {
        int i = Find(source);
        if (phase == TouchPhase.Began)
        {
            // A touch that ended in this frame still occupies its entry, so a new press waits
            // until BeginFrame has removed it.
            if (i >= 0) return _entries[i].Phase < TouchPhase.Ended;       // already pressed
            _entries.Add(new() { Source = source, Id = FreeId(), Position = at, Phase = phase });
            return true;
        }
        // Consumed without effect, such as mouse movement with no button pressed.
        if (i < 0) return true;
        var e = _entries[i];
        // A press and release within one frame show Began now and Ended in the next.
        if (phase >= TouchPhase.Ended && e.Phase == TouchPhase.Began) return false;
        // Sums up several moves in a frame: from 10 to 14 to 19 gives 9.
        e.Delta += at - e.Position;
        e.Position = at;
        // A move never replaces Began or Ended, but still updates the position.
        if (phase >= TouchPhase.Ended || e.Phase == TouchPhase.Stationary) e.Phase = phase;
        _entries[i] = e;
        return true;
    }

    int Find(long source)
    {
        for (int i = 0; i < _entries.Count; i++)
            if (_entries[i].Source == source) return i;
        return -1;
    }

    /// <summary>
    /// With 0 and 2 taken, this returns 1.
    /// </summary>
    int FreeId()
    {
        for (int id = 0; ; id++)
            if (!IsTaken(id)) return id;
    }

    bool IsTaken(int id)
    {
        foreach (var e in _entries)
            if (e.Id == id) return true;
        return false;
    }
}
