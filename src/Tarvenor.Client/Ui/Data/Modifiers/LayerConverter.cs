using Tarvenor.Frame.StartupData;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Reads the kind of each target from the game's definitions. Without one, it has no layer and changes nothing.</summary>
sealed class LayerConverter(StartupDataModel startupData) : ILayerConverter
{
    public UiModifierLayer FromTarget(UiModifierTarget target) => startupData.GetModifierTypeByTarget(target) switch
    {
        UiModifierType.TroopImprovement => UiModifierLayer.First,
        UiModifierType.Buff => UiModifierLayer.Second,
        UiModifierType.EnemyDebuff or UiModifierType.SelfDebuff => UiModifierLayer.Third,
        _ => UiModifierLayer.Invalid,
    };
}
