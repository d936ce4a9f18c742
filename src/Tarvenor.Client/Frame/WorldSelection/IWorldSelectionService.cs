namespace Tarvenor.Frame.WorldSelection;

/// <summary>Requests the worlds of the player's account.</summary>
public interface IWorldSelectionService
{
    Promise GetRegisteredWorlds();
    Promise GetAvailableWorlds();
}
