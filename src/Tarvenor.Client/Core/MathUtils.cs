namespace Tarvenor.Core;

public static class MathUtils
{
    /// The remainder within 0 and b, also for a below 0: for going round in circles.
    public static int Mod(int a, int b)
    {
        if (b is 0 or -1) return b == 0 ? a : 0;
        int rest = a % b;
        return rest < 0 ? rest + b : rest;
    }

    /// The value at a point between four corners. The first number of a corner is its x.
    public static float Interpolate(float f00, float f10, float f01, float f11, float xFrac, float yFrac) =>
        f00 + (f10 - f00) * xFrac + (f01 - f00) * yFrac + (f00 + f11 - (f10 + f01)) * xFrac * yFrac;
}
