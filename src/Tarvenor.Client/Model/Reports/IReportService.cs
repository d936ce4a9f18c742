using Tarvenor.Net;

namespace Tarvenor.Model.Reports;

/// Reads and deletes reports.
public interface IReportService : IService
{
    Promise<Resp.Report> Read(long reportId);
    /// Marks reports as read without loading them.
    Promise<Resp.Report> Read(List<long> reportIds);
    Promise<Resp.Report> ReadAllExcept(List<long> reportIds);
    Promise<Resp.ReportId> Delete(long reportId);
    Promise Delete(List<long> reportIds);
    Promise DeleteAll();
    Promise DeleteAllExcept(List<long> reportIds);
    Promise<Resp.ReportHeaderList> List(int start, int count);
    Promise<Resp.ReportCount> Count();
}
