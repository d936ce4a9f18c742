using Tarvenor.Net;

namespace Tarvenor.Frame.Restarts;

/// Starts the logged-in player's game over. Only a server in developer mode obeys.
public interface IRestartService : IService
{
    Promise Restart(TutorialResetType resetType);
}
