namespace Tarvenor.Frame.WorldSelection;

/// Asks for the worlds of this account.
public interface IWorldSelectionService
{
    Promise GetRegisteredWorlds();
    Promise GetAvailableWorlds();
}
