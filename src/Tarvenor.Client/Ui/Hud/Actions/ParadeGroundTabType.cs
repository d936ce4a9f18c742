namespace Tarvenor.Ui.Hud.Actions;

/// The tabs of the parade ground, one for each phase of a city's defence.
public enum ParadeGroundTabType
{
    None = 0,
    /// The fortifications.
    Siege = 1,
    /// The troops.
    Main = 2,
}
