/*
 * Computes what one troop can do from the base value in its definition. Damage, protection,
 * strength, loot and the fortification values go through `Modified`, which collects the modifier
 * targets for the troop and the kind of value and applies them. Speed uses one fixed target
 * instead, and power is the plain base value. An unknown troop has no base value and ends up as 0
 * in these getters.
 */
using Tarvenor.Ui.Data.Modifiers;
using static Tarvenor.Ui.Widgets.Values.UiValue.DataType;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>What a single troop can do, with the player's modifiers.</summary>
public sealed partial class TroopDataProvider
{
    public float GetFieldBattleDamage(UiTroopId type, IModifierExtension? extension = null) =>
        (float)Modified(type, DataOf(type)?.fieldBattleDamage, TroopFieldDamage, extension);
    public float GetSiegeBattleDamage(UiTroopId type, IModifierExtension? extension = null) =>
        (float)Modified(type, DataOf(type)?.siegeBattleDamage, TroopSiegeDamage, extension);
    public float GetProtection(UiTroopId type, IModifierExtension? extension = null) => (float)Modified(type, DataOf(type)?.protection, TroopShield, extension);
    public float GetDomination(UiTroopId type) => (float)Modified(type, DataOf(type)?.strength, TroopStrength);
    public double GetLoot(UiTroopId type, IModifierExtension? extension = null, WmEntityType targetType = WmEntityType.None) =>
        Modified(type, DataOf(type)?.loot, TroopLootCapacity, extension, targetType);

    /// <summary>
    /// The flag chooses only the base value; the modifiers are those for `FortificationDamage`
    /// either way.
    /// </summary>
    public float GetFortificationDamage(UiTroopId type, IModifierExtension? extension = null) =>
        (float)Modified(type, HasOwnValues ? DataOf(type)?.fortificationDamage : DataOf(type)?.siegeBattleDamage, FortificationDamage, extension);
    public float GetFortificationDefense(UiTroopId type, IModifierExtension? extension = null) =>
        (float)Modified(type, HasOwnValues ? DataOf(type)?.fortificationDefense : DataOf(type)?.protection, FortificationDefense, extension);

    public float GetSpeed(UiTroopId type, IModifierExtension? extension = null) =>
        DataOf(type) is { } troop ? (float)Modifier.ApplyModifiersDouble(troop.marchSpeed, UiModifierTarget.ArmySpeed, extension: extension) : 0;

    /// <summary>
    /// The rate is looked up by tier, so troops of the same tier add the same. An unknown troop
    /// asks for tier 0.
    /// </summary>
    public double GetConstructionPoints(UiTroopId troopType, IModifierExtension? modifierExtension = null) =>
        StartupData.GetTroopAllianceBuildingsConstructionPointsPerSecond(GetTier(troopType));
    public int GetPower(UiTroopId type) => DataOf(type)?.power ?? 0;

    /// <summary>Older worlds count fortifications like troops.</summary>
    bool HasOwnValues => FeatureFlagDataProvider.FortificationDamageAndDefenseEnabled();

    double Modified(UiTroopId type, double? value, Widgets.Values.UiValue.DataType kind,
        IModifierExtension? extension = null, WmEntityType targetType = WmEntityType.None)
    {
        // Null means that the troop is unknown, so no modifiers are looked up.
        if (value == null) return 0;
        // The buffer still holds the targets of the previous calculation, which would otherwise be
        // applied here too.
        m_modifierBuffer.Clear();
        ModifierMappings.GetAffectingModifers(type, kind, m_modifierBuffer, targetType);
        return Modifier.ApplyModifiersTargetList(value.Value, m_modifierBuffer, extension: extension);
    }
}
