namespace Tarvenor.Engine;

/// Random heights of whole points with soft slopes between them: the same for the same place, on every machine.
public static class Noise
{
    /// 0..1.
    public static float At(float x, float y)
    {
        float left = MathF.Floor(x), low = MathF.Floor(y), u = Soft(x - left), v = Soft(y - low);
        int i = (int)left, j = (int)low;
        return Maths.LerpFree(
            Maths.LerpFree(Of(i, j), Of(i + 1, j), u),
            Maths.LerpFree(Of(i, j + 1), Of(i + 1, j + 1), u), v);
    }

    /// 0..1, without any likeness between neighbours.
    public static float Of(int x, int y)
    {
        uint h = (uint)(x * 374761393 + y * 668265263);
        h = (h ^ h >> 13) * 1274126177;
        return (h ^ h >> 16) / (float)uint.MaxValue;
    }

    static float Soft(float t) => t * t * (3 - 2 * t);
}
