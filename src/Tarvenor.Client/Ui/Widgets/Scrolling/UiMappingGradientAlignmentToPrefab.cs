using Tarvenor.Ui.Framework.Mappings;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// The templates of shaded edges.
public sealed class UiMappingGradientAlignmentToPrefab : UiMappingScriptableObject<GradientAlignment, UiGradientScrollIndicator>
{
    public GradientAnimationMode AnimationMode = GradientAnimationMode.FadeDistance;
}
