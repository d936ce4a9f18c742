/*
 * Builds small trees of boxes under one canvas, gives them layout components, and checks the sizes
 * and positions that come out. Layouts.CompleteNow does the pending layout work at once, while
 * Rig.Step lets a whole frame do it. The expected numbers count downwards as negative y, and a box
 * is placed by its centre unless its pivot is changed. The small components at the end act in the
 * middle of a layout pass, by resizing, creating or asking for another pass, to show that the
 * results still hold.
 */
namespace Tarvenor.Engine.Tests.Ui;

public sealed class LayoutTests : RigTest
{
    /// <summary>
    /// The test framework creates a new instance for each case, so each one starts with an empty
    /// canvas.
    /// </summary>
    readonly SceneObject _canvas = Canvas(1000, 1000);

    /// <summary>
    /// In the second case 300 - 250 = 50 is left and is shared 1 to 3, which adds 12.5 and 37.5. In
    /// the third 150 is missing: the first two can give up 100 and 200, so they lose 50 and 100,
    /// and the last one, without a minimum, keeps its 50. In the fourth nobody can shrink, and the
    /// children stick out of the line.
    /// </summary>
    [Theory]        // preferred, flexible and minimum widths of three children in a width of 300, and the results
    [InlineData("100 100 50", "-1 -1 -1", "-1 -1 -1", "100 100 50")]
    [InlineData("100 100 50", "1 3 -1", "-1 -1 -1", "112.5 137.5 50")]
    [InlineData("200 200 50", "-1 -1 -1", "100 0 -1", "150 100 50")]
    [InlineData("200 200 100", "1 -1 -1", "200 200 100", "200 200 100")]
    public void Line_shares_what_is_over_and_what_is_missing(string preferred, string flexible, string least, string given)
    {
        var line = Box("line", _canvas, 300, 50);
        line.Add<HorizontalLayout>();
        // The first index is the kind of wish and the second is the child.
        float[][] wishes = [.. new[] { preferred, flexible, least }.Select(t => t.Split(' ').Select(w => float.Parse(w)).ToArray())];
        for (int i = 0; i < 3; i++)
            Box("child", line, 1, 1).Add<LayoutElement>(e =>
            {
                e.PreferredWidth = wishes[0][i];
                e.FlexibleWidth = wishes[1][i];
                e.MinWidth = wishes[2][i];
            });
        Layouts.CompleteNow();
        Assert.Equal(given, string.Join(' ', Children(line).Select(c => c.Size.X)));
        Assert.All(Children(line), c => Assert.Equal(50, c.Size.Y));
    }

    [Fact]
    public void Child_without_a_wish_keeps_the_length_that_it_has_and_moves_the_next_one_when_that_changes()
    {
        var line = Box("line", _canvas, 300, 300);
        line.Add<VerticalLayout>(g => (g.Spacing, g.Padding) = (10, new(5)));
        // The first child ends at 5 + 40 = 45, and after the gap of 10 the centre of the second is
        // at 55 + 20 / 2 = 65. With a height of 60 it moves to 85, and without the first child to
        // 5 + 10 = 15.
        var (a, b) = (Box("a", line, 1, 40).Rect!, Box("b", line, 1, 20).Rect!);
        Layouts.CompleteNow();
        Assert.Equal((new(290, 40), new(290, 20), -65), (a.Size, b.Size, b.AnchoredPosition.Y));
        a.SizeDelta = new(1, 60);
        Layouts.CompleteNow();
        Assert.Equal(-85, b.AnchoredPosition.Y);
        a.SceneObject.SetActive(false);
        Layouts.CompleteNow();
        Assert.Equal(-15, b.AnchoredPosition.Y);
    }

    [Fact]
    public void Only_the_new_row_takes_room_after_the_old_one_was_destroyed()
    {
        var list = Box("list", _canvas, 100, 10);
        list.Add<VerticalLayout>();
        list.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        // The new row is added right after this call and before any layout. If the old one still
        // counted, the list would be 50 high and the new row would be at -40.
        Life.Destroy(Box("old", list, 10, 30));
        var fresh = Box("new", list, 10, 20).Rect!;
        Layouts.CompleteNow();
        Assert.Equal((20f, -10f), (list.Rect!.Size.Y, fresh.AnchoredPosition.Y));
    }

