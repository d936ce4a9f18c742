using Tarvenor.Services.Campaigns;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Shows a campaign's picture and reports the player's answer.</summary>
public sealed class UiCrmInterstitialDialog : UiView
{
    const float PICTURE_DPI = 160;

    public readonly record struct UiCrmInterstitialDialogParameters(ICrmCampaign CrmCampaign, string DisplayPoint) : IDialogContext;

    [Authored] public Button m_acceptButton, m_declineButton;
    [Authored] public UiButton m_closeButton;
    [Authored] public RawImage m_interstitialImage;
    /// <summary>The space that the buttons and bars need beside the picture.</summary>
    [Authored] public Vector2 m_keptFree;

    bool m_isAccepted;

    [Inject] public ICrmService CoreCrmService { get; set; }
    [Inject] public CrmCallToActionTriggeredSignal CrmCallToActionTriggeredSignal { get; set; }

    /// <summary>Returns the picture's own size, or scales it down to fit into the room.</summary>
    public static Vector2 Fit(Vector2 size, Vector2 room) => size * Math.Clamp(MathF.Min(room.X / size.X, room.Y / size.Y), 0, 1);

    public void Close() => OverlayStack?.Close(OverlayType.CrmInterstitial, immediate: false);

    protected override void OnWake()
    {
        base.OnWake();
        var overlay = Get<UiOverlay>()!;
        overlay.FadeOutStartedListeners += DeclineUnlessAccepted;
        overlay.FadeOutFinishedListeners += _ => m_interstitialImage.Texture = null;
        m_acceptButton.Clicked += Accept;
        m_declineButton.Clicked += Close;
        m_closeButton.SetClickCallback(_ =>
        {
            Close();
            return true;
        });
    }

    protected override void OnContextChanged()
    {
        if (LocalContext is not UiCrmInterstitialDialogParameters(var campaign, var displayPoint)) return;
        m_isAccepted = false;
        if (campaign.Interstitial.Image is not { } picture) return;
        float unitsPerPixel = Screen.Dpi / PICTURE_DPI / GetInParents<Canvas>()!.Outermost.ScaleFactor;
        var size = Fit(new Vector2(picture.Width, picture.Height) * unitsPerPixel, SceneObject.Rect!.Size - m_keptFree);
        m_interstitialImage.Texture = picture;
        m_interstitialImage.SceneObject.Sized(size.X, size.Y);
        CoreCrmService.Shown(campaign, displayPoint);
    }

    /// <summary>The campaign is cleared when the overlay closes, so a second click during the fade-out has no effect.</summary>
    void Accept()
    {
        if (LocalContext is not UiCrmInterstitialDialogParameters(var campaign, var displayPoint)) return;
        m_isAccepted = true;
        CoreCrmService.Accepted(campaign, displayPoint, updateFromBackend: false);
        CrmCallToActionTriggeredSignal.Dispatch(campaign.CallToAction);
        Close();
    }

    /// <summary>Not in the buttons, because Escape closes the overlay without them.</summary>
    void DeclineUnlessAccepted(UiOpenCloseAnimator overlay)
    {
        if (!m_isAccepted && LocalContext is UiCrmInterstitialDialogParameters(var campaign, var displayPoint))
            CoreCrmService.Declined(campaign, displayPoint, updateFromBackend: false);
    }
}
