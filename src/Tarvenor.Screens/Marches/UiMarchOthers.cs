/*
 * Describes a stranger's march from its map object. Destination, troops and times are asked of the
 * map's provider with that object and not with an id. No coordinates are offered, so the row hides
 * its link. What is not defined here, such as the loot, falls to the defaults of
 * IUiMarchSpecialization.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A march of somebody else of which the player knows only what the map shows.</summary>
public sealed class UiMarchOthers(MapDataMarch march) : IUiMarchSpecialization
{
    public long MarchId => march.Id;
    public UiMarchType MarchType => MapDataMarch.ConvertMarchType(WmMarchType);
    public WmMarchType WmMarchType => march.Type;

    public UiMarchesColorStyle Style => march.IsAllied ? UiMarchesColorStyle.Green : UiMarchesColorStyle.Orange;
    public string Headline =>
        WmMarchType != WmMarchType.Invalid ? UiMarchesHelper.GetHeadline(MarchId, WmMarchType) : UiMarchesHelper.Localize(UiMarchesHeadline.Unknown);
    /// <summary>
    /// A type without troops gives null and hides the field. An amount of 0 counts as not known and
    /// gives the text for unknown, while 500 is formatted.
    /// </summary>
    public string? Troops => UiMarchPlayer.HasNoTroops(WmMarchType) ? null
        : Marches.GetTroopsAmount(march) is > 0 and var amount ? UiTextTools.FormatTroopAmount(amount)
        : UiMarchesHelper.GetValueUnknown();
    public UiMarchesDestinationLabel DestinationLabel => UiMarchesDestinationLabel.Destination;
    public string DestinationName => Marches.GetDestinationName(march);
    public IntVector2? DestinationCoordinates => null;

    static IWmMarchDataProvider Marches => UiView.Data.WmMarchDataProvider;

    public IntVector2 GetMarchCoords() => IntVector2.s_invalid;
    /// <summary>
    /// This is never null, so the row of such a march always shows its bar.
    /// </summary>
    public MarchProgress? GetProgress() => new(UiMarchesProgressLabel.Arriving, Marches.GetRemainingMarchDuration(march));
    public float GetDurationProgress() => Marches.GetProgress(march);
}
