namespace Tarvenor.Ui.Data.Cities;

/// <summary>The stocks of the player's city as they are now.</summary>
public interface ICityResourcesDataProvider
{
    /// <summary>Of the name under which the server keeps the stock. 0 if there is none.</summary>
    double GetValue(string name);
    double GetValue(Shr.ResourceName name);
    double GetValue(UiResourceType type);
    double GetOutputPerSecond(UiResourceType type);
    double GetOutputPerHour(UiResourceType type);
    double GetSpendingPerSecond(UiResourceType type);
    double GetSpendingPerHour(UiResourceType type);
    double GetMaximum(UiResourceType type);
    bool IsStorageFull(UiResourceType type);
    /// <summary>What an hour adds, or takes away.</summary>
    double GetUpkeep(UiResourceType type);
    UiModifierTarget GetCapacityModifierTargetByResource(UiResourceType type);
    UiModifierTarget GetProductionModifierTargetByResource(UiResourceType type);
}
