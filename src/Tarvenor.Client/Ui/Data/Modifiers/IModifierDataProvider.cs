using Tarvenor.Core;
using Tarvenor.Rules;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Applies the player's bonuses and penalties to values, and tells where they come from. All times are those of the server's clock.</summary>
public interface IModifierDataProvider
{
    /// <param name="marchId">-1 outside of marches. On a march, what a guardian does for the city does not count.</param>
    /// <param name="source">Gets the source that a screen names: the city's guardian, else the first boost, else `Invalid`.</param>
    double ApplyModifiersTargetList(
        double value, IReadOnlyList<UiModifierTarget> targets, long marchId = -1,
        IModifierExtension? extension = null, OptionalOut<UiModifierSource>? source = null,
        bool excludeCityGuardianModifiers = false);
    double ApplyModifiersDouble(double value, UiModifierTarget target, long marchId = -1,
        OptionalOut<UiModifierSource>? source = null, IModifierExtension? extension = null);
    double ApplyModifiersDouble(double value, IReadOnlyList<UiModifierTarget> targets, long marchId = -1,
        OptionalOut<UiModifierSource>? source = null, IModifierExtension? extension = null);
    /// <summary>To the nearest whole number, halves away from zero.</summary>
    long ApplyModifiersLong(long value, UiModifierTarget target, OptionalOut<UiModifierSource>? source = null, IModifierExtension? extension = null);
    long ApplyModifiersLong(long value, IReadOnlyList<UiModifierTarget> targets,
        OptionalOut<UiModifierSource>? source = null, IModifierExtension? extension = null);
    /// <summary>The modifiers are those of a speed. Without any speed it takes for ever.</summary>
    long ApplyDurationModifiers(long duration, UiModifierTarget target);
    long ApplyDurationModifiers(long duration, IReadOnlyList<UiModifierTarget> targets);

    /// <summary>For prices and times: the formulas in the rules take it, here as on the server, so what is shown is what is charged.</summary>
    ModifierSum GetSum(UiModifierTarget target);
    ModifierSum GetSum(IReadOnlyList<UiModifierTarget> targets);

    /// <summary>-1 if no guardian was sacrificed.</summary>
    long GetRemainingSacrificeBoostSeconds();
    long GetSacrificeBoostFinishedTime();
    bool IsUnexpiredSacrificeBoostAvailable();

    List<Shr.Modifier> GetModifierBySource(Shr.ModifierSource source);
    void GetModifier(Shr.ModifierTarget target, Shr.ModifierSource source, out float multiply, out float add, long marchId = -1);
    bool IsUnlocked(Shr.ModifierTarget target, Shr.ModifierSource source, long marchId = -1);
    /// <summary>The share keeps within the limits of its target.</summary>
    void GetModifierBonusSum(UiModifierTarget target, out float multiplierSum, out float absoluteSum, List<Shr.ModifierSource>? excludedSources = null);
    void GetModifierBonusSumBySources(UiModifierTarget target, Dictionary<UiModifierSource, float> multiplierSums,
        List<Shr.ModifierSource>? excludedSources = null);

    bool HasAnyTemporalModifiers(UiModifierTarget target);
    bool IsResourceBoostedTemporal(UiResourceType resource);
    bool IsModified(UiModifierTarget target);
    UiModifierSource GetActiveModifierBoostSource(UiModifierTarget target);
    /// <summary>Its modifier opens something instead of changing a number.</summary>
    bool IsUnlockModifier(UiModifierTarget target);

    bool IsBoostedByGuardiansCityBoost(UiModifierTarget target);
    /// <summary>Also by what he can do in battles.</summary>
    bool IsBoostByAnyCityGuardianSkill(UiModifierTarget target);
    /// <summary>Adds to the list.</summary>
    void GetGuardiansCityBoostTargets(List<UiModifierTarget> targets);
    bool IsBuildingBoostedByGuardiansCityBoost(UiBuildingType type);
    bool IsResourceBoostedByGuardiansCityBoost(UiResourceType resource);

    bool GetActiveBoostItemId(UiBoostCategory category, out string itemId);
    string? GetActiveBoostItemId(UiModifierTarget target);
    /// <summary>-1 without a boost.</summary>
    int GetRemainingSecondsOfActiveBoostItem(UiBoostCategory category);
    bool IsAnyBoostItemActive(UiBoostCategory category = UiBoostCategory.INVALID);
    /// <param name="shortestExpiry">When the first of them ends.</param>
    bool IsBoostedByItem(UiModifierTarget target, out long shortestExpiry);
}
