using Tarvenor.Core;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// A march of somebody else of which the player knows only what the map shows.
public sealed class UiMarchOthers(long marchId) : IUiMarchSpecialization
{
    public long MarchId => marchId;
    public UiMarchType MarchType => MapDataMarch.ConvertMarchType(WmMarchType);
    public WmMarchType WmMarchType { get; } = Marches.GetMapDataMarch(marchId)?.Type ?? WmMarchType.Invalid;

    public bool StillExists => Marches.HasMarchData(MarchId);
    public bool HasChangedStatusSinceInitialization => March?.Type != WmMarchType;

    public UiMarchesColorStyle Style => March is { IsAllied: true } ? UiMarchesColorStyle.Green : UiMarchesColorStyle.Orange;
    public string Headline =>
        WmMarchType != WmMarchType.Invalid ? UiMarchesHelper.GetHeadline(MarchId, WmMarchType) : UiMarchesHelper.Localize(UiMarchesHeadline.Unknown);
    public string? Troops => UiMarchPlayer.HasNoTroops(WmMarchType) ? null
        : March is { } march && Marches.GetTroopsAmount(march) is > 0 and var amount ? UiTextTools.FormatTroopAmount(amount)
        : UiMarchesHelper.GetValueUnknown();
    public UiMarchesDestinationLabel DestinationLabel => UiMarchesDestinationLabel.Destination;
    public string DestinationName => March is { } march ? Marches.GetDestinationName(march) : UiMarchesHelper.GetValueUnknown();
    public IntVector2? DestinationCoordinates => null;

    static IWmMarchDataProvider Marches => UiView.Data.WmMarchDataProvider;
    MapDataMarch? March => Marches.GetMapDataMarch(MarchId);

    public IntVector2 GetMarchCoords() => IntVector2.s_invalid;
    public MarchProgress? GetProgress() => March is { } march ? new(UiMarchesProgressLabel.Arriving, Marches.GetRemainingMarchDuration(march)) : null;
    public float GetDurationProgress() => March is { } march ? Marches.GetProgress(march) : 0;
}
