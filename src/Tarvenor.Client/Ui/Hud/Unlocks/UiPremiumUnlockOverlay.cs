/*
 * Lets the player use owned items, buy the lacking ones or look for them in a chest. Each opening
 * runs AddListeners and Initialize, which take the context and prepare its view model; all
 * amounts, prices and texts come from that view model. UpdateContent redraws everything each
 * second, on item changes and after a move of the slider. A click ends in Order, whose answer
 * either closes the overlay or reaches Failed.
 */
using Tarvenor.Model.Items;
using Tarvenor.Net;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>Offers a second builder or an additional march for some time, for the player's items or for ankhs.</summary>
public sealed class UiPremiumUnlockOverlay : UiServerDrivenView
{
    /// <summary>Null before the first opening.</summary>
    UiPremiumUnlockContext? m_context;

    [Inject] public ItemOrders Orders { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public Text m_headline, m_description;
    [Authored] public UiItemSlot m_itemSlot;
    /// <summary>The duration of the waiting work, and the remaining time of the boost.</summary>
    [Authored] public StatPart m_taskDuration, m_remainingEffectDuration;
    /// <summary>The owned and the required number of items. Hidden while the player can choose the amount.</summary>
    [Authored] public StatPart m_itemAmount;
    [Authored] public SceneObject m_useAreaWithSlider, m_limitOverdrawnWarning;
    [Authored] public AmountPart m_slider;
    [Authored] public UiButton m_closeBtn, m_useButton;
    [Authored] public ButtonPart m_useLook;
    [Authored] public UiInstantButton m_buyButton;
    [Authored] public Animator[] m_flashAnimators = [];

    /// <summary>
    /// Valid only once m_context is set, which is why UpdateContent returns early without one.
    /// </summary>
    IPremiumUnlockViewModel ViewModel => m_context!.m_viewModel;
    /// <summary>
    /// With a single item there is nothing to choose, so the slider needs at least two.
    /// </summary>
    bool IsVariable => m_context!.m_allowVariableAmount && ViewModel.GetItemsOwned() > 1;
    /// <summary>A chest that may spare the player the price.</summary>
    string? Chest => ViewModel.GetItemsOwned() > 0 ? null : Data.ItemsDataProvider.GetChestWith(ViewModel.GetItemName());
    /// <summary>
    /// Never below 1 without the slider: a missing amount of 0 or -2 still offers one item, while 3
    /// offers three.
    /// </summary>
    int Amount => IsVariable ? (int)m_slider.Value : Math.Max(1, ViewModel.GetMissingAmount());

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_context == null) return;
        m_headline.Value = ViewModel.GetHeadlineText();
        // The hint about the chest takes precedence over the description, even when that would
        // warn of too little time.
        m_description.Value = Chest is { } chest
            ? UiTextTools.Fill("base.ui.look_into_chest", UiTextTools.GetItemName(chest)) : ViewModel.GetDescriptionText();
        m_description.Color = ViewModel.HighlightTime ? Theme.Warning : Theme.Sand300;
        m_itemSlot.SetItem(ViewModel.GetItemName(), Amount);
        ShowAmount();
        ShowTimes(m_context.m_taskDuration);
        ShowButtons();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The amount feeds the price, the times and the item slot, so a move of the slider redraws
        // the whole content.
        m_slider.Changed += _ => NotifyDirty();
        m_slider.ConfirmWith(() =>
        {
            // While the limit warning shows, confirming on the slider does nothing; the player has
            // to press the red button itself.
            if (!ViewModel.ShowLimitOverdrawnWarning) m_useButton.PerformClick();
        });
        m_closeBtn.SetClickCallback(_ => Close());
        // The same button orders or leads to the chests. The choice is made at the click, by the
        // same test that sets its caption in ShowButtons.
        m_useButton.SetClickCallback(_ => Chest == null ? Order(isOwned: true) : GoToChests());
        // The description names only the items to be bought: for an amount of 3 with 1 owned, it
        // speaks of 2.
        m_buyButton.SetSuccessClickCallback(_ => Order(isOwned: false),
            () => UiTextTools.DescribeItemPurchase(ViewModel.GetItemName(), Amount - Data.ItemsDataProvider.GetAvailableAmount(ViewModel.GetItemName())));
        m_buyButton.SetFailureClickCallback(_ => Close());
        // The tick each second keeps the remaining time running; the item event refreshes the
        // owned count, the price and the chest.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ItemData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        foreach (var animator in m_flashAnimators) OverlayStack?.AddFlashAnimator(animator);
        Initialize();
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_flashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    void Initialize()
    {
        if (LocalContext is not UiPremiumUnlockContext context) return;
        // The context comes first, since ViewModel reads through it. The view model is then
        // initialized before any question about items, because that step chooses the item.
        m_context = context;
        ViewModel.Initialize(context);
        // At least 1, so that the slider range stays valid when the player owns none.
        int owned = Math.Max(1, ViewModel.GetItemsOwned());
        m_useAreaWithSlider.SetActive(IsVariable);
        m_slider.SetRange(1, owned);
        m_slider.SetSilently(Math.Clamp(ViewModel.GetMissingAmount() + owned, 1, owned));
        NotifyDirty();
    }

