using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Items;

/// Work that takes time and can be made shorter by items. All classes that look after such work are found by this.
interface IHurriedWork
{
    Req.ItemTargetType TargetType { get; }

    /// The targets on which the player has work running.
    IEnumerable<string> Targets(long player);

    /// Seconds that are left; refuses a target on which nobody works.
    long Rest(long player, string target);
    void Hurry(long player, string target, long seconds, PushQueue push);
}
