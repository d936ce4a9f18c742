/*
 * Runs the overlay in which a player picks how many of an item to use. AddListeners takes the
 * request from the SelectionModel and makes a first proposal; each update then closes the overlay
 * if the need is gone, or renews proposal and totals. Moving the slider only recalculates the
 * totals through UpdateItemCount. OK passes the number to the delegate of the request, and
 * RemoveListeners clears the request for the next opening.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Inventories;

/// Asks how many items to use, and proposes what is needed. The proposal follows the clock until the player chooses himself.
public sealed class UiInventoryUseMultipleItems : UiServerDrivenView
{
    /// <summary>
    /// Marks that nothing has been proposed yet. The slider starts at 1, so -1 can't be mistaken
    /// for a choice.
    /// </summary>
    const long NO_DEFAULT = -1;

    static readonly UiInventoryContext[] s_speedUpContexts =
    [
        UiInventoryContext.SpeedUpBuilding, UiInventoryContext.SpeedUpTrain, UiInventoryContext.SpeedUpHeal,
        UiInventoryContext.SpeedUpCeremony, UiInventoryContext.SpeedUpDivinePower, UiInventoryContext.SpeedUpCrafting,
    ];

    UiInventoryProgress? m_optionalProgress;
    UiUseMultipleItemsOverlayData.UseItemsDelegate? m_useItemsDelegate;
    long m_sliderDefaultValue = NO_DEFAULT;

    [Authored] public UiItemSlot m_item;
    [Authored] public AmountPart m_slider;
    /// What the chosen number does together, and what is there and needed without it.
    [Authored] public StatPart m_total, m_present;
    [Authored] public UiButton m_btCancel, m_btOk;
    [Authored] public Animator[] m_flashAnimators = [];

    public string ItemId { get; private set; } = "";
    UiItemCategory ItemCategory => Data.ItemsDataProvider.GetItemCategory(ItemId);
    UiResourceType Resource => Data.ItemsDataProvider.GetResourceType(ItemId);
    static UiInventoryContext Context => Data.StateModel.InventoryContext;
    /// <summary>
    /// A speed-up opened in another context, such as from the plain inventory, has no target: it is
    /// proposed once and limited only by the number owned.
    /// </summary>
    bool IsModeSpeedupTarget => ItemCategory == UiItemCategory.Speedup && s_speedUpContexts.Contains(Context);
    bool IsModeMissingResources => Context == UiInventoryContext.ResourceRequired && Data.StateModel.InventoryRequiredResources.ContainsKey(Resource);
    double Required => Data.StateModel.InventoryRequiredResources.GetValueOrDefault(Resource);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ItemId == "") return;
        // The pattern also fails when there is no progress, so the overlay closes both then and as
        // soon as the rest is free.
        if (IsModeSpeedupTarget && m_optionalProgress is not { RemainingSecondsUntilFree: >= 1 })
        {
            Close();
            return;
        }
        if (IsModeMissingResources && Data.CityResourcesDataProvider.GetValue(Resource) >= Required)
        {
            Close();
            // The overlay goes first, then the dialog beneath it, because nothing is missing any
            // more.
            DialogManager?.GoBack();
            return;
        }
        UpdateSlider();
        // The slider is set silently, so the totals have to be refreshed by hand here. They also
        // depend on the clock and the stock, not just on the slider.
        UpdateItemCount(m_slider.Value);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btCancel.SetClickCallback(_ => Close());
        m_btOk.SetClickCallback(OnBtOk);
        m_slider.Changed += UpdateItemCount;
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ItemData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        var asked = SelectionModel.UseMultipleItemsOverlayData;
        (ItemId, m_optionalProgress, m_useItemsDelegate) = (asked.m_itemId, asked.m_optionalProgress, asked.m_useDelegate);
        foreach (var animator in m_flashAnimators) OverlayStack?.AddFlashAnimator(animator);
        if (ItemId == "") return;
        m_item.SetItem(ItemId, Data.ItemsDataProvider.GetAvailableAmount(ItemId));
        // Without this reset, a slider left at another value by the last opening would look like
        // the player's choice and block the first proposal.
        m_sliderDefaultValue = NO_DEFAULT;
        UpdateSlider();
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_flashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        SelectionModel.UseMultipleItemsOverlayData.Reset();
        (ItemId, m_optionalProgress, m_useItemsDelegate) = ("", null, null);
        base.RemoveListeners();
    }

    void UpdateSlider()
    {
        int owned = Data.ItemsDataProvider.GetAvailableAmount(ItemId);
        double value = Data.ItemsDataProvider.GetEffectValue(ItemId);
        // For a speed-up the proposal aims at the time until free, while the upper end covers the
        // whole remaining time. For resources the gap is rounded up: 1000 required and 249.5
        // present gives 751 to fill.
        var (proposed, most) =
            IsModeSpeedupTarget ? (NeededItems.Within(m_optionalProgress!.RemainingSecondsUntilFree, value, owned), NeededItems.For(m_optionalProgress.RemainingSecondsTotal, value, owned)) :
            IsModeMissingResources ? (NeededItems.For(Math.Ceiling(Required - Data.CityResourcesDataProvider.GetValue(Resource)), value, owned), owned) :
            (1, owned);
        // Must be decided before the range changes, as that may move the slider. If 3 was proposed
        // and the slider still stands at 3, it follows; moved to 5, it stays. Moving it back to 3
        // makes it follow again.
        bool followsProposal = m_sliderDefaultValue == NO_DEFAULT || m_slider.Value == m_sliderDefaultValue;
        m_slider.SetRange(1, most);
        if (!followsProposal) return;
        m_slider.SetSilently(proposed);
        // Read back from the slider, not taken from the proposal, so that the next comparison
        // holds even if the range has limited the value.
        m_sliderDefaultValue = m_slider.Value;
    }

    void UpdateItemCount(long count)
    {
        // Multiplied first and cut afterwards: 3 items of 2.5 each give 7, not 6.
        long total = (long)(count * Data.ItemsDataProvider.GetEffectValue(ItemId));
        m_present.SceneObject.SetActive(IsModeSpeedupTarget || Resource != UiResourceType.Invalid);
        if (ItemCategory == UiItemCategory.Speedup)
        {
            m_total.Show(Time(total));
            if (!IsModeSpeedupTarget) return;
            int rest = m_optionalProgress!.RemainingSecondsTotal;
            m_present.Label.Value = UiTextTools.Localize("base.inventory.remaining_time");
            // Using more than needed shows zero, not a negative time: 600 seconds left and 900
            // chosen gives 0.
            m_present.ShowNew(Time(rest), Time(Math.Max(0, rest - total)));
            return;
        }
        m_total.Show(UiTextTools.FormatResourceValue(total));
        if (Resource == UiResourceType.Invalid) return;
        long present = (long)Data.CityResourcesDataProvider.GetValue(Resource);
        m_present.Label.Value = UiTextTools.GetResourceTypeName(Resource);
        // Only when resources are missing can the sum count as not good, namely while it stays
        // below what is required.
        m_present.ShowNew(UiTextTools.FormatResourceValue(present), UiTextTools.FormatResourceValue(present + total), good: !IsModeMissingResources || present + total >= Required);
    }

    static string Time(long seconds) => UiTextTools.FormatRemainingTime((uint)seconds, twoParts: true);

    /// <summary>
    /// The overlay closes only if the delegate returns true. Without a delegate, or when it
    /// refuses, the overlay stays open and the click reports false.
    /// </summary>
    bool OnBtOk(UiButton button) => m_useItemsDelegate?.Invoke((int)m_slider.Value) == true && Close();

    static bool Close()
    {
        OverlayStack?.Close(OverlayType.UseMultipleItems, immediate: false);
        return true;
    }
}
