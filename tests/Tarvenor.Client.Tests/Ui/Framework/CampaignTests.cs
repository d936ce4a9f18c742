/*
 * Checks the campaign dialog with pictures of different sizes and with each way to leave it. The
 * test class is itself the campaign service: it logs what the dialog reports as shown, accepted or
 * declined, and ignores the rest. Show pushes the dialog onto the overlay stack and lets frames
 * run until it can be used.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Services.Campaigns;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Client.Tests.Ui.Framework;

public sealed class CampaignTests : ScreenRig, ICrmService
{
    void ICrmService.Configure(bool polling, Locale language, ICrmNetwork network) { }
    ICrmCampaign? ICrmService.GetCampaignForDisplayPoint(string displayPoint, bool updateFromBackend) => null;
    void ICrmService.ChangeLanguage(Locale language) { }
    void ICrmService.GetUpdateFromCrmBackendModule() { }
    void ICrmService.SaveData() { }
    void ICrmService.Shown(ICrmCampaign campaign, string displayPoint) => Log.Add($"shown at {displayPoint}");
    void ICrmService.Accepted(ICrmCampaign campaign, string displayPoint, bool updateFromBackend) => Log.Add("accepted");
    void ICrmService.Declined(ICrmCampaign campaign, string displayPoint, bool updateFromBackend) => Log.Add("declined");

    [Theory]
    [InlineData(0, "shown at map, accepted, shop")]
    [InlineData(1, "shown at map, declined")]
    [InlineData(2, "shown at map, declined")]
    [InlineData(3, "shown at map, declined")]           // Escape
    public void A_huge_picture_leaves_room_for_the_buttons_and_the_answer_is_reported(int button, string reported)
    {
        // The dialog must exist before its service can be replaced, so it is shown and closed
        // once. That first showing isn't logged, because the test takes over the service only
        // afterwards.
        Show(new(160, 90));
        UiView.OverlayStack!.Pop();
        var dialog = Assert.Single(Rig.FindAll<UiCrmInterstitialDialog>());
        dialog.CoreCrmService = this;
        Get<CrmCallToActionTriggeredSignal>().AddListener(Log.Add);

        Show(new(2000, 4000));
        var size = dialog.m_interstitialImage.SceneObject.Rect!.Size;
        // The picture of 2000 by 4000 may be shrunk to fit but must keep its ratio of 0.5.
        Assert.Equal(0.5, size.X / size.Y, 2);
        Component[] buttons = [dialog.m_acceptButton, dialog.m_declineButton, dialog.m_closeButton];
        // Index 3 has no button and stands for closing the overlay from outside, which must count
        // as declined too.
        if (button < buttons.Length) Rig.Click(buttons[button]);
        else UiView.OverlayStack.Pop();
        Assert.Equal((reported, true), (string.Join(", ", Log), UiView.OverlayStack.IsEmpty));
    }

    void Show(RenderTexture picture)
    {
        var campaign = new CrmCampaign { Interstitial = new() { Image = picture }, CallToAction = "shop" };
        UiView.OverlayStack!.Push(OverlayType.CrmInterstitial, new UiCrmInterstitialDialog.UiCrmInterstitialDialogParameters(campaign, "map"));
        Rig.Step(30);
    }
}
