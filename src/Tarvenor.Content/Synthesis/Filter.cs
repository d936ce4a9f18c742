/*
 * Filters sound one sample at a time. The factory methods turn a frequency and a sharpness into
 * coefficients, and Next combines each sample with the two inputs and outputs before it. Samples
 * therefore have to arrive in order, and each signal needs its own filter; a copy of this struct
 * continues with a separate history.
 */
namespace Tarvenor.Content.Synthesis;

/// <summary>An audio filter (biquad).</summary>
struct Filter
{
    double _b0, _b1, _b2, _a1, _a2, _x1, _x2, _y1, _y2;

    public static Filter LowPass(int rate, float frequency, float sharpness = 0.707f)
    {
        var (cos, alpha) = Turn(rate, frequency, sharpness);
        return Of((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter HighPass(int rate, float frequency, float sharpness = 0.707f)
    {
        var (cos, alpha) = Turn(rate, frequency, sharpness);
        return Of((1 + cos) / 2, -(1 + cos), (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter BandPass(int rate, float frequency, float sharpness)
    {
        var (cos, alpha) = Turn(rate, frequency, sharpness);
        return Of(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter HighShelf(int rate, float frequency, float decibels, float sharpness)
    {
        var (cos, alpha) = Turn(rate, frequency, sharpness);
        // The gain is the square of a: 6 dB gives a = 1.41 and doubles the amplitude of high
        // frequencies. With 0 dB, a is 1 and the sound passes unchanged.
        double a = Math.Pow(10, decibels / 40), root = 2 * Math.Sqrt(a) * alpha;
        return Of(a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root),
            a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root);
    }

    public double Next(double x)
    {
        double y = _b0 * x + _b1 * _x1 + _b2 * _x2 - _a1 * _y1 - _a2 * _y2;
        // The older values have to move first, or they would be overwritten.
        _x2 = _x1;
        _x1 = x;
        _y2 = _y1;
        _y1 = y;
        return y;
    }

    /// <summary>Changes the filter's frequency while the sound continues.</summary>
    public void Become(Filter other)
    {
        // The history stays, because clearing it in mid-sound would cause a click.
        _b0 = other._b0;
        _b1 = other._b1;
        _b2 = other._b2;
        _a1 = other._a1;
        _a2 = other._a2;
    }

    static (double Cos, double Alpha) Turn(int rate, float frequency, float sharpness)
    {
        // The limit, 19845 Hz at a rate of 44100, keeps the angle below half a turn, where the
        // sine would reach zero.
        double angle = Math.Tau * Math.Min(frequency, rate * 0.45f) / rate;
        return (Math.Cos(angle), Math.Sin(angle) / (2 * sharpness));
    }

    /// <summary>
    /// Dividing by a0 here spares Next a division for each sample.
    /// </summary>
    static Filter Of(double b0, double b1, double b2, double a0, double a1, double a2) =>
        new() { _b0 = b0 / a0, _b1 = b1 / a0, _b2 = b2 / a0, _a1 = a1 / a0, _a2 = a2 / a0 };
}
