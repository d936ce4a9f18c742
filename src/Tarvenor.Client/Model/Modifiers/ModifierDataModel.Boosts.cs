namespace Tarvenor.Model.Modifiers;

/// <summary>Boosts: modifiers that the player bought for some time, one for each category.</summary>
public sealed partial class ModifierDataModel
{
    public bool HasAnyTemporalModifiers(Shr.ModifierTarget type) =>
        Sources(type)?.Any(source => IsTemporalBoostSource(source.Key) && source.Value.Exists(modifier => !IsModifierExpired(modifier))) == true;

    /// <summary>0 if no guardian was sacrificed.</summary>
    public long GetSacrificeModifiersExpiresAt() =>
        m_modifiers.Values.FirstOrDefault(modifier => modifier.source == Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN)?.expiresAt ?? 0;

    public List<Shr.Modifier> GetModifierBySource(Shr.ModifierSource source) =>
        [.. m_modifiers.Values.Where(modifier => modifier.source == source && !IsModifierExpired(modifier))];

    /// <summary>A boost still works in its last second. An expired one is removed here, without a signal.</summary>
    public Shr.Modifier? GetModifierByBoostCategory(UiBoostCategory boostcategory)
    {
        if (!m_modifiersByBoostCategory.TryGetValue(boostcategory, out var boost)) return null;
        if (boost.expiresAt >= ServerTime.CurrentTime) return boost;
        RemoveById(boost.id);
        return null;
    }

    public string GetActiveBoostItemId(UiBoostCategory boostcategory) => GetModifierByBoostCategory(boostcategory)?.itemId ?? "";

    public string? GetActiveBoostItemId(Shr.ModifierTarget modifierTarget) =>
        Sources(modifierTarget)?.GetValueOrDefault(Shr.ModifierSource.ModifierSource_ITEM_BOOST)?.Find(modifier => !IsModifierExpired(modifier))?.itemId;

    /// <summary>-1 without a boost.</summary>
    public long GetTimeBoostModifierExpiringTime(UiBoostCategory boostcategory) => GetModifierByBoostCategory(boostcategory)?.expiresAt ?? -1;

    /// <summary>Without a category: whether there is any boost.</summary>
    public bool HasActiveTimeBoostItem(UiBoostCategory category) => category == UiBoostCategory.INVALID
        ? Enum.GetValues<UiBoostCategory>().Any(any => GetModifierByBoostCategory(any) != null)
        : GetModifierByBoostCategory(category) != null;
}
