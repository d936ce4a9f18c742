namespace Tarvenor.WorldMap.Tasks;

/// <summary>Finds the tile of a player's city. The answer carries the city's id, not the player's, so any answer is accepted.</summary>
public sealed class WmAutomatedResolvePlayerCoordinatesTask()
    : WmAutomatedResolveCoordinatesBaseTask(WmAutomatedTaskType.WmAutomatedResolvePlayerCoordinatesTask)
{
    protected override void SendRequest(long id) => MapService.PlayerCoordinates((int)id);
    protected override bool ResponseMatchesRequest(long id) => true;
}
