namespace Tarvenor.Ui.Screens.Reports.Modules;

/// What a report's list of gains contains.
public enum LootType
{
    Resource = 0,
    Item = 1,
    /// Nothing, but there is a shrine.
    None = 2,
}
