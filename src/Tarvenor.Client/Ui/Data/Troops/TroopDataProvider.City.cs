/*
 * Counts the player's troops and sums their battle values. The totals walk the troop definitions
 * and look up how many of each kind stand in the city, so a kind without a definition adds
 * nothing. `Count` adds the amounts that meet a condition, while `GetTotal` applies modifiers to
 * the value of one troop and then multiplies by the amount. The listing by tier joins the city's
 * troops with those on marches and works in scratch buffers that it refills on each call.
 */
using System.Runtime.InteropServices;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Widgets.Values;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.TroopAttribute;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>All troops of the player together.</summary>
public sealed partial class TroopDataProvider
{
    /// <summary>
    /// Scratch map for the listing by tier. It must be cleared before use, because
    /// `GetAllTroopsOnMarches` adds to what it finds.
    /// </summary>
    readonly Dictionary<UiTroopId, int> m_troopsOnMarches = [];

    public int GetAmountInCity(UiTroopId type) => TroopData.GetTroopByType(type)?.amount ?? 0;
    public int GetTotalTroopAmountInCity() => Count(troop => !IsFortification(troop));
    public int GetTotalFortificationsAmount() => Count(IsFortification);

    public bool HasAnyTroopOfTierInCity(int tier)
    {
        foreach (var troop in StartupData.GetTroopData())
            if (troop.tier == tier && !IsFortification(troop) && AmountOf(troop) > 0) return true;
        return false;
    }

    /// <summary>
    /// The sum is rounded once at the end, not for each kind: two kinds worth 10.6 each reach the
    /// rounding as 21.2.
    /// </summary>
    public long GetPowerGainedByAllTroopsInCity(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null) =>
        GameRound.Down(GetTotal(UiValue.DataType.TroopPower, troop => troop.power, false, excludeModifierTargets));
    public float GetAttackOfAllTroopsInCity(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null) =>
        (float)GetTotal(UiValue.DataType.TroopFieldDamage, troop => troop.fieldBattleDamage, false, excludeModifierTargets);
    public float GetElementalForceOfAllTroopsInCity(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null) =>
        (float)GetTotal(UiValue.DataType.TroopStrength, troop => troop.strength, false, excludeModifierTargets);
    public float GetDefenseOfAllTroopsInCity(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null) =>
        (float)GetTotal(UiValue.DataType.TroopShield, troop => troop.protection, false, excludeModifierTargets);
    public float GetTotalFortificationsDamage(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null) =>
        (float)GetTotal(UiValue.DataType.FortificationDamage, troop => troop.fortificationDamage, true, excludeModifierTargets);
    public float GetTotalFortificationsDefense(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null) =>
        (float)GetTotal(UiValue.DataType.FortificationDefense, troop => troop.fortificationDefense, true, excludeModifierTargets);

    public void GetRatiosForRockPaperScissors(out float infantryRatio, out int infantryCount, out float cavalryRatio,
        out int cavalryCount, out float rangedRatio, out int rangedCount)
    {
        // Undead count as infantry and plunderers as cavalry. Other attributes, such as siege,
        // belong to no group and are missing from the total as well.
        infantryCount = Count(troop => troop.attribute is TroopAttribute_INFANTRY or TroopAttribute_UNDEAD);
        cavalryCount = Count(troop => troop.attribute is TroopAttribute_CAVALRY or TroopAttribute_PLUNDERER);
        rangedCount = Count(troop => troop.attribute == TroopAttribute_RANGED);
        // Adding as double keeps the three counts from overflowing. With 30, 50 and 20 troops,
        // each share is measured against 100.
        double all = (double)infantryCount + cavalryCount + rangedCount;
        infantryRatio = Share.Of(infantryCount, all);
        cavalryRatio = Share.Of(cavalryCount, all);
        rangedRatio = Share.Of(rangedCount, all);
    }

    public void GetAllTroopsOnMarches(Dictionary<UiTroopId, int> outlist)
    {
        // A march without an army adds nothing. The reference to the map's value starts at 0 for a
        // new kind, so marches with 100 and 50 of one kind give 150.
        foreach (var march in ExtendedMarchDataProvider.GetCurrentMarches())
            foreach (var troop in march.army?.troops ?? [])
                CollectionsMarshal.GetValueRefOrAddDefault(outlist, UiEnumHelper.Convert(troop.troopId), out _) += troop.amount;
    }

    public void GetAllTroopsInCitySortedByTypeStateAndTier(List<List<TroopInfoStruct>> outlist, bool fortifications)
    {
        m_troopsOnMarches.Clear();
        // For fortifications the map stays empty, and so no march lines appear below.
        if (!fortifications) GetAllTroopsOnMarches(m_troopsOnMarches);

        int tiers = GetMaxTierTroops();
        // The caller's inner lists are kept for reuse. Surplus ones are dropped and missing ones
        // added, until there is one for each tier.
        if (outlist.Count > tiers) outlist.RemoveRange(tiers, outlist.Count - tiers);
        while (outlist.Count < tiers) outlist.Add([]);
        for (int i = 0; i < tiers; i++)
        {
            outlist[i].Clear();
            // With 5 tiers, index 0 asks for tier 5 and index 4 for tier 1. The tier must not
            // reach 0, which would mean all tiers.
            GetSortedTroopTypes(m_troopTypes, tiers - i, !fortifications);
            foreach (var type in m_troopTypes)
            {
                // The call above can leave fortifications out but cannot leave troops out, so
                // troops are dropped here when fortifications are wanted.
                if (IsFortification(type.m_type) != fortifications) continue;
                // A kind that is both in the city and on marches gets two lines, the city's first.
                if (GetAmountInCity(type.m_type) is var amount and > 0) outlist[i].Add(new(type, amount, onMarch: false));
                if (m_troopsOnMarches.TryGetValue(type.m_type, out int away)) outlist[i].Add(new(type, away, onMarch: true));
            }
        }
    }

    int AmountOf(Resp.TroopData troop) => GetAmountInCity(UiEnumHelper.Convert(troop.id));

    int Count(Func<Resp.TroopData, bool> counts)
    {
        int sum = 0;
        foreach (var troop in StartupData.GetTroopData())
            if (counts(troop)) sum += AmountOf(troop);
        return sum;
    }

    /// <summary>
    /// Excluded targets leave the buffer before the modifiers are applied, so the total shows the
    /// value without their effect. A kind worth 12 after modifiers, with 100 in the city, adds
    /// 1200.
    /// </summary>
    double GetTotal(UiValue.DataType kind, Func<Resp.TroopData, double> valueOf, bool fortifications, IReadOnlyList<UiModifierTarget>? excluded)
    {
        double sum = 0;
        foreach (var troop in StartupData.GetTroopData())
        {
            if (IsFortification(troop) != fortifications || AmountOf(troop) is not (> 0 and var amount)) continue;
            m_modifierBuffer.Clear();
            ModifierMappings.GetAffectingModifers(UiEnumHelper.Convert(troop.id), kind, m_modifierBuffer);
            foreach (var target in excluded ?? []) m_modifierBuffer.Remove(target);
            sum += Modifier.ApplyModifiersTargetList(valueOf(troop), m_modifierBuffer) * amount;
        }
        return sum;
    }
}
