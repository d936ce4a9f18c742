namespace Tarvenor.Services.Assets.Records;

/// The wide picture on top of a report.
public sealed class ReportHeaderAsset() : SpriteAsset<UiReportHeader>(UiReportHeader.None);
