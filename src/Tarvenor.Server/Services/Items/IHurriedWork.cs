using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Items;

/// <summary>Tasks that can be shortened by items. Implementations are registered automatically.</summary>
interface IHurriedWork
{
    Req.ItemTargetType TargetType { get; }

    /// <summary>Returns the targets of the player's running tasks.</summary>
    IEnumerable<string> Targets(long player);

    /// <summary>Returns the remaining seconds. Refuses a target without a running task.</summary>
    long Rest(long player, string target);
    void Hurry(long player, string target, long seconds, PushQueue push);
}
