namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A list row that knows whether it overlaps a rectangle, usually the viewport of its scroll view.
/// Subclasses do expensive work only while they are visible.</summary>
public abstract class UiVisibilityListEntry : UiListEntry
{
    [Authored] public RectTransform? m_visibilityCheckRect;
    [Authored] public RectTransform? m_myRectTransform;

    public bool Visible { get; set; }

    /// <summary>Touching edges count as overlapping.</summary>
    public static bool Intersects(Vector2 scrollMin, Vector2 scrollMax, Vector2 min, Vector2 max) =>
        max.X >= scrollMin.X && max.Y >= scrollMin.Y && min.X <= scrollMax.X && min.Y <= scrollMax.Y;

    protected abstract void OnBecameInvisible();
    protected abstract override void OnBecameVisible();

    protected override void OnFrame()
    {
        if (m_visibilityCheckRect.OrNone() is not { } view || m_myRectTransform.OrNone() is not { } own) return;
        bool isVisible = Intersects(view.Rect.Min, view.Rect.Max, InView(own.Rect.Min), InView(own.Rect.Max));
        if (isVisible == Visible) return;
        if (isVisible) OnBecameVisible();
        else OnBecameInvisible();
        Visible = isVisible;

        Vector2 InView(Vector2 corner)
        {
            var point = view.ToLocal(own.ToWorld(new Vector3(corner, 0)));
            return new(point.X, point.Y);
        }
    }

    protected override void OnDisabled()
    {
        Hide();
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        Hide();
        base.OnDestroyed();
    }

    void Hide()
    {
        OnBecameInvisible();
        Visible = false;
    }
}
