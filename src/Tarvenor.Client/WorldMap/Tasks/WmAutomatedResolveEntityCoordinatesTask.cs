namespace Tarvenor.WorldMap.Tasks;

/// <summary>Finds the tile of an entity by its id.</summary>
public sealed class WmAutomatedResolveEntityCoordinatesTask()
    : WmAutomatedResolveCoordinatesBaseTask(WmAutomatedTaskType.WmAutomatedResolveEntityCoordinatesTask)
{
    protected override void SendRequest(long id) => MapService.Coordinates(id);
    protected override bool ResponseMatchesRequest(long id) => id == m_id;
}
