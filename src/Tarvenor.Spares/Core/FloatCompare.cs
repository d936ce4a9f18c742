namespace Tarvenor.Core;

/// <summary>Compares numbers by how many others lie between them, so that one limit suits small and large ones.</summary>
public static class FloatCompare
{
    /// <summary>At most 2 to the power of `maxDeltaBits` steps apart.</summary>
    public static bool AlmostEqual(float a, float b, int maxDeltaBits) => Math.Abs(Rank(a) - Rank(b)) <= 1L << (maxDeltaBits & 31);

    static long Rank(float value) => BitConverter.SingleToInt32Bits(value) is var bits && bits < 0 ? int.MinValue - bits : bits;
}
