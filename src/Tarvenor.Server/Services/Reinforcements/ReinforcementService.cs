/*
 * Reports a city's limit and how much of it is taken, where `ReinforcementBook` also counts troops
 * still on their way, and refuses ids that `AllianceNews` does not know.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Reinforcements;

/// <summary>Returns how many reinforcements a city can still receive.</summary>
[GameService("reinforcement")]
sealed class ReinforcementService(ReinforcementBook reinforcements, AllianceNews people)
{
    [Method("info")]
    Answer Info(Req.PlayerId request) => people.Exists(request.id)
        ? new Resp.ReinforcementInfo
        {
            playerId = request.id,
            currentCapacity = reinforcements.Taken(request.id),
            capacityLimit = reinforcements.Limit(request.id),
        }
        : throw Refusal.UnknownId();
}
