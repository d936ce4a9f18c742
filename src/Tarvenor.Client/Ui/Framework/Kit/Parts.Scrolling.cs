using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Scroll areas.</summary>
public static partial class Parts
{
    /// <summary>A scroll area that takes the free height of a column. Add children to the returned column. The scrollbar lies beside it, in
    /// the gap to the next column.</summary>
    public static SceneObject Scroll(this SceneObject parent, float gap = Theme.Gap) => parent.Scroll<VerticalLayout>(l => l.Spacing = gap);

    /// <summary>The same with another layout of the content.</summary>
    public static SceneObject Scroll<TLayout>(this SceneObject parent, Action<TLayout>? authored = null) where TLayout : LayoutGroup, new()
    {
        const float bar = 8, shortestKnob = 32;
        var view = parent.Box("Scroll").Sized(height: 0).Flexible(height: 1);
        view.Add<EmptyGraphic>();
        var window = view.Box("Window");
        // Rings and badges may extend a little beyond their rows.
        window.Rect!.Stretch(-Theme.Tight, 0, -Theme.Tight, 0);
        window.Add<RectMask>();
        var content = window.Box("Content");
        content.Add<TLayout>(l =>
        {
            l.Padding = new(Theme.Tight, Theme.Tight, 0, 0);
            authored?.Invoke(l);
        });
        content.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, Vector2.Zero);
        content.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);

        var track = view.Box("Bar");
        track.Rect!.Hang(new(1, 0), Vector2.One, new(0, 0.5f), new(Theme.Tight + Theme.Tight / 2, 0), new(bar, 0));
        track.Plate(Looks.ScrollTrack, stopsPointer: true);
        var way = track.Box("Way");
        way.Rect!.Stretch(0, shortestKnob / 2, 0, shortestKnob / 2);
        var knob = way.Box("Knob");
        knob.Rect!.Stretch(0, -shortestKnob / 2, 0, -shortestKnob / 2);
        knob.Plate(Looks.ScrollKnob);
        var scrollbar = track.Add<Scrollbar>(s => (s.Handle, s.Direction) = (knob.Rect, Direction.BottomToTop));
        track.Add<ScrollBarPart>();
        var scroll = view.Add<ScrollView>(s =>
        {
            s.Content = content.Rect;
            s.Viewport = window.Rect;
            s.VerticalBar = scrollbar;
        });
        view.Add<UiScrollRectGradients>(g => g.m_scrollRect = scroll);
        return content;
    }
}
