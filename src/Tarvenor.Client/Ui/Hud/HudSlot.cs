namespace Tarvenor.Ui.Hud;

/// Where on the in-game screen an `IHudPiece` is added.
public enum HudSlot
{
    /// Above the picture of the city or the map, below the bars and dialogs.
    OverScene,
    /// The column of small buttons on the right.
    Floaters,
    /// Above dialogs and overlays, below the top bar.
    OverWindows,
    /// Above the top bar too.
    OverBars,
}
