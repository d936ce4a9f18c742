namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Outlines a text or image with four copies, each offset towards one corner.</summary>
public sealed class UiOutlineEffect : UiShadowEffectBase
{
    protected override void Modify(VertexBuilder v) => AddCopies(v, [new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)]);
}
