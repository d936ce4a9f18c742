using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Marches;

/// What the marches of one kind are for. Implementations are found automatically, and must not depend on `MarchProgress`.
interface IMarchKind
{
    /// Whether the class is responsible for marches that set out with this type to a target of this type.
    bool Handles(Shr.MarchType type, Shr.TargetType target);

    /// Finds the target. Refuses one that the player may not march to. Must not change anything.
    MarchGoal Aim(long player, Req.March order);

    /// The army has reached its target, which still stands where it was. Changes the march's troops and adds to its loot.
    /// In a rally this is the army of the one who has called it; `MarchBook.CompanionsOf` finds the others.
    /// A march without troops and guardian ends here, unless it set out without them.
    /// <returns>How long the army stays; null if it goes home at once.</returns>
    MarchStay? Arrive(MarchRow march, PushQueue push);

    /// Why a rally that is about to set out must not do so, although its target is still there. Null if nothing speaks against it.
    Shr.ReportSummary? ObstacleTo(MarchRow march) => null;

    /// The army finds that its target is gone or has moved, and turns back.
    void Miss(MarchRow march, PushQueue push)
    {
    }

    /// The stay that `Arrive` has returned is over, at its end or because the army was recalled.
    void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
    }
}
