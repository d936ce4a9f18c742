using System.Collections.Concurrent;

namespace Tarvenor.Engine;

/// Makes textures, and sprites cut out of them. Reading a picture file takes longest, so another thread may do it before.
sealed class PictureAssets(AssetBundle bundle)
{
    readonly ConcurrentDictionary<string, Picture> _decoded = new();

    internal void Prepare(AssetEntry entry) => _decoded.GetOrAdd(entry.File!, _ => Decode(entry));

    /// One texture for each file, however many sprites lie in it.
    internal Texture Texture(AssetEntry entry)
    {
        var texture = bundle.Shared($"file:{entry.File}", () => Read(entry));
        _decoded.TryRemove(entry.File!, out _);         // somebody could not wait for it
        return texture;
    }

    Texture Read(AssetEntry entry)
    {
        var picture = _decoded.TryRemove(entry.File!, out var ready) ? ready : Decode(entry);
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

    static Padding ToPadding(PixelEdges edges) => new(edges.Left, edges.Right, edges.Top, edges.Bottom);
}
