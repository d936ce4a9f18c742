namespace Tarvenor.Engine;

/// <summary>The contents of "fonts.json": the program's fonts, and the fallback files for all of them.</summary>
sealed record FontList(IReadOnlyList<FontList.Entry> Fonts, IReadOnlyList<FontList.Part> Behind)
{
    public sealed record Entry(string Name, IReadOnlyList<Part> Plain, IReadOnlyList<Part>? Bold = null);
    public sealed record Part(string File, string Only = "", float Scale = 1);
}
