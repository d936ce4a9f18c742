namespace Tarvenor.Services.Assets.Records;

/// The header picture of a report.
public sealed class ReportHeaderAsset() : SpriteAsset<UiReportHeader>(UiReportHeader.None);
