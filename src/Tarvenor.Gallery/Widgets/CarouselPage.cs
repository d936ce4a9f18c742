/*
 * Builds three lists from the same Scroll helper and adds other scrolling components to each.
 * Scroll returns the content, so the code looks up through the parents for the ScrollView whenever
 * a component belongs on the view itself.
 */
using Tarvenor.Gallery.Controls;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Sliders;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Lists that glide in when they open, hide their bars, enlarge their middle or hold sliders.</summary>
[SceneBuilder("Gallery.ScrollingExtras")]
sealed class CarouselPage() : ControlPage("Lists with manners")
{
    const float PICTURE = 96;

    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        left.Section("Glides in, hides its bar");
        var rows = left.Scroll();
        for (int i = 1; i <= 30; i++) rows.Row<Button>(Theme.Row72, $"Row {i}").SceneObject.Text($"Row {i}", Theme.Heading);
        // Inactive parents are included, so the view is found even while part of the scene is
        // switched off.
        var view = rows.GetInParents<ScrollView>(inactive: true)!;
        view.Add<UiScrollRect>();
        view.VerticalBar!.Add<UiScrollBarAutoHide>();

        right.Section("The middle is larger");
        var wheel = right.Scroll(Theme.Tight);
        foreach (var resource in new[] { UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Worship,
            UiResourceType.Ankh, UiResourceType.Energy, UiResourceType.Stamina })
            wheel.Line(align: Align.MiddleCenter).Icon(Art.Of(resource), PICTURE);
        var window = wheel.GetInParents<ScrollView>(inactive: true)!;
        // The pictures measure 96, so scales from 0.5 to 1.1 would show them between 48 and about
        // 106.
        window.Add<UiZoomScroller>(z =>
        {
            z.m_container = wheel.Rect!;
            z.m_minScale = 0.5f;
            z.m_maxScale = 1.1f;
        });

        right.Section("Sliders in a list");
        var list = right.Scroll();
        for (int i = 0; i < 12; i++)
        {
            // The float divisor keeps the fraction; the sliders start at 0 and end at 11/12, never
            // quite full.
            var slider = list.Slider<UiSliderInScrollRect>(i / 12f);
            slider.Add<UiPassOppositeDragToScrollRect>();
        }
    }
}
