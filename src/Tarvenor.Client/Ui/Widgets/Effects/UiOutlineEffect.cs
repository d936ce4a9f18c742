namespace Tarvenor.Ui.Widgets.Effects;

/// A line round a text or a picture, made of a copy towards each corner.
public sealed class UiOutlineEffect : UiShadowEffectBase
{
    protected override void Modify(VertexBuilder v) => AddCopies(v, [new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)]);
}
