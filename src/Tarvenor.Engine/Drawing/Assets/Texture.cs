namespace Tarvenor.Engine;

/// A picture that is drawn on something. Its pixels run from left to right and from the bottom row to the top, as UVs do.
public class Texture : EngineObject
{
    /// Rises when the pixels or the way of reading them changed, so that the graphics card's copy is made new.
    internal int Version;

    public Texture(int width, int height, Color32[]? pixels = null) : this(width, height)
    {
        if (pixels != null && pixels.Length != width * height) throw new ArgumentException($"{pixels.Length} pixels for {width} × {height}", nameof(pixels));
        Pixels = pixels ?? new Color32[width * height];
    }

    private protected Texture(int width, int height)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(width, 1);
        ArgumentOutOfRangeException.ThrowIfLessThan(height, 1);
        (Width, Height) = (width, height);
    }

    /// One white pixel: what is drawn without a picture of its own.
    public static Texture White { get; } = new(1, 1, [Color32.White]) { Name = "white" };

    public int Width { get; private protected set; }
    public int Height { get; private protected set; }
    /// Call Apply after changing them.
    public Color32[] Pixels { get; } = [];
    public void Apply() => Version++;

    public TextureWrap Wrap { get; set => Set(ref field, value); }
    public TextureFilter Filter { get; set => Set(ref field, value); }
    /// Smaller copies for distant things, which would flicker without them.
    public virtual bool MipMaps { get; set => Set(ref field, value); }

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Version++;
    }
}
