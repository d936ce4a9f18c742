using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.Inboxes;

namespace Tarvenor.Server.Services.Reports;

/// <summary>A report in a player's mailbox: an encoded `response.ReportHeader` and an encoded `shared.Report`.</summary>
[Table("report")]
public sealed class ReportRow : InboxRow;
