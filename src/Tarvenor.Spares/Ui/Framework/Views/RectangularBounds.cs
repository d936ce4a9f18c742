namespace Tarvenor.Ui.Framework.Views;

/// <summary>An axis-aligned rectangle between two opposite corners in any order, and the item that it stands for.</summary>
public readonly struct RectangularBounds<T>(Vector2 corner, Vector2 oppositeCorner, T item)
{
    public readonly Vector2 m_bottomLeft = Vector2.Min(corner, oppositeCorner);
    public readonly Vector2 m_topRight = Vector2.Max(corner, oppositeCorner);
    public readonly T m_item = item;
}
