namespace Tarvenor.Ui.Framework.Profiling;

/// <summary>The base of overlays for developers that put a fading box over each element that was touched within the last half second.</summary>
public abstract class UiProfiler : Graphic
{
    const float LIFETIME = 0.5f;

    readonly List<RectTransform> m_removeList = [];

    /// <param name="Timer">Seconds until the box is gone.</param>
    /// <param name="UpdateCount">Touches since the element was listed.</param>
    protected readonly record struct DirtyElement(float Timer, int UpdateCount);

    /// <summary>Elements on other canvases, such as those above buildings, stand in another space and are left out.</summary>
    protected void UpdateElement(Dictionary<RectTransform, DirtyElement> table, RectTransform? rect)
    {
        if (rect == null || rect == SceneObject.Rect || rect.GetInParents<Canvas>()?.Outermost != Canvas?.Outermost) return;
        table[rect] = new(LIFETIME, table.GetValueOrDefault(rect).UpdateCount + 1);
    }

    /// <summary>Call once per frame for each table.</summary>
    protected void RemoveTimedOutObjects(Dictionary<RectTransform, DirtyElement> table)
    {
        if (table.Count == 0) return;
        foreach (var (rect, element) in table)
        {
            if (element.Timer <= Time.Delta) m_removeList.Add(rect);
            else table[rect] = element with { Timer = element.Timer - Time.Delta };
        }
        foreach (var rect in m_removeList) table.Remove(rect);
        m_removeList.Clear();
        MarkMeshDirty();
    }

    protected void DrawElement(VertexBuilder v, RectTransform rect, DirtyElement element, Color color)
    {
        if (!rect.Exists()) return;
        v.AddQuad(Local(rect, rect.Rect.Min), Local(rect, rect.Rect.Max), Vector2.Zero, Vector2.One, color.Faded(element.Timer / LIFETIME));
    }

    Vector2 Local(RectTransform rect, Vector2 corner)
    {
        var here = Transform.ToLocal(rect.ToWorld(new(corner, 0)));
        return new(here.X, here.Y);
    }
}
