using Tarvenor.Frame;
using Tarvenor.Ui.Screens.Reports.Participants;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Bindings that the modules of a report share.</summary>
public sealed class ReportUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<UiReportViewModel>();
        binder.Each<UiReportMorePlayerInfoViewModel>();
    }
}
