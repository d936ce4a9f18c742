/*
 * Assembles a progress bar in code: the bar, a glow on its fill, an icon over its left end and two
 * alternative value displays. The objects come first, because the component added last receives
 * references to them. Only the appearance type is stored here; the component's OnWake derives
 * colour, icon and kind of value from it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Pictures;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>Builds progress bars.</summary>
public static class ProgressBarParts
{
    const float HEIGHT = 32, ICON = 40, GLOW = 20;
    static readonly Look s_glow = new(Looks.Fill(13, Paint.Across((0, Color.White.Faded(0)), (1, Color.White.Faded(0.3f)))));

    /// <summary>A bar with its picture on the left end.</summary>
    public static UiGenericProgressBar ProgressBar(this SceneObject parent, UiGenericProgressBar.ProgressAppearanceType type)
    {
        var line = parent.Box("Progress").Sized(height: ICON);
        var bar = line.Bar(0, Theme.Sky);
        // The bar starts at half the icon's width, 20, so the icon covers its left end. The inset
        // of (40 − 32) / 2 = 4 above and below leaves it 32 high.
        bar.SceneObject.Rect!.Stretch(ICON / 2, (ICON - HEIGHT) / 2, 0, (ICON - HEIGHT) / 2);
        // As a child of the fill, hung on its right edge, the glow follows the progress.
        var glow = bar.Fill.SceneObject.Box("Highlight");
        glow.Rect!.Hang(new(1, 0), Vector2.One, new(1, 0.5f), Vector2.Zero, new(GLOW, 0));
        glow.Plate(s_glow);

        var picture = line.Box("Icon").Sized(ICON, ICON);
        picture.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0, 0.5f), Vector2.Zero, new(ICON));
        var icon = picture.GameIcon(ICON);

        // Both displays are built here; SetValueType later shows one of them or neither.
        var values = bar.SceneObject.Line(4, align: Align.MiddleCenter, name: "Values");
        var percent = Value(bar.SceneObject, "Percent");
        percent.SceneObject.Rect!.Stretch();
        return line.Add<UiGenericProgressBar>(p =>
        {
            p.m_bar = bar;
            p.m_highlight = glow;
            p.m_icon = icon;
            p.m_iconRect = picture.Rect!;
            p.m_progressValues = values.Add<UiProgressFormatter>(f =>
            {
                f.m_valueA = Value(values, "A");
                f.m_unitA = Value(values, "Unit A");
                f.m_valueB = Value(values, "B");
                f.m_unitB = Value(values, "Unit B");
            });
            p.m_relativeValue = percent.Add<UiTextFormatter>(f => f.m_smallCapsScale = 1);
            p.m_instanceConfig = new() { m_fixedAppearanceType = type };
        });
    }

    static Text Value(SceneObject parent, string name)
    {
        var text = parent.Text("", Theme.Strong, Align.MiddleCenter, name);
        (text.Outline, text.OutlineColor) = (2, Theme.Night900);
        return text;
    }
}