    /// <summary>
    /// A width of 180 holds three columns, since 3 × 50 + 2 × 10 = 170, so the seventh child starts
    /// the third row at 2 × 30 + 10 = 70. Two rows need four columns, which puts it third in the
    /// second row at x = 2 × 60 + 25 = 145. Aligned to the lower right, the block of 170 × 80 moves
    /// by the 10 and 20 left over.
    /// </summary>
    [Theory]        // 7 children of 50 × 20 in an area of 180 × 100 with gaps of 10: the position of the last one
    [InlineData(GridConstraint.Width, 1, Align.UpperLeft, 25, -70)]
    [InlineData(GridConstraint.Columns, 2, Align.UpperLeft, 25, -100)]
    [InlineData(GridConstraint.Rows, 2, Align.UpperLeft, 145, -40)]
    [InlineData(GridConstraint.Width, 1, Align.LowerRight, 35, -90)]
    public void Grid(GridConstraint constraint, int count, Align align, float x, float y)
    {
        var grid = Box("grid", _canvas, 180, 100);
        grid.Add<GridLayout>(g =>
        {
            g.Cell = new(50, 20);
            g.Spacing = new(10, 10);
            g.Constraint = constraint;
            g.ConstraintCount = count;
            g.ChildAlign = align;
        });
        for (int i = 0; i < 7; i++) Box("cell", grid, 1, 1);
        Layouts.CompleteNow();
        Assert.Equal(new Vector2(x, y), Children(grid).Last().AnchoredPosition);
    }

    [Theory]        // an aspect ratio of 2 in a parent of 300 × 100
    [InlineData(AspectMode.WidthControlsHeight, 50, 25)]
    [InlineData(AspectMode.HeightControlsWidth, 100, 50)]
    [InlineData(AspectMode.FitInParent, 200, 100)]
    [InlineData(AspectMode.EnvelopeParent, 300, 150)]
    public void Aspect(AspectMode mode, float width, float height)
    {
        var outer = Box("outer", _canvas, 300, 100);
        var inner = Box("inner", outer, 50, 50);
        // A pivot in the corner shows that the two parent modes centre the box itself and not its
        // pivot.
        inner.Rect!.Pivot = new(0, 1);
        inner.Add<AspectFitter>(f => (f.Mode, f.Ratio) = (mode, 2));
        Layouts.CompleteNow();
        Assert.Equal(new Vector2(width, height), inner.Rect.Size);
        // Relies on the order of the enum: the modes that look at the parent come from FitInParent
        // onwards.
        if (mode >= AspectMode.FitInParent) Assert.Equal(Vector3.Zero, inner.Rect.ToWorld(new(inner.Rect.Rect.Center, 0)));
    }

    [Fact]
    public void Deeply_nested_layouts_are_right_after_one_call()
    {
        var inner = _canvas;
        // Each layout takes 1 from both sides, so twelve of them leave 1000 - 24 = 976, and 476
        // once the canvas is 500 wide.
        for (int i = 0; i < 12; i++)        // a layout with a row that fills it, and so on
        {
            inner = Box("layout", inner, 0, 0);
            inner.Rect!.Stretch();
            inner.Add<VerticalLayout>(g => g.Padding = new(1));
            inner = Box("row", inner, 0, 0);
            inner.Add<LayoutElement>(e => e.PreferredHeight = 900);
        }
        Layouts.CompleteNow();
        Assert.Equal(976, inner.Rect!.Size.X);
        _canvas.Rect!.SizeDelta = new(500, 1000);
        Layouts.CompleteNow();
        Assert.Equal(476, inner.Rect.Size.X);
    }

    [Fact]
    public void Wish_that_is_worked_out_in_the_pass_reaches_the_layout_around()
    {
        var list = Box("list", _canvas, 100, 100);
        list.Add<VerticalLayout>();
        var first = Box("first", list, 10, 10);
        first.Add<LayoutElement>(e => e.PreferredHeight = 80);
        var limit = first.Add<Limit>();
        var second = Box("second", list, 10, 10).Rect!;
        // Most is a plain field, so changing it marks nothing by itself. Limit outranks the wish
        // for 80 and makes the first box 30 high, which puts the centre of the second at 30 + 10 /
        // 2 = 35.
        limit.Most = 30;
        Layouts.MarkDirty(first.Rect!);
        Layouts.CompleteNow();
        Assert.Equal(-35, second.AnchoredPosition.Y);
    }

