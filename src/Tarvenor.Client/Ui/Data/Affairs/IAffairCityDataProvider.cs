namespace Tarvenor.Ui.Data.Affairs;

/// What is being done in the city, and what could be.
public interface IAffairCityDataProvider
{
    /// Adds all of it, and sorts the list.
    void AddActiveTasks(List<CityTaskInformationStruct> tasks);
    /// True if the task can be finished for free from now on.
    bool UpdateVolatileData(ref CityTaskInformationStruct task);

    /// What helps the work on this building most.
    CityTaskActionType GetBuildingAction(int slotId);
    void ExecuteBuildingAction(int slotId);
}
