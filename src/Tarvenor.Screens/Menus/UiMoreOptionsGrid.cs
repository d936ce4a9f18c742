/*
 * Fills the grid with the options visible at the moment and carries out the one that is clicked.
 * Each update rebuilds the tiles between BeginRefill and EndRefill. A click clears the dialog
 * history and then goes to Execute, which branches on the type of the option. Dialogs that depend
 * on a selection get it through SelectionModel before they open.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Menus;
using static Tarvenor.Ui.Widgets.Menus.MoreOptionsDefinition;

namespace Tarvenor.Ui.Screens.Menus;

/// <summary>The menu behind "More".</summary>
public sealed class UiMoreOptionsGrid : UiList
{
    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }

    [Authored] public MoreOptionsDefinition m_optionsDefinition;
    [Authored] public GridLayout m_gridLayout;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var options = m_optionsDefinition.GetVisibleOptions();
        BeginRefill();
        for (int i = 0; i < options.Count; i++)
        {
            var tile = (UiMoreOptionsGridEntry)AddEntry();
            tile.Initialize(options[i]);
            // Counts visible options only. With 4 columns and 6 options, tiles 0 to 2 get a
            // separator, 3 ends its row, and 4 and 5 are in the last row; with 4 options or fewer
            // no tile gets one.
            tile.ActivateSeparator(HasSeparator(i, options.Count, m_gridLayout.ConstraintCount));
        }
        EndRefill();
    }

    /// <summary>A click acts, and selects nothing.</summary>
    public override bool OnClick(UiListEntry entry, int index)
    {
        // Comes before Execute, so that the option opens with the history already cleared.
        DialogManager?.ClearHistory(keepLast: false);
        Execute(((UiMoreOptionsGridEntry)entry).OptionsEntry);
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.SystemMessagesData);
    }

    /// <summary>Neither at the end of a row nor in the last row, which may be shorter.</summary>
    static bool HasSeparator(int index, int count, int columns) => (index + 1) % columns != 0 && index / columns < (count - 1) / columns;

    /// <summary>Without a choice, the dialog begins with the first kind of guardian, which the player may not have.</summary>
    static void ChooseOwnGuardian()
    {
        // An existing selection is kept, and if the provider finds no guardian, the selection
        // stays null.
        if (SelectionModel.SelectedGuardian.IsNull && Data.GuardianDataProvider.GetGuardianByAvailability() is { } own)
            SelectionModel.SelectedGuardian = new(own, Data.PlayerDataProvider.GetId());
    }

    void Execute(OptionEntry option)
    {
        // Cases that return leave the menu to the dialog or box they open; those that break go on
        // to the closing call below. A type without a case does nothing but close the menu.
        switch (option.m_optionType)
        {
            case OptionType.OpenDialog:
                // Replaces an earlier chosen mail, so that the dialog starts on system mail.
                if (option.m_dialogToOpen == DialogType.Mail) SelectionModel.SetSelectedMail(-1, UiMailType.SystemMail);
                if (option.m_dialogToOpen == DialogType.Guardian) ChooseOwnGuardian();
                DialogManager?.OpenByType(option.m_dialogToOpen, closeOthers: true, overrideAddToHistory: false);
                return;
            case OptionType.VisitBuilding:
                DialogManager?.OpenByBuildingType(option.m_buildingToVisit, closeOthers: true, overrideAddToHistory: false);
                return;
            case OptionType.OpenOptionSection:
                // Set before the dialog opens, so that it finds the wanted section.
                SelectionModel.SelectedOptionsSection = option.m_optionsSectionMode;
                DialogManager?.OpenByType(DialogType.Options, closeOthers: true, overrideAddToHistory: false);
                return;
            case OptionType.OpenPlayerProfile:
                OpenPlayerProfileSignal.Dispatch(Data.PlayerDataProvider.GetId());
                return;
            case OptionType.Share:
                MessageBox?.ShowSharingMessageBox();
                return;
            case OptionType.SelectLanguage:
                MessageBox?.ShowSelectLanguageMessageBox();
                return;
            case OptionType.OpenSupportPage:
                SupportToolManager?.OpenSupportPage();
                break;
            case OptionType.OpenPrivacyPage:
                SupportToolManager?.OpenPrivacyPage();
                break;
            case OptionType.OpenWebLink:
                UiTextTools.OpenWeblink(option.m_data);
                break;
        }
        // The player goes on in the browser.
        DialogManager?.CloseCurrent(DialogType.MoreOptions);
    }
}
