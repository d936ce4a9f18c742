namespace Tarvenor.Engine;

/// Everything beside its words that decides how a text is laid out. Lengths are units; the layout answers in pixels.
public record struct TextSettings()
{
    public static readonly Vector2 Unlimited = new(float.PositiveInfinity);

    public Font Font { get; set; } = Font.Default;
    public float FontSize { get; set; } = 24;
    public float LineSpacing { get; set; } = 1;
    public Align Align { get; set; }
    /// Begins a new line where the box ends.
    public bool Wrap { get; set; } = true;
    public TextOverflow Overflow { get; set; }
    /// Reads markup. Only for texts that our own code made.
    public bool RichText { get; set; }
    /// Takes the largest whole font size from MinSize to MaxSize with which the text fits the box.
    public bool BestFit { get; set; }
    public float MinSize { get; set; } = 10;
    public float MaxSize { get; set; } = 40;

    /// The box.
    public Vector2 Extents { get; set; } = Unlimited;
    /// Which point of the box the places count from.
    public Vector2 Pivot { get; set; } = new(0, 1);
    public float PixelsPerUnit { get; set; } = 1;
}
