/*
 * Builds the drawings that the kit's boxes share, as stacks of layers listed from back to front:
 * usually a shadow, then a face, then an outline. Fill, Edge and Soft make the single layers, and
 * the private Make methods and Step combine them where several looks differ only in colour. Looks
 * with fixed colours are static fields, built once and shared, which works because a Look is
 * immutable. Looks that depend on an argument come from methods, which build a new one on each
 * call. Static fields get their values in the order they are written, so a field that is used by
 * another one's initializer has to stand above it.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The shared looks of the kit's controls.</summary>
public static class Looks
{
    /// <summary>
    /// Soft reads this colour while the fields below are being initialized, so it has to stay above
    /// the first look with a shadow.
    /// </summary>
    static readonly Color s_shadow = Color.Black;
    /// <summary>
    /// Used by Row and RowOff, and therefore declared before them; further down it would still be
    /// unset when they are built.
    /// </summary>
    static readonly Color s_thinLine = Theme.Line.Faded(0.43f);

    // Panels

    public static readonly Look Panel = MakePanel();
    /// <summary>A panel with a lighter band behind its title.</summary>
    public static readonly Look PanelWithHead =
        MakePanel(new Layer(Theme.Filled(16), Paint.Down(Theme.HeadTop, Theme.HeadFoot), Keep: Side.Top, Strip: Theme.PanelHead));
    public static readonly Look Card = new(Fill(12, Theme.Night900.Faded(0.47f)), Edge(12, 1.5f, Theme.Line.Faded(0.35f)));
    /// <summary>Opaque, because the names on the map would shine through.</summary>
    public static readonly Look Bar = new(Fill(0, Paint.Down(Theme.Night700, Theme.Night900)));
    /// <summary>The bar of actions, of which only the upper left corner is on the screen.</summary>
    public static readonly Look CornerBar = new(
        Soft(16, 16, 0, 0.5f), Fill(16, Paint.Down(Theme.Night700, Theme.Night900)),
        Edge(16, 2, Paint.Down(Theme.Gold400, Theme.Gold700)));
    /// <summary>
    /// Brightest in the middle, since Band puts its first colour at 0.5 and its second at both
    /// ends.
    /// </summary>
    public static readonly Look GoldLine = new(Fill(0, Paint.Band(Theme.Gold400, Theme.Gold700)));
    public static readonly Look HeadLine = new(Fill(0, Paint.Band(Theme.Gold400, Theme.Gold700.Faded(0.24f))));
    public static readonly Look UnderBar = new(Fill(0, Paint.Down(Color.Black.Faded(0.35f), Color.Clear)));
    public static readonly Look Dimmer = Plain(Theme.Night900.Faded(0.72f));
    public static readonly Look Stock = new(Fill(20, Theme.Night900.Faded(0.67f)), Edge(20, 1.5f, Theme.Line.Faded(0.5f)));
    /// <summary>
    /// With returns a copy, so Stock stays as it is. The full-strength outline covers the
    /// half-faded one of the same radius and width. Stock has to be declared first.
    /// </summary>
    public static readonly Look StockHover = Stock.With(Edge(20, 1.5f, Theme.Line));
    /// <summary>
    /// The second layer keeps only a strip 4 units wide along the top, so it reads as a line above
    /// the gradient and not as a second face.
    /// </summary>
    public static readonly Look ChosenTab = new(
        Fill(0, Paint.Down(Theme.Turquoise400.Faded(0.43f), Theme.Night600.Faded(0.12f))),
        new Layer(Theme.Filled(0), Theme.Turquoise400, Keep: Side.Top, Strip: 4));
    /// <summary>
    /// The equal stops at 0.33 and 0.67 keep the middle third at an even 0.75, and the shade fades
    /// out towards both sides. The ends are a faded Night900, not another colour, so that the hue
    /// stays the same along the fade.
    /// </summary>
    public static readonly Look Stage = new(Fill(0,
        Paint.Across((0, Theme.Night900.Faded(0)), (0.33f, Theme.Night900.Faded(0.75f)), (0.67f, Theme.Night900.Faded(0.75f)), (1, Theme.Night900.Faded(0)))));
    public static readonly Look StageLine = new(Fill(0, Paint.Band(Theme.Gold400, Theme.Gold400.Faded(0))));
    /// <summary>
    /// Paint.At returns the last stop's colour beyond that stop, so everything to the right of 0.55
    /// is clear and shows what lies behind.
    /// </summary>
    public static readonly Look HeroFade =
        new(Fill(0, Paint.Across((0.02f, Theme.Mix(Theme.Night900, Theme.Night700, 0.5f)), (0.55f, Theme.Mix(Theme.Night900, Theme.Night700, 0.5f).Faded(0)))));
    /// <summary>Darkens a scene above and below, so that texts on it can be read.</summary>
    public static readonly Look Shade = new(Fill(0,
        Paint.Down((0, Theme.Night900.Faded(0.59f)), (0.35f, Theme.Night900.Faded(0)), (0.6f, Theme.Night900.Faded(0)), (0.95f, Theme.Night900.Faded(0.92f)))));

    // Rows

    public static readonly Look Row = MakeRow(Theme.Night700, Edge(12, 1.5f, s_thinLine));
    public static readonly Look RowHover = MakeRow(Theme.RowHover, Edge(12, 1.5f, Theme.Line.Faded(0.9f)));
    /// <summary>
    /// The outline is 3 wide instead of 1.5, so the chosen row differs from its neighbours by more
    /// than its colour.
    /// </summary>
    public static readonly Look RowChosen = MakeRow(Theme.Night600, Edge(12, 3, Theme.Turquoise400));
    public static readonly Look RowOff = MakeRow(Theme.RowOff, Edge(12, 1.5f, s_thinLine));
    public static readonly Look Thread = Plain(Theme.Line.Faded(0.35f));
    public static readonly Look SectionLine = new(Fill(0, Paint.Across((0, Theme.Gold700), (1, Theme.Gold700.Faded(0)))));
    public static readonly Look Ghost = new(Fill(8, Paint.Band(Theme.Line.Faded(0.55f), Theme.Line.Faded(0.27f))));

    // Fields and choices

    public static readonly Look Field = new(Fill(12, Theme.Night900), Edge(12, 1.5f, Theme.Line));
    /// <summary>
    /// Shares the fill and the radius of Field and changes only the outline, from 1.5 to 3 units
    /// and to turquoise. A change to one of the two fills belongs in both, or the field's face will
    /// jump when the focus moves.
    /// </summary>
    public static readonly Look FieldFocused = new(Fill(12, Theme.Night900), Edge(12, 3, Theme.Turquoise400));
    public static readonly Look Drop = new(Fill(12, Paint.Down(Theme.FieldTop, Theme.Night600)), Edge(12, 1.5f, Theme.Line));
    public static readonly Look DropFocused = new(Fill(12, Paint.Down(Theme.FieldTop, Theme.Night600)), Edge(12, 3, Theme.Turquoise400));
    public static readonly Look Segments = new(Fill(12, Theme.Night900.Faded(0.78f)), Edge(12, 1.5f, Theme.Line.Faded(0.59f)));
    /// <summary>A strip of texts over the city and the map.</summary>
    public static readonly Look Strip = new(Fill(12, Theme.Night900.Faded(0.94f)), Edge(12, 1.5f, Theme.Line.Faded(0.59f)));
    public static readonly Look Picked = new(Fill(9, Paint.Down(Theme.PickTop, Theme.Night600)), Edge(9, 2, Theme.Turquoise400));
    public static readonly Look Menu = new(Soft(12, 13, 8, 0.67f), Fill(12, Theme.MenuFace), Edge(12, 2, Theme.Gold700));
    public static readonly Look MenuPick = new(Fill(8, Theme.MenuPick));
    /// <summary>
    /// The switched-on looks here and in CheckOn, like StepDone, take their face from the Instant
    /// button, so a change to that colour in the theme reaches them too.
    /// </summary>
    public static readonly Look SwitchOn = new(Fill(20, Theme.Face(ButtonKind.Instant)), Edge(20, 2, Theme.Turquoise400));
    public static readonly Look SwitchOff = new(Fill(20, Theme.Night900), Edge(20, 2, Theme.Line));
    public static readonly Look SwitchDisabled = new(Fill(20, Theme.DisabledFace), Edge(20, 2, Theme.Line));
    /// <summary>
    /// The shadow is a hard-edged disc of the same size moved down by 2, of which only a thin
    /// crescent shows below the white knob.
    /// </summary>
    public static readonly Look SwitchKnob = new(Fill(15, Color.Black.Faded(0.35f)) with { Down = 2 }, Fill(15, Color.White));
    public static readonly Look CheckOn = new(Fill(8, Theme.Face(ButtonKind.Instant)), Edge(8, 2, Theme.Turquoise400));
    public static readonly Look CheckOff = new(Fill(8, Theme.Night900), Edge(8, 2, Theme.Line));
    public static readonly Look CheckHover = new(Fill(8, Theme.Night900), Edge(8, 2, Theme.Turquoise400));

    // Amounts and progress

    public static readonly Look Track = new(Fill(8, Theme.Night900), Edge(8, 1.5f, Theme.Line.Faded(0.59f)));
    public static readonly Look TrackFill = new(Fill(5, Paint.Down(Theme.Turquoise400.Lighter(0.4f), Theme.Turquoise400)));
    public static readonly Look TrackFillOff = new(Fill(5, Theme.DisabledFace));
    public static readonly Look TooMuch = new(Fill(5, Theme.Negative.Faded(0.35f)));
    /// <summary>
    /// The last layer is the dot in the middle: in a box of 40 units an inset of 14 on each side
    /// leaves 12, which a radius of 6 turns into a full circle. Another box size needs another
    /// inset.
    /// </summary>
    public static readonly Look Knob =
        new(Soft(20, 4, 4, 0.51f), Fill(20, Paint.Down(Theme.KnobTop, Theme.Gold400)), Edge(20, 2, Theme.Gold700), Fill(6, Theme.Gold700) with { Inset = 14 });
    public static readonly Look KnobOff =
        new(Soft(20, 4, 4, 0.51f), Fill(20, Theme.DisabledFace), Edge(20, 2, Theme.Gold700), Fill(6, Theme.Gold700) with { Inset = 14 });
    public static readonly Look Trough = new(Fill(16, Theme.Night900), Edge(16, 1.5f, Theme.Line.Faded(0.35f)));
    public static readonly Look ThinTrough = new(Fill(8, Theme.Night900), Edge(8, 1.5f, Theme.Line.Faded(0.35f)));
    public static readonly Look ScrollTrack = new(Fill(4, Theme.Night900.Faded(0.43f)));
    public static readonly Look ScrollKnob = new(Fill(4, Theme.Mix(Theme.Line, Theme.Mist400, 0.35f)));

    // Badges and labels

    public static readonly Look Dot = new(Fill(5, Color.White)), LargeDot = new(Fill(7, Color.White));
    public static readonly Look Shine = new(Fill(3, Color.White.Faded(0.39f)));

    public static readonly Look Badge = MakeBadge(Theme.BadgeTop, Theme.Face(ButtonKind.Red));
    public static readonly Look Tooltip = new(Soft(12, 13, 6, 0.67f), Fill(12, Theme.TipFace), Edge(12, 1.5f, Theme.Sand300.Faded(0.67f)));

    /// <summary>
    /// MarkerPart swaps these two as the pointer comes and goes. Both come from MakeMarker, so only
    /// the upper colour of the face changes.
    /// </summary>
    public static readonly Look Marker = MakeMarker(Theme.Night600), MarkerHover = MakeMarker(Theme.PickTop);

    public static readonly Look LockDisc = new(Fill(20, Theme.Night900.Faded(0.67f)), Edge(20, 1.5f, Theme.Line));

    public static readonly Look StepDone = Step(Theme.Face(ButtonKind.Instant), Theme.Turquoise400),
        StepNow = Step(Theme.Gold400, Theme.Turquoise400), StepToCome = Step(Theme.Night600, Theme.Line);

    /// <summary>A recessed card with a border in the accent colour.</summary>
    public static Look AccentCard(Color accent) => new(Fill(12, Theme.Night900.Faded(0.47f)), Edge(12, 2, accent.Faded(0.78f)));
    public static Look Banner(Color meaning) => new(Fill(12, meaning.Deeper(0.78f)), Edge(12, 2, meaning.Faded(0.75f)));
    public static Look Pill(Color edge) => new(Fill(13, Theme.Night900), Edge(13, 2, edge));
    /// <summary>
    /// The argument own affects only the face and chosen adds only the outline, so a bubble keeps
    /// its colour when it is selected.
    /// </summary>
    public static Look Bubble(bool own, bool chosen) =>
        chosen ? new(Fill(16, BubbleFace(own)), Edge(16, 3, Theme.Turquoise400)) : new(Fill(16, BubbleFace(own)));
    public static Color BubbleFace(bool own) => own ? Theme.BubbleOwn : Theme.BubbleFace;

    /// <summary>The fill of a progress bar that is 32 units high, or 16 if thin.
    /// The high one is dark, because a white caption lies across its middle.</summary>
    public static Look BarFill(Color color, bool thin)
    {
        // The radii 5 and 13 are each 3 less than those of ThinTrough and Trough (8 and 16), so
        // the curves run parallel when the fill lies 3 units inside.
        if (thin) return new(Fill(5, Paint.Down(color.Lighter(0.35f), color.Darker(0.06f))));
        var dark = color.BehindText();
        // The highlight is confined to the top quarter, from where the colour darkens to the foot;
        // this keeps the light part away from the caption.
        return new(Fill(13, Paint.Down((0, dark.Lighter(0.3f)), (0.25f, dark), (1, dark.Darker(0.2f)))));
    }
    /// <summary>
    /// Has the same radii as BarFill, so both have the same ends; change them together.
    /// </summary>
    public static Look BarMore(bool thin) => new(Fill(thin ? 5 : 13, Theme.Positive.Faded(0.47f)));
    /// <summary>A strip on the left edge of a row that is new or lacks something.</summary>
    public static Look Mark(Color color) => new(
        new Layer(Theme.Filled(12), Paint.Across((0, color.Faded(0.2f)), (1, color.Faded(0))), Keep: Side.Left, Strip: 200),
        new Layer(Theme.Filled(12), color, Keep: Side.Left, Strip: 6));

    /// <summary>
    /// A radius of 0 gives square corners, for lines and areas that cover everything.
    /// </summary>
    public static Look Plain(Color color) => new(Fill(0, color));

    public static Look MakeBadge(Color top, Color foot) => new(Soft(16, 3, 2, 0.51f), Fill(16, Paint.Down(top, foot)), Edge(16, 2, Theme.Sand100));

    /// <summary>
    /// A plain colour can be passed as the paint, because Paint converts implicitly from Color.
    /// </summary>
    public static Layer Fill(float radius, Paint paint) => new(Theme.Filled(radius), paint);
    public static Layer Edge(float radius, float width, Paint paint) => new(Theme.Outline(radius, width), paint);
    /// <summary>
    /// Belongs first in a look, since later layers cover earlier ones. Soft(16, 16, 8, 0.59f), for
    /// example, is a black shadow of 59 % strength with a blur of 16, moved down by 8.
    /// </summary>
    static Layer Soft(float radius, float blur, float down, float strength) => new(Theme.Shadow(radius, blur), s_shadow.Faded(strength), Down: down);

    /// <summary>
    /// In a box of 36 units the outer disc has a radius of 18, and the inset of 3 leaves 30 for the
    /// face with its radius of 15. Both are full circles, with a dark ring 3 units wide between
    /// them.
    /// </summary>
    static Look Step(Color face, Color edge) => new(Fill(18, Theme.Night900), Fill(15, face) with { Inset = 3 }, Edge(15, 2, edge) with { Inset = 3 });

    /// <summary>
    /// The head layers go above the face but below both frame lines, so a title band cannot cover
    /// the frame. Without arguments the spread adds nothing, which gives the plain Panel.
    /// </summary>
    static Look MakePanel(params Layer[] head) => new(
    [
        Soft(16, 16, 8, 0.59f),
        Fill(16, Paint.Down(Theme.PanelTop, Theme.Night800)),
        .. head,
        Edge(16, 3, Paint.Down(Theme.FrameTop, Theme.FrameFoot)),
        Edge(11, 1, Theme.Gold400.Faded(0.27f)) with { Inset = 6 },
    ]);

    static Look MakeMarker(Color top) => new(
        Soft(20, 4, 3, 0.51f),
        Fill(28, Paint.Down(top, Theme.Night800)),
        Edge(28, Theme.MarkerRing, Theme.Night900));

    /// <summary>
    /// Derives the upper colour from the face, so a row look needs only one colour. The outline
    /// comes last to lie on top of the fill.
    /// </summary>
    static Look MakeRow(Color face, Layer edge) => new(Fill(12, Paint.Down(face.Lighter(0.05f), face)), edge);
}
