/*
 * Emits one quad per corner at the sprite's natural size, without scaling it to the area.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Draws an ornament in the upper left corner, and mirrored in the other three.</summary>
public sealed class Corners : Graphic
{
    [field: Authored] public Sprite? Sprite { get => field.OrNone(); set => Change(ref field, value); }

    public override Texture? MainTexture => Sprite?.Texture;

    protected override void Build(VertexBuilder v)
    {
        if (Sprite is not { } sprite) return;
        var (area, uv, size) = (Area, sprite.OuterUv, sprite.Size / sprite.PixelsPerUnit);
        for (int i = 0; i < 4; i++)
        {
            // 0 is upper left, 1 upper right, 2 lower left, 3 lower right.
            bool right = i % 2 == 1, foot = i > 1;
            var min = new Vector2(right ? area.Max.X - size.X : area.X, foot ? area.Y : area.Max.Y - size.Y);
            // Swapped UV ends mirror the sprite; if U runs 0 to 1, from 1 gives to 0.
            Vector2 from = new(right ? uv.Max.X : uv.X, foot ? uv.Max.Y : uv.Y), to = uv.Min + uv.Max - from;
            v.AddQuad(min, min + size, from, to, Color);
        }
    }
}
