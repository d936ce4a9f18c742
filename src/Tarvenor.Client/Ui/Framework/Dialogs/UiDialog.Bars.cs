using Tarvenor.Ui.Hud;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>What the top and bottom bars show while the dialog is open.</summary>
public partial class UiDialog
{
    List<UiActionButtonType>? m_currentActionButtons;
    List<UiResourceType>? m_currentTopBarResources;

    /// <summary>The bottom bar's buttons. If empty, the bar keeps its current ones.</summary>
    [Authored] public List<UiActionButtonType> m_defaultButtons = [];
    [Authored] public List<UiResourceType> m_defaultTopBarResources = [];
    /// <summary>The title, or its text key if it is localised.</summary>
    [Authored] public string m_topBarTitle = "";
    [Authored] public bool m_localizeTitle = true;

    /// <summary>If false, an empty title leaves the previous screen's title in place.</summary>
    [field: Authored] public bool HideEmptyTitle { get; set; }
    public static UiTopBar? TopBar => Ingame?.TopBar;

    public void SetTopBarTitle(string title, bool localize)
    {
        (m_topBarTitle, m_localizeTitle) = (title, localize);
        UpdateOpenTopBar();
    }

    /// <summary>The list is stored, not copied.</summary>
    public void SetTopBarResources(List<UiResourceType>? resources)
    {
        m_currentTopBarResources = resources;
        UpdateOpenTopBar();
    }

    public void SetTopBarResourceType(UiResourceType type) => SetTopBarResources([type]);
    public void SetTopBarResources(UiResourceType first, UiResourceType second) => SetTopBarResources([first, second]);
    public void ClearTopBarCustomResources() => SetTopBarResources(null);
    /// <summary>Restores the dialog's title and resources after something else has changed the top bar.</summary>
    public void ResetDialogDefaultTopBar() => UpdateOpenTopBar();

    public void EnableCraftingBookButton(bool active) => TopBar?.m_craftingBookButton.SceneObject.SetActive(active);
    public void EnableGuardianButton(bool active) => TopBar?.m_guardianButton.SceneObject.SetActive(active);

    public void SetActionButtons(IReadOnlyCollection<UiActionButtonType>? buttons)
    {
        if (buttons is { Count: > 0 }) m_currentActionButtons = [.. buttons];
        else m_currentActionButtons?.Clear();
        if (IsOpen) UpdateActionBar();
    }

    public void UpdateActionBar()
    {
        if (ActionBar is not { } bar) return;
        if (m_currentActionButtons != null) bar.UpdateButtons([.. m_currentActionButtons]);
        else bar.SetDefaultButtons();
    }

    void UpdateOpenTopBar()
    {
        if (IsOpen) UpdateTopBar();
    }

    void UpdateTopBar()
    {
        if (TopBar is not { } bar) return;
        if (m_topBarTitle != "" || HideEmptyTitle) bar.SetTitle(m_topBarTitle, m_localizeTitle);
        if ((m_currentTopBarResources is { Count: > 0 } ? m_currentTopBarResources : m_defaultTopBarResources) is { Count: > 0 } resources)
            bar.SetResourceTypes(resources, animate: true);
        else if (m_topBarTitle == "") bar.SetDefaultResourceTypes(animate: true);
        else bar.HideAllResources();
    }
}
