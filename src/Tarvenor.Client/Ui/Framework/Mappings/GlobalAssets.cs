using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Framework.Mappings;

/// The shared tables, for code that gets nothing injected. One stands in the first scene.
public sealed class GlobalAssets : Component
{
    static GlobalAssets? s_instance;

    [Authored] public UiMappingModifierTargetToPrefixType m_modifierPrefixMapping = new();
    [Authored] public UiMappingModifierTargetToFactorCap m_modifierFactorCapsMapping = new();
    [Authored] public UiMappingGradientAlignmentToPrefab m_scrollGradientMapping = new();

    static GlobalAssets() => Statics.OnReset(() => s_instance = null);

    /// None where no scene has one.
    public static GlobalAssets? Instance => s_instance.OrNone();

    public UiMappingModifierTargetToPrefixType ModifierPrefixMapping => m_modifierPrefixMapping;
    public UiMappingModifierTargetToFactorCap ModifierFactorCapsMapping => m_modifierFactorCapsMapping;
    public UiMappingGradientAlignmentToPrefab ScrollGradientIndicatorMapping => m_scrollGradientMapping;

    protected override void OnWake() => s_instance = this;
}
