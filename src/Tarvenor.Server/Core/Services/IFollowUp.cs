using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Services;

/// Works out what follows from a change: rates of production from a new building, power, missions that are done.
/// Runs at the end of each step for every player of whom something changed, so no rule has to think of it.
public interface IFollowUp
{
    /// Low ones run first.
    int Rank { get; }

    void Follow(long player, PushQueue push);
}
