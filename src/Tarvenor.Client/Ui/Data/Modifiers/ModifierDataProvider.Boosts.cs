/*
 * Answers questions about running boosts and the sums of modifiers, mostly by passing them on to
 * ModifierData, which here is the holder of the player's modifiers and not the record class of the
 * same name. Targets are converted from the screen's enum to the shared one on the way in. What is
 * added here is the arithmetic on expiry times against ServerTime, the limits on shares, and the
 * values that stand for "nothing".
 */
using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Which boosts are in force, and for how long.</summary>
public sealed partial class ModifierDataProvider
{
    /// <summary>
    /// An end at 1000 gives 60 at time 940 and 0 at time 1010. A boost that has run out thus
    /// differs from the -1 of no sacrifice, and IsUnexpiredSacrificeBoostAvailable turns down both.
    /// </summary>
    public long GetRemainingSacrificeBoostSeconds() => GetSacrificeBoostFinishedTime() is var end and not -1 ? Math.Max(0, end - ServerTime.CurrentTime) : -1;
    /// <summary>
    /// The model's 0 for no expiry becomes -1 here, and GetRemainingSacrificeBoostSeconds depends
    /// on that.
    /// </summary>
    public long GetSacrificeBoostFinishedTime() => ModifierData.GetSacrificeModifiersExpiresAt() is var end and not 0 ? end : -1;
    public bool IsUnexpiredSacrificeBoostAvailable() => GetRemainingSacrificeBoostSeconds() > 0;

    public List<Shr.Modifier> GetModifierBySource(Shr.ModifierSource source) => ModifierData.GetModifierBySource(source);
    public void GetModifier(Shr.ModifierTarget target, Shr.ModifierSource source, out float multiply, out float add, long marchId = -1) =>
        ModifierData.GetModifier(target, source, out multiply, out add, marchId);
    public bool IsUnlocked(Shr.ModifierTarget target, Shr.ModifierSource source, long marchId = -1) => ModifierData.GetUnlockModifier(target, source, marchId);

    public void GetModifierBonusSum(UiModifierTarget target, out float multiplierSum, out float absoluteSum, List<Shr.ModifierSource>? excludedSources = null)
    {
        ModifierData.GetModifierBonusSum(UiEnumHelper.Convert(target), out multiplierSum, out absoluteSum, excludedSources);
        // A sum of 0 is left alone, so a lower limit above 0 cannot give a bonus to a target that
        // has none. Without loaded assets, or with no limits for the target or a zero pair, the
        // sum stays as it is.
        if (multiplierSum == 0 || GlobalAssets.Instance?.ModifierFactorCapsMapping.GetValueOrDefault(target, Vector2.Zero) is not { } cap
            || cap == Vector2.Zero) return;
        // X is the lower limit and Y the upper: with 0 and 0.75, a sum of 0.9 becomes 0.75. Clamp
        // throws if X is greater than Y, so the mapping must keep them in order. The absolute sum
        // has no limit here.
        multiplierSum = Math.Clamp(multiplierSum, cap.X, cap.Y);
    }

    public void GetModifierBonusSumBySources(UiModifierTarget target, Dictionary<UiModifierSource, float> multiplierSums,
        List<Shr.ModifierSource>? excludedSources = null) =>
        ModifierData.GetModifierBonusSumBySources(UiEnumHelper.Convert(target), multiplierSums, excludedSources);

    public bool HasAnyTemporalModifiers(UiModifierTarget target) => ModifierData.HasAnyTemporalModifiers(UiEnumHelper.Convert(target));
    public bool IsResourceBoostedTemporal(UiResourceType resource) => HasAnyTemporalModifiers(TargetOf(resource));
    /// <summary>
    /// Neither a missing entry for the target nor an empty one counts as modified.
    /// </summary>
    public bool IsModified(UiModifierTarget target) => ModifierData.GetModifierByTarget(UiEnumHelper.Convert(target)) is { Count: > 0 };
    public UiModifierSource GetActiveModifierBoostSource(UiModifierTarget target) =>
        UiEnumHelper.Convert(ModifierData.GetBoostSourceForModifier(UiEnumHelper.Convert(target)));
    /// <summary>
    /// A fixed list: a new target that opens something has to be added here, or it is treated as
    /// one that changes a number.
    /// </summary>
    public bool IsUnlockModifier(UiModifierTarget target) => target is UiModifierTarget.HuntFilterByType or UiModifierTarget.AllianceGiftMultiCollect;

    public bool GetActiveBoostItemId(UiBoostCategory category, out string itemId)
    {
        itemId = ModifierData.GetActiveBoostItemId(category);
        return itemId != "";
    }

    public string? GetActiveBoostItemId(UiModifierTarget target) => ModifierData.GetActiveBoostItemId(UiEnumHelper.Convert(target));
    /// <summary>
    /// The limit is applied before the cast, since a remainder above int.MaxValue would not fit.
    /// The -1 for no boost is tested first, so it is never taken for a time.
    /// </summary>
    public int GetRemainingSecondsOfActiveBoostItem(UiBoostCategory category) =>
        ModifierData.GetTimeBoostModifierExpiringTime(category) is var end and not -1 ? (int)Math.Min(end - ServerTime.CurrentTime, int.MaxValue) : -1;
    public bool IsAnyBoostItemActive(UiBoostCategory category = UiBoostCategory.INVALID) => ModifierData.HasActiveTimeBoostItem(category);

    /// <summary>The first boost counts even when it has run out.</summary>
    public bool IsBoostedByItem(UiModifierTarget target, out long shortestExpiry)
    {
        shortestExpiry = 0;
        var bySource = ModifierData.GetModifierByTarget(UiEnumHelper.Convert(target));
        // One pattern covers three cases: no modifiers for the target, none from boost items, and
        // an empty list. In each, shortestExpiry stays 0.
        if (bySource?.GetValueOrDefault(Shr.ModifierSource.ModifierSource_ITEM_BOOST) is not [var first, ..] boosts) return false;
        shortestExpiry = first.expiresAt;
        // Later boosts count only while they run: with ends at 500, 300 and 200, the last already
        // expired, the result is 300.
        foreach (var boost in boosts)
            if (!ModifierData.IsModifierExpired(boost)) shortestExpiry = Math.Min(shortestExpiry, boost.expiresAt);
        return true;
    }

    /// <summary>
    /// Resources without a case map to Invalid, and IsResourceBoostedTemporal then asks about that
    /// target. A new resource that can be boosted needs its own line.
    /// </summary>
    static UiModifierTarget TargetOf(UiResourceType resource) => resource switch
    {
        UiResourceType.Brick => UiModifierTarget.BrickProduction,
        UiResourceType.Food => UiModifierTarget.FoodProduction,
        UiResourceType.Gold => UiModifierTarget.GoldProduction,
        UiResourceType.TrainCapacity => UiModifierTarget.TrainCapacity,
        UiResourceType.Energy => UiModifierTarget.EnergyRecoveryRatio,
        UiResourceType.Stamina => UiModifierTarget.StaminaRecoveryRate,
        _ => UiModifierTarget.Invalid,
    };
}
