/*
 * Draws one quad for each box that UiClickableText.BoxesOf computes, so a wrapped link is
 * underlined on each of its lines.
 */
namespace Tarvenor.Ui.Framework.Links;

/// <summary>Underlines the links of a text. Its rectangle must match the text's.</summary>
public sealed class UiUnderline : Graphic
{
    const float THICKNESS = 2, ABOVE_EDGE = 3;

    [Authored] public Text m_textField;

    IReadOnlyList<LinkData> m_links = [];

    public void SetLinks(IReadOnlyList<LinkData> links)
    {
        // Without links before and after, the mesh stays empty and needs no rebuild.
        if (m_links.Count == 0 && links.Count == 0) return;
        m_links = links;
        MarkMeshDirty();
    }

    protected override void Build(VertexBuilder v)
    {
        foreach (var link in m_links)
            foreach (var box in UiClickableText.BoxesOf(m_textField, link))
            {
                // Y grows upwards: the line covers 3 to 5 units above the box's lower edge.
                float bottom = box.Y + ABOVE_EDGE, top = bottom + THICKNESS;
                v.AddQuad(At(box.X, bottom), At(box.X, top), At(box.Max.X, top), At(box.Max.X, bottom));
            }
    }

    UiVertex At(float x, float y) => new(new(x, y, 0), Color, default);
}
