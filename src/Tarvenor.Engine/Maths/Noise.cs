namespace Tarvenor.Engine;

/// <summary>Value noise: random values at integer points, with smooth interpolation. The result is the same on every machine.</summary>
public static class Noise
{
    /// <summary>From 0 to 1.</summary>
    public static float At(float x, float y)
    {
        float left = MathF.Floor(x), low = MathF.Floor(y), u = Soft(x - left), v = Soft(y - low);
        int i = (int)left, j = (int)low;
        return Maths.LerpFree(
            Maths.LerpFree(Of(i, j), Of(i + 1, j), u),
            Maths.LerpFree(Of(i, j + 1), Of(i + 1, j + 1), u), v);
    }

    /// <summary>Returns an uncorrelated value from 0 to 1 for each point.</summary>
    public static float Of(int x, int y)
    {
        uint h = (uint)(x * 374761393 + y * 668265263);
        h = (h ^ h >> 13) * 1274126177;
        return (h ^ h >> 16) / (float)uint.MaxValue;
    }

    static float Soft(float t) => t * t * (3 - 2 * t);
}
