/*
 * Calculates one side of the rectangle from the other, or both from the parent, and changes
 * nothing in mode None. The width pass may still see an old height, so the height pass sets the
 * result again.
 */
namespace Tarvenor.Engine;

/// <summary>Keeps the aspect ratio of its rectangle.</summary>
public class AspectFitter : Component, ILayoutFitter
{
    [field: Authored] public AspectMode Mode { get; set => Layouts.Change(this, ref field, value); }
    /// <summary>
    /// The limits keep the division by the ratio finite. NaN fails the comparison and also becomes
    /// 0.001.
    /// </summary>
    [field: Authored] public float Ratio { get; set => Layouts.Change(this, ref field, value > 0.001f ? Math.Min(value, 1000) : 0.001f); } = 1;

    public virtual void SetHorizontal()
    {
        if (SceneObject.Rect is not { } rect) return;
        if (Mode == AspectMode.HeightControlsWidth) rect.SetSize(rect.Size with { X = rect.Size.Y * Ratio });
        else if (Mode is AspectMode.FitInParent or AspectMode.EnvelopeParent) FillParent(rect);
    }

    public virtual void SetVertical()
    {
        if (SceneObject.Rect is not { } rect) return;
        if (Mode == AspectMode.WidthControlsHeight) rect.SetSize(rect.Size with { Y = rect.Size.X / Ratio });
        else SetHorizontal();       // the width also depends on the parent's height, which is only known now
    }

    void FillParent(RectTransform rect)
    {
        var room = rect.Outer?.Size ?? Vector2.Zero;
        // With a parent of 200 × 100 and ratio 1, fitting goes by height and gives 100 × 100,
        // while enveloping goes by width and gives 200 × 200.
        bool byWidth = room.X < room.Y * Ratio == (Mode == AspectMode.FitInParent);
        var size = byWidth ? new Vector2(room.X, room.X / Ratio) : new Vector2(room.Y * Ratio, room.Y);
        rect.Hang(Vector2.Zero, Vector2.One, rect.Pivot, (rect.Pivot - new Vector2(0.5f)) * (size - room), size - room);
    }
}
