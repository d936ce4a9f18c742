using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Services;

/// <summary>Runs once at the end of each step with any changes, after the follow-ups of the players.</summary>
public interface IWorldFollowUp
{
    void Follow(PushQueue push);
}
