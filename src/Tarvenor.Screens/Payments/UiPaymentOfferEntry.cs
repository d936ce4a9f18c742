/*
 * Fills the card of an offer and keeps its countdown current. Initialize stores the product
 * through the base class, asks for one-second updates if the offer has an end, and marks the card
 * dirty. UpdateContent then refreshes only the time on a one-second update and the whole card
 * otherwise. The detail mode in the other part of the class shares m_product, m_items and m_slot
 * with this one. UiPaymentOfferEntrySlot sets m_slot right after cloning the card, before
 * Initialize, because both the countdown and the display mode use it.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Locales;
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The card of an offer: what it holds, how long it lasts, and how often the player may still take it.</summary>
public sealed partial class UiPaymentOfferEntry : UiPaymentProductListEntry
{
    /// <summary>
    /// Limits the item list outside the detail mode. The more button appears if rewards plus gifts,
    /// less one, exceed it: 4 in all give 3 and no button, 5 give 4 and the button.
    /// </summary>
    const int ITEM_REWARD_LIMIT = 3;
    const string LOCAKEY_DEFAULT_BANNERTEXT = "base.payment.banner_default";

    [Authored] public UiPaymentBonusItemList m_items;
    [Authored] public Text m_nameLineA, m_nameLineB, m_bannerText, m_percentOffText, m_bonusItemsWorthText, m_amountAvailable, m_originalPrice;
    [Authored] public SceneObject m_percentOffContainer, m_timeLimitedContainer;
    [Authored] public UiGenericProgressBar m_timeProgress;
    [Authored] public UiPaymentOfferEntryTheme m_theme;

    public override void Initialize(TvProduct product, bool isLastEntry)
    {
        base.Initialize(product, isLastEntry);
        UpdateEventType(product.m_endsAt > 0 ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
        // The Product setter marks the card dirty only when the product changes. This call also
        // refreshes a card that gets the same product again.
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        if (m_product == null) return;
        if (updateType == UiLogicEventType.OneSecondUpdate)
        {
            // The texts, colours and items do not depend on the time, so the tick leaves them
            // alone.
            UpdateTime(m_product);
            return;
        }
        base.UpdateContent(updateType);
        UpdateTexts(m_product);
        m_theme.SetScheme(m_product);
        UpdateItemList();
        m_timeLimitedContainer.SetActive(m_product.m_endsAt > 0);
        UpdateTime(m_product);
        // With 5 per player and 2 bought, 3 are left. A quantity of 0 means that no limit is
        // shown: the text is empty, which hides the field.
        int left = m_product.m_quantityPerPlayer - m_product.m_bought;
        ShowIfAny(m_amountAvailable, m_product.m_quantityPerPlayer > 0 ? UiTextTools.Fill("base.payment.amount_available", left) : "");
    }

    /// <summary>Returns the text of the key, or else the key itself, or else the text of the fallback key.</summary>
    public static string GetTextWithFallback(string? key, string fallbackKey = "") =>
        LocalizationManager.KeyExists(key) ? UiTextTools.Localize(key!)
        : !string.IsNullOrEmpty(key) ? key
        : fallbackKey != "" ? UiTextTools.Localize(fallbackKey)
        : "";

    /// <summary>Puts the currency where the price has it: in front of the number or behind it.</summary>
    public static string FormatOriginalPrice(string price, float original)
    {
        if (original <= 0) return "";
        // Only the outermost digits count, so separators between them do not matter. With an
        // original price of 10, "$4.99" becomes "$10" and "4,99 €" becomes "10 €". A price without
        // digits gives the bare number.
        int first = price.AsSpan().IndexOfAnyInRange('0', '9'), last = price.AsSpan().LastIndexOfAnyInRange('0', '9');
        return first < 0 ? StringFormat.Format("{0:0.##}", original) : StringFormat.Format("{0}{1:0.##}{2}", price[..first], original, price[(last + 1)..]);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_moreButton.SetClickCallback(OnMoreButtonClicked);
    }

    void UpdateTexts(TvProduct product)
    {
        var data = product.m_presentationData;
        UiTextTools.GetOfferProductName(product.m_backendId, data, out string lineA, out string lineB);
        ShowIfAny(m_nameLineA, lineA);
        ShowIfAny(m_nameLineB, lineB);
        // A whole number such as "30" is formatted as a percentage; other text is taken as a key
        // or, failing that, shown as it stands. The next line hides the label if nothing comes
        // out.
        m_percentOffText.Value = int.TryParse(data.m_percentOff, out int percent) ? UiTextTools.FormatPercent(percent) : GetTextWithFallback(data.m_percentOff);
        m_percentOffContainer.SetActive(m_percentOffText.Value != "");
        m_bannerText.Value = GetTextWithFallback(data.m_bannerLocaKey, LOCAKEY_DEFAULT_BANNERTEXT);
        ShowIfAny(m_originalPrice, FormatOriginalPrice(product.m_localizedPrice, data.m_originalPrice) is { Length: > 0 } price
            ? UiTextTools.Fill("base.payment.original_price", price)
            : "");
        // Below 1 there is no worth to name, so a general phrase takes the place of the amount.
        m_bonusItemsWorthText.Value = data.m_worthDiamondsAmount >= 1
            ? $"{UiTextTools.Localize("base.payment.bonusitemsworth")} {UiTextTools.FormatAnkhs(data.m_worthDiamondsAmount)}"
            : UiTextTools.Localize("base.payment.plusbonusitems_part2");
    }

    /// <summary>Removes an offer from the list when it ends, even while the player looks at it.</summary>
    void UpdateTime(TvProduct product)
    {
        if (product.m_endsAt <= 0) return;
        long remaining = product.m_endsAt - Data.ServerTimeDataProvider.CurrentTime;
        if (remaining < 1)
        {
            // Leaving the detail mode unlocks the list and resets the back button before the slot
            // disappears. The slot is switched on again when it is initialized with its next
            // product.
            if (IsDetailView) CloseDetail();
            m_slot.SceneObject.SetActive(false);
            return;
        }
        // The bar runs down from full. An offer from 1000 to 1600 has a maximum of 600, and at
        // 1450 its progress is 150.
        m_timeProgress.SetMaxValue(product.m_endsAt - product.m_startsAt);
        m_timeProgress.SetProgress(remaining, -1, showAchieved: false);
    }

    static void ShowIfAny(Text field, string text)
    {
        field.Value = text;
        field.SceneObject.SetActive(!string.IsNullOrWhiteSpace(text));
    }
}
