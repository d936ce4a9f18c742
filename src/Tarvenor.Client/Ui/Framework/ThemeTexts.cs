namespace Tarvenor.Ui.Framework;

/// The kinds of text.
public static partial class Theme
{
    /// Font names. Do not use the headline font for changing numbers: its digits differ in width.
    public const string HeadlineFont = "Headline", TextFont = "Text", BoldFont = "Bold";

    /// Long lines shrink down to this size before they are cut.
    public const float SmallestText = 20;

    /// Titles of screens and panels.
    public static readonly TextKind Title = new(40, 48, HeadlineFont, Gold400);
    /// The heading of a detail column.
    public static readonly TextKind Subtitle = new(32, 40, HeadlineFont, Gold400);
    /// Sections, names in rows.
    public static readonly TextKind Heading = new(26, 32, BoldFont, Sand100);
    /// Numbers, captions of buttons.
    public static readonly TextKind Value = new(24, 32, BoldFont, Sand100);
    public static readonly TextKind Body = new(24, 32, TextFont, Sand100);
    /// Descriptions.
    public static readonly TextKind Quiet = new(24, 32, TextFont, Sand300);
    /// Tabs, badges.
    public static readonly TextKind Strong = new(20, 24, BoldFont, Sand100);
    /// Second lines.
    public static readonly TextKind Small = new(20, 24, TextFont, Sand300);
    /// Hints, units.
    public static readonly TextKind Label = new(20, 24, TextFont, Mist400);
}
