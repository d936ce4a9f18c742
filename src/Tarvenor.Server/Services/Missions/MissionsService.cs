/*
 * Lets a player claim a completed mission. MissionBook checks the claim and advances the chain
 * first, so a refusal is thrown before RewardBook gives anything; the next mission goes out
 * through the push queue, not the answer.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Rewards;

namespace Tarvenor.Server.Services.Missions;

/// <summary>Gives out the rewards of missions.</summary>
[GameService("missions")]
sealed class MissionsService(MissionBook missions, RewardBook rewards)
{
    [Method("claim")]
    Answer Claim(long player, Req.ClaimMissionReward request, PushQueue push)
    {
        var mission = missions.Claim(player, request.missionID, push);
        rewards.Give(player, mission.Rewards.Select(r => r.ToReward()), push);
        return new Resp.Mission { id = mission.Id, state = Resp.MissionState.CLAIMED };
    }
}
