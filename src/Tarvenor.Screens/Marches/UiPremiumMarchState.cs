/*
 * Offers an item that adds a march for a while, and counts down once its effect is active.
 * ShowState reads item, price and boost into the fields; OneSecondUpdate then needs only the
 * stored end time, which is why it runs second. Activate and buy are never shown together, and the
 * clicks act on the item that ShowState stored last.
 */
using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Sells one more march for some time, and tells how long it stays.</summary>
public sealed class UiPremiumMarchState : UiServerDrivenView
{
    string m_item = "";
    /// <summary>
    /// Filled by the same call that sets m_boosted, and used only while that is true.
    /// </summary>
    long m_activeBoostEndTime;
    bool m_boosted;

    [Inject] public ItemOrders Orders { get; set; }
    [Inject] public ExtraMarchUnlockViewModel MarchUnlockViewModel { get; set; }

    [Authored] public UiIcon m_itemIcon;
    [Authored] public Text m_duration, m_remainingTime;
    [Authored] public UiButton m_activateButton;
    [Authored] public UiInstantButton m_buyButton;
    [Authored] public Text m_btnText;
    /// <summary>
    /// At 300 the remaining time already takes the Missing style, at 301 still the Boosted one.
    /// </summary>
    [Authored] public int m_remainingTimeThreshold = 300;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A mere tick skips the full read. An update that combines the tick with other flags is
        // not equal to it and reads everything.
        if (updateType != UiLogicEventType.OneSecondUpdate) ShowState();
        OneSecondUpdate();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ItemData | UiLogicEventType.ModifiersData);
        m_activateButton.SetClickCallback(OnActivateItem);
        // The description is a function, so it names the item known when it is called; m_item may
        // still be empty here.
        m_buyButton.SetSuccessClickCallback(OnBuyItem, () => UiTextTools.DescribeItemPurchase(m_item));
    }

    void ShowState()
    {
        m_item = Data.ItemsDataProvider.GetAnyItemIdWithEffect(UiItemEffectType.AddExtraMarch);
        m_itemIcon.SetItem(m_item);
        m_duration.Value = UiTextTools.FormatRemainingTime((long)Data.ItemsDataProvider.GetEffectValue(m_item), twoParts: true,
            skipEmptySeconds: true, skipEmptyMinutes: true, skipEmptyHours: true);
        m_buyButton.SetCost(Data.ItemsDataProvider.GetCost(m_item, UiResourceType.Ankh, UiItemStoreType.Default), seconds: 0, includeRequiredResources: false);
        m_boosted = Data.ModifierDataProvider.IsBoostedByItem(UiModifierTarget.MarchAmount, out m_activeBoostEndTime);
        // During a boost the activate button stays even with 0 items in stock, because it then
        // opens the overlay for extending instead of using an item.
        bool isUsable = m_boosted || Data.ItemsDataProvider.GetAvailableAmount(m_item) > 0;
        m_activateButton.SceneObject.SetActive(isUsable);
        m_activateButton.SetOrder(ItemOrders.KeyOf(m_item));
        m_buyButton.SceneObject.SetActive(!isUsable);
        m_btnText.Value = UiTextTools.Localize(m_boosted ? "base.ui.extend_extra_march" : "base.ui.activate_extra_march");
        m_remainingTime.SceneObject.SetActive(m_boosted);
        m_duration.SceneObject.SetActive(!m_boosted);
    }

    void OneSecondUpdate()
    {
        if (!m_boosted) return;
        long remaining = m_activeBoostEndTime - Data.ServerTimeDataProvider.CurrentTime;
        m_remainingTime.Value = UiTextTools.FormatRemainingTime(remaining, twoParts: true);
        m_remainingTime.Skin().SetStyle(remaining <= m_remainingTimeThreshold ? AmountStyles.Missing : AmountStyles.Boosted);
    }

    bool OnActivateItem(UiButton button)
    {
        // Only the first activation uses one item directly. While the boost runs, the overlay
        // opens with a variable amount allowed.
        if (!m_boosted) return Orders.Use(Data.ItemsDataProvider.GetId(m_item), null, Req.ItemTargetType.ItemTargetType_MARCH, amount: 1);
        OverlayStack?.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(MarchUnlockViewModel) { m_allowVariableAmount = true });
        return true;
    }

    bool OnBuyItem(UiButton button) => Orders.Consume(m_item, null, Req.ItemTargetType.ItemTargetType_MARCH, amount: 1);
}
