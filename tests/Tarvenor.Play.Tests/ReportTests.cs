using Tarvenor.Model.Reports;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// What players read in reports.
public sealed class ReportTests : IDisposable
{
    readonly PlayRig _play = new();

    public ReportTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Every_outcome_can_be_read()
    {
        _play.Command("reports/seed_all");
        OpenNewest();
        var dialog = _play.Seen<UiReportDialog>();
        var reports = UiView.Data.ReportDataProvider;
        _play.Get<IReportService>().List(0, 100);
        _play.Until(() => reports.GetId(reports.GetCount() - 1) > 0, "told all headers");
        List<string> faults = [];
        for (int i = 0; i < reports.GetCount(); i++)
        {
            long id = reports.GetId(i);
            dialog.SetMessageId(id, reports.GetType(id));
            _play.Until(() => reports.HasBeenRetrieved(id), $"loaded {reports.GetSummaryType(id)}");
            _play.Run(0.3, step: 0.05f);
            faults.AddRange(FindFaults().Select(fault => $"{reports.GetSummaryType(id)}: {fault}"));
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    IEnumerable<string> FindFaults()
    {
        var report = _play.Seen<UiReport>();
        foreach (string text in Texts(report.SceneObject).Where(text => text.Contains("base.") || text.Contains("enums.") || text.Contains("_E_S_") || text.Contains("{0}")))
            yield return $"raw text {text}";
        var modules = report.m_modules.Transform;
        for (int i = 0; i < modules.ChildCount; i++)
            if (Texts(modules.Child(i).SceneObject).Count == 0) yield return $"empty module {modules.Child(i).Name}";
        if (modules.ChildCount == 0 && !report.m_overviewImage.m_frame.ActiveSelf) yield return "nothing to read";
        foreach (string fault in ScreenFaults.Find(report.SceneObject)) yield return fault;
    }

    static List<string> Texts(SceneObject part)
    {
        List<Text> texts = [];
        part.GetAllInChildren(texts);
        return [.. texts.Select(text => text.Value).Where(text => text.Trim() != "")];
    }

    void OpenNewest()
    {
        _play.Until(() => UiView.ActionBar!.GetButton(UiActionButtonType.Mails) != null, "offered the mailbox");
        _play.Rig.Click(UiView.ActionBar!.GetButton(UiActionButtonType.Mails)!);
        _play.WaitFor(DialogType.Mail);
        UiMailEntry[] rows = [];
        _play.Until(() => (rows = [.. _play.Rig.FindAll<UiMailEntry>().Where(row => row.SceneObject.ActiveInHierarchy && row.MailId > 0)]).Length > 0, "with a report");
        _play.Rig.Click(rows.MinBy(row => row.Index)!.m_btOpen);
        _play.WaitFor(DialogType.Report);
    }
}
