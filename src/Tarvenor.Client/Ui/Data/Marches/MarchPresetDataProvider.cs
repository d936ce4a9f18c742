/*
 * Reads saved presets from MarchPresetModel and works out how many the player may use. Preset ids
 * fall into two ranges, split at VIP_RANGE_START, and each range has its own count: the base count
 * plus the divine power bonus for regular ones, the VIP bonus alone for the others. IsLocked
 * compares an id with the current count of its range, while the maximum counts tell what could
 * still be reached.
 */
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.MarchPresets;
using Tarvenor.Model.MarchSetups;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Reads the saved armies, and counts the presets that the player has and could have.</summary>
public sealed class MarchPresetDataProvider : IMarchPresetDataProvider
{
    const int VIP_RANGE_START = 100;

    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public MarchPresetModel MarchPresetModel { get; set; }
    [Inject] public DivinePowersModel DivinePowersModel { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }

    public int GetMarchPresetCount(OptionalOut<UiModifierSource>? boostSource = null) =>
        (int)ModifierDataProvider.ApplyModifiersLong(StartupData.GetMaxMarchPresetCount(), UiModifierTarget.MarchPreset, boostSource);

    public bool IsModelInitialized() => MarchPresetModel.Initialized;
    public long GetLastUpdateTimeStamp() => MarchPresetModel.GetLastUpdateTimeStamp();
    public bool IsSet(int presetId) => MarchPresetModel.IsSet(presetId);
    public string GetName(int presetId) => MarchPresetModel.GetPreset(presetId)?.name ?? "";
    public string GetGuardian(int presetId) => MarchPresetModel.GetPreset(presetId)?.guardianId ?? "";
    public string GetHexColor(int presetId) => MarchPresetModel.GetPreset(presetId)?.color ?? "";
    public ArmySetupData? GetPresetArmySetup(int presetId) => MarchPresetModel.GetPresetArmySetup(presetId);

    public void GetTroops(int presetId, Dictionary<UiTroopId, int> troops)
    {
        // An unknown preset leaves the dictionary empty, not with the troops of an earlier one.
        troops.Clear();
        // TryAdd keeps the first amount if a troop id occurs twice, where Add would throw.
        foreach (var troop in MarchPresetModel.GetPreset(presetId)?.marchPresetTroop ?? []) troops.TryAdd(UiEnumHelper.Convert(troop.troopId), troop.amount);
    }

    public int GetCurrentDivinePowerPresetCount() => StartupData.GetMaxMarchPresetCount() + CountOf(Shr.ModifierSource.ModifierSource_DIVINE_POWER);
    /// <summary>
    /// Counts each power in the tree that applies to presets as one, whether or not the player has
    /// it.
    /// </summary>
    public int GetMaxDivinePowerPresetCount() =>
        StartupData.GetMaxMarchPresetCount()
            + DivinePowersModel.Tree.All.Count(power => power.Definition.appliesTo == Shr.ModifierTarget.ModifierTarget_MARCH_PRESET);
    public int GetCurrentVipPresetCount() => CountOf(Shr.ModifierSource.ModifierSource_VIP);
    public int GetMaxVipPresetCount() =>
        Whole(StartupData.VipFeatures.GetVipModifier(StartupData.VipMaxLevel, UiModifierTarget.MarchPreset, ignoreLocked: true)?.AbsoluteBonus ?? 0);

    public bool IsVipPreset(int presetId) => presetId >= VIP_RANGE_START;

    /// <summary>
    /// With 5 regular and 2 VIP presets, ids 1 to 5 and 101 to 102 are open; 0, 6 to 99, 100 itself
    /// and 103 upwards are locked.
    /// </summary>
    public bool IsLocked(int presetId) =>
        presetId < 1 || presetId == VIP_RANGE_START
            || (presetId < VIP_RANGE_START ? presetId > GetCurrentDivinePowerPresetCount() : presetId > VIP_RANGE_START + GetCurrentVipPresetCount());

    int CountOf(Shr.ModifierSource source)
    {
        ModifierDataProvider.GetModifier(Shr.ModifierTarget.ModifierTarget_MARCH_PRESET, source, out _, out float add);
        return Whole(add);
    }

    /// <summary>
    /// Adding a half before the cut keeps a float just below a whole number from losing one: 2.9999
    /// becomes 3, not 2.
    /// </summary>
    static int Whole(float amount) => (int)(amount + 0.5f);
}
