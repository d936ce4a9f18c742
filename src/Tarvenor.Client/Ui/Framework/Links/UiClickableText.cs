/*
 * Finds the clicked link by comparing the pointer's position with boxes computed from the text's
 * current layout. SetLinks also hands the links to the underline, which calls BoxesOf too, so the
 * drawn lines match the clickable areas. A link's range counts characters of the displayed text,
 * so text and links must come from the same LinkText.
 */
namespace Tarvenor.Ui.Framework.Links;

/// <summary>Raises an event for clicks on a link of the text on the same object.</summary>
public sealed class UiClickableText : Component, IPointerClick
{
    [Authored] public Text m_textField;
    [Authored] public UiUnderline m_underline;

    IReadOnlyList<LinkData> m_links = [];

    public event Action<LinkData>? OnTextLinkClicked;
    /// <summary>Raised by clicks on the rest of the text.</summary>
    public event Action? OnTextClicked;

    public void SetLinks(IReadOnlyList<LinkData> links)
    {
        m_links = links;
        m_underline.SetLinks(links);
    }

    public void OnPointerClick(PointerEvent e)
    {
        // A position that cannot be converted ends as a click on the rest of the text.
        if (Rects.ScreenToLocal(SceneObject.Rect!, e.Position, e.Camera, out var point))
            foreach (var link in m_links)
            {
                if (!BoxesOf(m_textField, link).Exists(box => box.Contains(point))) continue;
                OnTextLinkClicked?.Invoke(link);
                return;
            }
        OnTextClicked?.Invoke();
    }

    /// <summary>The link's bounds in the text's local space, one rectangle per line.</summary>
    internal static List<Rect> BoxesOf(Text text, LinkData link)
    {
        var layout = text.Layout;
        float scale = 1 / text.Settings(default).PixelsPerUnit;
        List<Rect> boxes = [];
        foreach (var line in layout.Lines)
        {
            float left = float.MaxValue, right = float.MinValue;
            for (int i = link.Start; i < link.Start + link.Length && i < Math.Min(layout.VisibleCount, layout.Characters.Length); i++)
            {
                var (cursor, width) = layout.Characters[i];
                // Skips characters of other lines, so a link that wraps once gives two boxes.
                if (cursor.Y != line.Top || width <= 0) continue;
                (left, right) = (Math.Min(left, cursor.X), Math.Max(right, cursor.X + width));
            }
            // On a line without the link, left is still above right and no box is added.
            if (right > left) boxes.Add(new(left * scale, (line.Top - line.Height) * scale, (right - left) * scale, line.Height * scale));
        }
        return boxes;
    }
}
