using SkiaSharp;

namespace Tarvenor.Content.Icons;

/// <summary>A line in the list of icons: the outlines of its body, its dark parts and its bright parts, in a square of 128 units. They can be empty.</summary>
/// <param name="Key">Unique in its group.</param>
/// <param name="Accent">The name of the body's colour in the theme's accents.</param>
/// <param name="Skin">The colour of the bright parts, if they are a person's face.</param>
public sealed record Icon(string Group, string Key, string Accent, string Body, string Dark, string Bright, Color? Skin = null)
{
    public static List<Icon> ReadAll(string contentFolder) =>
        [
            .. File.ReadLines(Path.Combine(contentFolder, "icons.txt")).Select(line => line.Split('\t'))
                .Select(c => new Icon(c[0], c[1], c[2], c[3], c[4], c[5], c.Length > 6 ? Color.Hex(c[6]) : null)),
        ];

    internal static SKPath Outline(string text)
    {
        var path = SKPath.ParseSvgPathData(text) ?? throw new FormatException($"no outline: {text}");
        path.FillType = SKPathFillType.EvenOdd;
        return path;
    }
}
