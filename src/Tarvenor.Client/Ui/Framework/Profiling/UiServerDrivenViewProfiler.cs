using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Profiling;

/// For developers: lights up each view in the moment it is refreshed. The colour tells how often that happened within the last half second.
public sealed class UiServerDrivenViewProfiler : Graphic
{
    const float LIFETIME = 0.5f, ALPHA = 0.35f;

    /// Once, twice, and more often than anybody can read.
    static readonly Color[] s_colors = [Theme.Positive, Theme.Warning, Theme.Negative];

    readonly Dictionary<RectTransform, Refreshes> m_activeList = [];
    readonly List<RectTransform> m_removeList = [];

    static UiServerDrivenViewProfiler() => Statics.OnReset(() => Instance = null);

    record struct Refreshes(float Timer, int Count);

    /// None while it is off.
    public static UiServerDrivenViewProfiler? Instance { get; private set; }

    /// Views in the world, above buildings, stand in another space and are left out.
    public void Add(UiServerDrivenView view)
    {
        if (view.SceneObject.Rect is not { } rect || rect.GetInParents<Canvas>()?.Outermost != Canvas?.Outermost) return;
        m_activeList[rect] = new(LIFETIME, m_activeList.GetValueOrDefault(rect).Count + 1);
    }

    protected override void OnEnabled() => Instance = this;

    protected override void OnDisabled()
    {
        Instance = null;
        m_activeList.Clear();
    }

    protected override void OnLateFrame()
    {
        if (m_activeList.Count == 0) return;
        foreach (var (rect, refreshes) in m_activeList)
        {
            if (!rect.Exists() || refreshes.Timer <= Time.Delta) m_removeList.Add(rect);
            else m_activeList[rect] = refreshes with { Timer = refreshes.Timer - Time.Delta };
        }
        foreach (var rect in m_removeList) m_activeList.Remove(rect);
        m_removeList.Clear();
        MarkMeshDirty();
    }

    protected override void Build(VertexBuilder v)
    {
        foreach (var (rect, refreshes) in m_activeList)
        {
            var color = s_colors[Math.Min(refreshes.Count, s_colors.Length) - 1].Faded(ALPHA * refreshes.Timer / LIFETIME);
            v.AddQuad(Local(rect, rect.Rect.Min), Local(rect, rect.Rect.Max), Vector2.Zero, Vector2.One, color);
        }
    }

    Vector2 Local(RectTransform rect, Vector2 corner)
    {
        var here = Transform.ToLocal(rect.ToWorld(new(corner, 0)));
        return new(here.X, here.Y);
    }
}
