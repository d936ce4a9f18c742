using Tarvenor.Net;

namespace Tarvenor.Model.Reports;

/// <summary>Reads and deletes reports.</summary>
public interface IReportService : IService
{
    Promise<Resp.Report> Read(long reportId);
    /// <summary>Marks reports as read without loading them.</summary>
    Promise<Resp.Report> Read(List<long> reportIds);
    Promise<Resp.Report> ReadAllExcept(List<long> reportIds);
    Promise<Resp.ReportId> Delete(long reportId);
    Promise Delete(List<long> reportIds);
    Promise DeleteAll();
    Promise DeleteAllExcept(List<long> reportIds);
    Promise<Resp.ReportHeaderList> List(int start, int count);
    Promise<Resp.ReportCount> Count();
}
