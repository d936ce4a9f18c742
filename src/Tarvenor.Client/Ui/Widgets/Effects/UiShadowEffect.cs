namespace Tarvenor.Ui.Widgets.Effects;

/// A shadow beneath a text or a picture.
public sealed class UiShadowEffect : UiShadowEffectBase
{
    protected override void Modify(VertexBuilder v) => AddCopies(v, [Vector2.One]);
}
