/*
 * Answers questions about kinds of troops from the startup definitions, and holds the dependencies
 * and the modifier buffer that the battle, city and training calculations share. Lookups by id go
 * through `DataOf`, whose null becomes an invalid, zero or false answer. Listings walk the
 * definitions, filter them and, if asked, sort them with `CompareTroops`, which also needs the
 * restriction provider. Since the buffer is shared, one calculation must finish before the next
 * begins.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.TroopType;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>Reads the definitions of troops and the troops in the city.</summary>
public sealed partial class TroopDataProvider : ITroopDataProvider
{
    /// <summary>
    /// Each user clears it, fills it and applies it at once. The 12 is only a starting capacity.
    /// </summary>
    readonly List<UiModifierTarget> m_modifierBuffer = new(12);
    readonly Comparison<STroopType> m_sortTroopsDelegate;

    /// <summary>
    /// The delegate is made once and reused for each sort. The constructor must not call it, as the
    /// injected properties are not set yet.
    /// </summary>
    public TroopDataProvider() => m_sortTroopsDelegate = CompareTroops;

    [Inject] public TroopDataModel TroopData { get; set; }
    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public IModifierDataProvider Modifier { get; set; }
    [Inject] public ICityResourcesDataProvider CityResources { get; set; }
    [Inject] public IExtendedMarchDataProvider ExtendedMarchDataProvider { get; set; }
    [Inject] public ITroopRestrictionProvider TroopRestrictionProvider { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }

    public void GetTroopTypes(List<STroopType> dst, int tier, bool excludeFortifications)
    {
        dst.Clear();
        foreach (var troop in StartupData.GetTroopData())
        {
            // Three separate reasons to skip a definition, as `&&` binds tighter than `||`. A tier
            // of 0 or below turns the tier test off.
            if (tier > 0 && troop.tier != tier || troop.troopType == TroopType_INVALID || excludeFortifications && IsFortification(troop)) continue;
            dst.Add(new(UiEnumHelper.Convert(troop.id), UiEnumHelper.Convert(troop.troopType), UiEnumHelper.Convert(troop.attribute)));
        }
    }

    public void GetSortedTroopTypes(List<STroopType> dst, int tier, bool excludeFortifications)
    {
        GetTroopTypes(dst, tier, excludeFortifications);
        dst.Sort(m_sortTroopsDelegate);
    }

    public UiTroopId GetTroopId(UiTroopAttribute troopAttribute, int tier) => ModifierMappings.GetTroopId(troopAttribute, tier);
    public int GetTier(UiTroopId type) => DataOf(type)?.tier ?? 0;
    public UiTroopCategory GetCategory(UiTroopId type) => DataOf(type) is { } troop ? UiEnumHelper.Convert(troop.troopType) : UiTroopCategory.Invalid;
    public UiTroopAttribute GetAttribute(UiTroopId type) => DataOf(type) is { } troop ? UiEnumHelper.Convert(troop.attribute) : UiTroopAttribute.None;
    public bool IsFortification(UiTroopId type) => DataOf(type) is { } troop && IsFortification(troop);
    public int GetMaxTierTroops() => StartupData.MaxTierTroops;
    public int GetMaxTierFortifications() => StartupData.MaxTierFortifications;

    static bool IsFortification(Resp.TroopData troop) => troop.troopType == TroopType_FORTIFICATION;
    Resp.TroopData? DataOf(UiTroopId type) => StartupData.GetTroopData(type);

    /// <summary>
    /// A later step counts only when the earlier ones tie. False sorts before true, which puts
    /// troops before fortifications; the trainable test swaps `a` and `b` to put true first. Within
    /// a tier, siege troops that can be trained therefore precede infantry that cannot.
    /// </summary>
    int CompareTroops(STroopType a, STroopType b)
    {
        int order = GetTier(a.m_type).CompareTo(GetTier(b.m_type));
        if (order == 0) order = IsFortification(a.m_type).CompareTo(IsFortification(b.m_type));
        if (order == 0) order = TroopRestrictionProvider.CanBeProduced(b.m_type).CompareTo(TroopRestrictionProvider.CanBeProduced(a.m_type));
        return order == 0 ? STroopType.CompareTroopAttributes(a.m_attribute, b.m_attribute) : order;
    }
}
