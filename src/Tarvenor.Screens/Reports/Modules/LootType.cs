namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>The contents of a report's list of gains.</summary>
public enum LootType
{
    Resource = 0,
    Item = 1,
    /// <summary>Nothing except a shrine.</summary>
    None = 2,
}
