/*
 * Follows the selection of an alliance list and passes the selected id to the values and the join
 * button. With no selection it shows the other container instead. The info button uses the id
 * remembered last.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>The details of the alliance that is selected in a list.</summary>
public sealed class AllianceInfoElement : UiView
{
    [Authored] public UiAlliancesDialog m_alliancesDialog;
    [Authored] public UiPooledList m_list;
    /// <summary>Shown while an alliance is selected, and while none is.</summary>
    [Authored] public SceneObject m_content, m_noSelection;
    [Authored] public UiAllianceValues m_values;
    [Authored] public UiAllianceJoinRequestButton m_allianceJoinRequestButton;
    [Authored] public UiButton m_infoButton;

    /// <summary>
    /// -1 means that no alliance has been selected yet.
    /// </summary>
    int m_allianceId = -1;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_list.OnSelectionChanged += OnSelectionChanged;
        m_infoButton.SetClickCallback(OnInfoClicked);
        // The event reports only later changes, so the current selection is applied once by hand.
        OnSelectionChanged(m_list.GetEntry(m_list.GetSelectedIndex()));
    }

    void OnSelectionChanged(UiListEntryData? selected)
    {
        m_content.SetActive(selected != null);
        m_noSelection.SetActive(selected == null);
        // Entries of another kind, or with the id -1, leave the previous id in place. The same
        // goes for an empty selection, where the content is hidden anyway.
        if (selected is not UIAllianceListEntryData { m_allianceId: not -1 and var id }) return;
        // All three must hold the same id, or the button would act on another alliance than the
        // one displayed.
        m_allianceId = m_values.AllianceId = m_allianceJoinRequestButton.AllianceId = id;
    }

    bool IsOwnAlliance => m_allianceId == Data.PlayerDataProvider.GetAllianceId();

    bool OnInfoClicked(UiButton button)
    {
        // The player's own alliance has a page in this dialog, so the dialog stays open and
        // switches to it. Any other opens in a dialog of its own, which closes the others.
        if (IsOwnAlliance)
        {
            m_alliancesDialog.OpenSubScreen(AllianceSubScreenType.AllianceOverview);
            return true;
        }
        return DialogType.AllianceInfo.OpenDialog(new AllianceInfoContext(m_allianceId), closeOthers: true);
    }
}
