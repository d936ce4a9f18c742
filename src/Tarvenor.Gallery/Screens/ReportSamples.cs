/*
 * Opens stored reports in the report window and shows the report lists on a bare canvas.
 * ReportSample does the shared work: Choose loads the reports and selects one by id, and Act opens
 * a further panel if a mode was given. The concrete samples therefore mostly pass an id from
 * SampleReports. ReportLists goes without the window: it builds two small lists in Fill and feeds
 * them from the victory report later, in a callback.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Reports;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Screens.Reports.Troops;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Gallery.Screens;

/// <summary>Opened reports.</summary>
abstract class ReportSample(long id, UiReportMoreInfo.Mode? more = null) : WindowSample<ReportScene>
{
    /// <summary>
    /// The reports have to be listed before the last line, which asks the data provider for the
    /// type that belongs to the id.
    /// </summary>
    protected override void Choose()
    {
        // Gives the player's city a position, taken from the same sample data as the reports.
        Get<PlayerCityModel>().Update(new Resp.MapCity { coordinates = SampleReports.Home }, serverTime: 0);
        Get<WmMonsterDataModel>().InitializeStaticData(SampleWorld.Definitions());      // the power that each beast needs
        Get<IReportService>().List(0, 20);
        UiView.SelectionModel.SetSelectedMail(id, UiView.Data.ReportDataProvider.GetType(id));
    }

    protected override void Act(SceneObject window)
    {
        // Without a mode the report stays as it opened; the pattern also unwraps the nullable
        // value for the call below.
        if (more is not { } mode) return;
        window.GetInChildren<UiReport>(inactive: true)!.ReportId = id;       // A new report would close the panel.
        window.GetInChildren<UiReportMoreInfo>(inactive: true)!.Open(id, mode);
    }
}

[SceneBuilder("Dialog.Report.Hunt")]
sealed class HuntReport() : ReportSample(SampleReports.HUNT);

[SceneBuilder("Dialog.Report.Gathering")]
sealed class GatheringReport() : ReportSample(SampleReports.GATHERING);

[SceneBuilder("Dialog.Report.Victory")]
sealed class VictoryReport() : ReportSample(SampleReports.VICTORY);

/// <summary>
/// Uses the same report as the plain victory sample; the mode alone makes Act open a panel over it.
/// </summary>
[SceneBuilder("Dialog.Report.Victory.Details")]
sealed class VictoryDetailsReport() : ReportSample(SampleReports.VICTORY, UiReportMoreInfo.Mode.MoreInfo);

/// <summary>
/// The same victory again, with the panel on its modifiers.
/// </summary>
[SceneBuilder("Dialog.Report.Victory.Boosts")]
sealed class VictoryBoostsReport() : ReportSample(SampleReports.VICTORY, UiReportMoreInfo.Mode.Modifiers);

[SceneBuilder("Dialog.Report.Defeat")]
sealed class DefeatReport() : ReportSample(SampleReports.DEFEAT);

[SceneBuilder("Dialog.Report.Dungeon")]
sealed class DungeonReport() : ReportSample(SampleReports.DUNGEON);

[SceneBuilder("Dialog.Report.Spies")]
sealed class SpiesReport() : ReportSample(SampleReports.SPIES);

[SceneBuilder("Dialog.Report.Caught")]
sealed class CaughtSpiesReport() : ReportSample(SampleReports.CAUGHT);

[SceneBuilder("Dialog.Report.Trade")]
sealed class TradeReport() : ReportSample(SampleReports.TRADE);

[SceneBuilder("Dialog.Report.Gift")]
sealed class GiftReport() : ReportSample(SampleReports.GIFT);

[SceneBuilder("Dialog.Report.Captured")]
sealed class CapturedGuardianReport() : ReportSample(SampleReports.CAPTURED);

/// <summary>
/// Needs the event schedule besides the report, so it extends Choose where its siblings pass just
/// an id.
/// </summary>
[SceneBuilder("Dialog.Report.Event")]
sealed class EventResultReport() : ReportSample(SampleReports.EVENT)
{
    protected override void Choose()
    {
        base.Choose();
        SampleEvents.Schedule();
    }
}

[SceneBuilder("Dialog.Report.Contest")]
sealed class ContestResultReport() : ReportSample(SampleReports.CONTEST);

[SceneBuilder("Dialog.Report.Rally")]
sealed class CancelledRallyReport() : ReportSample(SampleReports.RALLY);

[SceneBuilder("Dialog.Report.Building")]
sealed class LostBuildingReport() : ReportSample(SampleReports.BUILDING);

/// <summary>Lists of a report that count troops by conditions, and rows of plain texts.</summary>
[SceneBuilder("Gallery.ReportLists")]
sealed class ReportLists : SampleScreen
{
    /// <summary>
    /// Pairs a counting condition with a label. The third row counts totals like the first but
    /// names a troop and has an empty label, so both ways of heading a row are covered.
    /// </summary>
    static readonly UiReportTroopConfig[] s_rows =
    [
        new(ReportTroopType.Total, "Total"), new(ReportTroopType.Killed, "Killed"), new(ReportTroopType.Total, "", m_troopName: UiTroopId.TROOP_T2_RANGED),
    ];

    protected override void Fill(SceneObject canvas)
    {
        var column = canvas.Column(name: "Lists").Sized(width: Theme.Column);
        var counts = column.Column(0, name: "Counts");
        // Serves as the template for the rows of the list below, which receives it as m_entry.
        var count = counts.TextEntry<UiReportTroopTextEntry>();
        var troops = counts.Add<UiReportTroopList>(list => list.m_entry = count);
        var texts = column.Column(0, name: "Texts");
        var line = texts.Shares(Theme.Row56);
        // The order in m_texts sets the indices used later: 0 is the body text, 1 the value.
        var row = line.Add<UiTextEntry>(entry => entry.m_texts = [line.Text("", Theme.Body), line.Text("", Theme.Value)]);
        var plain = texts.Add<UiList>(list => list.m_entry = row);
        // Building and filling are kept apart: the lists are created now, while the data is set
        // when the opener calls this handler, which needs Context.Root to exist.
        canvas.Add<OpensAlone>(opener => opener.Fill = () =>
        {
            var binder = Context.Root!.Binder;
            // Listing, reading and initializing go from the broad to the narrow: first the
            // reports, then the content of one, then the view model for that same id.
            binder.Get<IReportService>().List(0, 20);
            binder.Get<IReportService>().Read(SampleReports.VICTORY);
            binder.Get<UiReportViewModel>().Initialize(SampleReports.VICTORY);
            // Set ahead of the rows, so that they are counted for this report.
            troops.ReportId = SampleReports.VICTORY;
            troops.Set(s_rows, UiView.Data.PlayerDataProvider.GetId());
            // Entries are added between BeginRefill and EndRefill; keep additions inside this
            // pair.
            plain.BeginRefill();
            // The cast holds because the template given to this list is a UiTextEntry.
            var entry = (UiTextEntry)plain.AddEntry();
            entry.SetText(0, "Sent by");
            entry.SetText(1, UiView.Data.PlayerDataProvider.GetName());
            plain.EndRefill();
        });
    }
}
