/*
 * Ends the chain of reads: `ReadTroop` receives what neither `Read` nor `ReadBuilding` handles,
 * and shows "N/A" for a data type that it does not know either. Most combat and travel attributes
 * go through `TroopAttribute`, which marks values raised by a city guardian with the style
 * selector. This mark is separate from the boost style, which `OnUpdateView` applies after the
 * read from `m_boostSource`.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Troops;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Values of troops, marches, fortifications and spies.</summary>
public sealed partial class UiValue
{
    /// <summary>
    /// Kept between reads to avoid a new list each time; it holds nothing that outlives
    /// `IsRaisedByCityGuardian`.
    /// </summary>
    readonly List<UiModifierTarget> m_modifierTargetBuffer = [];

    static ITroopDataProvider Troops => Data.TroopDataProvider;

    string? ReadTroop() => ReadTroop(OptionalTroopType);

    /// <summary>
    /// Cost and restriction are asked for a single unit. An amount of 0 leaves the text empty for a
    /// real troop, but is still printed for `INVALID`. Spy stealth applies the modifiers to a base
    /// of 0 and drops the sign, so a result of -30 shows as 30.
    /// </summary>
    string? ReadTroop(UiTroopId troop) => m_dataType switch
    {
        DataType.TroopType => GetTroopType(troop),
        DataType.TroopDescription => GetTroopDescription(troop),
        DataType.TroopAmount => Troops.GetAmountInCity(troop) is 0 && troop != UiTroopId.INVALID ? "" : FormatTroopAmount(Troops.GetAmountInCity(troop)),
        DataType.TroopInHospitalAmount => FormatTroopAmount(Data.TroopHospitalProvider.GetInHospitalAmount(troop)),
        DataType.TroopRestriction =>
            GetTroopRestrictionShort(Data.TroopRestrictionProvider.GetTroopRestriction(troop, 1, premium: false), Troops.IsFortification(troop)),
        DataType.TroopCost => Cost(OptionalResourceType, Troops.GetCost(troop, OptionalResourceType, 1)),

        DataType.TroopLootCapacity => TroopAttribute(Troops.GetLoot(troop), 1),
        DataType.TroopSpeed => TroopAttribute(Troops.GetSpeed(troop), 1),
        DataType.TroopUpkeep => TroopAttribute(Troops.GetUpkeep(troop), 2),
        DataType.TroopStrength => TroopAttribute(Troops.GetDomination(troop), 1),
        DataType.TroopFieldDamage => TroopAttribute(Troops.GetFieldBattleDamage(troop), 1),
        DataType.TroopSiegeDamage => TroopAttribute(Troops.GetSiegeBattleDamage(troop), 1),
        DataType.TroopShield => FormatResourceValue(Troops.GetProtection(troop), 1),
        DataType.FortificationDamage => TroopAttribute(Troops.GetFortificationDamage(troop), 1),
        DataType.FortificationDefense => TroopAttribute(Troops.GetFortificationDefense(troop), 1),
        DataType.TroopPower => FormatResourceValue((long)Troops.GetPower(troop)),

        DataType.TroopTotalAmount => FormatResourceValue((long)Troops.GetTotalTroopAmountInCity()),
        DataType.TroopsInjuredTotal => FormatResourceValue((long)Data.TroopHospitalProvider.GetTotalTroopAmountInHospital()),
        DataType.FortificationCurrentAmount => FormatResourceValue((long)Troops.GetTotalFortificationsAmount()),
        DataType.FortificationTotalAmount =>
            FormatXofY(FormatTroopAmount(Troops.GetTotalFortificationsAmount()), FormatTroopAmount(Buildings.GetStrongholdMaxTotalFortifications())),

        DataType.MarchPresets => FormatResourceValue((long)Data.MarchPresetDataProvider.GetMarchPresetCount(m_boostSource)),
        DataType.MarchesTotalAmount => FormatResourceValue((long)Data.MarchDataProvider.GetMaxConcurrentMarchCount(m_boostSource)),
        DataType.MarchTotalSize => FormatResourceValue((long)Data.MarchDataProvider.GetMaxMarchArmySize(m_boostSource)),
        DataType.SpyAccuracy => FormatResourceValue((long)Data.DivinePowersDataProvider.GetMaxResearchedSpyAccuracy()),
        DataType.SpyStealth => FormatResourceValue(Math.Abs(Data.ModifierDataProvider.ApplyModifiersLong(0, UiModifierTarget.SpyUndetection))),

        DataType.ElementalDamageFire => ReadElementalDamage(Shr.ModifierTarget.ModifierTarget_FIRE_DAMAGE),
        DataType.ElementalDamageIce => ReadElementalDamage(Shr.ModifierTarget.ModifierTarget_ICE_DAMAGE),
        DataType.ElementalDamageThunder => ReadElementalDamage(Shr.ModifierTarget.ModifierTarget_THUNDER_DAMAGE),
        DataType.ElementalDamageEarth => ReadElementalDamage(Shr.ModifierTarget.ModifierTarget_EARTH_DAMAGE),
        DataType.ElementalDamageVenom => ReadElementalDamage(Shr.ModifierTarget.ModifierTarget_VENOM_DAMAGE),
        _ => Localize("N/A", useCache: false),
    };

    /// <summary>
    /// Formats the value and sets the style as a side effect. The guardian check reads
    /// `OptionalTroopType` and `m_dataType` itself, so `value` must belong to that troop and data
    /// type.
    /// </summary>
    string TroopAttribute(double value, int digits)
    {
        // Sets the style in both cases, so that a mark does not stay when the widget turns to a
        // troop that is not raised. Without a selector the argument is not evaluated, which saves
        // the guardian check.
        m_optionalStyleSelector?.SetType(IsRaisedByCityGuardian() ? UiStyleType.Boosted : UiStyleType.Default);
        return FormatResourceValue(value, digits);
    }

    bool IsRaisedByCityGuardian()
    {
        // Cleared first, so that targets left from another troop or data type cannot mark this
        // value.
        m_modifierTargetBuffer.Clear();
        ModifierMappings.GetAffectingModifers(OptionalTroopType, m_dataType, m_modifierTargetBuffer);
        // One raised target is enough. If no modifier affects the attribute, the list is empty and
        // the result is false.
        return m_modifierTargetBuffer.Exists(static target => Data.ModifierDataProvider.IsBoostByAnyCityGuardianSkill(target));
    }

    /// <summary>The bonus of the guardian that was sacrificed last.</summary>
    static string ReadElementalDamage(Shr.ModifierTarget target)
    {
        // Asks for the share of this one source, so bonuses from elsewhere are not included in the
        // number.
        Data.ModifierDataProvider.GetModifier(target, Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN, out float multiply, out float add);
        // The factor scales the absolute part: 20 with a factor of 1.5 shows 30. Without an
        // absolute part the result is 0, whatever the factor.
        return StringFormat.Format("{0}", add * multiply);
    }
}
