using Tarvenor.Core;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>What a level of a building does. `boostSource` gets the source of the boost that raises the answer.</summary>
public partial interface IBuildingDataProvider
{
    double GetProductionPerHour(UiBuildingType type, int level, UiResourceType resource,
        ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null);
    int GetStorageCapacity(UiBuildingType type, int level, UiResourceType resource, ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null);
    UiResourceType GetFirstStorageCapacityResourceType(UiBuildingType type, int level);
    UiResourceType GetProducedResource(UiBuildingType type, int level, int index);
    /// <summary>Of beds, of troops in training and the like.</summary>
    int GetCapacity(UiBuildingType type, int level, ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null);
    int GetSupportAmount(UiBuildingType type, int level, ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null);
    float GetBonus(UiBuildingType type, int level);
    int GetAbsolutePower(UiBuildingType type, int level);
    int GetPowerIncrement(UiBuildingType type, int currentLevel);
    string GetStorageCapacityType(UiResourceType resource);
    string GetImprovementTypeSanctuary();

    bool IsProductionBuilding(UiBuildingType type);
    bool IsStorageBuilding(UiBuildingType type);
    bool IsCapacityBuilding(UiBuildingType type);

    /// <summary>Fills in what the next level makes better: the first kind of value in which it differs.</summary>
    bool GetBuildingLevelImprovementTypes(UiBuildingType type, int currentLevel, List<BuildingImprovement> improvements);
    /// <summary>What the next level adds to the bonus. Of the trade fee, what remains of it.</summary>
    bool GetBuildingLevelBonusType(UiBuildingType type, int currentLevel, out UiModifierTarget target,
        out float value, OptionalOut<UiModifierSource>? boostSource = null);
    bool GetBuildingLevelSupportedType(UiBuildingType type, int currentLevel, out UiSupportedType supportedType,
        out int value, OptionalOut<UiModifierSource>? boostSource = null);
    /// <summary>The main value of a level, and the end of the key of its name.</summary>
    double GetBuildingLevelModifierValue(UiBuildingType type, int currentLevel, out string name, OptionalOut<UiModifierSource>? boostSource = null);
    UiBuildingType GetBuildingForBoostType(UiModifierTarget target);

    int GetStrongholdMaxTotalFortifications();
    int GetTotalHospitalCapacity();
    int GetProtectedStorageAmount(UiResourceType resource, OptionalOut<UiModifierSource>? boostSource = null);
    int GetBuildingTotalSupportAmount(UiBuildingType type, ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null);
    float GetBuildingTotalBonusValue(UiBuildingType type);
    int GetAllianceHallCurrentMaxTroopSize();
    int GetAllianceCurrentMaxHelpRequests(ModificationMode mode);
    int GetMaximumTradeAmount();
    float GetTradeFeePercent(OptionalOut<UiModifierSource>? boostSource = null);
    /// <summary>As it is with a marketplace of this level.</summary>
    float GetTradeFeePercent(int level, OptionalOut<UiModifierSource>? boostSource = null);
}
