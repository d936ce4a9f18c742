namespace Tarvenor.Model.Modifiers;

/// Boosts: modifiers that the player bought for some time, one for each category.
public sealed partial class ModifierDataModel
{
    public bool HasAnyTemporalModifiers(Shr.ModifierTarget type) =>
        Sources(type)?.Any(source => IsTemporalBoostSource(source.Key) && source.Value.Exists(modifier => !IsModifierExpired(modifier))) == true;

    /// 0 if no guardian was sacrificed.
    public long GetSacrificeModifiersExpiresAt() =>
        m_modifiers.Values.FirstOrDefault(modifier => modifier.source == Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN)?.expiresAt ?? 0;

    public List<Shr.Modifier> GetModifierBySource(Shr.ModifierSource source) =>
        [.. m_modifiers.Values.Where(modifier => modifier.source == source && !IsModifierExpired(modifier))];

    /// A boost still works in its last second. An expired one is removed here, without a signal.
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

    /// -1 without a boost.
    public long GetTimeBoostModifierExpiringTime(UiBoostCategory boostcategory) => GetModifierByBoostCategory(boostcategory)?.expiresAt ?? -1;

    /// Without a category: whether there is any boost.
    public bool HasActiveTimeBoostItem(UiBoostCategory category) => category == UiBoostCategory.INVALID
        ? Enum.GetValues<UiBoostCategory>().Any(any => GetModifierByBoostCategory(any) != null)
        : GetModifierByBoostCategory(category) != null;
}
