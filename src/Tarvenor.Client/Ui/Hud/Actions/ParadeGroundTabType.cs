namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The tabs of the parade ground, one for each phase of a city's defence.</summary>
public enum ParadeGroundTabType
{
    None = 0,
    /// <summary>The fortifications.</summary>
    Siege = 1,
    /// <summary>The troops.</summary>
    Main = 2,
}
