/*
 * Compares the player's chests and keys for the chest in SelectionModel.ItemTargetId and offers
 * the step that is possible. GetMost supplies the number of chests that can be opened, and
 * UpdateContent derives the texts, the slider range and the visible buttons from it. AddListeners
 * puts the slider at that number; later moves mark the view dirty, so that UpdateContent works out
 * the keys needed again. Opening goes through UseItemSignal and buying a key through Orders.
 */
using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Opens chests that need keys. If keys are missing, it sells one, or leads to the shop if keys have no price.</summary>
public sealed class UiCombineItemsOverlay : UiServerDrivenView
{
    [Inject] public UiUseItemSignal UseItemSignal { get; set; }
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }
    [Inject] public ItemOrders Orders { get; set; }

    [Authored] public UiItemSlot m_chest;
    [Authored] public StatPart m_keys;
    [Authored] public UiIcon m_keyIcon;
    [Authored] public SceneObject m_sliderArea;
    [Authored] public AmountPart m_slider;
    [Authored] public BannerPart m_notEnoughKeys;
    [Authored] public UiButton m_cancelBtn, m_openBtn, m_goToShopBtn;
    [Authored] public UiInstantButton m_buyKeyBtn;
    [Authored] public Animator[] m_flashAnimators = [];

    /// <summary>
    /// Read from the selection on each use, so no copy can go stale.
    /// </summary>
    static string ChestId => SelectionModel.ItemTargetId;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int most = GetMost(out string? key, out int keysPerChest, out int keys);
        m_chest.SetItem(ChestId, Data.ItemsDataProvider.GetAvailableAmount(ChestId));
        m_keys.Label.Value = key == null ? "" : UiTextTools.GetItemName(key);
        m_keyIcon.SetItem(key ?? "");
        m_keys.Value.Skin().SetStyle(most > 0 ? AmountStyles.Plain : AmountStyles.Missing);
        // The range keeps at least 1 even if no chest can be opened, so the key row still states
        // the need for one chest. It is set before the slider's value is read for that row.
        m_slider.SetRange(1, Math.Max(1, most));
        // With 5 keys, 2 keys per chest and the slider at 2, the two numbers are 5 and 4.
        m_keys.Show(UiTextTools.FormatXofY(keys, keysPerChest * (int)m_slider.Value));
        // A slider is of use only if there is a choice between at least two amounts.
        m_sliderArea.SetActive(most > 1);
        m_notEnoughKeys.SceneObject.SetActive(most < 1);
        m_openBtn.SceneObject.SetActive(most > 0);
        m_openBtn.Get<Button>()!.IsDefault = most == 1;        // otherwise Enter confirms the amount
        m_openBtn.SetOrder(ItemOrders.KeyOf(ChestId));
        bool sellsKey = key != null && Data.ItemsDataProvider.IsBuyable(key);
        // Exactly one of three buttons is active: open if most is above 0, otherwise buy if the
        // key is sold, otherwise the shop.
        m_buyKeyBtn.SceneObject.SetActive(most < 1 && sellsKey);
        if (sellsKey)
            m_buyKeyBtn.SetCost(Data.ItemsDataProvider.GetCost(key!, UiResourceType.Ankh, UiItemStoreType.Default), 0, includeRequiredResources: false);
        if (sellsKey) m_buyKeyBtn.m_button.SetOrder(ItemOrders.KeyOf(key!));
        m_goToShopBtn.SceneObject.SetActive(most < 1 && !sellsKey);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_slider.Changed += _ => NotifyDirty();
        // Confirming the amount acts as a click on the open button, which is not the default
        // button while the slider is visible.
        m_slider.ConfirmWith(() => m_openBtn.PerformClick());
        m_cancelBtn.SetClickCallback(_ => CloseOverlay());
        m_openBtn.SetClickCallback(OpenChest);
        m_goToShopBtn.SetClickCallback(OpenShop);
        // The ! holds because the buy button is active only when the chest has a key that is sold.
        m_buyKeyBtn.SetSuccessClickCallback(BuyKey, () => UiTextTools.DescribeItemPurchase(Data.ItemsDataProvider.GetRequiredKey(ChestId, out _)!));
        UpdateEventType(UiLogicEventType.ItemData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        foreach (var animator in m_flashAnimators) OverlayStack?.AddFlashAnimator(animator);
        // The slider starts at the highest amount, so that one click opens as many chests as the
        // keys allow.
        int most = Math.Max(1, GetMost(out _, out _, out _));
        m_slider.SetRange(1, most);
        m_slider.SetSilently(most);
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_flashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    /// <summary>How many chests the player can open.</summary>
    static int GetMost(out string? key, out int keysPerChest, out int keys)
    {
        key = Data.ItemsDataProvider.GetRequiredKey(ChestId, out keysPerChest);
        keys = key == null ? 0 : Data.ItemsDataProvider.GetAvailableAmount(key);
        // With 10 chests, 7 keys and 2 keys per chest, 7 / 2 gives 3, and the smaller of 10 and 3
        // is 3. A key count below 1 yields 0 and keeps the division from failing.
        return keysPerChest < 1 ? 0 : Math.Min(Data.ItemsDataProvider.GetAvailableAmount(ChestId), keys / keysPerChest);
    }

    bool OpenChest(UiButton button)
    {
        // The overlay is closed by the callback and not here, so the click returns before the
        // outcome is known.
        UseItemSignal.Dispatch(Data.ItemsDataProvider.GetId(ChestId), "", (int)m_slider.Value, WhileOpen(() => CloseOverlay()));
        return true;
    }

    /// <summary>
    /// No closing callback is passed, so the player can go on to open the chest with the new key.
    /// </summary>
    bool BuyKey(UiButton button) => Orders.Buy(Data.ItemsDataProvider.GetRequiredKey(ChestId, out _)!);

    bool OpenShop(UiButton button)
    {
        // Closed first, so that the overlay does not stay above the shop.
        CloseOverlay();
        OpenShopSignal.Dispatch(PaymentOfferType.None, "");
        return true;
    }

    static bool CloseOverlay()
    {
        OverlayStack?.Close(OverlayType.CombineItems, immediate: false);
        return true;
    }
}
