using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Determines which buildings an alliance can construct, depending on its research.</summary>
sealed class BuildingResearch(AlliancePowerBook powers)
{
    /// <summary>Returns the level at which the alliance would construct this type; 0 if it cannot.</summary>
    public int LevelOf(AllianceRow alliance, Shr.AllianceBuildingType type) =>
        powers.StagesOf(type).Count(power => powers.Get(alliance.Id, power.Id).Level > 0);
}
