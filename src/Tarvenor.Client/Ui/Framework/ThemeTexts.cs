namespace Tarvenor.Ui.Framework;

/// <summary>The kinds of text.</summary>
public static partial class Theme
{
    /// <summary>Font names. Do not use the headline font for changing numbers: its digits differ in width.</summary>
    public const string HeadlineFont = "Headline", TextFont = "Text", BoldFont = "Bold";

    /// <summary>Long lines shrink down to this size before they are cut.</summary>
    public const float SmallestText = 20;

    /// <summary>Titles of screens and panels.</summary>
    public static readonly TextKind Title = new(40, 48, HeadlineFont, Gold400);
    /// <summary>The heading of a detail column.</summary>
    public static readonly TextKind Subtitle = new(32, 40, HeadlineFont, Gold400);
    /// <summary>Sections, names in rows.</summary>
    public static readonly TextKind Heading = new(26, 32, BoldFont, Sand100);
    /// <summary>Numbers, captions of buttons.</summary>
    public static readonly TextKind Value = new(24, 32, BoldFont, Sand100);
    public static readonly TextKind Body = new(24, 32, TextFont, Sand100);
    /// <summary>Descriptions.</summary>
    public static readonly TextKind Quiet = new(24, 32, TextFont, Sand300);
    /// <summary>Tabs, badges.</summary>
    public static readonly TextKind Strong = new(20, 24, BoldFont, Sand100);
    /// <summary>Second lines.</summary>
    public static readonly TextKind Small = new(20, 24, TextFont, Sand300);
    /// <summary>Hints, units.</summary>
    public static readonly TextKind Label = new(20, 24, TextFont, Mist400);
}
