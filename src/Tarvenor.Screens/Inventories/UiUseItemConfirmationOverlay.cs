/*
 * Shows an item with its required and owned amounts and offers one of two buttons: plain use if
 * the stock suffices, or buying the rest and using it. The action is read from
 * `StateModel.UseItemContext` at each access and not copied, so the context has to stay in place
 * while the overlay is open. Item data events refresh the view and can thereby swap the buttons.
 * Both orders end in `OnUsed`, which plays a sound and closes the overlay.
 */
using Tarvenor.Core;
using Tarvenor.Model.Items;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Asks for confirmation before items are used, and sells missing ones. The opener describes the action in `StateModel.UseItemContext`.</summary>
public sealed class UiUseItemConfirmationOverlay : UiServerDrivenView
{
    [Inject] public ItemOrders Orders { get; set; }

    [Authored] public Text m_headline, m_statusText, m_hint, m_itemsMissingText;
    [Authored] public UiItemSlot m_item;
    [Authored] public UiItemValue m_availableAmount;
    [Authored] public StatPart m_requiredAmount;
    [Authored] public UiButton m_cancel, m_confirm;
    [Authored] public UiInstantButton m_instantButton;
    [Authored] public Animator[] m_buttonFlashAnimators = [];

    static UiUseItemContext Context => Data.StateModel.UseItemContext;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (Context.itemId is not { Length: > 0 } item) return;
        // A positive number is a shortage: 5 required and 3 owned give 2. With 8 owned it is -3,
        // which the code below treats as enough.
        int owned = Data.ItemsDataProvider.GetAvailableAmount(item), missing = Context.requiredAmount - owned;
        m_headline.Value = UiTextTools.Localize(Context.locaKeyHeadline);
        m_item.SetItem(item, 0);
        m_availableAmount.ItemId = item;
        m_availableAmount.Get<Text>()!.Color = missing > 0 ? Theme.Negative : Theme.Sand100;
        m_requiredAmount.Show(UiTextTools.FormatResourceValue(Context.requiredAmount));
        ShowIfAny(m_statusText, Context.statusText);
        ShowIfAny(m_hint, string.IsNullOrEmpty(Context.locaKeyHint) ? null : UiTextTools.AddHintPrefix(UiTextTools.Localize(Context.locaKeyHint)));
        // Only a partial shortage is spelled out. With none owned, the missing number would equal
        // the required amount that is already shown.
        ShowIfAny(m_itemsMissingText,
            missing > 0 && owned > 0 ? StringFormat.Format(UiTextTools.Localize("base.ui.n_items_missing", false, missing), missing) : null);

        // This condition and the next are opposites, so that exactly one of the two buttons is
        // active.
        m_confirm.SceneObject.SetActive(missing <= 0);
        m_instantButton.SceneObject.SetActive(missing > 0);
        // A surplus must not lead to a negative price. Two missing items at a cost of 30 each give
        // 60.
        m_instantButton.SetCost(Math.Max(0, missing) * Data.ItemsDataProvider.GetCost(item, UiResourceType.Ankh, UiItemStoreType.Default),
            0, includeRequiredResources: false);
        m_confirm.SetOrder(ItemOrders.KeyOf(item));
        m_instantButton.m_button.SetOrder(ItemOrders.KeyOf(item));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_cancel.SetClickCallback(_ => Close());
        // The context is read at the click, so this callback is set once and still fits later
        // changes. `Use` takes the id from `GetId`, while `Consume` below takes the item id
        // itself.
        m_confirm.SetClickCallback(_ =>
            Orders.Use(Data.ItemsDataProvider.GetId(Context.itemId), Context.itemTargetId, Context.itemTargetType, Context.requiredAmount, WhileOpen(OnUsed)));
        // The second function describes the purchase and counts the missing items again when it is
        // called, rather than using the number of the last update.
        m_instantButton.SetSuccessClickCallback(_ =>
            Orders.Consume(Context.itemId, Context.itemTargetId, Context.itemTargetType, Context.requiredAmount, WhileOpen(OnUsed)),
            () => UiTextTools.DescribeItemPurchase(Context.itemId, Context.requiredAmount - Data.ItemsDataProvider.GetAvailableAmount(Context.itemId)));
        m_instantButton.SetFailureClickCallback(_ => Close());
        UpdateEventType(UiLogicEventType.ItemData);
    }

    protected override void AddListeners()
    {
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.AddFlashAnimator(animator);
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
    }

    /// <summary>
    /// Hides the label for null and for empty text, so that callers can pass null for "nothing to
    /// say".
    /// </summary>
    static void ShowIfAny(Text label, string? text)
    {
        label.SceneObject.SetActive(!string.IsNullOrEmpty(text));
        label.Value = text ?? "";
    }

    /// <summary>
    /// Passed through `WhileOpen` by both orders. The context's own sound takes precedence over the
    /// general item sound; if neither exists, the overlay closes silently.
    /// </summary>
    static void OnUsed()
    {
        if ((Context.confirmationSound ?? GameSounds.Clip(GameSound.Item)) is { } sound) UiManager.PlayAudio(sound, 1);
        Close();
    }

    /// <summary>
    /// Returns true in any case, so that it can serve as the result of a click callback.
    /// </summary>
    static bool Close()
    {
        OverlayStack?.Close(OverlayType.UseItem, immediate: false);
        return true;
    }
}
