using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Marches;

/// Counts the presets that the player has and could have. He can fill them once he can march.
public sealed class MarchPresetDataProvider : IMarchPresetDataProvider
{
    const int VIP_RANGE_START = 100;

    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public DivinePowersModel DivinePowersModel { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }

    public int GetMarchPresetCount(OptionalOut<UiModifierSource>? boostSource = null) =>
        (int)ModifierDataProvider.ApplyModifiersLong(StartupData.GetMaxMarchPresetCount(), UiModifierTarget.MarchPreset, boostSource);

    public int GetCurrentDivinePowerPresetCount() => StartupData.GetMaxMarchPresetCount() + CountOf(Shr.ModifierSource.ModifierSource_DIVINE_POWER);
    public int GetMaxDivinePowerPresetCount() =>
        StartupData.GetMaxMarchPresetCount()
            + DivinePowersModel.Tree.All.Count(power => power.Definition.appliesTo == Shr.ModifierTarget.ModifierTarget_MARCH_PRESET);
    public int GetCurrentVipPresetCount() => CountOf(Shr.ModifierSource.ModifierSource_VIP);
    public int GetMaxVipPresetCount() =>
        Whole(StartupData.VipFeatures.GetVipModifier(StartupData.VipMaxLevel, UiModifierTarget.MarchPreset, ignoreLocked: true)?.AbsoluteBonus ?? 0);

    public bool IsLocked(int presetId) =>
        presetId < 1 || presetId == VIP_RANGE_START
            || (presetId < VIP_RANGE_START ? presetId > GetCurrentDivinePowerPresetCount() : presetId > VIP_RANGE_START + GetCurrentVipPresetCount());

    int CountOf(Shr.ModifierSource source)
    {
        ModifierDataProvider.GetModifier(Shr.ModifierTarget.ModifierTarget_MARCH_PRESET, source, out _, out float add);
        return Whole(add);
    }

    static int Whole(float amount) => (int)(amount + 0.5f);
}
