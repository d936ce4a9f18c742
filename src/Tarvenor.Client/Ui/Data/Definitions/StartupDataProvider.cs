using Tarvenor.Frame.StartupData;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Definitions;

/// Reads the definitions.
public sealed class StartupDataProvider : IStartupDataProvider
{
    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public IModifierDataProvider Modifiers { get; set; }

    public long GetBuildingFreeSpeedUpDurationSecs() => Modifiers.ApplyModifiersLong(StartupData.GetFreeSpeedUpDurationSecs(), UiModifierTarget.FreeSpeedUpTime);
    public string GetFreeSpeedUpId() => StartupData.GetItems().Values.FirstOrDefault(item => item.effectMetadata?.effectType == Shr.EffectType.EffectType_FREE_SPEED_UP)?.itemId ?? "";
    public long GetTotalShieldDurationSecs() => Modifiers.ApplyModifiersLong(StartupData.GetTotalShieldDuration(), UiModifierTarget.ShieldDuration);
    public int GetObeliskShieldCost() => StartupData.GetObeliskShieldCost();
    public int GetObeliskRandomTeleportCost() => StartupData.GetObeliskRandomTeleportCost();
    public float GetNecromancyPercentage() => Math.Min(1, (float)Modifiers.ApplyModifiersDouble(StartupData.GetBaseNecromancyPercentage(), UiModifierTarget.ZombismRatio));
    public Resp.VipLevelData? GetVipLevelData(int level) => StartupData.GetVipLevelData(level);
    public int GetVipMaxLevel() => StartupData.VipMaxLevel;
}
