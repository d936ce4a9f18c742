using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Modifiers;

/// <summary>What the modifiers of a target add up to. Asked for many shown values at each refresh, so nothing is allocated here.</summary>
public sealed partial class ModifierDataModel
{
    /// <summary>Whether modifiers of this source expire.</summary>
    public static bool IsTemporalBoostSource(Shr.ModifierSource source) =>
        source is Shr.ModifierSource.ModifierSource_ITEM_BOOST or Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN
            or Shr.ModifierSource.ModifierSource_VIP;

    public bool IsModifierExpired(Shr.Modifier modifier) => modifier.expiresAt >= 1 && ServerTime.CurrentTime >= modifier.expiresAt;

    public IReadOnlyDictionary<Shr.ModifierSource, List<Shr.Modifier>>? GetModifierByTarget(Shr.ModifierTarget target) => Sources(target);

    public void GetModifierBonusSum(
        Shr.ModifierTarget type, out float multiplierSum, out float absoluteSum, List<Shr.ModifierSource>? excludedSources = null)
    {
        multiplierSum = absoluteSum = 0;
        if (Sources(type) is not { } sources) return;
        foreach (var (source, modifiers) in sources)
        {
            if (excludedSources?.Contains(source) == true) continue;
            foreach (var modifier in modifiers)
            {
                if (IsModifierExpired(modifier)) continue;
                multiplierSum += modifier.value?.factor ?? 0;
                absoluteSum += modifier.value?.summand ?? 0;
            }
        }
    }

    /// <summary>Fills in the shares by source. A source that adds nothing does not appear.</summary>
    public void GetModifierBonusSumBySources(
        Shr.ModifierTarget type, Dictionary<UiModifierSource, float> multiplierSums, List<Shr.ModifierSource>? excludedSources = null)
    {
        multiplierSums.Clear();
        if (Sources(type) is not { } sources) return;
        foreach (var (source, modifiers) in sources)
        {
            if (excludedSources?.Contains(source) == true) continue;
            var shown = UiEnumHelper.Convert(source);
            foreach (var modifier in modifiers)
                if (!IsModifierExpired(modifier) && modifier.value is { factor: not 0 } value)
                    multiplierSums[shown] = multiplierSums.GetValueOrDefault(shown) + value.factor;
        }
    }

    /// <summary>What one source does: multiply by this, then add that.
    /// Of marches only the modifiers of this one count, and they do not run out before it is over.</summary>
    public void GetModifier(Shr.ModifierTarget type, Shr.ModifierSource source, out float multiply, out float add, long marchId = -1)
    {
        (multiply, add) = (1, 0);
        if (Sources(type)?.GetValueOrDefault(source) is not { } modifiers) return;
        bool isMarch = source == Shr.ModifierSource.ModifierSource_MARCH;
        foreach (var modifier in modifiers)
        {
            if (isMarch ? modifier.targetId != marchId : IsModifierExpired(modifier)) continue;
            multiply += modifier.value?.factor ?? 0;
            add += modifier.value?.summand ?? 0;
        }
    }

    public bool GetUnlockModifier(Shr.ModifierTarget type, Shr.ModifierSource source, long marchId = -1)
    {
        GetModifier(type, source, out _, out float add, marchId);
        return add > 0;
    }

    /// <summary>The source that screens show: a city guardian if there is one, else the last boost, else the first source.</summary>
    public Shr.ModifierSource GetBoostSourceForModifier(Shr.ModifierTarget type)
    {
        var leading = Shr.ModifierSource.ModifierSource_INVALID;
        if (Sources(type) is not { } sources) return leading;
        foreach (var (source, modifiers) in sources)
        {
            foreach (var modifier in modifiers)
            {
                if (source == Shr.ModifierSource.ModifierSource_CITY_GUARDIAN) return source;
                if (IsModifierExpired(modifier)) continue;
                if (leading == Shr.ModifierSource.ModifierSource_INVALID || IsTemporalBoostSource(source)) leading = source;
            }
        }
        return leading;
    }

    Dictionary<Shr.ModifierSource, List<Shr.Modifier>>? Sources(Shr.ModifierTarget target) => m_modifiersByTarget.GetValueOrDefault(target);
}
