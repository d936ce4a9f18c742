/*
 * Handles the members' requests to start, cancel or favour a divine power. Each handler obtains
 * the player's alliance for the needed action, resolves the power and leaves the rules to
 * AllianceResearch. The changed row returns to the caller as the response, while AllianceResearch
 * pushes it to the other members.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>Starts and cancels an alliance's research. The level and group in the request are ignored: the next level follows from the stored one.</summary>
[GameService("alliance")]
sealed class AlliancePowerService(AlliancePowerBook powers, AllianceResearch research, AllianceGate gate)
{
    [Method("divinepower/research")]
    Answer Start(long player, Req.DivinePower request, PushQueue push) =>
        powers.Message(research.Start(gate.Own(player, AllianceAction.StartDivinePowerResearch), Known(request), player, push));

    /// <summary>
    /// Needs the same alliance action as starting, so whoever may start research may also stop it.
    /// </summary>
    [Method("divinepower/cancel")]
    Answer Cancel(long player, Req.DivinePower request, PushQueue push) =>
        powers.Message(research.Cancel(gate.Own(player, AllianceAction.StartDivinePowerResearch), Known(request), player, push));

    [Method("divinepower/favorite")]
    Answer Prefer(long player, Req.DivinePower request, PushQueue push) =>
        powers.Message(research.Prefer(gate.Own(player, AllianceAction.SetDivinePowerAsFavorite), Known(request), player, push));

    AlliancePower Known(Req.DivinePower request) => powers.Find(request.id) ?? throw Refusal.UnknownId();
}
