namespace Tarvenor.Ui.Widgets.Effects;

/// Draws a shadow beneath a text or image.
public sealed class UiShadowEffect : UiShadowEffectBase
{
    protected override void Modify(VertexBuilder v) => AddCopies(v, [Vector2.One]);
}
