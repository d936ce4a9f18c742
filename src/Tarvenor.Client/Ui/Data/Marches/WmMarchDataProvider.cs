/*
 * Joins the marches held by WmMarchDataModel with the selection, the map, the cities, the rallies
 * and the server's clock. Methods for the selected march go through Selected, which looks the
 * march up on each use and falls back to an empty one, so they need no null checks. Methods that
 * take a march work on the object given. Most questions about a march's kind are left to the
 * model, while ownership, colour, times and distance are worked out here.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Rallies;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Reads the marches that the world map holds, and answers how far the player's own ones can go.</summary>
public sealed class WmMarchDataProvider : IWmMarchDataProvider
{
    /// <summary>
    /// Shared by all lookups without a selected march, so nobody may write to it.
    /// </summary>
    static readonly MapDataMarch s_emptyMapDataMarch = new();

    [Inject] public WmMarchDataModel Marches { get; set; }
    [Inject] public WmCityDataModel Cities { get; set; }
    [Inject] public IDynamicMapDataProvider Map { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IPlayerDataProvider Player { get; set; }
    [Inject] public IExtendedMarchDataProvider ExtendedMarches { get; set; }
    [Inject] public RallyModel Rallies { get; set; }

    public bool IsAlly => Selected.IsAllied;

    MapDataMarch Selected => Marches.GetMarch(SelectionModel.SelectedMarch) ?? s_emptyMapDataMarch;

    /// <summary>
    /// Includes the limit itself: a place exactly at the maximum distance is valid.
    /// </summary>
    public bool IsValidMarchDistance(int x, int y) => Cities.GetDistanceFromPlayerCity(x, y) <= StartupDataModel.GetMaxTravelDistance();
    public bool IsValidMarchDistance(IntVector2 coords) => IsValidMarchDistance(coords.x, coords.y);

    public bool HasMarchData(long marchId) => Marches.HasMarchData(marchId);
    public MapDataMarch? GetMapDataMarch(long marchId) => Marches.GetMarch(marchId);
    /// <summary>
    /// An unknown id gives -1, but -1 as the argument without a selected march gives the owner id
    /// of the empty march.
    /// </summary>
    public long GetMarchOwnerId(long id) => (id == -1 ? Selected : GetMapDataMarch(id))?.OwnerId ?? -1;
    public int GetMarchOwnerPalaceLevel(MapDataMarch? march) => (march ?? Selected).OwnerPalaceLevel;

    public string GetOwnerNameForSelectedMarch() => Selected.OwnerName;
    public string GetAllianceNameForSelectedMarch() => Selected.AllianceName;
    public string GetAllianceTagForSelectedMarch() => Selected.AllianceTag;
    /// <summary>
    /// The name comes from the city on the target tile, so it is empty if the march goes to
    /// anything else.
    /// </summary>
    public string GetPlayerNameOfTargetCityForSelectedMarch() => Cities.GetCity(Selected.Target)?.Name ?? "";
    public string GetMarchTargetPlayerAllianceForSelectedMarch() => Cities.GetCity(Selected.Target)?.AllianceName ?? "";
    public uint GetRemainingMarchDurationForSelectedMarch() => GetRemainingMarchDuration(Selected);
    public IntVector2 GetTargetOfSelectedMarch() => Selected.Target;
    public WmMarchType GetTypeOfSelectedMarch() => Selected.Type;
    public bool SelectedMarchIsOwnMarch() => IsOwnMarch(Selected);

    /// <summary>
    /// Clamped before the cast, as a march 5 seconds past its arrival would otherwise wrap to
    /// 4294967291.
    /// </summary>
    public uint GetRemainingMarchDuration(MapDataMarch march) => (uint)Math.Clamp(march.ArrivalAt - ServerTimeModel.CurrentTime, 0, uint.MaxValue);
    /// <summary>
    /// Uses the clock's double value so that the progress moves between whole seconds: from 100 to
    /// 200 at 150.5, the share is 50.5 of 100.
    /// </summary>
    public float GetProgress(MapDataMarch march) => Share.Of(ServerTimeModel.CurrentTimeDouble - march.StartAt, march.ArrivalAt - march.StartAt);
    public bool PlayerMarchAndHasInjuredTroops(MapDataMarch march) => IsOwnMarch(march) && ExtendedMarches.HasInjuredTroops(march.Id);
    public int GetTroopsAmount(MapDataMarch march) => march.Army?.troops.Sum(troop => troop.amount) ?? 0;

    /// <summary>
    /// The order matters: the player's own march is Own even if its alliance would also match, and
    /// an ally's attack is Allied, not Aggressive. Only strangers' marches are judged by type.
    /// </summary>
    public MarchColorScheme GetMarchColorScheme(MapDataMarch mapDataMarch) =>
        IsOwnMarch(mapDataMarch) ? MarchColorScheme.Own
        : Player.IsAllied(mapDataMarch.AllianceId) ? MarchColorScheme.Allied
        : mapDataMarch.Type is WmMarchType.Espionage or WmMarchType.MonsterAttack or WmMarchType.Plunder or WmMarchType.RallyAttack or WmMarchType.Destruct
            ? MarchColorScheme.Aggressive
            : MarchColorScheme.Neutral;

    /// <summary>
    /// Goes by what the map holds on the target tile at this moment. If it holds nothing, the
    /// target keeps its tile but has no type or id, and its name is the text for an unknown value.
    /// </summary>
    public MarchTarget GetTarget(MapDataMarch march) =>
        Map.GetEntity(march.Target.x, march.Target.y) is { } thing ? MarchTarget.Of(thing) : new(WmEntityType.None, -1, march.Target);
    public string GetDestinationName(MapDataMarch march) => GetTarget(march).Name;

    public bool IsSpyMarch(MapDataMarch march) => Marches.IsSpyMarch(march);
    public bool IsTradeMarch(MapDataMarch march) => Marches.IsTradingMarch(march);
    public bool IsApproachingFarmingMarch(MapDataMarch march) => Marches.IsApproachingFarmingMarch(march);
    public bool IsApproachingFighterMarch(MapDataMarch march) => Marches.IsApproachingFighterMarch(march);
    public bool IsReturningFarmingMarch(MapDataMarch march) => Marches.IsReturningFarmingMarch(march);
    public bool IsReturningMarch(MapDataMarch march) => WmMarchDataModel.IsReturningMarch(march.Type);
    public bool IsOwnMarch(MapDataMarch march) => march.OwnerId == Player.GetId();
    public bool IsOwnOrAllied(MapDataMarch march) => IsOwnMarch(march) || march.IsAllied;
    /// <summary>
    /// Diagonal neighbours count, and so does the same tile: from (10, 10), (11, 9) is a neighbour
    /// but (12, 10) is not.
    /// </summary>
    public bool IsMarchToNeighborTile(MapDataMarch march) => Math.Abs(march.Origin.x - march.Target.x) < 2 && Math.Abs(march.Origin.y - march.Target.y) < 2;
    public bool IsRallyAttack(MapDataMarch march) => Marches.IsRallyAttackMarch(march);
    public bool IsPendingRallyAttack(MapDataMarch march) => Marches.IsPendingRallyAttackMarch(march);

    /// <summary>
    /// Needs all three: an allied march, a rally known under this march's id and the player among
    /// its members. A rally not found gives false.
    /// </summary>
    public bool IsAlliedRallyAttackThatPlayerSupports(MapDataMarch march) =>
        march.IsAllied && Rallies.GetRallyInfoByInitializedMarchId(march.Id) is { } rally && RallyModel.IsPlayerPartOfRally(rally, Player.GetId());
}
