/*
 * Answers by scanning the lists that the throne wars model holds, with no index or cache of its
 * own. Questions about titles go through BearerOf, those about tiles through
 * GetLocationByCoordinates, while reserved ground is asked of the separate regions model.
 */
using Tarvenor.Core;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Reads the titles, their bearers, and the battlegrounds of the throne wars.</summary>
public sealed class ThroneWarsDataProvider : IThroneWarsDataProvider
{
    [Inject] public ThroneWarsModel Model { get; set; }
    [Inject] public WmThroneWarsLocationRegionsModel RegionsModel { get; set; }

    public IReadOnlyList<Resp.PlayerTitleData> GetTitles() => Model.GetTitles();
    public IReadOnlyList<Resp.AssignedPlayerTitle> GetAssignedPlayerTitles() => Model.GetAssignedPlayerTitles();
    public bool IsTitleAlreadyAssigned(string title) => BearerOf(title) != null;
    public string GetPlayerNameForTitle(string title) => BearerOf(title)?.name ?? "";
    public IReadOnlyList<Resp.ThroneWarsLocationData> GetThroneWarsLocationData() => Model.GetThroneWarsLocationData();

    /// <summary>
    /// The first location whose battlegrounds contain the tile wins, so the order of the model's
    /// list would decide between two that overlap. Null outside all of them.
    /// </summary>
    public Resp.ThroneWarsLocationData? GetLocationByCoordinates(IntVector2 position) =>
        GetThroneWarsLocationData().FirstOrDefault(location => Battlegrounds.Contains(location, position.x, position.y));

    public bool IsLocationWithinBattlegrounds(IntVector2 position, string locationId) => GetLocationByCoordinates(position)?.locationId == locationId;

    public bool IsReservedGround(IntVector2 position) => RegionsModel.IsReserved(position.x, position.y);

    /// <summary>Nothing on the map marks these locations as attacked. `IncomingReportsModel` knows of the attacks.</summary>
    public bool IsUnderAttack(long id) => false;

    /// <summary>
    /// Null if nobody bears the title. An assignment without a player matches no given title.
    /// </summary>
    Shr.PlayerInfo? BearerOf(string title) => GetAssignedPlayerTitles().FirstOrDefault(assigned => assigned.player?.title == title)?.player;
}
