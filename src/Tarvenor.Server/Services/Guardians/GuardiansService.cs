/*
 * Handles client requests to summon and evolve guardians, to choose the city guardian and to deal
 * with captives. Checks come first, then any payment, then the change, so a request refused here
 * has not altered a guardian. Summon and Evolve return the new state as their answer, whereas
 * UpdateCityGuardian pushes it. Captivity carries out releases and sacrifices once the captive has
 * been found.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Guardians;

/// <summary>Summons and evolves guardians, selects the city guardian, and releases or sacrifices captives.</summary>
[GameService("guardians")]
sealed class GuardiansService(GuardianBook guardians, GuardianMessages messages, Captivity captivity, ResourceBook resources)
{
    [Method("summon")]
    Answer Summon(long player, Req.SummonGuardian request)
    {
        var kind = guardians.Kind(request.guardianId) ?? throw Refusal.UnknownId();
        // A player has at most one guardian of each kind. Its row stays under the owner in
        // captivity, so a captured guardian cannot be summoned anew.
        if (guardians.Get(player, kind.guardianId) != null) throw Refusal.WrongState();
        // NOT_SUMMONED takes the place of an evolution, so one rule prices both summoning and
        // evolving.
        PayMaterial(player, kind, GuardianRules.NOT_SUMMONED);
        return messages.Message(guardians.Add(player, kind));
    }

    /// <summary>Possible in any state, even in captivity.</summary>
    [Method("evolve")]
    Answer Evolve(long player, Req.EvolveGuardian request, PushQueue push)
    {
        var guardian = guardians.Get(player, request.guardianId) ?? throw Refusal.UnknownId();
        // The price depends on the evolution before the increment: going from 2 to 3 costs what
        // NextMaterial gives for 2.
        PayMaterial(player, guardians.KindOf(guardian), guardian.Evolution);
        guardians.Edit(guardian).Evolution++;
        // The owner gets the state as the answer, so only a captor needs a push.
        messages.PushToCaptor(guardian, push);
        return messages.Message(guardian);
    }

    [Method("update_city_guardian")]
    Answer UpdateCityGuardian(long player, Req.GuardianId request, PushQueue push)
    {
        var chosen = guardians.Find(player, request.id) ?? throw Refusal.UnknownId();
        // Clearing the mark on the others first leaves one city guardian. Choosing the present one
        // again changes nothing but still pushes it.
        foreach (var former in guardians.Of(player).Where(guardian => guardian.IsCityGuardian && guardian != chosen))
        {
            guardians.Edit(former).IsCityGuardian = false;
            messages.Push(former, push);
        }
        guardians.Edit(chosen).IsCityGuardian = true;
        messages.Push(chosen, push);
        return Answer.Ack;
    }

    [Method("release")]
    Answer Release(long player, Req.ReleaseGuardian request, PushQueue push)
    {
        captivity.Release(Captive(player, request.id), push);
        return Answer.Ack;
    }

    [Method("release_all")]
    Answer ReleaseAll(long player, PushQueue push)
    {
        captivity.ReleaseAll(player, push);
        return Answer.Ack;
    }

    [Method("sacrifice")]
    Answer Sacrifice(long player, Req.SacrificeGuardian request, PushQueue push)
    {
        var captive = Captive(player, request.id);
        if (!captivity.AllowsSacrifice(captive)) throw Refusal.RequirementMissing();
        if (captive.State != Resp.GuardianState.GuardianState_TOBESACRIFICED) throw Refusal.TooEarly();
        resources.Pay(player, Price.In(Shr.ResourceName.ResourceName_DAGGERS, GuardianRules.SacrificeCost(captive.Level, captive.Evolution)));
        captivity.Sacrifice(captive, push);
        return Answer.Ack;
    }

    /// <summary>
    /// Searches only the player's captives, so a guardian held by someone else counts as unknown.
    /// </summary>
    GuardianRow Captive(long player, long id) => guardians.CaptivesOf(player).FirstOrDefault(captive => captive.Id == id) ?? throw Refusal.UnknownId();

    void PayMaterial(long player, Resp.GuardianData kind, int evolution)
    {
        int material = GuardianRules.NextMaterial(kind, evolution);
        // A negative amount means that there is no further step to buy; 0 passes.
        if (material < 0) throw Refusal.LimitReached();
        resources.Pay(player, Price.In(GuardianBook.Material(kind), material));
    }
}
