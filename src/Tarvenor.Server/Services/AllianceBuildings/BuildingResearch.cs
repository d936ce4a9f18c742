using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Determines which buildings an alliance can construct, depending on its research.
sealed class BuildingResearch(AlliancePowerBook powers)
{
    const string TYPE_PREFIX = "AllianceBuildingType_";

    /// Returns the level at which the alliance would construct this type; 0 if it cannot.
    public int LevelOf(AllianceRow alliance, Shr.AllianceBuildingType type) =>
        Stages(type).Count(power => powers.Get(alliance.Id, power.Id).Level > 0);

    IEnumerable<AlliancePower> Stages(Shr.AllianceBuildingType type) => powers.All.Where(power =>
        power.Group == Shr.DivinePowerGroup.DivinePowerGroup_ALLIANCE_BUILDING && power.Definition.targetId == type.ToString()[TYPE_PREFIX.Length..]);
}
