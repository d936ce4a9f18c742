namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>The minimum and maximum of a modifier target's summed factors. (0, 0) means no limit.</summary>
public sealed class UiMappingModifierTargetToFactorCap : UiMappingScriptableObject<UiModifierTarget, Vector2>;
