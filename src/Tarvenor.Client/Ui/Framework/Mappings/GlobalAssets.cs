using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>Access to the shared tables for code without injection. The first scene contains one.</summary>
public sealed class GlobalAssets : Component
{
    static GlobalAssets? s_instance;

    [Authored] public UiMappingModifierTargetToPrefixType m_modifierPrefixMapping = new();
    [Authored] public UiMappingModifierTargetToFactorCap m_modifierFactorCapsMapping = new();
    [Authored] public UiMappingGradientAlignmentToPrefab m_scrollGradientMapping = new();

    static GlobalAssets() => Statics.OnReset(() => s_instance = null);

    /// <summary>Null if no loaded scene contains one.</summary>
    public static GlobalAssets? Instance => s_instance.OrNone();

    public UiMappingModifierTargetToPrefixType ModifierPrefixMapping => m_modifierPrefixMapping;
    public UiMappingModifierTargetToFactorCap ModifierFactorCapsMapping => m_modifierFactorCapsMapping;
    public UiMappingGradientAlignmentToPrefab ScrollGradientIndicatorMapping => m_scrollGradientMapping;

    protected override void OnWake() => s_instance = this;
}
