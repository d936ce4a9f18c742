namespace Tarvenor.Engine;

/// What the file "fonts.json" says: the fonts of the program, and the files that stand behind all of them.
sealed record FontList(IReadOnlyList<FontList.Entry> Fonts, IReadOnlyList<FontList.Part> Behind)
{
    public sealed record Entry(string Name, IReadOnlyList<Part> Plain, IReadOnlyList<Part>? Bold = null);
    public sealed record Part(string File, string Only = "", float Scale = 1);
}
