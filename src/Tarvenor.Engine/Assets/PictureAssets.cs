using System.Collections.Concurrent;

namespace Tarvenor.Engine;

/// <summary>Creates textures and the sprites that are parts of them. Files can be decoded on another thread in advance.</summary>
sealed class PictureAssets(AssetBundle bundle)
{
    /// <summary>Decoding tasks by file. The first access starts decoding, and others wait for it.</summary>
    readonly ConcurrentDictionary<string, Lazy<Picture>> _coming = new();

    /// <summary>Returns the decoding as an action for another thread, or null if the texture exists already.</summary>
    internal Action? Preparation(AssetEntry entry)
    {
        if (bundle.Has(KeyOf(entry))) return null;
        var picture = _coming.GetOrAdd(entry.File!, _ => new(() => DecodeOrForget(entry)));
        return () => _ = picture.Value;
    }

    /// <summary>There is one texture per file, which all sprites in it share.</summary>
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

    /// <summary>Does not store failures, so that the next access reads the file again.</summary>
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
