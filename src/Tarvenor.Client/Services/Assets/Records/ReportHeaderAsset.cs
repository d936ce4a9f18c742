namespace Tarvenor.Services.Assets.Records;

/// <summary>The header picture of a report.</summary>
public sealed class ReportHeaderAsset() : SpriteAsset<UiReportHeader>(UiReportHeader.None);
