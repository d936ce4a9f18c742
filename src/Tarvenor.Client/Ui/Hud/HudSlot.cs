namespace Tarvenor.Ui.Hud;

/// <summary>Where on the in-game screen an `IHudPiece` is added.</summary>
public enum HudSlot
{
    /// <summary>Above the picture of the city or the map, below the bars and dialogs.</summary>
    OverScene,
    /// <summary>The column of small buttons on the right.</summary>
    Floaters,
    /// <summary>Above dialogs and overlays, below the top bar.</summary>
    OverWindows,
    /// <summary>Above the top bar too.</summary>
    OverBars,
}
