using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Tells how far the research of an alliance allows it to build.
sealed class BuildingResearch(AlliancePowerBook powers)
{
    const string TYPE_PREFIX = "AllianceBuildingType_";

    /// The level with which the alliance would build this type now; 0 if it cannot yet.
    public int LevelOf(AllianceRow alliance, Shr.AllianceBuildingType type) =>
        Stages(type).Count(power => powers.Get(alliance.Id, power.Id).Level > 0);

    IEnumerable<AlliancePower> Stages(Shr.AllianceBuildingType type) => powers.All.Where(power =>
        power.Group == Shr.DivinePowerGroup.DivinePowerGroup_ALLIANCE_BUILDING && power.Definition.targetId == type.ToString()[TYPE_PREFIX.Length..]);
}
