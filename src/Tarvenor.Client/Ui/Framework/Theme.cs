namespace Tarvenor.Ui.Framework;

/// All colours, sizes and kinds of text of the interface. Screens take them from here and write none of their own.
/// Everything that the content tool needs to know about looks stands in the files "Theme….cs".
public static partial class Theme
{
    // Surfaces, dark to light: troughs, outlines and dimmer; panel; row; chosen row.
    public static readonly Color Night900 = Color.Hex("#0A1230"), Night800 = Color.Hex("#131F48"), Night700 = Color.Hex("#1C2B5E"), Night600 = Color.Hex("#28397A");
    /// Thin borders, most of them half transparent.
    public static readonly Color Line = Color.Hex("#4A5FA8");

    // Texts: main, second, hints.
    public static readonly Color Sand100 = Color.Hex("#FFF4DC"), Sand300 = Color.Hex("#D9C9A3"), Mist400 = Color.Hex("#A9B5DC");
    // Titles and frames; what is chosen or has the focus.
    public static readonly Color Gold400 = Color.Hex("#F7C548"), Gold700 = Color.Hex("#A87412"), Turquoise400 = Color.Hex("#2FC9BE");
    // Gain, loss, notice.
    public static readonly Color Positive = Color.Hex("#7BE08F"), Negative = Color.Hex("#FF8A80"), Warning = Color.Hex("#FFB957");
    public static readonly Color Sky = Color.Hex("#7CC4FF");

    // Shades of single parts. "Top" and "Foot" are the ends of a gradient.
    public static readonly Color PanelTop = Color.Hex("#20306A"), HeadTop = Color.Hex("#34488F"), HeadFoot = Color.Hex("#22336F");
    public static readonly Color FrameTop = Color.Hex("#D79A2B"), FrameFoot = Color.Hex("#7E5610");
    public static readonly Color FieldTop = Color.Hex("#30448C"), PickTop = Color.Hex("#3F57A8"), KnobTop = Color.Hex("#FFE39A"), BadgeTop = Color.Hex("#E5575C");
    public static readonly Color RowHover = Color.Hex("#223473"), RowOff = Color.Hex("#18244F");
    public static readonly Color MenuFace = Color.Hex("#223372"), MenuPick = Color.Hex("#3A4F9E"), TipFace = Color.Hex("#0E1739");
    public static readonly Color BubbleFace = Color.Hex("#24346F"), BubbleOwn = Color.Hex("#1C3B70");

    /// A step from one colour towards another.
    public static Color Mix(Color from, Color to, float share) => Color.Lerp(from, to, share);
    public static Color Lighter(this Color color, float share) => Mix(color, Color.White with { A = color.A }, share);
    public static Color Darker(this Color color, float share) => Mix(color, Color.Black with { A = color.A }, share);
    /// Towards the night sky instead of black, for everything that lies on it.
    public static Color Deeper(this Color color, float share) => Mix(color, Night900 with { A = color.A }, share);
}
