/*
 * Assembles the tooltip's scene objects under the given screen and wires them into a `UiToolTip`,
 * which fills and places them on each opening. A picture stands beside a column of headline, text,
 * extra content and footer.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Tooltips;

/// <summary>Builds the one tooltip of a screen.</summary>
public static class TooltipBuilder
{
    const float WIDTH = 480, PICTURE = 72;
    const int MOST_LINES = 8;

    public static UiToolTip ToolTip(this SceneObject screen)
    {
        var tip = screen.Box("Tooltip");
        tip.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(WIDTH, 0));
        tip.Plate(Looks.Tooltip);
        tip.Add<HorizontalLayout>(l =>
        {
            l.Padding = new(Theme.Gap);
            l.Spacing = Theme.Gap;
            l.FillsBreadth = false;
        });
        // The width stays free for `UiToolTip.Place` to set; a horizontal fit would overrule it.
        tip.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        var picture = tip.Box("Picture").Sized(PICTURE, PICTURE).Add<Image>(i => (i.PreserveAspect, i.PointerTarget) = (true, false));
        var texts = tip.Column(Theme.Tight).Flexible();
        var animator = tip.OpensAndCloses<UiOpenCloseAnimator>();
        // Lets the pointer through to the control below; a tip that caught it would end the hover
        // that opened it.
        tip.Get<CanvasGroup>()!.BlocksPointer = false;
        var toolTip = tip.Add<UiToolTip>(t =>
        {
            t.m_openCloseAnimator = animator;
            t.m_image = picture;
            t.m_width = WIDTH;
            t.m_touchNotifier = tip.Add<TouchNotifier>();
            t.m_headline = texts.Text("", Theme.Strong.In(Theme.Gold400), name: "Title");
            t.m_text = texts.Lines("", Theme.Small, MOST_LINES, name: "Text");
            t.m_contentLayoutGroup = texts.Column(Theme.Tight, name: "Content");
            t.m_footer = texts.Lines("", Theme.Label, name: "Footer");
        });
        // Hidden until `Open` runs the animator.
        tip.SetActive(false);
        return toolTip;
    }
}
