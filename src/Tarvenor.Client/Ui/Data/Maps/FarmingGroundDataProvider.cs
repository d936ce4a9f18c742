/*
 * Answers questions about a farming ground, mostly the one on the selected tile, which Selected
 * looks up afresh on each access. Members without an argument forward to overloads that take a
 * ground, or fall back to 0, -1 or an empty string when there is none. GetOccupationType is the
 * centre of the occupancy checks. A dead monster that becomes a shrine is handled through
 * IMonsterDataProvider, since it is a monster and not yet a ground. Load figures come from
 * IAffairMarchDataProvider.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Players;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Reads farming grounds, and classifies their occupants relative to the player.</summary>
public sealed class FarmingGroundDataProvider : IFarmingGroundDataProvider
{
    public enum FarmingGroundOccupationType { NotOccupied, OccupiedByPlayer, OccupiedByAlly, OccupiedByEnemy }

    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public WmFarmingGroundDataModel FarmingGroundDataModel { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IMonsterDataProvider MonsterDataProvider { get; set; }
    [Inject] public IAffairMarchDataProvider AffairMarchDataProvider { get; set; }

    MapDataFarmingGround? Selected => GetFarmingGround(SelectionModel.SelectedMapPositionX, SelectionModel.SelectedMapPositionY);

    public bool HasFarmingGround(int x, int y) => FarmingGroundDataModel.HasPointOfInterest(x, y);
    public MapDataFarmingGround? GetFarmingGround(int x, int y) => FarmingGroundDataModel.GetFarmingGround(x, y);
    public MapDataFarmingGround? GetSelectedFarmingGround() => Selected;
    public long GetId() => Selected?.Id ?? -1;
    public int GetLevel() => Selected?.Level ?? 0;
    /// <summary>
    /// The inner fallback covers a missing ground, the outer limit a negative stored amount; both
    /// give 0.
    /// </summary>
    public long GetCurrentAmount() => Math.Max(0, Selected?.CurrentAmount ?? 0);
    public long GetExpiresAt() => Selected?.ExpiresAt ?? 0;

    /// <summary>
    /// The shrine test comes first, so Worship wins whatever ground the tile may hold. Without a
    /// shrine or a ground the result is Invalid.
    /// </summary>
    public UiResourceType GetFarmingGroundResourceType() => IsSpawningShrine() ? UiResourceType.Worship : GetFarmingGroundResourceType(Selected);

    public UiResourceType GetFarmingGroundResourceType(MapDataFarmingGround? farmingGround) =>
        farmingGround != null ? UiEnumHelper.Convert(farmingGround.ResourceType) : UiResourceType.Invalid;

    public bool IsSpawningShrine() => IsSpawningShrine(SelectionModel.SelectedMapPositionX, SelectionModel.SelectedMapPositionY);
    public bool IsSpawningShrine(int x, int y) => MonsterDataProvider.GetMonster(x, y) is { IsDead: true, BecomesShrine: true };

    /// <summary>
    /// A ground answers for itself, even with null. Only without one does a dead monster's type
    /// count, and evolution is then 0.
    /// </summary>
    public string? GetRequiredGuardianNameAndEvolution(out int evolution)
    {
        evolution = Selected?.RequiredGuardianEvolution ?? 0;
        if (Selected is { } ground) return ground.RequiredGuardianType;
        // The length test is needed because IsDead is also true on a tile without a monster, where
        // the type is empty.
        return MonsterDataProvider.GetMonsterType() is { Length: > 0 } type && MonsterDataProvider.IsDead() ? type : null;
    }

    public FarmingGroundOccupationType GetOccupationType() => GetOccupationType(Selected);

    /// <summary>
    /// The order matters: the two-part test in IsOccupiedByAlly also accepts the player's own id,
    /// so the player must be ruled out before it. A null ground counts as NotOccupied, and whoever
    /// is neither player nor ally is an enemy.
    /// </summary>
    public FarmingGroundOccupationType GetOccupationType(MapDataFarmingGround? farmingGround) =>
        farmingGround is not { IsOccupied: true } ? FarmingGroundOccupationType.NotOccupied
        : farmingGround.OccupierId == PlayerModel.PlayerInfo?.id ? FarmingGroundOccupationType.OccupiedByPlayer
        : IsOccupiedByAlly(farmingGround) ? FarmingGroundOccupationType.OccupiedByAlly
        : FarmingGroundOccupationType.OccupiedByEnemy;

    public bool IsOccupied(MapDataFarmingGround? farmingGround) => GetOccupationType(farmingGround) != FarmingGroundOccupationType.NotOccupied;
    public bool IsNotOccupied() => !IsOccupied(Selected);
    public bool IsOccupiedBySelf() => IsOccupiedBySelf(Selected);
    public bool IsOccupiedBySelf(MapDataFarmingGround? farmingGround) => GetOccupationType(farmingGround) == FarmingGroundOccupationType.OccupiedByPlayer;
    public bool IsOccupiedByEnemy() => IsOccupiedByEnemy(Selected);
    public bool IsOccupiedByEnemy(MapDataFarmingGround? farmingGround) => GetOccupationType(farmingGround) == FarmingGroundOccupationType.OccupiedByEnemy;
    /// <summary>
    /// Goes through the classification, so the player's own ground gives false here, while the
    /// overload below gives true for it.
    /// </summary>
    public bool IsOccupiedByAlly() => GetOccupationType() == FarmingGroundOccupationType.OccupiedByAlly;

    /// <summary>
    /// Compares ids only and does not look at IsOccupied; GetOccupationType tests that before
    /// calling.
    /// </summary>
    public bool IsOccupiedByAlly(MapDataFarmingGround farmingGround) =>
        farmingGround.OccupierId == PlayerModel.PlayerInfo?.id || farmingGround.OccupierAllianceId == PlayerModel.PlayerInfo?.alliance?.id;

    public int GetOccupantId() => Selected?.OccupierId ?? -1;
    public string GetOccupantName() => Selected?.Occupier ?? "";
    public string GetOccupantAllianceTag() => Selected?.AllianceTag ?? "";
    public int GetOccupantLevel() => Selected?.OccupierPalaceLevel ?? -1;
    public int GetOccupantAvatar() => Selected?.OccupierAvatarId ?? -1;

    /// <summary>
    /// Clamping before the cast keeps the value within int. Occupied until 1000, time 940 gives 60
    /// and time 1010 gives 0; without a ground the difference is negative and also gives 0.
    /// </summary>
    public int GetRemainingGatheringTime() => (int)Math.Clamp((Selected?.OccupiedUntil ?? 0) - ServerTimeModel.CurrentTime, 0, int.MaxValue);
    /// <summary>
    /// Passes the time since OccupiedSince and the ground's whole duration to Share.Of, so both
    /// must use the same unit as the server time.
    /// </summary>
    public float GetProgress() => Selected is { } ground ? Share.Of(ServerTimeModel.CurrentTime - ground.OccupiedSince, ground.GetDuration()) : 0;

    /// <summary>
    /// The result tells whether the figures are usable, not whether somebody gathers. With a march,
    /// the answer and all three amounts come from GetMarchLoadInformation, which is given the
    /// ground's stored amount to correct.
    /// </summary>
    public bool GetLoadInformationIfLoaded(
        MapDataFarmingGround? farmingGround, out long marchCurrentLootAmount, out long marchMaxLootAmount, out long correctedFarmingGroundAvailableAmount)
    {
        if (farmingGround is { OccupierMarchId: > 0 })
        {
            return AffairMarchDataProvider.GetMarchLoadInformation(farmingGround.OccupierMarchId, farmingGround.CurrentAmount,
                out marchCurrentLootAmount, out marchMaxLootAmount, out correctedFarmingGroundAvailableAmount);
        }
        // Without a gathering march nothing needs correcting: both loads are 0 and the stored
        // amount is passed on, or 0 for a null ground. This counts as known, hence true.
        marchCurrentLootAmount = marchMaxLootAmount = 0;
        correctedFarmingGroundAvailableAmount = farmingGround?.CurrentAmount ?? 0;
        return true;
    }
}
