using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Ui.Screens.Reports.Troops;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Opens reports with the mouse, and reads numbers in them.</summary>
static class ReportReader
{
    /// <summary>Call this in the city or on the map, and only without unread mails, because the mailbox opens the tab with new messages.</summary>
    /// <param name="type">`Invalid` for any type.</param>
    public static void OpenNewestReport(this PlayRig play, UiMailType type = UiMailType.Invalid)
    {
        play.Until(() => UiView.ActionBar!.GetButton(UiActionButtonType.Mails) != null, "offered the mailbox");
        play.Run(0.5);
        play.Rig.Click(UiView.ActionBar!.GetButton(UiActionButtonType.Mails)!);
        play.WaitFor(DialogType.Mail);
        UiMailEntry[] rows = [];
        play.Until(() => (rows = [.. play.Rig.FindAll<UiMailEntry>()
            .Where(row => row.SceneObject.ActiveInHierarchy && row.MailId > 0 && IsWanted(row.MailId))]).Length > 0,
            "with a report");
        play.Rig.Click(rows.MinBy(row => row.Index)!.m_btOpen);
        play.WaitFor(DialogType.Report);
        play.Until(() => play.Seen<UiReport>().m_modules.Transform.ChildCount > 0, "loaded the report");
        play.Run(0.3);

        bool IsWanted(long id) => type == UiMailType.Invalid || UiView.Data.ReportDataProvider.GetType(id) == type;
    }

    /// <summary>Returns the number beside a label in the card of the reader's side.</summary>
    public static string Figure(this PlayRig play, string name) =>
        Entries(play.Rig.FindAll<UiReportParties>().Single(parties => parties.SceneObject.ActiveInHierarchy).m_left)
            .Single(entry => entry.m_key.Value == name).m_value.Value;

    static List<UiReportTextEntry> Entries(UiReportPartyInfo party)
    {
        List<UiReportTextEntry> entries = [];
        party.SceneObject.GetAllInChildren(entries);
        return entries;
    }
}
