/*
 * Builds the pieces that tell the player something: banners, tooltips, empty lists, chat bubbles
 * and timelines. The public methods add a subtree under the given parent and return its root, so a
 * caller can size it or add to it. Only the banner carries a part that keeps its plate, icon and
 * texts for later changes; the others take their content once, while they are built.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Banners, tooltips, empty states and chat messages.</summary>
public static partial class Parts
{
    /// <summary>A message across a panel or the screen: what happened, and what to do about it. Buttons may follow on its right.</summary>
    public static SceneObject Banner(this SceneObject parent, string icon, Color meaning, string title, string text = "")
    {
        var banner = parent.Line(padding: new(16, Theme.Tight, 0, 0), name: "Banner").Sized(height: text == "" ? Theme.Row56 : Theme.Row72);
        var face = banner.Plate(Looks.Banner(meaning));
        var picture = banner.Icon(icon, 40);
        // Without a text there is one line, and BannerPart.Second is null. Otherwise Pair returns
        // two texts in a column, and the column, not the title, is made flexible below. Whichever
        // it is takes the free width and so moves later buttons to the right end.
        var (first, second) = text == ""
            ? (banner.Text(title, Theme.Body, name: "Title"), null)
            : banner.Pair(title, text, Theme.Value.In(meaning.Lighter(0.25f)));
        (second == null ? first.SceneObject : first.Transform.Parent!.SceneObject).Flexible();
        banner.Add<BannerPart>(p =>
        {
            p.Face = face;
            p.Picture = picture;
            p.Title = first;
            p.Second = second;
        });
        return banner;
    }

    /// <summary>A tooltip whose tip points down.</summary>
    public static SceneObject Tooltip(this SceneObject parent, string title, string text)
    {
        const int most = 4;
        var tip = parent.Column(Theme.Tight, new(Theme.Gap), "Tooltip");
        tip.Plate(Looks.Tooltip);
        var tail = tip.Ornament("tail_down", Theme.TipFace);
        // The tail's top edge is pinned 2 units above the bottom of the tooltip, so the two
        // overlap and 14 of its 16 units stick out.
        tail.SceneObject.Rect!.Hang(new(0.5f, 0), new(0.5f, 0), new(0.5f, 1), new(0, 2), new(28, 16));
        tip.Text(title, Theme.Strong.In(Theme.Gold400), name: "Title");
        tip.Lines(text, Theme.Small, most);
        return tip;
    }

    /// <summary>The empty state of a list: an icon, one sentence and an optional button.</summary>
    public static SceneObject Empty(this SceneObject parent, string icon, string text, string button = "", ButtonKind kind = ButtonKind.LightBlue)
    {
        const float picture = 112, light = 88, width = 248;
        var empty = parent.Box("Empty").Sized(height: 224).Flexible(1, 1);
        empty.Add<VerticalLayout>(l =>
        {
            l.Spacing = Theme.Gap;
            l.ChildAlign = Align.MiddleCenter;
            l.FillsBreadth = false;
        });
        var middle = empty.Box("Picture").Sized(picture, picture);
        var rays = middle.Rays();
        rays.Color = Theme.Line.Faded(0.55f);
        rays.SceneObject.Rect!.Stretch(-light, -light, -light, -light);
        // Icon returns the inner picture, so its parent is the box to stretch. Stretching the
        // picture itself would undo the scaling done by Fit.
        middle.Icon(icon, picture).Transform.Parent!.SceneObject.Rect!.Stretch();
        empty.Text(text, Theme.Quiet, Align.MiddleCenter);
        if (button != "") empty.Button(kind, button).SceneObject.Sized(width: width);
        return empty;
    }

    /// <summary>A chat message, as wide as its text. The player's own messages are aligned right.</summary>
    public static SceneObject Bubble(this SceneObject parent, string avatar, string name, string text, string time, Relation relation, bool chosen = false)
    {
        const float most = 640;
        const int lines = 9;
        bool own = relation == Relation.Own;
        var line = parent.Box(name);
        line.Add<HorizontalLayout>(l =>
        {
            l.Spacing = Theme.Gap;
            l.ChildAlign = own ? Align.UpperRight : Align.UpperLeft;
            l.FillsBreadth = false;
        });
        // The layout places children in the order they are added, so the face comes before the
        // bubble here and after it for the player's own messages.
        if (!own) line.Face(Theme.Row56, avatar, Theme.Of(relation));
        var bubble = line.Column(4, new(Theme.Gap, Theme.Gap, Theme.Tight, 12), "Bubble");
        bubble.Plate(Looks.Bubble(own, chosen));
        // Stops the bubble from taking the row's free width, which the flexible name in its head
        // would otherwise ask for.
        bubble.Add<LayoutElement>(e => e.FlexibleWidth = 0);
        var tail = bubble.Ornament(own ? "tail_right" : "tail_left", Looks.BubbleFace(own));
        var side = new Vector2(own ? 1 : 0, 1);
        // On either side the tail reaches 6 units into the bubble, and the other 10 of its 16
        // stick out towards the face.
        tail.SceneObject.Rect!.Hang(side, side, new(own ? 0 : 1, 1), new(own ? -6 : 6, -14), new(16, 20));
        var head = bubble.Line(Theme.Pad, name: "Head");
        head.Text(name, Theme.Strong.In(Theme.Of(relation)), name: "Name").SceneObject.Flexible();
        KeepWidth(head.Text(time, Theme.Label, Align.MiddleRight, "Time"));
        var words = bubble.Lines(text, Theme.Body, lines);
        // The bubble's left and right padding is taken off, so that 640 is the limit for text and
        // padding together.
        words.SceneObject.Add<WidthLimit>(l => l.Most = most - 2 * Theme.Gap);
        if (own) line.Face(Theme.Row56, avatar, Theme.Of(relation));
        return line;
    }

    /// <summary>The stages of an event: finished, running and upcoming.</summary>
    public static SceneObject Timeline(this SceneObject parent, int now, params (string Name, string When)[] steps)
    {
        const float height = 88, middle = 20, thickness = 6;
        var line = parent.Shares(height, 0, "Timeline");
        // The steps share the width equally, with a dot in the middle of each share. With 4 steps
        // the share is 0.25 and the dots lie at 0.125, 0.375, 0.625 and 0.875. The dark way joins
        // the first to the last, and for `now` = 2 the turquoise one ends at 0.625. There must be
        // at least one step, and `now` counts from 0.
        float share = 1f / steps.Length;
        AddWay(Looks.Plain(Theme.Night900), 1 - share / 2);
        AddWay(Looks.Plain(Theme.Turquoise400), share * (now + 0.5f));
        for (int i = 0; i < steps.Length; i++)
        {
            // The top padding of 40 keeps the texts clear of the dot, which is 36 high and centred
            // 20 below the top, so it spans 2 to 38.
            var step = line.Column(0, new(4, 4, 40, 0), steps[i].Name).Share();
            step.AddDot(middle, i.CompareTo(now));
            step.Text(steps[i].Name, i == now ? Theme.Strong.In(Theme.Gold400) : Theme.Strong, Align.MiddleCenter, "Name");
            step.Text(steps[i].When, Theme.Label, Align.MiddleCenter, "When");
        }
        return line;

        void AddWay(Look look, float to)
        {
            var way = line.Box("Way").Free();
            way.Rect!.Hang(new(share / 2, 1), new(to, 1), new(0.5f), new(0, -middle), new(0, thickness));
            way.Plate(look);
        }
    }

    /// <param name="order">Negative: done; 0: running; positive: still to come.</param>
    static void AddDot(this SceneObject step, float middle, int order)
    {
        const float size = 36, tick = 18;
        var dot = step.Box("Dot").Free();
        dot.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f), new(0, -middle), new(size));
        dot.Plate(order < 0 ? Looks.StepDone : order == 0 ? Looks.StepNow : Looks.StepToCome);
        if (order >= 0) return;
        var sign = dot.Sign(Framework.Sign.Check, Color.White, tick);
        sign.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(tick));
    }
}
