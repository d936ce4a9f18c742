namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Draws a shadow beneath a text or image.</summary>
public sealed class UiShadowEffect : UiShadowEffectBase
{
    protected override void Modify(VertexBuilder v) => AddCopies(v, [Vector2.One]);
}
