using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Services;

/// Runs once at the end of each step with any changes, after the follow-ups of the players.
public interface IWorldFollowUp
{
    void Follow(PushQueue push);
}
