namespace Tarvenor.Ui.Framework;

/// Sizes in canvas units. The canvas is always 1080 high, and 1440 to 2560 wide depending on the window.
public static partial class Theme
{
    public const float CanvasHeight = 1080, NarrowestCanvas = 1440, WidestCanvas = 2560;

    /// The three spacings: between small elements, between elements, and between groups or to an edge.
    public const float Tight = 8, Gap = 16, Pad = 32;

    /// The width of a full screen's fixed column, and the inner width of side and question panels.
    public const float Column = 656;
    public const float FullWidth = 1600, SideWidth = 720, CardWidth = 960, RewardWidth = 960;
    public const float TopBar = 72, BottomBar = 112, PanelHead = 72;
    /// The upper edge of a panel between the bars.
    public const float FrameTopY = 88;
    public const float HeightAboveTabs = 864, HeightWithoutTabs = 976;

    /// Row heights. The icon in a row is 16 units smaller.
    public const float Row56 = 56, Row72 = 72, Row88 = 88, Row120 = 120;

    /// Button heights: in content, in a panel's footer, and with a price in a second line.
    public const float Button = 56, FootButton = 64, PriceButton = 80;
    public const float Tool = 56, Sign = 32, SmallSign = 24;
    public const float Radius = 12, PanelRadius = 16;

    /// The diameter of a marker above a building, and the width of its progress ring.
    public const float MarkerDisc = 56, MarkerRing = 6;
}
