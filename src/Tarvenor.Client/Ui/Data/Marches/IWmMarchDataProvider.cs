using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>All marches that the world map shows: the player's, those of allies and those of strangers.</summary>
public interface IWmMarchDataProvider
{
    /// <summary>Whether the place is near enough to the player's city.</summary>
    bool IsValidMarchDistance(int x, int y);
    bool IsValidMarchDistance(IntVector2 coords);
    bool HasMarchData(long marchId);
    MapDataMarch? GetMapDataMarch(long marchId);

    /// <param name="id">-1 for the selected march.</param>
    long GetMarchOwnerId(long id);
    /// <param name="march">Null for the selected march.</param>
    int GetMarchOwnerPalaceLevel(MapDataMarch? march);
    string GetOwnerNameForSelectedMarch();
    string GetAllianceNameForSelectedMarch();
    string GetAllianceTagForSelectedMarch();
    string GetPlayerNameOfTargetCityForSelectedMarch();
    string GetMarchTargetPlayerAllianceForSelectedMarch();
    uint GetRemainingMarchDurationForSelectedMarch();
    IntVector2 GetTargetOfSelectedMarch();
    WmMarchType GetTypeOfSelectedMarch();
    bool SelectedMarchIsOwnMarch();
    /// <summary>The selected march is one of the player's alliance.</summary>
    bool IsAlly { get; }

    /// <summary>In seconds.</summary>
    uint GetRemainingMarchDuration(MapDataMarch march);
    /// <summary>0..1, asked in each frame.</summary>
    float GetProgress(MapDataMarch march);
    bool PlayerMarchAndHasInjuredTroops(MapDataMarch march);
    MarchColorScheme GetMarchColorScheme(MapDataMarch mapDataMarch);
    int GetTroopsAmount(MapDataMarch march);
    /// <summary>What stands where the march ends.</summary>
    MarchTarget GetTarget(MapDataMarch march);
    string GetDestinationName(MapDataMarch march);

    bool IsSpyMarch(MapDataMarch march);
    bool IsTradeMarch(MapDataMarch march);
    bool IsApproachingFarmingMarch(MapDataMarch march);
    bool IsApproachingFighterMarch(MapDataMarch march);
    bool IsReturningFarmingMarch(MapDataMarch march);
    bool IsReturningMarch(MapDataMarch march);
    bool IsOwnMarch(MapDataMarch march);
    bool IsOwnOrAllied(MapDataMarch march);
    /// <summary>The target touches the origin.</summary>
    bool IsMarchToNeighborTile(MapDataMarch march);
    bool IsRallyAttack(MapDataMarch march);
    bool IsPendingRallyAttack(MapDataMarch march);
    bool IsAlliedRallyAttackThatPlayerSupports(MapDataMarch march);
}
