/*
 * Asks before ankhs are spent and tells the player which goods are short, by filling message box
 * parameters and handing them to Open. Confirmations run the caller's callback, while shortage
 * messages lead on to the shop, the inventory or the alliance temple. OfferGoods handles shortages
 * of a given resource type, and OfferWay, which other parts of the class use too, handles messages
 * that need only one button with an action. Stocks and requirements are read while the text is
 * built, so an open box does not follow later changes.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Callback = Tarvenor.Ui.Framework.Boxes.UiMessageBox.Callback;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Messages about prices and missing resources.</summary>
public sealed partial class UiMessageBoxManager
{
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }

    /// <summary>
    /// The stock is capped before the cast because it can be larger than an int holds:
    /// 3,000,000,000 ankhs count as 2,147,483,647 here.
    /// </summary>
    static int Ankhs => (int)Math.Min(int.MaxValue, Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh));

    /// <param name="purchase">What is bought, in the player's language.</param>
    public void ShowSpendAnkhsConfirmation(int amount, string purchase, Callback cbkConfirm) => Open(
        UiTextTools.Localize("base.ui.spendankhs_confirm_headline"),
        $"{purchase}\n{UiTextTools.Fill("base.ui.spendankhs_confirm_message", UiTextTools.FormatAnkhs(amount), UiTextTools.FormatResourceValue(Ankhs))}",
        localize: false, negative: false, new()
        {
            m_type = MessageBoxType.YesNo,
            m_optionACallback = cbkConfirm,
            m_picture = Art.Of(UiResourceType.Ankh),
        });

    /// <summary>Says how many ankhs are missing for a purchase, and offers the way to the shop.</summary>
    /// <param name="leaving">Called before the shop opens.</param>
    public void ShowNotEnoughAnkhs(int amount, string purchase, string shopTag = "", Action? leaving = null) => OfferWay(
        UiTextTools.Localize("base.purchase.not_enough_headline"),
        $"{purchase}\n{UiTextTools.Fill("base.purchase.price_and_missing", UiTextTools.FormatAnkhs(amount), UiTextTools.FormatResourceValue(amount - Ankhs))}",
        localize: false, "base.purchase.get_ankhs", () =>
        {
            leaving?.Invoke();
            OpenShopSignal.Dispatch(PaymentOfferType.None, shopTag);
        });

    /// <summary>
    /// The amount comes from the state model and not from the caller, so the required energy must
    /// have been stored there before this is called.
    /// </summary>
    public void ShowGetMoreEnergyConfirmation() => OfferGoods(UiResourceType.Energy, Data.StateModel.GetRequiredResource(UiResourceType.Energy),
        "base.ui.missingenergy_confirm_headline", "base.ui.missingenergy_confirm_description",
        UiTextTools.Fill("base.label.get_x", UiTextTools.GetResourceTypeName(UiResourceType.Energy)), negative: true);

    /// <summary>
    /// Here the caller supplies the amount. If the type is Ankh, the buy button leads to the shop
    /// instead of the inventory, as GoForGoods decides.
    /// </summary>
    public void ShowGetMoreResourcesConfirmation(UiResourceType resourceType, int resourceAmount) => OfferGoods(resourceType, resourceAmount,
        "base.ui.missingresources_confirm_headline", "base.ui.missingresources_confirm_description", UiTextTools.Localize("base.ui.buy"), negative: true);

    /// <summary>
    /// Reads the requirement from the state model, as for energy, but is not shown as a negative
    /// message.
    /// </summary>
    public void ShowStaminaMissing() => OfferGoods(UiResourceType.Stamina, Data.StateModel.GetRequiredResource(UiResourceType.Stamina),
        "base.setuparmy.title_missing_stamina", "base.setuparmy.body_missing_stamina", UiTextTools.Localize("base.ui.get_stamina"), negative: false);

    /// <summary>
    /// The cost decides both the look and the text of option A: with 20 ankhs it is the instant
    /// button with the text for ending the cooldown, with 0 a green button with the text for
    /// finishing free. The callback is given as option A in both cases; UiMessageBox.Open also
    /// assigns it to the instant button when that one is showing.
    /// </summary>
    public void ShowAllianceDonationCooldownActive(int ankhsCost, Callback confirmCallback) =>
        Open("base.alliances.donation_cooldownactive_headline", "base.alliances.donation_cooldownactive_message", localize: true, negative: false, new()
        {
            m_type = MessageBoxType.YesNo,
            m_overrideButtonStyle = true,
            m_optionAButton = ankhsCost > 0 ? ButtonKind.Instant : ButtonKind.Green,        // the last minute costs nothing
            m_optionBButton = ButtonKind.DarkBlue,
            m_optionAButtonText = UiTextTools.Localize(ankhsCost > 0 ? "base.alliances.donation_cooldownactive_end" : "base.label.finish_free"),
            m_optionACallback = confirmCallback,
            m_cost = ankhsCost,
            m_purchase = UiTextTools.Localize("base.alliances.donation_cooldownactive_end"),
        });

    /// <summary>Both texts are localised already. The button opens the alliance's temple, where its resources are earned.</summary>
    public void ShowAllianceNotEnoughResourcesMessage(string errorHeadline, string errorText) =>
        OfferWay(errorHeadline, errorText, localize: false, "base.ui.buy", () =>
        {
            // The selection is dropped before the temple opens and closes the other dialogs.
            SelectionModel.Deselect();
            DialogManager!.OpenByType(DialogType.AllianceTemple, closeOthers: true, overrideAddToHistory: false);
        });

    /// <summary>
    /// Headline and message are localised here because the shortage line, which contains numbers,
    /// is put before the message; Open must therefore not localise them again. If 500 are needed
    /// and 120 are in stock, the line names 380. If the stock covers the need, the line is left out
    /// and the message stands alone. Option B has no callback, so it just closes the box.
    /// </summary>
    void OfferGoods(UiResourceType type, int amount, string headlineKey, string messageKey, string buttonText, bool negative) => Open(
        UiTextTools.Localize(headlineKey), DescribeShortage(type, amount) + UiTextTools.Localize(messageKey), localize: false, negative, new()
        {
            m_type = MessageBoxType.YesNo,
            m_overrideButtonStyle = true,
            m_optionAButton = ButtonKind.LightBlue,
            m_optionBButton = ButtonKind.DarkBlue,
            m_optionAButtonText = buttonText,
            m_optionACallback = _ => GoForGoods(type, amount),
            m_picture = Art.Of(type),
        });

    /// <summary>Returns an additional line, or an empty text if the amount is unknown.</summary>
    static string DescribeShortage(UiResourceType type, int needed) => needed - (long)Data.CityResourcesDataProvider.GetValue(type) is > 0 and var missing
        ? $"{UiTextTools.Fill("base.purchase.resource_missing", UiTextTools.GetResourceTypeName(type), UiTextTools.FormatResourceValue(missing))}\n"
        : "";

    /// <summary>
    /// Runs after the box has closed, so what opens here is not covered by it. The result goes back
    /// to the button's click callback.
    /// </summary>
    bool GoForGoods(UiResourceType type, int amount)
    {
        if (type == UiResourceType.Ankh)
        {
            OpenShopSignal.Dispatch(PaymentOfferType.None, "");
            return true;
        }
        // Hands over the whole requirement, not the missing part that the message names: 500 in
        // the example of OfferGoods, not 380. The shop above gets no amount at all.
        OpenInventorySignal.Dispatch(UiInventoryContext.ResourceRequired, type, false, amount);
        return true;
    }
}
