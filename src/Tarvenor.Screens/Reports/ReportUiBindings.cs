using Tarvenor.Frame;
using Tarvenor.Ui.Screens.Reports.Participants;

namespace Tarvenor.Ui.Screens.Reports;

/// Bindings that the modules of a report share.
public sealed class ReportUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<UiReportViewModel>();
        binder.Each<UiReportMorePlayerInfoViewModel>();
    }
}
