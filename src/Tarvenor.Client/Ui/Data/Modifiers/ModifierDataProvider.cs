/*
 * Collects what each source of modifiers contributes to the asked targets and applies the total to
 * a value, a count or a duration. The public methods narrow down to Sum, which goes through the
 * sources, lets Accumulate add up each one in layers, and gives an optional extension the last
 * word. On the way it picks one source to name to the caller. PostConstruct has to run before any
 * question, and the reused array for single targets means that questions must not overlap.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Modifiers;
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Adds up all modifiers in force and applies them. Asked for nearly every number on a screen, so nothing is allocated here.</summary>
public sealed partial class ModifierDataProvider : IModifierDataProvider, IPostConstruct
{
    /// <summary>
    /// In the order of the enumeration's values, which decides which of several temporary boosts
    /// Sum names: the first one.
    /// </summary>
    static readonly UiModifierSource[] s_sources = [.. Enum.GetValues<UiModifierSource>().Where(source => source != UiModifierSource.Invalid)];

    /// <summary>
    /// Refilled by each question about a single target, which spares an array per call. Nobody may
    /// keep it beyond the question.
    /// </summary>
    readonly UiModifierTarget[] m_single = new UiModifierTarget[1];
    /// <summary>
    /// Made in PostConstruct and not in a field initializer, because it needs the injected startup
    /// data.
    /// </summary>
    LayerConverter m_layerConverter = null!;

    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public ModifierDataModel ModifierData { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    public void PostConstruct() => m_layerConverter = new(StartupDataModel);

    public double ApplyModifiersTargetList(
        double value, IReadOnlyList<UiModifierTarget> targets, long marchId = -1,
        IModifierExtension? extension = null, OptionalOut<UiModifierSource>? source = null,
        bool excludeCityGuardianModifiers = false) =>
        Sum(targets, marchId, extension, source, excludeCityGuardianModifiers).Modify(value);

    public double ApplyModifiersDouble(
        double value, UiModifierTarget target, long marchId = -1, OptionalOut<UiModifierSource>? source = null, IModifierExtension? extension = null) =>
        ApplyModifiersDouble(value, Single(target), marchId, source, extension);

    public double ApplyModifiersDouble(
        double value, IReadOnlyList<UiModifierTarget> targets, long marchId = -1,
        OptionalOut<UiModifierSource>? source = null, IModifierExtension? extension = null) =>
        ApplyModifiersTargetList(value, targets, marchId, extension, source);

    public long ApplyModifiersLong(long value, UiModifierTarget target, OptionalOut<UiModifierSource>? source = null, IModifierExtension? extension = null) =>
        ApplyModifiersLong(value, Single(target), source, extension);

    /// <summary>
    /// Rounds once, after all modifiers, and halves go away from zero: 2.5 becomes 3 and -2.5
    /// becomes -3. It passes no march, so the modifiers are those of the city.
    /// </summary>
    public long ApplyModifiersLong(long value, IReadOnlyList<UiModifierTarget> targets,
        OptionalOut<UiModifierSource>? source = null, IModifierExtension? extension = null) =>
        (long)Math.Round(ApplyModifiersDouble(value, targets, -1, source, extension), MidpointRounding.AwayFromZero);

    public long ApplyDurationModifiers(long duration, UiModifierTarget target) => ApplyDurationModifiers(duration, Single(target));
    public long ApplyDurationModifiers(long duration, IReadOnlyList<UiModifierTarget> targets) => Sum(targets, -1, null, null, false).Sum.OfDuration(duration);

    public ModifierSum GetSum(UiModifierTarget target) => GetSum(Single(target));
    public ModifierSum GetSum(IReadOnlyList<UiModifierTarget> targets) => Sum(targets, -1, null, null, false).Sum;

    ModifierDataAccumulationLayers Sum(IReadOnlyList<UiModifierTarget> targets, long marchId, IModifierExtension? extension,
        OptionalOut<UiModifierSource>? holder, bool withoutCityGuardian)
    {
        var sum = ModifierDataAccumulationLayers.EMPTY;
        var found = UiModifierSource.Invalid;
        // A march id of -1 stands for the city. For a march, both the sacrificed guardian and the
        // one in the city are left out below.
        bool isMarch = marchId != -1;
        foreach (var source in s_sources)
        {
            if (isMarch && source == UiModifierSource.SacrificedGuardian) continue;
            if ((isMarch || withoutCityGuardian) && source == UiModifierSource.CityGuardian) continue;
            if (extension?.ShouldIgnore(marchId, source) == true) continue;
            // Accumulate has to stand first: it does the adding, and behind the other test it
            // would be skipped for sources that are not to be named, whose modifiers would then be
            // missing from the sum.
            if (Accumulate(ref sum, targets, source, marchId) && IsNamedBefore(source, found)) found = source;
        }
        // Comes after all sources, so the extension sees the complete sum. What it changes has no
        // influence on the source that is named.
        extension?.Modify(m_layerConverter, ref sum);
        if (holder != null) holder.Result = found;
        return sum;
    }

    /// <summary>Whether the source changes anything.</summary>
    bool Accumulate(ref ModifierDataAccumulationLayers sum, IReadOnlyList<UiModifierTarget> targets, UiModifierSource source, long marchId)
    {
        bool changes = false;
        for (int i = 0; i < targets.Count; i++)
        {
            ModifierData.GetModifier(UiEnumHelper.Convert(targets[i]), UiEnumHelper.Convert(source), out float multiply, out float add, marchId);
            // A factor of 1 with nothing to add is neutral. Skipping it keeps a source without
            // effect from being named as the one that changes the value.
            if (multiply == 1 && add == 0) continue;
            // The layers take the part above 1, not the factor: 1.25 goes in as 0.25, and 0.9 as
            // about -0.1.
            sum.Accumulate(m_layerConverter.FromTarget(targets[i]), add, multiply - 1);
            changes = true;
        }
        return changes;
    }

    /// <summary>
    /// The city guardian displaces whatever was found before him; a temporary boost is named only
    /// while nothing is. Any other source is never named, so the holder can get Invalid although
    /// the sum changes the value.
    /// </summary>
    static bool IsNamedBefore(UiModifierSource source, UiModifierSource found) =>
        source == UiModifierSource.CityGuardian || found == UiModifierSource.Invalid && ModifierDataModel.IsTemporalBoostSource(UiEnumHelper.Convert(source));

    UiModifierTarget[] Single(UiModifierTarget target)
    {
        m_single[0] = target;
        return m_single;
    }
}
