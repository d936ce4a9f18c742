namespace Tarvenor.Engine;

/// The time of this frame, taken at its start. Points in time are doubles: in a float they would move in steps after some days.
public static class Time
{
    /// No frame is shorter, so that dividing by it is safe.
    const float SHORTEST = 0.0001f;

    static Time() => Statics.OnReset(Reset);

    /// Game seconds since the program started.
    public static double Now { get; private set; }
    public static float Delta { get; private set; } = 1f / 60;
    public static double UnscaledNow { get; private set; }
    public static float UnscaledDelta { get; private set; } = 1f / 60;
    /// Speed of the game time.
    public static float Scale { get; set; } = 1;
    /// Counts from 1.
    public static int Frame { get; private set; }

    internal static void Advance(float seconds)
    {
        UnscaledDelta = seconds > SHORTEST ? seconds : SHORTEST;
        Delta = Math.Max(UnscaledDelta * Scale, SHORTEST);
        UnscaledNow += UnscaledDelta;
        Now += Delta;
        Frame++;
    }

    static void Reset()
    {
        Now = UnscaledNow = 0;
        Delta = UnscaledDelta = 1f / 60;
        Scale = 1;
        Frame = 0;
    }
}
