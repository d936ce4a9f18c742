using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Profiling;

/// <summary>For developers: marks each view when it is refreshed. The colour shows how often that has happened without a pause of half a second.</summary>
public sealed class UiServerDrivenViewProfiler : UiProfiler
{
    const float ALPHA = 0.35f;

    /// <summary>For one refresh, two, and more.</summary>
    static readonly Color[] s_colors = [Theme.Positive, Theme.Warning, Theme.Negative];

    readonly Dictionary<RectTransform, DirtyElement> m_activeList = [];

    static UiServerDrivenViewProfiler() => Statics.OnReset(() => Instance = null);

    /// <summary>Null while the profiler is off.</summary>
    public static UiServerDrivenViewProfiler? Instance { get; private set; }

    public void Add(UiServerDrivenView view) => UpdateElement(m_activeList, view.SceneObject.Rect);

    protected override void OnEnabled() => Instance = this;

    protected override void OnDisabled()
    {
        Instance = null;
        m_activeList.Clear();
    }

    protected override void OnLateFrame() => RemoveTimedOutObjects(m_activeList);

    protected override void Build(VertexBuilder v)
    {
        foreach (var (rect, element) in m_activeList) DrawElement(v, rect, element, s_colors[Math.Min(element.UpdateCount, s_colors.Length) - 1].Faded(ALPHA));
    }
}
