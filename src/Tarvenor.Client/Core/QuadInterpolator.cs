namespace Tarvenor.Core;

/// <summary>The value at a point between four corners. The first number of a corner is its x.</summary>
public static class QuadInterpolator
{
    public static float Interpolate(float f00, float f10, float f01, float f11, float xFrac, float yFrac) =>
        f00 + (f10 - f00) * xFrac + (f01 - f00) * yFrac + (f00 + f11 - (f10 + f01)) * xFrac * yFrac;

    public static Color Interpolate(Color f00, Color f10, Color f01, Color f11, float xFrac, float yFrac) =>
        f00 + (f10 - f00) * xFrac + (f01 - f00) * yFrac + (f00 + f11 - (f10 + f01)) * xFrac * yFrac;
}
