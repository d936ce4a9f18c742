namespace Tarvenor.Engine;

/// <summary>The pixel arrays of recycled textures. Large arrays that come and go during play would cause full garbage
/// collections, which stop several frames.</summary>
static class SparePixels
{
    const int MOST = 8;

    static readonly List<Color32[]> s_spare = [];

    /// <summary>The contents are undefined. Thread-safe.</summary>
    public static Color32[] Take(int length)
    {
        lock (s_spare)
        {
            if (s_spare.Find(pixels => pixels.Length == length) is { } spare && s_spare.Remove(spare)) return spare;
        }
        return new Color32[length];
    }

    public static void Give(Color32[] pixels)
    {
        lock (s_spare)
        {
            if (pixels.Length > 0 && s_spare.Count < MOST) s_spare.Add(pixels);
        }
    }
}
