namespace Tarvenor.Ui.Framework;

/// Sizes in units of the canvas, which is always 1080 high and, with the window, 1440 to 2560 wide.
public static partial class Theme
{
    public const float CanvasHeight = 1080, NarrowestCanvas = 1440, WidestCanvas = 2560;

    /// The only distances: between small things, between things, between groups and edges.
    public const float Tight = 8, Gap = 16, Pad = 32;

    /// The fixed column of a full screen, and the inside of a side panel and of a question.
    public const float Column = 656;
    public const float FullWidth = 1600, SideWidth = 720, CardWidth = 960, RewardWidth = 960;
    public const float TopBar = 72, BottomBar = 112, PanelHead = 72;
    /// A panel that stands between the bars begins here.
    public const float FrameTopY = 88;
    public const float HeightAboveTabs = 864, HeightWithoutTabs = 976;

    /// Rows of a list, from prices to menus of five. The picture in a row is 16 lower.
    public const float Row56 = 56, Row72 = 72, Row88 = 88, Row120 = 120;

    /// Buttons in content, in the foot of a panel, with a price in a second line.
    public const float Button = 56, FootButton = 64, PriceButton = 80;
    public const float Tool = 56, Sign = 32, SmallSign = 24;
    public const float Radius = 12, PanelRadius = 16;

    /// Round markers over buildings, and the ring in them that fills.
    public const float MarkerDisc = 56, MarkerRing = 6;
}