    [Fact]
    public void Two_that_resize_each_other_end_the_frame()
    {
        var (a, b) = (Box("a", _canvas, 1, 1).Add<Quarrel>(), Box("b", _canvas, 1, 1).Add<Quarrel>());
        (a.Other, b.Other) = (b.SceneObject.Rect!, a.SceneObject.Rect!);
        a.Other.SizeDelta = new(2, 2);
        Rig.Step();
        // Taken after a first frame, so that the notices from setting up are left out. The two
        // would go on for ever; the frame has to stop them after five notices and leave the rest
        // to the next one.
        int before = a.Told + b.Told;
        Rig.Step();
        Assert.Equal(5, a.Told + b.Told - before);
    }

    [Fact]
    public void Sizes_are_right_inside_a_resize_too()
    {
        var wish = Box("wish", _canvas, 1, 1).Add<LayoutElement>(e => e.PreferredWidth = 1);
        wish.Add<SizeFitter>();
        var reader = Box("reader", _canvas, 1, 1).Add<Reader>();
        reader.Wish = wish;
        // Wish is connected before this, because Reader returns early without it. The resize makes
        // Reader ask for a complete layout from inside its own notification.
        reader.SceneObject.Rect!.SetSize(new(70, 2));
        Layouts.CompleteNow();
        Assert.Equal(70, reader.Seen);
    }

    [Fact]
    public void What_a_resize_creates_has_started_before_it_is_drawn()
    {
        var a = Box("a", _canvas, 1, 1).Add<Reader>();
        // Runs at each notification, so a second one would put a second row into the log.
        a.Also = () => new SceneObject("row", _canvas, rect: true).Add<Probe>();
        a.SceneObject.Rect!.SizeDelta = new(2, 2);
        Rig.Step();
        Logged("wake:row on:row first:row");
    }

    [Fact]
    public void Ignored_child_keeps_its_place_when_a_sibling_needs_the_layout_while_the_scene_is_switched_on()
    {
        var panel = Box("panel", _canvas, 300, 100);
        panel.SetActive(false);
        panel.Add<HorizontalLayout>(l => l.Padding = new(20));
        // Created before the free box, so its request for a layout can come while that box is
        // still waiting to be enabled. The padding of 20 would show if the layout took hold of it.
        Box("impatient", panel, 10, 10).Add<Impatient>();
        var free = Box("free", panel, 10, 10);
        free.Add<LayoutElement>(e => e.Ignore = true);
        free.Rect!.Stretch(5, 5, 5, 5);
        panel.SetActive(true);
        Layouts.CompleteNow();
        Assert.Equal((new Vector2(290, 90), Vector2.Zero), (free.Rect.Size, free.Rect.AnchoredPosition));
    }

    static IEnumerable<RectTransform> Children(SceneObject o) => Enumerable.Range(0, o.Transform.ChildCount).Select(i => (RectTransform)o.Transform.Child(i));

    /// <summary>Requests at most the height that is available.</summary>
    sealed class Limit : Component, ILayoutElement
    {
        public float Most;
        public float PreferredHeight { get; private set; } = -1;
        public int Priority => 2;
        public void CalculateVertical()
        {
            // Withdraws the wish before asking, as its own old answer would otherwise win by
            // priority. After a result of 30, raising Most to 60 would still give 30.
            PreferredHeight = -1;
            PreferredHeight = Math.Min(Most, Layouts.Preferred(SceneObject.Rect!, Axis.Vertical));
        }
    }

    /// <summary>Reacts to each change of its own size by changing the size of another element.</summary>
    sealed class Quarrel : Component
    {
        public RectTransform? Other;
        public int Told;
        protected override void OnRectChanged()
        {
            Told++;
            // Other is still null while the boxes are being set up, so nothing grows before both
            // are connected.
            if (Other != null) Other.SizeDelta += Vector2.One;
        }
    }

    /// <summary>Needs its size as soon as it is enabled.</summary>
    sealed class Impatient : Component
    {
        protected override void OnEnabled() => Layouts.CompleteNow();
    }

    /// <summary>Reads the new size of another element while it is notified of its own.</summary>
    sealed class Reader : Component
    {
        public LayoutElement? Wish;
        public Action? Also;
        public float Seen;
        protected override void OnRectChanged()
        {
            // Comes before the check of Wish, so that a Reader can be used for this action alone.
            Also?.Invoke();
            if (Wish == null) return;
            Wish.PreferredWidth = SceneObject.Rect!.Size.X;
            Layouts.CompleteNow();
            Seen = Wish.SceneObject.Rect!.Size.X;
        }
    }
}
