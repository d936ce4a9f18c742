using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Reports;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Reports;

namespace Tarvenor.Gallery.Screens;

/// Opened reports.
abstract class ReportSample(long id, UiReportMoreInfo.Mode? more = null) : WindowSample<ReportScene>
{
    protected override void Choose()
    {
        Get<IReportService>().List(0, 20);
        UiView.SelectionModel.SetSelectedMail(id, UiView.Data.ReportDataProvider.GetType(id));
    }

    protected override void Act(SceneObject window)
    {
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

[SceneBuilder("Dialog.Report.Victory.Details")]
sealed class VictoryDetailsReport() : ReportSample(SampleReports.VICTORY, UiReportMoreInfo.Mode.MoreInfo);

[SceneBuilder("Dialog.Report.Victory.Boosts")]
sealed class VictoryBoostsReport() : ReportSample(SampleReports.VICTORY, UiReportMoreInfo.Mode.Modifiers);

[SceneBuilder("Dialog.Report.Defeat")]
sealed class DefeatReport() : ReportSample(SampleReports.DEFEAT);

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

[SceneBuilder("Dialog.Report.Event")]
sealed class EventResultReport() : ReportSample(SampleReports.EVENT);

[SceneBuilder("Dialog.Report.Rally")]
sealed class CancelledRallyReport() : ReportSample(SampleReports.RALLY);

[SceneBuilder("Dialog.Report.Building")]
sealed class LostBuildingReport() : ReportSample(SampleReports.BUILDING);
