namespace Tarvenor.Ui.Data.Modifiers;

/// Knows in which layer the modifiers of a target add up.
public interface ILayerConverter
{
    UiModifierLayer FromTarget(UiModifierTarget target);
}
