using Tarvenor.Core;
using Tarvenor.Model.MarchSetups;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Armies that the player keeps for later marches. Ids 1 to 99 are the regular presets, those above 100 the ones of VIPs.</summary>
public interface IMarchPresetDataProvider
{
    int GetMarchPresetCount(OptionalOut<UiModifierSource>? boostSource = null);
    bool IsModelInitialized();
    /// <summary>The guardian's id, or an empty text.</summary>
    string GetGuardian(int presetId);
    void GetTroops(int presetId, Dictionary<UiTroopId, int> troops);
    ArmySetupData? GetPresetArmySetup(int presetId);
    string GetName(int presetId);
    bool IsSet(int presetId);
    bool IsLocked(int presetId);
    /// <summary>On the server's clock.</summary>
    long GetLastUpdateTimeStamp();
    int GetCurrentDivinePowerPresetCount();
    int GetMaxDivinePowerPresetCount();
    int GetCurrentVipPresetCount();
    int GetMaxVipPresetCount();
    bool IsVipPreset(int presetId);
    string GetHexColor(int presetId);
}
