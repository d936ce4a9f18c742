using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Rallies on other players and on buildings of alliances.</summary>
public interface IPvPRallyDetailDataProvider : IRallyDetailDataProvider
{
    UiPlayerInfo GetTargetPlayerInfo(long rallyId);
    AllianceBuildingInfo? GetAllianceBuildingInfo(long rallyId);
}
