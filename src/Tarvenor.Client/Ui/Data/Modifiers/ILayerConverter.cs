namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Knows in which layer the modifiers of a target add up.</summary>
public interface ILayerConverter
{
    UiModifierLayer FromTarget(UiModifierTarget target);
}
