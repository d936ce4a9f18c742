namespace Tarvenor.Ui.Hud.Actions;

/// The two phases in which a city is defended.
public enum ParadeGroundTabType
{
    None = 0,
    /// The fortifications.
    Siege = 1,
    /// The troops.
    Main = 2,
}
