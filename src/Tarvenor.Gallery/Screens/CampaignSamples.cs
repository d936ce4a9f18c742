/*
 * Shows a full-screen campaign message without asking the campaign service: the campaign is built
 * on the spot, with a built-in picture as its image, and reaches the dialog through its context.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Services.Campaigns;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Gallery.Screens;

[Preview("Overlay.CrmInterstitial")]
sealed class CrmInterstitialSample : WindowSample<CrmInterstitialScene>
{
    protected override IDialogContext OpenWith() => new UiCrmInterstitialDialog.UiCrmInterstitialDialogParameters(
        new CrmCampaign { Interstitial = new() { Image = BuiltIn.Load<Texture>("pictures/river_city") } }, "city");
}
