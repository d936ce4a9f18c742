using Tarvenor.Model.Mails;
using Tarvenor.Model.Reports;

namespace Tarvenor.Gallery.Samples.Data;

/// The sample player's mails and reports.
sealed class SampleMails : ISampleData
{
    public void BindDoubles(Binder binder)
    {
        binder.Substitute<IMessageService, FakeMessageService>();
        binder.Substitute<IReportService, FakeReportService>();
    }

    public void Fill(Binder binder, long now)
    {
        ((FakeMessageService)binder.Get<IMessageService>()).Received.TellCount();
        ((FakeReportService)binder.Get<IReportService>()).Received.TellCount();
    }
}
