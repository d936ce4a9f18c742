using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Framework.Kit;

/// Lists that are longer than their room.
public static partial class Parts
{
    /// Takes the free height of a column; what comes into the object that comes back stands one below the other. The bar lies beside the list, in
    /// the gap to the next column.
    public static SceneObject Scroll(this SceneObject parent, float gap = Theme.Gap)
    {
        const float bar = 8;
        var view = parent.Box("Scroll").Sized(height: 0).Flexible(height: 1);
        view.Add<EmptyGraphic>();
        var window = view.Box("Window");
        // rings and badges of the rows may reach a little beyond them
        window.Rect!.Stretch(-Theme.Tight, 0, -Theme.Tight, 0);
        window.Add<RectMask>();
        var content = window.Column(gap, new(Theme.Tight, Theme.Tight, 0, 0), "Content");
        content.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, Vector2.Zero);
        content.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);

        var track = view.Box("Bar");
        track.Rect!.Hang(new(1, 0), Vector2.One, new(0, 0.5f), new(Theme.Tight + Theme.Tight / 2, 0), new(bar, 0));
        track.Plate(Looks.ScrollTrack, stopsPointer: true);
        var knob = track.Box("Knob");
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
