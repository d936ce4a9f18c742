namespace Tarvenor.Engine;

/// <summary>The parameters of a text layout. Lengths are in units, but the results are in pixels.</summary>
public record struct TextSettings()
{
    public static readonly Vector2 Unlimited = new(float.PositiveInfinity);

    public Font Font { get; set; } = Font.Default;
    public float FontSize { get; set; } = 24;
    public float LineSpacing { get; set; } = 1;
    public Align Align { get; set; }
    /// <summary>Wraps lines at the edge of the box.</summary>
    public bool Wrap { get; set; } = true;
    public TextOverflow Overflow { get; set; }
    /// <summary>Interprets markup. Only for texts that do not come from players.</summary>
    public bool RichText { get; set; }
    /// <summary>Selects the largest integer font size between `MinSize` and `MaxSize` at which the text fits into the box.</summary>
    public bool BestFit { get; set; }
    public float MinSize { get; set; } = 10;
    public float MaxSize { get; set; } = 40;

    /// <summary>The size of the box.</summary>
    public Vector2 Extents { get; set; } = Unlimited;
    /// <summary>The origin of all positions, as a fraction of the box.</summary>
    public Vector2 Pivot { get; set; } = new(0, 1);
    public float PixelsPerUnit { get; set; } = 1;
}
