using System.Text.RegularExpressions;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Finds layout faults on an open screen: texts that are cut off, words broken in the middle, and texts that overlap.</summary>
public static partial class ScreenFaults
{
    /// <summary>Glyphs are shorter than their line height, so neighbouring rectangles may overlap a little.</summary>
    const float InkHeight = 0.7f;

    /// <summary>Texts that stand side by side without a gap touch, and rounding may push one into the other by less than this.</summary>
    const float Hair = 0.1f;

    public static List<string> Find(SceneObject screen)
    {
        Layouts.CompleteNow();
        var texts = new List<Text>();
        screen.GetAllInChildren(texts);
        var seen = texts.Where(t => t.Value != "" && t.Renderer.Alpha > 0).Select(t => (Text: t, Ink: InkOf(t)))
            .Where(t => t.Ink is { Width: > 0, Height: > 0 }).ToList();

        var faults = seen.Where(t => t.Text.Layout.VisibleCount < t.Text.Value.Length).Select(t => $"cut off: {t.Text.Value}").ToList();
        for (int i = 0; i < seen.Count; i++)
            for (int j = i + 1; j < seen.Count; j++)
                if (seen[i].Ink.Overlaps(seen[j].Ink) && seen[i].Text.Canvas == seen[j].Text.Canvas)
                    faults.Add($"over each other: {seen[i].Text.Value} / {seen[j].Text.Value}");
        return faults;
    }

    /// <summary>Texts in which a word does not fit into a line and goes on in the next one.</summary>
    public static IEnumerable<string> FindBrokenWords(SceneObject screen)
    {
        Layouts.CompleteNow();
        var texts = new List<Text>();
        screen.GetAllInChildren(texts);
        return texts.Where(t => t.Renderer.Alpha > 0 && t.Layout.HasBrokenWord && !PlayersWord().IsMatch(t.Value)).Select(t => $"broken word: {t.Value}");
    }

    /// <summary>Lengthens all texts to simulate a longer translation.</summary>
    public static void MakeTextsLonger(SceneObject screen, float share = 0.4f)
    {
        var texts = new List<Text>();
        screen.GetAllInChildren(texts, inactive: true);
        foreach (var text in texts) text.Value = Words().Replace(text.Value, word => word.Value + new string('n', (int)MathF.Ceiling(word.Length * share)));
    }

    /// <summary>No language of the game has a word as long as this.</summary>
    [GeneratedRegex(@"\S{40}")]
    private static partial Regex PlayersWord();

    [GeneratedRegex(@"\p{L}{3,}")]
    private static partial Regex Words();

    /// <summary>The world rectangle that the glyphs cover, without any part that is scrolled out of view.</summary>
    static Rect InkOf(Text text)
    {
        var room = WorldRect(text.SceneObject.Rect!);
        float scale = text.Canvas?.PixelsPerUnit ?? 1;
        var size = new Vector2(text.Layout.PreferredWidth, text.Layout.PreferredHeight * InkHeight) / scale;
        size = Vector2.Min(size, room.Size) - new Vector2(Hair);
        var free = room.Size - size;
        var ink = new Rect(room.X + free.X * text.Align.Left(), room.Max.Y - size.Y - free.Y * text.Align.Above(), size.X, size.Y);
        for (var mask = text.GetInParents<RectMask>(); mask != null; mask = mask.Transform.Parent?.GetInParents<RectMask>())
            ink = ink.Common(WorldRect(mask.SceneObject.Rect!));
        return ink;
    }

    static Rect WorldRect(RectTransform rect)
    {
        var corners = new Vector3[4];
        rect.WorldCorners(corners);
        return Rect.FromMinMax(new(corners[0].X, corners[0].Y), new(corners[2].X, corners[2].Y));
    }
}
