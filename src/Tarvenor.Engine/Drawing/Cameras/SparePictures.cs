namespace Tarvenor.Engine;

/// <summary>Temporary render targets for a part of the frame. They are kept for the next frame and released when they are no longer used.</summary>
static class SparePictures
{
    const int KEPT_FRAMES = 60;

    static readonly List<(RenderTexture Picture, int Frame)> s_spare = [];

    static SparePictures() => Statics.OnReset(s_spare.Clear);

    public static RenderTexture Rent(int width, int height, bool linear, int antialiasing)
    {
        for (int i = s_spare.Count - 1; i >= 0; i--)
        {
            var p = s_spare[i].Picture;
            if (p.Width != width || p.Height != height || p.HalfFloat != linear || p.Antialiasing != antialiasing) continue;
            s_spare.RemoveAt(i);
            return p;
        }
        return new(width, height) { Name = "spare picture", HalfFloat = linear, MipMaps = linear, Antialiasing = antialiasing };
    }

    public static void Return(RenderTexture picture) => s_spare.Add((picture, Time.Frame));

    public static void DropOld()
    {
        for (int i = s_spare.Count - 1; i >= 0; i--)
        {
            if (s_spare[i].Frame >= Time.Frame - KEPT_FRAMES) continue;
            s_spare[i].Picture.Release();
            s_spare.RemoveAt(i);
        }
    }
}
