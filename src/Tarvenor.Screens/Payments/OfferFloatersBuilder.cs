using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Payments;

/// Adds the buttons that lead to offers before they end.
sealed class OfferFloatersBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 60;

    public void AddTo(SceneObject parent)
    {
        var own = Add<UiTargetedOfferFloater>("item/guardian_xp", "Offer");
        var picture = own.GetInChildren<Image>(inactive: true)!;
        own.m_icon = picture.Transform.Parent!.Add<UiIcon>(i => i.m_image = picture);

        var limited = Add<UiPaymentLimitedOffersFloater>("reward/sale_limited", "Offers");
        var time = limited.m_caption!.Add<UiTimeFormatter>(f => f.m_valueA = limited.m_caption);
        limited.m_remainingTime = limited.m_caption.Add<UiCountdown>(c => c.m_remainingTimeDisplay = time);

        T Add<T>(string icon, string name) where T : UiFloater, new()
        {
            var floater = parent.Floater<T>(icon, name);
            floater.m_showWhenDialogOpen = false;
            return floater;
        }
    }
}
