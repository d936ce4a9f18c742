using System.Collections;
using Tarvenor.Core;

namespace Tarvenor.Ui.Hud;

/// The resource cells. The premium currency is always visible; the others are in a scrolling strip.
public sealed partial class UiTopBar
{
    /// The scroll animation ends at this distance from its target.
    const float CLOSE_ENOUGH = 0.001f;

    static readonly List<UiResourceType> s_defaultTypes = [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Stamina];

    readonly Dictionary<UiResourceType, UiTopBarResourceView> m_typeToContainerMap = [];
    Routine? m_scrollRoutine;

    /// In display order.
    [Authored] public UiTopBarResourceView[] m_resourceContainers = [];
    [Authored] public ScrollView m_scrollRect;
    /// The number of cells that fit into the strip.
    [Authored] public int m_numResourcesVisible = 3;
    [Authored] public float m_scrollSpeed = 0.1f;

    IEnumerable<UiTopBarResourceView> Shown => m_resourceContainers.Where(cell => cell.Visible && cell.ResourceType != UiResourceType.Ankh);

    /// Shows these cells and the premium currency. Types without a cell are ignored, and `animate` has no effect.
    public void SetResourceTypes(List<UiResourceType> types, bool animate)
    {
        int before = GetNumResourcesVisible();
        foreach (var cell in m_resourceContainers) cell.Show(cell.ResourceType == UiResourceType.Ankh || types.Contains(cell.ResourceType));
        UpdateSeparators();
        if (!TitleFits) HideTitle();
        FitStrip();
        if (before != GetNumResourcesVisible()) ScrollToResource(0, -1);
    }

    public void SetDefaultResourceTypes(bool animate) => SetResourceTypes(s_defaultTypes, animate);

    public void HideAllResources()
    {
        foreach (var cell in m_resourceContainers) cell.Show(cell.ResourceType == UiResourceType.Ankh);
        UpdateSeparators();
        FitStrip();
        ScrollToResource(0, -1);
    }

    public int GetNumResourcesVisible() => Shown.Count();
    public int GetResourceIndex(UiResourceType type) => Shown.ToList().FindIndex(cell => cell.ResourceType == type);
    public UiTopBarResourceView? GetResourceView(UiResourceType type) => m_typeToContainerMap.GetValueOrDefault(type);
    public Text? GetResourceTextField(UiResourceType type) => GetResourceView(type)?.m_value.m_text;

    public void ScrollToResource(UiResourceType type)
    {
        if (type != UiResourceType.Ankh) ScrollToResource(GetResourceIndex(type), -1);
    }

    /// <param name="startPosition">The scroll position to start from; negative for the present one.</param>
    public void ScrollToResource(int index, float startPosition)
    {
        if (index < 0) return;
        int shown = GetNumResourcesVisible(), hidden = shown - m_numResourcesVisible;
        float target = index == 0 || hidden <= 0 ? 0 : Math.Clamp((index - m_numResourcesVisible + 1) / (float)hidden, 0, 1);
        StopCoroutine(m_scrollRoutine);
        if (IsActiveAndEnabled && hidden > 0)
            m_scrollRoutine = StartCoroutine(Scroll(startPosition < 0 ? m_scrollRect.HorizontalPosition : startPosition, target));
        else m_scrollRect.HorizontalPosition = target;
    }

    IEnumerator Scroll(float from, float to)
    {
        var position = new LowPassFilter(m_scrollSpeed, from) { TargetValue = to };
        while (MathF.Abs(to - position.CurrentValue) > CLOSE_ENOUGH)
        {
            m_scrollRect.HorizontalPosition = position.Process();
            yield return null;
        }
        m_scrollRect.HorizontalPosition = to;
    }

    /// Shows a separator after each active cell except the last.
    void UpdateSeparators()
    {
        var last = m_resourceContainers.LastOrDefault(cell => cell.SceneObject.ActiveSelf);
        foreach (var cell in m_resourceContainers) cell.m_separator?.SetActive(cell.SceneObject.ActiveSelf && cell != last);
    }
}
