using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Maps;

/// The places that the throne wars are about, and the titles that their ruler gives.
public interface IThroneWarsDataProvider
{
    IReadOnlyList<Resp.PlayerTitleData> GetTitles();
    IReadOnlyList<Resp.AssignedPlayerTitle> GetAssignedPlayerTitles();
    bool IsTitleAlreadyAssigned(string title);
    /// Empty if nobody bears it.
    string GetPlayerNameForTitle(string title);

    IReadOnlyList<Resp.ThroneWarsLocationData> GetThroneWarsLocationData();
    /// The one on whose battleground this tile lies.
    Resp.ThroneWarsLocationData? GetLocationByCoordinates(IntVector2 position);
    bool IsLocationWithinBattlegrounds(IntVector2 position, string locationId);
    /// The ground right around such a place. No city can move there.
    bool IsReservedGround(IntVector2 position);
    bool IsUnderAttack(long id);
}
