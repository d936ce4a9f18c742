namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The headline of a cancelled rally.</summary>
public sealed class UiReportTypeRallyCancelled : UiReportOverview;
