/*
 * Puts its own rectangle against one edge of a sibling, with a gap, in frames where the sibling
 * reports a change. The pivot moves to the edge that faces the sibling, so the local position then
 * marks that edge. The local positions of both are combined directly, so they must share a
 * parent's coordinates.
 */
namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Places an object beside another one and follows it.</summary>
public sealed class AnchorToSibling : Component
{
    public enum UiTargetEdge
    {
        Top = 0,
        Bottom = 1,
        Left = 2,
        Right = 3,
    }

    [Authored] public RectTransform? m_sibling;
    [Authored] public UiTargetEdge m_targetEdge;
    [Authored] public float m_spacing;

    protected override void OnFrame()
    {
        if (m_sibling.OrNone() is not { Changed: true } sibling) return;
        var own = SceneObject.Rect!;
        var (beside, at, pivot) = (sibling.Rect, own.LocalPosition, own.Pivot);
        // For Bottom, a sibling at y 40 whose rectangle reaches down to -20, with spacing 5, gives
        // the goal 40 - 20 - 5 = 15.
        var from = sibling.LocalPosition;
        (own.Pivot, var goal) = m_targetEdge switch
        {
            UiTargetEdge.Top => (pivot with { Y = 0 }, at with { Y = from.Y + beside.Max.Y + m_spacing }),
            UiTargetEdge.Bottom => (pivot with { Y = 1 }, at with { Y = from.Y + beside.Min.Y - m_spacing }),
            UiTargetEdge.Left => (pivot with { X = 1 }, at with { X = from.X + beside.Min.X - m_spacing }),
            _ => (pivot with { X = 0 }, at with { X = from.X + beside.Max.X + m_spacing }),
        };
        // a part that is stretched keeps its far edge
        var way = new Vector2(goal.X - own.LocalPosition.X, goal.Y - own.LocalPosition.Y);
        // The pivot is already set by now; only size and position stay untouched.
        if (way == Vector2.Zero) return;
        own.SetSize(own.Size + way * (own.AnchorMax - own.AnchorMin));
        own.LocalPosition = goal with { Z = 0 };
    }
}
