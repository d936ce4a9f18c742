/*
 * Adds two floaters to the HUD, one for a targeted offer and one for the limited offers, in a
 * column of their own. A local function creates both and sets them to stay away while a dialog is
 * open and on the world map.
 */
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>Adds the floaters for offers that end soon. In the city they are beside the column of the other floaters, which is full.</summary>
sealed class OfferFloatersBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 60;

    public void AddTo(SceneObject parent)
    {
        var offers = parent.Column(name: "Offers").Free();
        // Pins the column's top right corner to the parent's top left one, so it grows to the left
        // and down.
        offers.Rect!.Hang(new(0, 1), new(0, 1), Vector2.One, Vector2.Zero, Vector2.Zero);
        offers.Add<SizeFitter>();
        var own = Add<UiTargetedOfferFloater>("item/guardian_xp", "Offer");
        // Looks at inactive objects too, since the picture may be switched off at this point.
        var picture = own.GetInChildren<Image>(inactive: true)!;
        own.m_icon = picture.Transform.Parent!.Add<UiIcon>(i => i.m_image = picture);

        var limited = Add<UiPaymentLimitedOffersFloater>("other/sale_limited", "Offers");
        var time = limited.m_caption!.Add<UiTimeFormatter>(f => f.m_valueA = limited.m_caption);
        // The countdown drives the formatter, which writes the time into the floater's caption.
        limited.m_remainingTime = limited.m_caption.Add<UiCountdown>(c => c.m_remainingTimeDisplay = time);

        T Add<T>(string icon, string name) where T : UiFloater, new()
        {
            var floater = offers.Floater<T>(icon, name);
            floater.m_showWhenDialogOpen = false;
            floater.m_activeOnWorldmap = false;
            return floater;
        }
    }
}
