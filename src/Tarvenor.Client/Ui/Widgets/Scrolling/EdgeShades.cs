using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Mappings;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Builds the edge gradients that all lists use.</summary>
static class EdgeShades
{
    const float DEPTH = 56;
    /// <summary>How far a shade extends beyond the view. It is clipped there, but the rows also fill the pixels that lie only partly inside.</summary>
    const float BEYOND = 4;
    static readonly Color s_shade = Theme.Night900.Faded(0.85f), s_clear = Theme.Night900.Faded(0);

    /// <summary>Puts the shared tables into a scene, with the templates below them.</summary>
    public static GlobalAssets AddTo(SceneObject holder)
    {
        var templates = holder.Box("Edge shades");
        templates.SetActive(false);
        return holder.Add<GlobalAssets>(a => a.m_scrollGradientMapping = new()
        {
            m_keyList = [GradientAlignment.Top, GradientAlignment.Bottom, GradientAlignment.Left, GradientAlignment.Right],
            m_valList =
            [
                Make(templates, GradientAlignment.Top, new(0, 1), Vector2.One, Paint.Down(s_shade, s_clear)),
                Make(templates, GradientAlignment.Bottom, Vector2.Zero, new(1, 0), Paint.Down(s_clear, s_shade)),
                Make(templates, GradientAlignment.Left, Vector2.Zero, new(0, 1), Paint.Across((0, s_shade), (1, s_clear))),
                Make(templates, GradientAlignment.Right, new(1, 0), Vector2.One, Paint.Across((0, s_clear), (1, s_shade))),
            ],
        });
    }

    static UiGradientScrollIndicator Make(SceneObject templates, GradientAlignment edge, Vector2 from, Vector2 to, Paint paint)
    {
        var shade = templates.Box(edge.ToString());
        bool across = edge is GradientAlignment.Left or GradientAlignment.Right;
        var size = across ? new Vector2(DEPTH + BEYOND, 2 * BEYOND) : new(2 * BEYOND, DEPTH + BEYOND);
        shade.Rect!.Hang(from, to, (from + to) / 2, (from + to - Vector2.One) * BEYOND, size);
        var plate = shade.Plate(new Look(Looks.Fill(0, paint)));
        return shade.Add<UiGradientScrollIndicator>(g =>
        {
            g.m_alignment = edge;
            g.m_image = plate;
        });
    }
}
