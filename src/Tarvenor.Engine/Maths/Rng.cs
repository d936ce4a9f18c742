namespace Tarvenor.Engine;

/// <summary>A random number generator with a seed.</summary>
public sealed class Rng(int seed)
{
    readonly Random _random = new(seed);

    static Rng() => Statics.OnReset(() => Shared = new(Environment.TickCount));

    /// <summary>For code that does not require reproducible numbers.</summary>
    public static Rng Shared { get; internal set; } = new(Environment.TickCount);

    /// <summary>Returns a number from 0 to 1, exclusive.</summary>
    public float Next() => _random.NextSingle();
    /// <summary>Returns a number from `least` to `most`, exclusive.</summary>
    public float Range(float least, float most) => least + (most - least) * Next();
    /// <summary>Returns a number from `least` to `most`, exclusive. Returns `least` if the range is empty.</summary>
    public int Range(int least, int most) => most > least ? _random.Next(least, most) : least;
}
