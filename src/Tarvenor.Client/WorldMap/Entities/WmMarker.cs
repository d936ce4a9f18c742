using Tarvenor.Core;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Base class of the signs above the map: a piece of the interface that follows a point of the map and keeps its size at every distance.</summary>
public abstract class WmMarker : Component
{
    [Authored] public WmMarkerLayer m_layer;
    /// <summary>As large as what the marker shows.</summary>
    [Authored] public RectTransform m_content;

    /// <summary>The point of the map that it follows.</summary>
    public Vector3 Position { get; protected set; }
    /// <summary>The tile of the thing that it names; null for a march.</summary>
    public IntVector2? Tile { get; set; }

    /// <summary>Whether it moves up to make room for nearer markers.</summary>
    internal virtual bool GivesWay => true;
    /// <summary>The plate that leaves out its caption where this would cover the marker's neighbours.</summary>
    internal virtual WmPlate? Shortening => null;
    /// <summary>How far above its own point it is shown at the moment.</summary>
    internal float Lift { get; set; }

    public void Initialize(Vector3 position)
    {
        if (position != Position) Lift = 0;
        Position = position;
        m_layer.Add(this);
    }

    /// <summary>In pixels of the screen. The map can be seen beside the narrower parts.</summary>
    public virtual bool Contains(Vector2 screenPoint)
    {
        if (!IsActiveAndEnabled) return false;
        for (int i = 0; i < m_content.ChildCount; i++)
            if (m_content.Child(i).SceneObject is { ActiveSelf: true, Rect: { } part } && Rects.Contains(part, screenPoint, null)) return true;
        return false;
    }

    /// <summary>A cloned canvas has fitted itself to the window before it got its parent.</summary>
    protected override void OnWake()
    {
        SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, Vector2.Zero);
        Transform.LocalScale = Vector3.One;
    }
}
