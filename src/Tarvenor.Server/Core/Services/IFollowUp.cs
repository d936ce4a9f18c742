using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Services;

/// Recalculates values that depend on a change: production rates, power or finished missions.
/// Runs at the end of each step for every player whose data has changed, so that features need not trigger it.
public interface IFollowUp
{
    /// Follow-ups with a lower rank run first.
    int Rank { get; }

    void Follow(long player, PushQueue push);
}
