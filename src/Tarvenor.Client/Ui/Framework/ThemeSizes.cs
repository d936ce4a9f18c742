namespace Tarvenor.Ui.Framework;

/// <summary>Sizes in canvas units. The canvas is always 1080 high, and 1440 to 2560 wide depending on the window.</summary>
public static partial class Theme
{
    public const float CanvasHeight = 1080, NarrowestCanvas = 1440, WidestCanvas = 2560;

    /// <summary>The three spacings: between small elements, between elements, and between groups or to an edge.</summary>
    public const float Tight = 8, Gap = 16, Pad = 32;

    /// <summary>The width of a full screen's fixed column, and the inner width of side and question panels.</summary>
    public const float Column = 656;
    public const float FullWidth = 1600, SideWidth = 720, CardWidth = 960, RewardWidth = 960;
    public const float TopBar = 72, BottomBar = 112, PanelHead = 72;
    /// <summary>The upper edge of a panel between the bars.</summary>
    public const float FrameTopY = 88;
    public const float HeightAboveTabs = 864, HeightWithoutTabs = 976;

    /// <summary>Row heights. The icon in a row is 16 units smaller.</summary>
    public const float Row56 = 56, Row72 = 72, Row88 = 88, Row120 = 120;

    /// <summary>Button heights: in content, in a panel's footer, and with a price in a second line.</summary>
    public const float Button = 56, FootButton = 64, PriceButton = 80;
    public const float Tool = 56, Sign = 32, SmallSign = 24;
    public const float Radius = 12, PanelRadius = 16;

    /// <summary>The diameter of a marker above a building, and the width of its progress ring.</summary>
    public const float MarkerDisc = 56, MarkerRing = 6;
}
