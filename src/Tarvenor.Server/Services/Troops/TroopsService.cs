/*
 * Turns client requests about troops into calls to TrainingGround, Hospital, TroopBook and
 * HelpDesk, which keep the limits and change the rows. Changed rows go to the client as messages,
 * either in the response or through pushes. Only the rules for which troops may be produced are
 * checked here.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Helps;
using Tarvenor.Server.Services.Research;

namespace Tarvenor.Server.Services.Troops;

/// <summary>Handles requests for the troops and fortifications of a city.</summary>
[GameService("troops")]
sealed class TroopsService(TroopBook troops, TrainingGround training, Hospital hospital, ResearchBook research, HelpDesk help)
{
    [Method("produce")]
    Answer Produce(long player, Req.Troop request)
    {
        var troop = troops.Definition(request.troopId);
        // Troops without a cost cannot be produced; otherwise they would be free.
        if (troop.cost.Count == 0) throw Refusal.NotAllowed();
        if (!research.HasUnlocked(player, troop.id)) throw Refusal.RequirementMissing();
        // An offered price of 0 starts a timed order, any other value asks to finish it at once.
        return TroopBook.Message(training.Train(player, troop, request.amount, request.providedAnkhsCost));
    }

    [Method("cancel_train")]
    Answer CancelTraining(long player, Req.Troop request) => TroopBook.Message(training.Cancel(player, request.troopId));

    /// <summary>Clients read the troops from the pushes, so the response is only an acknowledgement.</summary>
    [Method("heal")]
    Answer Heal(long player, Req.Heal request, PushQueue push)
    {
        List<Resp.Troop> healing = [.. hospital.Heal(player, request.troops, request.providedAnkhsCost).Select(TroopBook.Message)];
        // Heal pushes nothing itself, so each changed row is pushed here.
        foreach (var troop in healing) push.Save(player, troop);
        return new Resp.HealingTroops { troops = healing };
    }

    [Method("cancel_heal")]
    Answer CancelHealing(long player, PushQueue push)
    {
        // Cancel pushes the changed rows itself.
        hospital.Cancel(player, push);
        return Answer.Ack;
    }

    [Method("requestassistance")]
    Answer RequestAssistance(long player, PushQueue push)
    {
        help.AskForHealing(player, push);
        return Answer.Ack;
    }

    /// <summary>
    /// Take refuses amounts below 1 or above the ready troops. Nothing is refunded, and wounded
    /// troops cannot be dismissed.
    /// </summary>
    [Method("destroy")]
    Answer Dismiss(long player, Req.Troop request) => TroopBook.Message(troops.Take(player, request.troopId, request.amount));
}
