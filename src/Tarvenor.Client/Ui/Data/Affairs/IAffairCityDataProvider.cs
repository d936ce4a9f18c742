namespace Tarvenor.Ui.Data.Affairs;

/// <summary>What is being done in the city, and what could be.</summary>
public interface IAffairCityDataProvider
{
    /// <summary>Adds all of it, and sorts the list.</summary>
    void AddActiveTasks(List<CityTaskInformationStruct> tasks);
    /// <summary>True if the task can be finished for free from now on.</summary>
    bool UpdateVolatileData(ref CityTaskInformationStruct task);

    /// <summary>What helps the work on this building most.</summary>
    CityTaskActionType GetBuildingAction(int slotId);
    void ExecuteBuildingAction(int slotId);
}
