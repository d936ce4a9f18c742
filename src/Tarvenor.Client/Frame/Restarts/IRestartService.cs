using Tarvenor.Net;

namespace Tarvenor.Frame.Restarts;

/// <summary>Starts the logged-in player's game over. Only a server in developer mode obeys.</summary>
public interface IRestartService : IService
{
    Promise Restart(TutorialResetType resetType);
}
