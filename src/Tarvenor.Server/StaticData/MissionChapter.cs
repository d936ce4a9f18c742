/*
 * Copies each entry of MissionTable into the startup data, adding the action that belongs to its
 * type and converting its gifts to rewards.
 */
using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.StaticData;

/// <summary>The missions and their rewards.</summary>
static class MissionChapter
{
    public static void Write(Resp.StaticStartupData data) => data.missions.AddRange(MissionTable.All.Select(m => new Resp.MissionData
    {
        id = m.Id,
        type = m.Type,
        action = Action(m.Type),
        target = m.Target,
        level = m.Step,
        amount = m.Amount,
        order = m.Order,
        recommended = m.IsRecommended,
        rewards = [.. m.Rewards.Select(r => r.ToReward())],
    }));

    /// <summary>
    /// Types not named here count as building missions, so a new type with another action needs its
    /// own line.
    /// </summary>
    static Resp.MissionAction Action(Resp.MissionType type) => type switch
    {
        Resp.MissionType.TRAIN => Resp.MissionAction.TRAIN_ACTION,
        Resp.MissionType.RESEARCH => Resp.MissionAction.RESEARCH_ACTION,
        Resp.MissionType.HUNT => Resp.MissionAction.HUNT_ACTION,
        _ => Resp.MissionAction.BUILD_ACTION,
    };
}
