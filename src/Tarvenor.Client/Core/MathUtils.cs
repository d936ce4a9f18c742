namespace Tarvenor.Core;

/// <summary>Arithmetic that the platform does otherwise.</summary>
public static class MathUtils
{
    /// <summary>The remainder within 0 and b, also for a below 0: for going round in circles.</summary>
    public static int Mod(int a, int b)
    {
        if (b is 0 or -1) return b == 0 ? a : 0;
        int rest = a % b;
        return rest < 0 ? rest + b : rest;
    }
}
