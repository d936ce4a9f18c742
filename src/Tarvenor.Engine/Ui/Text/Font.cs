using System.Text;
using System.Text.Json;

namespace Tarvenor.Engine;

/// <summary>A font. Font files are part of the program and available before any other asset.</summary>
public sealed class Font : EngineObject
{
    /// <summary>The line height as a fraction of the font size, for a line spacing of 1. Capitals are vertically centred in it.</summary>
    public const float LineHeight = 1.2f;

    static readonly Lazy<Dictionary<string, Font>> s_all = new(() => Read(Path.Combine(AppContext.BaseDirectory, "fonts")));

    Font(string name, FontStack plain, FontStack bold)
    {
        Name = name;
        (Plain, Bold) = (plain, bold);
    }

    /// <summary>The font of texts that specify none.</summary>
    public static Font Default { get; } = s_all.Value.Values.First();

    public static Font Find(string name) =>
        s_all.Value.GetValueOrDefault(name)
            ?? throw new ArgumentException($"there is no font \"{name}\", only {string.Join(", ", s_all.Value.Keys)}", nameof(name));

    /// <summary>Returns false if the font has no glyph for the character.</summary>
    public bool Has(Rune letter) => Plain.Has(letter.Value) && Bold.Has(letter.Value);

    internal FontStack Plain { get; }
    internal FontStack Bold { get; }

    static Dictionary<string, Font> Read(string folder)
    {
        var list = JsonSerializer.Deserialize<FontList>(File.ReadAllBytes(Path.Combine(folder, "fonts.json")), JsonSerializerOptions.Web)!;
        var faces = new Dictionary<string, FontFace>();
        return list.Fonts.ToDictionary(f => f.Name, f => new Font(f.Name, Stack(f.Plain), Stack(f.Bold ?? f.Plain)));

        FontStack Stack(IReadOnlyList<FontList.Part> parts) => new([.. parts.Concat(list.Behind).Select(p => new FontPart(Face(p.File), p.Only, p.Scale))]);
        FontFace Face(string file) => faces.TryGetValue(file, out var face) ? face : faces[file] = new(Path.Combine(folder, file));
    }
}
