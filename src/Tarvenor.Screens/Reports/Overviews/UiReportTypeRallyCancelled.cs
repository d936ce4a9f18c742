namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// The headline of a cancelled rally.
public sealed class UiReportTypeRallyCancelled : UiReportOverview;
