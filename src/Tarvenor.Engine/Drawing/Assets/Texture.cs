using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>A texture. Its pixels are ordered from left to right and from the bottom row to the top, like UV coordinates.</summary>
public class Texture : EngineObject
{
    IGpuTexture? _card;
    bool _changed;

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

    /// <summary>A single white pixel, for everything that is drawn without a texture.</summary>
    public static Texture White { get; } = new(1, 1, [Color32.White]) { Name = "white" };

    /// <summary>Decodes a picture file that is not part of a bundle.
    /// Throws `InvalidDataException` if it cannot be read or is larger than `longestSide`.</summary>
    public static Texture Decode(ReadOnlySpan<byte> file, int longestSide = 4096)
    {
        var picture = Picture.Decode(file, longestSide: longestSide);
        return new(picture.Width, picture.Height, picture.Pixels);
    }

    public int Width { get; private protected set; }
    public int Height { get; private protected set; }
    /// <summary>Call `Apply` after changing them.</summary>
    public Color32[] Pixels { get; private set; } = [];
    public void Apply() => _changed = true;

    public TextureWrap Wrap { get; set; }
    public TextureFilter Filter { get; set; }
    /// <summary>True to generate mipmaps, which avoid flickering at a distance.</summary>
    public bool MipMaps { get; set; }

    /// <summary>Destroys the texture now and gives its memory to the next picture of the same size that is loaded.
    /// Nobody may still hold its `Pixels`.</summary>
    public void Recycle()
    {
        Life.DestroyNow(this);
        SparePixels.Give(Pixels);
        Pixels = [];
    }

    /// <summary>Returns the GPU's copy, and creates or updates it if necessary.</summary>
    internal virtual IGpuTexture OnCard()
    {
        var spec = new TextureSpec(Width, Height, MipMaps: MipMaps, Repeat: Wrap == TextureWrap.Repeat, Hard: Filter == TextureFilter.Hard);
        if (_card?.Maker != Host.Gpu || _card.Spec != spec)
        {
            CardThing.Free(ref _card);
            _card = Host.Gpu.CreateTexture(spec);
            _changed = true;
        }
        if (!_changed) return _card;
        _changed = false;
        _card.Upload(new(0, 0, Width, Height), MemoryMarshal.AsBytes(Pixels.AsSpan()));
        _card.RenewMipMaps();
        return _card;
    }

    internal override void Freed() => CardThing.Free(ref _card);
}
