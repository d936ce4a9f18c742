/*
 * Pairs edge alignments with indicator templates and holds one animation mode beside them,
 * FadeDistance unless set otherwise.
 */
using Tarvenor.Ui.Framework.Mappings;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>The templates of shaded edges.</summary>
public sealed class UiMappingGradientAlignmentToPrefab : UiMappingScriptableObject<GradientAlignment, UiGradientScrollIndicator>
{
    public GradientAnimationMode AnimationMode = GradientAnimationMode.FadeDistance;
}
