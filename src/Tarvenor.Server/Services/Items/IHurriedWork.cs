using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Items;

/// Tasks that can be shortened by items. Implementations are registered automatically.
interface IHurriedWork
{
    Req.ItemTargetType TargetType { get; }

    /// Returns the targets of the player's running tasks.
    IEnumerable<string> Targets(long player);

    /// Returns the remaining seconds. Refuses a target without a running task.
    long Rest(long player, string target);
    void Hurry(long player, string target, long seconds, PushQueue push);
}
