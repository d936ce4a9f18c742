using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Ui.Widgets.Values;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Vocabulary.UiModifierTarget;
using static Tarvenor.Vocabulary.UiTroopId;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Which modifiers change which values of a troop: those that concern both the troop and the value.</summary>
public static partial class ModifierMappings
{
    /// <summary>The troops of each attribute, by tier.</summary>
    static readonly Dictionary<UiTroopAttribute, UiTroopId[]> s_troops = TroopTable.All.ToDictionary(
        kind => UiEnumHelper.Convert(kind.Attribute),
        kind => Enumerable.Range(1, TroopTable.TIERS).Select(tier => UiEnumHelper.Convert(kind.IdOf(tier))).ToArray());

    static readonly Dictionary<UiValue.DataType, TroopValue> s_values = new()
    {
        [UiValue.DataType.TroopFieldDamage] = TroopValue.FieldDamage,
        [UiValue.DataType.TroopSiegeDamage] = TroopValue.SiegeDamage,
        [UiValue.DataType.FortificationDamage] = TroopValue.FortificationDamage,
        [UiValue.DataType.TroopSpeed] = TroopValue.Speed,
        [UiValue.DataType.TroopLootCapacity] = TroopValue.Loot,
        [UiValue.DataType.TroopStrength] = TroopValue.ElementalForce,
        [UiValue.DataType.TroopShield] = TroopValue.Defense,
        [UiValue.DataType.FortificationDefense] = TroopValue.FortificationDefense,
        [UiValue.DataType.TroopUpkeep] = TroopValue.Upkeep,
        [UiValue.DataType.TroopCost] = TroopValue.Cost,
    };

    /// <summary>Puts the modifiers in place of what the list holds, the most special ones first.
    /// Of an unknown troop or another value the list stays as it is.</summary>
    /// <param name="targetType">What a march is sent to.</param>
    public static void GetAffectingModifers(UiTroopId troop, UiValue.DataType attribute,
        List<UiModifierTarget> targets, WmEntityType targetType = WmEntityType.None)
    {
        if (!s_values.TryGetValue(attribute, out var value) || TroopModifiers.Of(UiEnumHelper.Convert(troop), value) is not { Count: > 0 } affecting) return;
        targets.Clear();
        for (int i = 0; i < affecting.Count; i++) targets.Add(UiEnumHelper.Convert(affecting[i]));
        if (targetType == WmEntityType.AllianceBuilding && value == TroopValue.Loot) targets.Add(AbPlunderCapacity);
    }

    /// <summary>`INVALID` for a tier outside 1 to 4 and for attributes that no troop has.</summary>
    public static UiTroopId GetTroopId(UiTroopAttribute attribute, int tier) =>
        s_troops.TryGetValue(attribute, out var troops) && tier > 0 && tier <= troops.Length ? troops[tier - 1] : INVALID;
}
