using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Marches;

/// <summary>The purpose of a kind of march. Implementations are registered automatically, and must not depend on `MarchProgress`.</summary>
interface IMarchKind
{
    /// <summary>Returns whether this class handles marches that set out with this type to a target of this type.</summary>
    bool Handles(Shr.MarchType type, Shr.TargetType target);

    /// <summary>Finds the target. Refuses one that the player may not march to. Must not change any data.</summary>
    MarchGoal Aim(long player, Req.March order);

    /// <summary>Called when the army has reached its target, which still exists at the same tile. Changes the march's troops and adds to its loot.
    /// In a rally this is the leader's army. `MarchBook.CompanionsOf` returns the others.
    /// A march without troops and guardian ends here, unless it set out without them.</summary>
    /// <returns>The duration of the army's stay, or null if it returns home at once.</returns>
    MarchStay? Arrive(MarchRow march, PushQueue push);

    /// <summary>Returns the reason why a rally must not set out or fight although its target still exists, or null.</summary>
    Shr.ReportSummary? ObstacleTo(MarchRow march) => null;

    /// <summary>Called when the target no longer exists or has moved. The army turns back.</summary>
    void Miss(MarchRow march, PushQueue push)
    {
    }

    /// <summary>Called at the end of the stay that `Arrive` has returned, or when the army is recalled.</summary>
    void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
    }
}
