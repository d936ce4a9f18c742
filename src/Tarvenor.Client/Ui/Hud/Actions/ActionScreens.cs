/*
 * Turns an action type into an open dialog. Open looks the type up in a table, lets the entry set
 * the shared selection, and then opens the dialog while closing others. Affairs and the parade
 * ground have methods of their own, because they choose a tab at run time and pass it as a
 * context.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The dialogs that the buttons of the action bar open.</summary>
static class ActionScreens
{
    /// <summary>Each dialog with the selection that it needs before it opens.</summary>
    static readonly Dictionary<UiActionButtonType, (DialogType Dialog, Action? Prepare)> s_dialogs = new()
    {
        [UiActionButtonType.Inventory] = (DialogType.Inventory, () => UiView.Data.StateModel.ResetContext()),
        [UiActionButtonType.Mails] = (DialogType.Mail, ChooseMailScreen),
        [UiActionButtonType.Alliances] = (DialogType.Alliances, null),
        [UiActionButtonType.Settings] = (DialogType.Options, () => UiView.SelectionModel.SelectedOptionsSection = OptionsSectionMode.Options),
        [UiActionButtonType.ModifierOverview] = (DialogType.Modifiers, null),
        [UiActionButtonType.Leaderboards] = (DialogType.Leaderboards, null),
        [UiActionButtonType.MoreOptions] = (DialogType.MoreOptions, null),
        [UiActionButtonType.PlayerProfile] = (DialogType.PlayerProfile, () => UiView.SelectionModel.SelectedPlayerId = UiView.Data.PlayerDataProvider.GetId()),
        [UiActionButtonType.CraftingBook] = (DialogType.CraftingBook, null),
    };

    /// <summary>Does nothing for an action that opens no dialog.</summary>
    public static void Open(UiActionButtonType type)
    {
        // Affairs has no entry in the table, so after this call the lookup fails and the method
        // returns without opening a second dialog.
        if (type == UiActionButtonType.Affairs) OpenAffairs();
        if (!s_dialogs.TryGetValue(type, out var screen)) return;
        // The selection is set before the dialog opens, so that the dialog can start from it. The
        // delegates read their data at this moment and not when the table is built, so the
        // player's id, for example, is the current one.
        screen.Prepare?.Invoke();
        screen.Dialog.OpenDialog(closeOthers: true);
    }

    /// <summary>Opens the tab that fits the selected building.</summary>
    public static void OpenParadeGround()
    {
        var tab = UiView.SelectionModel.BuildingType switch
        {
            UiBuildingType.Barracks => ParadeGroundTabType.Main,
            UiBuildingType.Stronghold => ParadeGroundTabType.Siege,
            _ => ParadeGroundTabType.None,
        };
        DialogType.ParadeGround.OpenDialog(new ParadeGroundContext(tab), closeOthers: true);
    }

    /// <summary>Never the news, whose box has no tabs that would lead on to the mails.</summary>
    static void ChooseMailScreen()
    {
        var (reports, mails, selection) = (UiView.Data.ReportDataProvider, UiView.Data.MailDataProvider, UiView.SelectionModel);
        // The choice depends on the unread and total counts of reports and mails. When
        // GetMailScreen returns null, the previous screen is kept, except that system mail is
        // replaced by the ordinary mails.
        if (UiActionBar.GetMailScreen(reports.GetUnreadCount(), mails.GetUnreadCount(), reports.GetCount(), mails.GetCount()) is { } screen)
            selection.SelectedMailScreen = screen;
        else if (selection.SelectedMailScreen == UiMailType.SystemMail) selection.SelectedMailScreen = UiMailType.Mail;
    }

    static void OpenAffairs()
    {
        // Claimable rewards take precedence: with 2 claimable tiers the daily rewards open and the
        // selected mission is left alone. With 0, the mission selection is reset and the missions
        // open.
        bool hasRewards = UiView.Data.DailyRewardsDataProvider.GetClaimableTierCount() > 0;
        if (!hasRewards) UiView.SelectionModel.SelectedMissionId = "";
        DialogType.Affairs.OpenDialog(new AffairsContext(hasRewards ? AffairsSubscreen.DailyRewards : AffairsSubscreen.Missions), closeOthers: true);
    }
}
