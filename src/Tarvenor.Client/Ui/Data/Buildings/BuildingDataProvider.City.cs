/*
 * Adds up or picks out building values for the whole city. Totals go over the buildings that Of
 * yields for a type, while SupportOfFirst reads a single level for types where one building
 * counts. Both end in the level lookups, which give 0 for a level without data.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Modifiers;
using static Tarvenor.Ui.Data.Modifiers.ModificationMode;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>What all buildings of the city do together.</summary>
public sealed partial class BuildingDataProvider
{
    public int GetStrongholdMaxTotalFortifications() => SupportOfFirst(UiBuildingType.Stronghold);
    /// <summary>
    /// The lock is tested first, so a locked hall supports 0 whatever its level data says.
    /// </summary>
    public int GetAllianceHallCurrentMaxTroopSize() => IsLocked(UiBuildingType.AllianceHall) ? 0 : SupportOfFirst(UiBuildingType.AllianceHall);
    public int GetAllianceCurrentMaxHelpRequests(ModificationMode mode) => IsLocked(UiBuildingType.Embassy) ? 0 : SupportOfFirst(UiBuildingType.Embassy, mode);
    public int GetMaximumTradeAmount() => SupportOfFirst(UiBuildingType.Marketplace);

    /// <summary>
    /// Modifiers are applied to each hospital's capacity before the sum, not to the sum.
    /// </summary>
    public int GetTotalHospitalCapacity() => Of(UiBuildingType.Hospital).Sum(hospital => GetCapacity(UiBuildingType.Hospital, hospital.level, ApplyModifiers));

    /// <summary>
    /// Starts from 0, so the result is only what the modifiers add. Other resources have no target
    /// and stay at 0.
    /// </summary>
    public int GetProtectedStorageAmount(UiResourceType resource, OptionalOut<UiModifierSource>? boostSource = null) => Modified(0, resource switch
    {
        UiResourceType.Brick or UiResourceType.Food => UiModifierTarget.StorehouseSaveAmount,
        UiResourceType.Gold => UiModifierTarget.TreasurySaveAmount,
        _ => UiModifierTarget.Invalid,
    }, boostSource);

    public int GetBuildingTotalSupportAmount(UiBuildingType type, ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null) =>
        Of(type).Sum(building => GetSupportAmount(type, building.level, mode, boostSource));

    /// <summary>
    /// Counts only `bonus`; a level that has just an absoluteBonus adds 0.
    /// </summary>
    public float GetBuildingTotalBonusValue(UiBuildingType type) => Of(type).Sum(building => DataOf(type, building.level)?.bonus?.value ?? 0);

    int SupportOfFirst(UiBuildingType type, ModificationMode mode = ApplyModifiers) => GetSupportAmount(type, GetCurrentMandatoryBuildingLevel(type), mode);
}
