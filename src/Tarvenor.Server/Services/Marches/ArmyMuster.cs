/*
 * Setting out takes two steps: `Check` validates the requested army and returns its troops and
 * leader, then `TakeOut` removes them from the city and pushes the changes to the owner. `TakeOut`
 * does not repeat the checks, so it relies on a march whose army has passed them.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Troops;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Removes the troops and the guardian of a march from the city.</summary>
sealed class ArmyMuster(ArmyRules rules, TroopBook troops, GuardianBook guardians, GuardianMessages guardianMessages)
{
    /// <summary>Refuses troops that the player does not have or cannot send. Does not change anything yet.</summary>
    public (List<MarchTroop> Troops, GuardianRow? Leader) Check(long player, Shr.Army? wish)
    {
        // A missing army counts as an empty one and is refused below, so `wish` is not null
        // afterwards.
        var kinds = wish?.troops ?? [];
        // Entries are checked against the stock one by one, so with 100 troops two entries of 60
        // would each pass.
        if (kinds.Count == 0 || kinds.DistinctBy(kind => kind.troopId).Count() < kinds.Count) throw Refusal.LimitReached();
        foreach (var kind in kinds)
        {
            if (TroopWork.IsFortification(troops.Definition(kind.troopId))) throw Refusal.NotAllowed();
            troops.Require(player, kind.troopId, kind.amount);
        }
        var leader = Leader(player, wish!.guardians);
        // The limit depends on the leader, who must be found first. Summing as long avoids an
        // overflow with huge amounts.
        if (kinds.Sum(kind => (long)kind.amount) > rules.LargestSize(player, leader)) throw MarchRefusal.ArmyTooLarge();
        return ([.. kinds.Select(kind => new MarchTroop { Id = kind.troopId, Ready = kind.amount })], leader);
    }

    /// <summary>
    /// The march needs its owner, troops, guardian and final id by now, because the id is stored in
    /// the guardian.
    /// </summary>
    public void TakeOut(MarchRow march, PushQueue push)
    {
        foreach (var troop in march.Troops) push.Save(march.Owner, TroopBook.Message(troops.Take(march.Owner, troop.Id, troop.Ready)));
        if (guardians.Find(march.Owner, march.Guardian) is not { } leader) return;
        guardians.Edit(leader).MarchId = march.Id;
        guardianMessages.Push(leader, push);
    }

    /// <summary>
    /// Takes just the id from the request; state and march come from the stored row. A `MarchId`
    /// other than 0 means that the guardian is already away.
    /// </summary>
    GuardianRow? Leader(long player, List<Resp.Guardian> wishes)
    {
        if (wishes.Count == 0) return null;
        if (wishes.Count > 1) throw Refusal.LimitReached();
        var leader = guardians.Find(player, wishes[0].id) ?? throw Refusal.UnknownId();
        return leader is { State: Resp.GuardianState.GuardianState_SUMMONED, MarchId: 0 } ? leader : throw Refusal.WrongState();
    }
}
