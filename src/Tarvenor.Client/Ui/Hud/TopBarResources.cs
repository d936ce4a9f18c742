using System.Collections;
using Tarvenor.Core;

namespace Tarvenor.Ui.Hud;

/// <summary>The resource cells of the top bar. The premium currency is always visible; the others are in a scrolling strip.</summary>
sealed class TopBarResources(UiTopBar bar)
{
    /// <summary>The scroll animation ends at this distance from its target.</summary>
    const float CLOSE_ENOUGH = 0.001f;

    Routine? m_scrollRoutine;

    public int Count => Shown.Count();

    IEnumerable<UiTopBarResourceView> Shown => bar.m_resourceContainers.Where(cell => cell.Visible && cell.ResourceType != UiResourceType.Ankh);

    public int GetIndex(UiResourceType type) => Shown.ToList().FindIndex(cell => cell.ResourceType == type);
    public UiTopBarResourceView? GetView(UiResourceType type) => Array.FindLast(bar.m_resourceContainers, cell => cell.ResourceType == type);

    /// <summary>Shows these cells and the premium currency. Types without a cell are ignored.</summary>
    public void Show(List<UiResourceType> types)
    {
        foreach (var cell in bar.m_resourceContainers) cell.Show(cell.ResourceType == UiResourceType.Ankh || types.Contains(cell.ResourceType));
        // a separator stands after each active cell except the last
        var last = bar.m_resourceContainers.LastOrDefault(cell => cell.SceneObject.ActiveSelf);
        foreach (var cell in bar.m_resourceContainers) cell.m_separator?.SetActive(cell.SceneObject.ActiveSelf && cell != last);
    }

    /// <param name="startPosition">The scroll position to start from; negative for the present one.</param>
    public void ScrollTo(int index, float startPosition)
    {
        if (index < 0) return;
        int hidden = Count - bar.m_numResourcesVisible;
        float target = index == 0 || hidden <= 0 ? 0 : Math.Clamp((index - bar.m_numResourcesVisible + 1) / (float)hidden, 0, 1);
        bar.StopCoroutine(m_scrollRoutine);
        if (bar.IsActiveAndEnabled && hidden > 0)
            m_scrollRoutine = bar.StartCoroutine(Scroll(startPosition < 0 ? bar.m_scrollRect.HorizontalPosition : startPosition, target));
        else bar.m_scrollRect.HorizontalPosition = target;
    }

    IEnumerator Scroll(float from, float to)
    {
        var position = new LowPassFilter(bar.m_scrollSpeed, from) { TargetValue = to };
        while (MathF.Abs(to - position.CurrentValue) > CLOSE_ENOUGH)
        {
            bar.m_scrollRect.HorizontalPosition = position.Process();
            yield return null;
        }
        bar.m_scrollRect.HorizontalPosition = to;
    }
}
