/*
 * Combines base values from StartupDataModel with the player's modifiers to get march limits, and
 * leaves the arithmetic of durations and spy costs to MarchWork and SpyWork. War marches are
 * counted from two sources: the player's marches of the war types and the PvP rallies the player
 * takes part in. Both the count and the recall check fetch the rallies anew through GetRallies,
 * which refills one shared list.
 */
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Works out the limits of marches from the game's definitions and the player's modifiers.</summary>
public sealed class MarchDataProvider : IMarchDataProvider
{
    /// <summary>
    /// Converted once from the rules' list, so that IsWarMarch and the count in GetWarMarchesCount
    /// go by the same types.
    /// </summary>
    static readonly List<UiMarchType> s_warMarches = [.. WarMarches.Types.Select(UiEnumHelper.Convert)];
    static readonly UiModifierTarget[] s_marchSize = [UiModifierTarget.MarchSize];

    /// <summary>
    /// Reused by each GetRallies call to avoid a new list. Its content is valid only until the next
    /// call.
    /// </summary>
    readonly List<long> m_participatingPvpRallies = [];

    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public IBuildingDataProvider BuildingData { get; set; }
    [Inject] public IModifierDataProvider ModifierData { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IAffairMarchDataProvider AffairMarchDataProvider { get; set; }
    [Inject] public IRallyInfoDataProvider RallyInfoDataProvider { get; set; }

    /// <summary>The guardian who stays in the city does not count; he who marches comes with the extension.</summary>
    public int GetMaxMarchArmySize(OptionalOut<UiModifierSource>? boostSource = null, IModifierExtension? extension = null) =>
        (int)Math.Round(ModifierData.ApplyModifiersTargetList(StartupData.GetMaxMarchArmySize(), s_marchSize, -1, extension,
            boostSource, excludeCityGuardianModifiers: true), MidpointRounding.ToEven);

    public int GetMaxConcurrentMarchCount(OptionalOut<UiModifierSource>? boostSource = null) =>
        (int)ModifierData.ApplyModifiersLong(StartupData.GetMaxConcurrentMarchCount(), UiModifierTarget.MarchAmount, boostSource);

    public int GetMarchDurationSecs(float marchSpeed, float marchDistance) =>
        MarchWork.Seconds(marchDistance, marchSpeed, StartupData.GetMarchSpeedToMapSpeedFactor());

    public void GetSpyCost(int enemyPalaceLevel, WmEntityType marchTargetType, out int cost, out UiResourceType type)
    {
        // The plain cost depends on both palace levels, the player's own and the enemy's. The
        // reduction, the factor and the minimum come in only with SpyWork.Cost.
        long plain = SpyWork.PlainCost(
            BuildingData.GetPalaceLevel(), enemyPalaceLevel, StartupData.GetSpyBaseCost().amount, StartupData.GetSpyDifferenceCost().amount);
        // Only alliance buildings have a factor of their own; 1 leaves the cost of other targets
        // as it is.
        float factor = marchTargetType == WmEntityType.AllianceBuilding ? StartupData.GetAllianceBuildingSpyCostFactor() : 1;
        cost = SpyWork.Cost(plain, ModifierData.GetSum(UiModifierTarget.DecreaseSpyCost), factor, StartupData.GetSpyMinCost().amount);
        // The resource is that of the base cost. The difference and minimum costs give only their
        // amounts, so they are taken to be in the same resource.
        type = UiEnumHelper.Convert(StartupData.GetSpyBaseCost().resourceName);
    }

    public float GetSpyMarchSpeed() => StartupData.GetSpyMarchSpeed();
    public float GetTradeMarchSpeed() => StartupData.GetTradeMarchSpeed();

    public bool IsWarMarch(UiMarchType marchType) => s_warMarches.Contains(marchType);
    public int GetWarMarchesCount() => AffairMarchDataProvider.GetMarchCountOfTypes(s_warMarches, PlayerDataProvider.GetId()) + GetRallies().Count;
    public bool HasPlayerAnyWarMarches() => GetWarMarchesCount() > 0;
    /// <summary>A rally that has set out cannot be called back.</summary>
    public bool HasAnyNotRecallableWarMarches() => GetRallies().Exists(rally => RallyInfoDataProvider.GetRallyState(rally) == UiRallyState.OnWayToTarget);

    List<long> GetRallies()
    {
        // Cleared first, because the list still holds the rallies of the previous call.
        m_participatingPvpRallies.Clear();
        RallyInfoDataProvider.GetPlayerParticipatingPvPRallyIds(PlayerDataProvider.GetId(), m_participatingPvpRallies);
        return m_participatingPvpRallies;
    }
}
