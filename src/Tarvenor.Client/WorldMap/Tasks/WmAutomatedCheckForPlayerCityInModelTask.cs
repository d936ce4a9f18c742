using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Maps;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Succeeds if the player's city is among the entities that the client knows.</summary>
public sealed class WmAutomatedCheckForPlayerCityInModelTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedCheckForPlayerCityInModelTask)
{
    [Inject] public IDynamicMapDataProvider DataProvider { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }

    public override void PerformTask()
    {
        var city = PlayerCityModel.Coordinates;
        Finish(DataProvider.CurrentViewportContainsCoords(city) && DataProvider.HasEntityOfType(WmEntityType.City, city));
    }
}
