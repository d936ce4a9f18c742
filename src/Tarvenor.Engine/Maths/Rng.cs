namespace Tarvenor.Engine;

/// A random number generator with a seed.
public sealed class Rng(int seed)
{
    readonly Random _random = new(seed);

    static Rng() => Statics.OnReset(() => Shared = new(Environment.TickCount));

    /// For code that does not require reproducible numbers.
    public static Rng Shared { get; internal set; } = new(Environment.TickCount);

    /// Returns a number from 0 to 1, exclusive.
    public float Next() => _random.NextSingle();
    /// Returns a number from `least` to `most`, exclusive.
    public float Range(float least, float most) => least + (most - least) * Next();
    /// Returns a number from `least` to `most`, exclusive. Returns `least` if the range is empty.
    public int Range(int least, int most) => most > least ? _random.Next(least, most) : least;
}
