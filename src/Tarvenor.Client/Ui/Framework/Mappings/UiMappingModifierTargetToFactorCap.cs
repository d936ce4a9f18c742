namespace Tarvenor.Ui.Framework.Mappings;

/// The minimum and maximum of a modifier target's summed factors. (0, 0) means no limit.
public sealed class UiMappingModifierTargetToFactorCap : UiMappingScriptableObject<UiModifierTarget, Vector2>;