    void ShowAmount()
    {
        int owned = ViewModel.GetItemsOwned();
        m_itemAmount.SceneObject.SetActive(!IsVariable);
        m_itemAmount.Show($"{UiTextTools.FormatItemCount(owned)} / {UiTextTools.FormatItemCount(Amount)}");
        // Owning 1 of 3 shows both counts in the negative colour; owning 3 of 3 shows the normal
        // one.
        m_itemAmount.Value.Color = owned < Amount ? Theme.Negative : Theme.Sand100;
    }

    void ShowTimes(long work)
    {
        m_taskDuration.SceneObject.SetActive(work > 0);
        m_taskDuration.Show(Time(work));
        // An end time that has passed, or is 0 for an inactive boost, counts as no time left.
        long stays = Math.Max(0, ViewModel.GetEndTime() - Data.ServerTimeDataProvider.CurrentTime);
        // Two items of 3600 seconds each gain 7200; with 600 seconds left, an extension shows 600
        // turning into 7800.
        long gained = (long)(Amount * Data.ItemsDataProvider.GetEffectValue(ViewModel.GetItemName()));
        m_remainingEffectDuration.Label.Value = UiTextTools.Localize(ViewModel.IsExtending ? "base.label.time_left" : "base.label.duration");
        if (ViewModel.IsExtending) m_remainingEffectDuration.ShowNew(Time(stays), Time(stays + gained));
        else m_remainingEffectDuration.Show(Time(gained));
    }

    void ShowButtons()
    {
        // Only lacking items cost something. At 100 ankhs each, an amount of 3 with 1 owned costs
        // 200, so the buy button shows alone; with 3 owned the price is 0 and only the use button
        // shows. With none owned and a chest at hand, both can show.
        int price = ViewModel.GetPrice(Amount);
        bool warns = ViewModel.ShowLimitOverdrawnWarning;
        m_limitOverdrawnWarning.SetActive(warns);
        m_useLook.Kind = warns ? ButtonKind.Red : ButtonKind.Yellow;
        m_useButton.SceneObject.SetActive(price == 0 || Chest != null);
        m_buyButton.SceneObject.SetActive(price > 0);
        m_buyButton.m_look.Caption!.Value = ViewModel.GetActionText();
        m_useLook.Caption!.Value = Chest == null ? ViewModel.GetActionText() : UiTextTools.Localize("base.ui.open_chest_btn");
        // Both buttons get the same key, taken from the item, so an order for it concerns them
        // both.
        m_useButton.SetOrder(ItemOrders.KeyOf(ViewModel.GetItemName()));
        m_buyButton.m_button.SetOrder(ItemOrders.KeyOf(ViewModel.GetItemName()));
        m_buyButton.SetCost(price, 0, includeRequiredResources: false);
    }

    bool Order(bool isOwned)
    {
        // Held in a local, because the answer may come after the overlay has been opened again
        // with another context.
        var context = m_context!;
        string item = ViewModel.GetItemName();
        var done = WhileOpen(() => Close());
        // IsOrdered takes the result of the call, which is also the result of the click. Both ways
        // pass the full amount, not just the lacking part.
        return context.IsOrdered = isOwned
            ? Orders.Use(Data.ItemsDataProvider.GetId(item), ViewModel.GetItemTargetId(), ViewModel.GetItemTargetType(), Amount, done, Failed)
            : Orders.Consume(item, ViewModel.GetItemTargetId(), ViewModel.GetItemTargetType(), Amount, done, Failed);

        /// <summary>As long as the overlay is open, the player can try again.</summary>
        void Failed(AnswerFailure failure)
        {
            context.IsOrdered = false;
            // If the overlay is inactive or shows another context by now, the failure goes to the
            // callback of the context that placed the order.
            if (!IsActiveAndEnabled || m_context != context) context.Failed?.Invoke();
        }
    }

    bool GoToChests()
    {
        Close();
        // Set before the signal goes out, so that whoever handles it finds the chest category
        // selected.
        SelectionModel.ItemCategory = UiItemCategory.Chest;
        OpenInventorySignal.Dispatch(UiInventoryContext.Invalid, UiResourceType.Invalid, false, 0);
        return true;
    }

    static string Time(long seconds) => UiTextTools.FormatDurationTotalHours(seconds);

    static bool Close()
    {
        OverlayStack?.Close(OverlayType.UnlockPremium, immediate: false);
        return true;
    }
}
