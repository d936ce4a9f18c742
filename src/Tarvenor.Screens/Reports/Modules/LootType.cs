namespace Tarvenor.Ui.Screens.Reports.Modules;

/// The contents of a report's list of gains.
public enum LootType
{
    Resource = 0,
    Item = 1,
    /// Nothing except a shrine.
    None = 2,
}
