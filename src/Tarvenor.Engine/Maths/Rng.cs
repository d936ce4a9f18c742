namespace Tarvenor.Engine;

/// Random numbers that come again with the same seed.
public sealed class Rng(int seed)
{
    readonly Random _random = new(seed);

    static Rng() => Statics.OnReset(() => Shared = new(Environment.TickCount));

    /// For everything that needs no numbers of its own.
    public static Rng Shared { get; internal set; } = new(Environment.TickCount);

    /// 0 to just below 1.
    public float Next() => _random.NextSingle();
    /// From least to just below most.
    public float Range(float least, float most) => least + (most - least) * Next();
    /// From least to below most; least when there is nothing between them.
    public int Range(int least, int most) => most > least ? _random.Next(least, most) : least;
    public Vector2 InCircle()
    {
        float angle = Range(0, MathF.Tau), radius = MathF.Sqrt(Next());
        return new(MathF.Cos(angle) * radius, MathF.Sin(angle) * radius);
    }
}
