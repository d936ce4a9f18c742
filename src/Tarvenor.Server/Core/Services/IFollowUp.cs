using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Services;

/// <summary>Recalculates values that depend on a change: production rates, power or finished missions.
/// Runs at the end of each step for every player whose data has changed, so that features need not trigger it.</summary>
public interface IFollowUp
{
    /// <summary>Follow-ups with a lower rank run first.</summary>
    int Rank { get; }

    void Follow(long player, PushQueue push);
}
