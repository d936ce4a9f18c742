namespace Tarvenor.Engine;

/// <summary>The time at the start of the current frame. Absolute times are doubles, because a float would be too imprecise after some days.</summary>
public static class Time
{
    /// <summary>The minimum duration of a frame, so that it can be used as a divisor.</summary>
    const float SHORTEST = 0.0001f;

    static Time() => Statics.OnReset(Reset);

    /// <summary>The game time since the program started, in seconds.</summary>
    public static double Now { get; private set; }
    public static float Delta { get; private set; } = 1f / 60;
    public static double UnscaledNow { get; private set; }
    public static float UnscaledDelta { get; private set; } = 1f / 60;
    /// <summary>The speed of the game time.</summary>
    public static float Scale { get; set; } = 1;
    /// <summary>One-based.</summary>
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
