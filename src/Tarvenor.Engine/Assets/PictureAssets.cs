using System.Collections.Concurrent;

namespace Tarvenor.Engine;

/// Makes textures, and sprites cut out of them. Reading a picture file takes longest, so another thread may do it before.
sealed class PictureAssets(AssetBundle bundle)
{
    /// By file. Whoever needs one first decodes it, and the others wait for that.
    readonly ConcurrentDictionary<string, Lazy<Picture>> _coming = new();

    /// The work for another thread. None if the file's texture is there already.
    internal Action? Preparation(AssetEntry entry)
    {
        if (bundle.Has(KeyOf(entry))) return null;
        var picture = _coming.GetOrAdd(entry.File!, _ => new(() => DecodeOrForget(entry)));
        return () => _ = picture.Value;
    }

    /// One texture for each file, however many sprites lie in it.
    internal Texture Texture(AssetEntry entry) => bundle.Shared(KeyOf(entry), () => Read(entry));

    Texture Read(AssetEntry entry)
    {
        var picture = _coming.TryRemove(entry.File!, out var coming) ? coming.Value : Decode(entry);
        var settings = (entry.Type == AssetType.Texture ? entry : bundle.EntryOfFile(entry.File!, AssetType.Texture))?.Read<TextureSettings>() ?? new();
        return new Texture(picture.Width, picture.Height, picture.Pixels)
        {
            Name = Path.GetFileNameWithoutExtension(entry.File!),
            Wrap = settings.Repeat ? TextureWrap.Repeat : TextureWrap.Clamp,
            Filter = settings.Hard ? TextureFilter.Hard : TextureFilter.Smooth,
            MipMaps = settings.MipMaps,
        };
    }

    internal Sprite Sprite(AssetEntry entry)
    {
        var texture = Texture(entry);
        var settings = entry.Read<SpriteSettings>();
        var area = settings.Area;
        return new(texture, new(area.X, texture.Height - area.Y - area.Height, area.Width, area.Height))
        {
            Border = ToPadding(settings.Border),
            Margins = ToPadding(settings.Margins),
            PixelsPerUnit = settings.PixelsPerUnit,
        };
    }

    Picture Decode(AssetEntry entry) => Picture.Decode(bundle.ReadFile(entry));

    /// A failure is not kept: the next one who asks reads the file again.
    Picture DecodeOrForget(AssetEntry entry)
    {
        try
        {
            return Decode(entry);
        }
        catch
        {
            _coming.TryRemove(entry.File!, out _);
            throw;
        }
    }

    internal static string KeyOf(AssetEntry entry) => AssetBundle.Normalize($"file:{entry.File}");

    static Padding ToPadding(PixelEdges edges) => new(edges.Left, edges.Right, edges.Top, edges.Bottom);
}
