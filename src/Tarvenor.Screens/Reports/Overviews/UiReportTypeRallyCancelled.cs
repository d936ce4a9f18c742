namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// A rally that did not take place.
public sealed class UiReportTypeRallyCancelled : UiReportOverview;
