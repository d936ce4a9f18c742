/*
 * Looks up a campaign for the display point just reached and puts it on the overlay stack, unless
 * the feature flag for campaigns is off.
 */
using Tarvenor.Services.Campaigns;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Campaigns;

/// <summary>Shows the campaign that waits for this moment, if there is one.</summary>
public sealed class CrmDisplaypointReachedCommand : Command
{
    [Inject] public string DisplayPoint { get; set; }
    [Inject] public ICrmService CrmService { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }

    public override void Execute()
    {
        if (!FeatureFlagDataProvider.IsCrmEnabled()) return;
        // Only the login point asks for an update from the backend. With no campaign nothing is
        // pushed, and without an overlay stack the push is skipped.
        if (CrmService.GetCampaignForDisplayPoint(DisplayPoint, updateFromBackend: DisplayPoint == CrmStaticData.DisplayPoints.LOGIN) is { } campaign)
            UiView.OverlayStack?.Push(OverlayType.CrmInterstitial, new UiCrmInterstitialDialog.UiCrmInterstitialDialogParameters(campaign, DisplayPoint));
    }
}
