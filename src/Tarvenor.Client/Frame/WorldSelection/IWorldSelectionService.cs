namespace Tarvenor.Frame.WorldSelection;

/// Requests the worlds of the player's account.
public interface IWorldSelectionService
{
    Promise GetRegisteredWorlds();
    Promise GetAvailableWorlds();
}
