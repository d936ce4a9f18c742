using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>The places that the throne wars are about, and the titles that their ruler gives.</summary>
public interface IThroneWarsDataProvider
{
    IReadOnlyList<Resp.PlayerTitleData> GetTitles();
    IReadOnlyList<Resp.AssignedPlayerTitle> GetAssignedPlayerTitles();
    bool IsTitleAlreadyAssigned(string title);
    /// <summary>Empty if nobody bears it.</summary>
    string GetPlayerNameForTitle(string title);

    IReadOnlyList<Resp.ThroneWarsLocationData> GetThroneWarsLocationData();
    /// <summary>The one on whose battleground this tile lies.</summary>
    Resp.ThroneWarsLocationData? GetLocationByCoordinates(IntVector2 position);
    bool IsLocationWithinBattlegrounds(IntVector2 position, string locationId);
    /// <summary>The ground right around such a place. No city can move there.</summary>
    bool IsReservedGround(IntVector2 position);
    bool IsUnderAttack(long id);
}
