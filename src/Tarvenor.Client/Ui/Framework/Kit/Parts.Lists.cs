/*
 * Builds a scroll view from a masked view, a content column that grows downwards with its
 * children, and a scrollbar. Callers add their rows to the content of the returned view.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Scrolling lists.</summary>
public static partial class Parts
{
    /// <summary>A scroll view that takes all free space of its parent's layout. Its content is a column.</summary>
    public static ScrollView List(this SceneObject parent, float gap = Theme.Gap)
    {
        const float bar = 8, shortest = 32;
        var list = parent.Box("List").Flexible(height: 1);
        var view = list.Box("View");
        view.Add<EmptyGraphic>();
        view.Add<RectMask>();
        var content = view.Column(gap, name: "Content");
        content.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, Vector2.Zero);
        content.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);

        var track = list.Box("Bar");                        // The scrollbar lies in the gap beside the list.
        // Starts at the list's right edge and is centred in the gap: a gap of 24 would leave 8 on
        // either side of the bar.
        track.Rect!.Hang(new(1, 0), Vector2.One, new(0, 0.5f), new((Theme.Gap - bar) / 2, 0), new(bar, 0));
        track.Plate(Looks.ScrollTrack, stopsPointer: true);
        var way = track.Box("Way");
        // The way is 16 shorter at both ends and the knob reaches 16 beyond its part of it.
        // However long the content, the knob stays at least 32 high and inside the track.
        way.Rect!.Stretch(0, shortest / 2, 0, shortest / 2);
        var knob = way.Box("Knob");
        knob.Rect!.Stretch(0, -shortest / 2, 0, -shortest / 2);
        knob.Plate(Looks.ScrollKnob, stopsPointer: true);
        var scrollbar = track.Add<Scrollbar>(s =>
        {
            s.Direction = Direction.BottomToTop;
            s.Handle = knob.Rect;
            s.HidesWhenAllIsSeen = true;
        });
        return list.Add<ScrollView>(s =>
        {
            s.Content = content.Rect;
            s.Viewport = view.Rect;
            s.VerticalBar = scrollbar;
        });
    }
}
