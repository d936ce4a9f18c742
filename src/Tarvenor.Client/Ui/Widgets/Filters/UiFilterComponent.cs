using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Filters;

/// <summary>A popup with a title and a list of filter options. A click outside of it closes it. `FilterParts.FilterPopup` builds one.</summary>
public sealed class UiFilterComponent : Component
{
    [Authored] public ClickCatcher m_clickCatcher;
    [Authored] public UiFilterList m_filterList;
    [Authored] public UiOpenCloseAnimator m_openCloseAnimator;
    [Authored] public Text m_titleText;

    public void Open(FilterViewModel filter)
    {
        m_openCloseAnimator.SceneObject.SetActive(true);        // First, because the list adopts its template when it wakes.
        m_filterList.UpdateContent(filter);
        m_titleText.Value = filter.Title;
        m_openCloseAnimator.Open();
        m_clickCatcher.SceneObject.SetActive(true);
    }

    public void Close() => m_openCloseAnimator.Close();

    protected override void OnEnabled()
    {
        m_clickCatcher.OnClick += OnClickCatcherClicked;
        m_openCloseAnimator.FadeOutStartedListeners += StopCatching;
        m_openCloseAnimator.FadeOutFinishedListeners += Hide;
    }

    protected override void OnDisabled()
    {
        Close();
        m_clickCatcher.OnClick -= OnClickCatcherClicked;
        m_openCloseAnimator.FadeOutStartedListeners -= StopCatching;
        m_openCloseAnimator.FadeOutFinishedListeners -= Hide;
        Hide(m_openCloseAnimator);
    }

    void OnClickCatcherClicked(PointerEvent e) => Close();

    /// <summary>Not in `Close`, because Escape closes the popup without it.</summary>
    void StopCatching(UiOpenCloseAnimator animator) => m_clickCatcher.SceneObject.SetActive(false);

    static void Hide(UiOpenCloseAnimator animator) => animator.SceneObject.SetActive(false);
}
