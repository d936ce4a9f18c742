/*
 * Checks how styles reach the parts of the interface: when they are applied, what they inherit,
 * and what they change on texts, images, layouts and meshes. Most tests dress one shared text
 * through its skin, while the layout tests apply a style directly to an object. With a UiManager
 * in the scene a style waits for the next step. Without one it takes effect at once, so most tests
 * can assert right after Dress.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Client.Tests.Ui.Styles;

public sealed class SkinTests : IDisposable
{
    static readonly Color s_red = new(1, 0, 0), s_blue = new(0, 0, 1);

    readonly WidgetRig _rig = new();
    readonly Text _text;

    public SkinTests() => _text = _rig.Canvas.Text("Gold", Theme.Body);
    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Counts its applications instead of changing anything, which reveals a style that is applied
    /// twice or skipped.
    /// </summary>
    sealed class Counted : UiStyle
    {
        public int Times;
        public override void ApplyToGameObject(SceneObject target) => Times++;
    }

    /// <summary>
    /// Repeated calls dress the same text, so what an earlier style set remains unless a later one
    /// changes it.
    /// </summary>
    void Dress(UiStyle style) => _text.Skin().SetStyle(style);

    [Fact]
    public void Only_the_last_style_of_a_frame_is_shown_once_and_one_that_was_missed_when_the_part_goes_on()
    {
        // The manager makes styles wait, which is why last still has a count of 0 right after
        // Dress.
        new SceneObject("Manager").Add<UiManager>();
        Counted first = new(), last = new(), missed = new();
        Dress(first);
        Dress(last);
        Assert.Equal(0, last.Times);
        _rig.Rig.Step();
        // Setting the style that is already shown must not apply it again, so the count stays at
        // 1.
        Dress(last);
        _rig.Rig.Step();
        Assert.Equal((0, 1), (first.Times, last.Times));

        Dress(missed);
        // The part is switched off before the step that would apply the style. The style must wait
        // and be applied once when the part is active again.
        _text.SceneObject.SetActive(false);
        _rig.Rig.Step(2);
        Assert.Equal(0, missed.Times);
        _text.SceneObject.SetActive(true);
        _rig.Rig.Step(2);
        Assert.Equal(1, missed.Times);

        Dress(first);
        // The style is still waiting when its part is destroyed, so the next step must drop it.
        Life.DestroyNow(_text.SceneObject);
        _rig.Rig.Step();
        Assert.Equal(0, first.Times);
    }

    [Fact]
    public void A_copy_of_a_part_shares_its_style()
    {
        var style = new Counted();
        Dress(style);
        Life.Clone(_text.SceneObject, _rig.Canvas.Transform);
        // One application comes from Dress and the second from the clone, which takes over the
        // style and applies it to itself.
        Assert.Equal(2, style.Times);
    }

    [Fact]
    public void A_style_inherits_only_through_parents_of_the_class_that_has_the_property()
    {
        var grandparent = new UiTextStyle { Color = s_red, FontSize = 40, MinFontSize = -1 };
        // The UiGraphicStyle in the middle knows Color but not FontSize. Red gets through from the
        // grandparent, while 40 does not and the text keeps its 24.
        Dress(new UiTextStyle { Parent = new UiGraphicStyle { Parent = grandparent }, TextAnchor = Align.UpperRight });
        Assert.Equal((s_red, 24f, Align.UpperRight), (_text.Color, _text.FontSize, _text.Align));
        // Now each link is a UiTextStyle, so 40 arrives, and the nearer blue beats red. The
        // minimum of -1 ends up as Theme.SmallestText, and the alignment is left from the previous
        // style.
        Dress(new UiTextStyle { Parent = new UiTextStyle { Parent = grandparent, Color = s_blue } });
        Assert.Equal((s_blue, 40f, Theme.SmallestText, Align.UpperRight), (_text.Color, _text.FontSize, _text.MinSize, _text.Align));
    }

    [Theory]
    [InlineData(1f, 2f, true, true)]
    [InlineData(1f, null, true, false)]
    [InlineData(0f, 2f, false, false)]
    [InlineData(1f, 0f, false, false)]
    [InlineData(null, 2f, false, false)]
    public void Shadow_and_outline_are_on_only_where_they_can_be_seen(float? alpha, float? distance, bool shadow, bool outline)
    {
        // This first style brings both effects, so the second has something to switch off and the
        // assertion finds the components.
        Dress(new UiGraphicStyle { ShadowColor = s_red, OutlineColor = s_red, OutlineSize = Vector2.One });
        Color? color = alpha is { } a ? s_blue.Faded(a) : null;
        Vector2? size = distance is { } d ? new(d) : null;
        // A missing colour, an alpha of 0 or a distance of 0 turns both off. A missing distance
        // turns off only the outline, since the shadow can do without one.
        Dress(new UiGraphicStyle { ShadowColor = color, ShadowDistance = size, OutlineColor = color, OutlineSize = size });
        Assert.Equal((shadow, outline), (_text.Get<UiShadowEffect>()!.Enabled, _text.Get<UiOutlineEffect>()!.Enabled));
    }

    [Fact]
    public void Capitals_and_glow_go_with_the_style_that_brought_them()
    {
        // A scale of 1 changes nothing, so no formatter may be added for it.
        Dress(new UiTextStyle { SmallCapsScale = 1 });
        Assert.Null(_text.Get<UiTextFormatter>());
        Dress(new UiTextStyle { UpperCase = true, GlowSize = 4, Material = Art.Glow });
        Assert.Equal(("GOLD", Art.Glow), (_text.Value, _text.Material));
        // The plain style must bring back "Gold" from "GOLD", so the text as written has to
        // survive the capitals. The glow component stays on the text but is disabled.
        Dress(AmountStyles.Plain);
        Assert.Equal(("Gold", "Ui/Default", false), (_text.Value, _text.Material.Shader.Name, _text.Get<MeshModTextGlow>()!.Enabled));
        // The text changes between two styles, and the capitals must be made from "Food", not from
        // a remembered "Gold".
        _text.Value = "Food";
        Dress(new UiTextStyle { UpperCase = true });
        Assert.Equal("FOOD", _text.Value);
    }

    [Fact]
    public void A_style_can_take_away_what_its_parent_gives()
    {
        var picture = _rig.Canvas.Box("Picture").Add<Image>();
        var locked = new UiImageStyle { Material = Art.Grey, FillAmount = 0.5f };
        picture.Skin().SetStyle(locked);
        Assert.Same(Art.Grey, picture.Material);
        // Leaving Material unset would inherit the grey one. None is a value of its own that stops
        // the inheritance and restores the default material, while the fill of 0.5 remains.
        picture.Skin().SetStyle(new UiImageStyle { Parent = locked, Material = StyleAsset<Material>.None });
        Assert.Equal(("Ui/Default", 0.5f), (picture.Material.Shader.Name, picture.FillAmount));
    }

    [Fact]
    public void Place_room_and_sound_change_only_where_the_style_says()
    {
        var line = _rig.Canvas.Line(gap: 16).Sized(100, 50);
        // Only Y and the width are named, so X stays 0 and the height stays 50. In the same way
        // only the negative sound becomes Switch.
        new UiButtonStyle { AnchoredPositionY = 7, SizeDeltaX = 80, AudioClipNegative = GameSound.Switch }.ApplyToGameObject(line);
        Assert.Equal((new Vector2(0, 7), new Vector2(80, 50)), (line.Rect!.AnchoredPosition, line.Rect.SizeDelta));
        Assert.Equal((GameSound.Click, GameSound.Switch), (line.Get<UiButton>()!.m_clickPositive, line.Get<UiButton>()!.m_clickNegative));

        // Padding and MinHeight come from a parent of another class, and Spacing replaces the gap
        // of 16.
        new UiHorizontalOrVerticalLayoutStyle { Parent = new UiLayoutStyle { Padding = new(8), MinHeight = 20 }, Spacing = 4 }.ApplyToGameObject(line);
        var (layout, element) = (line.Get<HorizontalLayout>()!, line.Get<LayoutElement>()!);
        Assert.Equal((new Padding(8), 4f, 100f, 20f), (layout.Padding, layout.Spacing, element.MinWidth, element.MinHeight));
    }

    [Theory]
    [InlineData(true, false, 100, 10)]
    [InlineData(false, true, 10, 50)]
    public void Children_are_widened_or_heightened_in_lines_and_columns_alike(bool wide, bool high, float width, float height)
    {
        // A line and a column lay out along different axes, but the flags must mean the same in
        // both: only the named side of the child grows from 10 to the size of the group.
        foreach (var group in new[] { _rig.Canvas.Line(), _rig.Canvas.Column() })
        {
            var child = group.Sized(100, 50).Box("Child").Sized(10, 10);
            new UiHorizontalOrVerticalLayoutStyle { ChildrenForceExpandWidth = wide, ChildrenForceExpandHeight = high }.ApplyToGameObject(group);
            _rig.Rig.Step();
            Assert.Equal(new(width, height), child.Rect!.Size);
        }
    }

    /// <summary>There are five cells, which are read row by row.</summary>
    [Theory]
    [InlineData(GridCorner.UpperRight, Axis.Horizontal, GridConstraint.Columns, "210/ 43")]
    [InlineData(GridCorner.LowerLeft, Axis.Horizontal, GridConstraint.Columns, "34 /012")]
    [InlineData(GridCorner.UpperLeft, Axis.Vertical, GridConstraint.Columns, "024/13 ")]
    [InlineData(GridCorner.LowerRight, Axis.Vertical, GridConstraint.Rows, " 2/41/30")]
    public void A_grid_starts_where_its_style_says(GridCorner corner, Axis axis, GridConstraint three, string seen)
    {
        var grid = _rig.Canvas.Box("Grid").Add<GridLayout>().SceneObject;
        var cells = Enumerable.Range(0, 5).Select(i => grid.Box($"{i}")).ToList();
        // With three columns filled vertically, five cells need two rows: 0 and 1 go down the
        // first column, 2 and 3 the second, and 4 starts the third, which reads "024/13 ".
        new UiGridLayoutStyle { StartCorner = corner, StartAxis = axis, Constraint = three, ConstraintCount = 3 }.ApplyToGameObject(grid);
        _rig.Rig.Step();
        var at = cells.ToDictionary(cell => (cell.Transform.Position.X, cell.Transform.Position.Y), cell => cell.Name);
        // Reads a row from left to right and puts a space where no cell has that position.
        string Row(float y) => string.Concat(at.Keys.Select(p => p.X).Distinct().Order().Select(x => at.GetValueOrDefault((x, y), " ")));
        // Y grows upwards, so the descending order puts the top row first.
        Assert.Equal(seen, string.Join('/', at.Keys.Select(p => p.Y).Distinct().OrderDescending().Select(Row)));
    }

    /// <summary>Records the corners that it receives from the previous modifiers.</summary>
    sealed class Corners : MeshModifier
    {
        public UiVertex Low, High;
        /// <summary>
        /// Vertices 0 and 2 are the lower left and the upper right corner of the quad.
        /// </summary>
        protected override void Modify(VertexBuilder v) => (Low, High) = (v[0], v[2]);
    }

    sealed class Letter : Graphic
    {
        protected override void Build(VertexBuilder v) => v.AddQuad(Vector2.Zero, new(10, 20), Vector2.Zero, new(0.1f, 0.2f), Color32.White);
    }

    [Fact]
    public void A_gradient_colours_a_letter_and_a_glow_widens_it_with_its_picture_in_place()
    {
        var letter = _rig.Canvas.Box("Letter").Add<Letter>();
        letter.Skin().SetStyle(new UiTextStyle { GradientColorBottom = s_blue, GlowSize = 3 });
        // The recorder is added after the style, so that it receives the mesh with gradient and
        // glow already applied.
        var corners = letter.Add<Corners>();
        _rig.Rig.Step();
        Assert.Equal(((Color32)s_blue, Color32.White), (corners.Low.Color, corners.High.Color));
        // A glow of 3 moves each edge outwards by 3, so the quad from (0, 0) to (10, 20) now runs
        // from (-3, -3) to (13, 23).
        Assert.Equal((new Vector3(-3, -3, 0), new Vector3(13, 23, 0), new Vector2(0.1f, 0.2f)), (corners.Low.Position, corners.High.Position, corners.Low.Uv3));
        // The picture covers 0.1 over 10 units and 0.2 over 20, which is 0.01 per unit. The 3
        // added units therefore shift the upper corner by 0.03 to (0.13, 0.23), and the letter
        // does not stretch. The tolerance absorbs float rounding.
        Assert.InRange(Vector2.Distance(new(0.13f, 0.23f), corners.High.Uv0) + Vector2.Distance(new(0.03f), corners.High.Uv1), 0, 1e-5f);
    }
}
