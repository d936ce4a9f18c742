/*
 * Reads the target of a rally on a player or an alliance building, through GetTarget of the base
 * class. A missing building gives null, whereas GetTargetPlayerInfo wraps the player data in a
 * UiPlayerInfo even if there is none.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Reads which player or which alliance's building a rally attacks.</summary>
public sealed class PvPRallyDetailDataProvider : RallyDetailDataProvider, IPvPRallyDetailDataProvider
{
    public UiPlayerInfo GetTargetPlayerInfo(long rallyId) => new(GetInternalTargetPlayerInfo(rallyId));
    public Shr.PlayerInfo? GetInternalTargetPlayerInfo(long rallyId) => GetTarget(rallyId)?.playerInfo;

    public AllianceBuildingInfo? GetAllianceBuildingInfo(long rallyId) =>
        GetTarget(rallyId)?.allianceBuildingInfo is { } building ? new(building) : null;
}
