/*
 * Listens to UiRebuilds while enabled and notes touched elements in two tables, one for layouts
 * and one for meshes. UpdateElement starts an element's half second, or starts it again.
 * OnLateFrame lets the time run down, and Build draws what is still listed.
 */
namespace Tarvenor.Ui.Framework.Profiling;

/// <summary>For developers: marks elements in green when they are laid out again, and in blue when their mesh is rebuilt.</summary>
public sealed class UiCanvasProfiler : UiProfiler
{
    static readonly Color s_layoutColor = new(0, 1, 0, 0.2f), s_graphicColor = new(0, 0, 1, 0.2f);

    readonly Dictionary<RectTransform, DirtyElement> m_layoutList = [], m_graphicList = [];

    internal bool IsMarked(RectTransform rect) => m_layoutList.ContainsKey(rect) || m_graphicList.ContainsKey(rect);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UiRebuilds.LayoutRequested += AddLayout;
        UiRebuilds.MeshRequested += AddGraphic;
    }

    protected override void OnDisabled()
    {
        // Without this, UiRebuilds would keep a reference to the disabled overlay and go on
        // filling its tables.
        UiRebuilds.LayoutRequested -= AddLayout;
        UiRebuilds.MeshRequested -= AddGraphic;
        // Emptied so that old boxes do not show again when the overlay is next enabled.
        m_layoutList.Clear();
        m_graphicList.Clear();
        base.OnDisabled();
    }

    protected override void OnLateFrame()
    {
        RemoveTimedOutObjects(m_graphicList);
        RemoveTimedOutObjects(m_layoutList);
    }

    protected override void Build(VertexBuilder v)
    {
        foreach (var (rect, element) in m_layoutList) DrawElement(v, rect, element, s_layoutColor);
        foreach (var (rect, element) in m_graphicList) DrawElement(v, rect, element, s_graphicColor);
    }

    void AddLayout(RectTransform rect) => UpdateElement(m_layoutList, rect);
    void AddGraphic(RectTransform rect) => UpdateElement(m_graphicList, rect);
}
