/*
 * Shows one boost category in one of two states, chosen anew on each update by asking whether an
 * item of that category is active. UiTimeBoostsList hands over the category through Initialize.
 * OnFirstFrame sets the click callback and the kinds of events that refresh the row. A click
 * stores the category in the state model and asks for the inventory to open.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Boosts;

/// <summary>A kind of boost: its active item with the remaining time, or its description with the number of items that the player owns.</summary>
public sealed class UiTimeBoostListEntry : UiListEntry
{
    UiBoostCategory m_category;

    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public RowPart m_row;
    [Authored] public UiItemSlot m_itemSlot;
    [Authored] public Text m_headlineType, m_description, m_remainingTime, m_amountText;
    /// <summary>The remaining time of the active item.</summary>
    [Authored] public BarPart m_progress;
    [Authored] public UiButton m_boostButton;
    [Authored] public ButtonPart m_buttonLook;

    public void Initialize(UiBoostCategory category)
    {
        m_category = category;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Without a category there is nothing to look up, so the row is left as it is.
        if (m_category == UiBoostCategory.INVALID) return;
        bool isActive = Data.ModifierDataProvider.GetActiveBoostItemId(m_category, out string item);
        m_headlineType.Value = UiTextTools.GetBoostCategoryName(m_category);
        m_description.Value = isActive
            ? UiTextTools.GetItemName(item)
            : $"{UiTextTools.Localize("base.time_boosts.active_boost_none")}. {UiTextTools.GetBoostCategoryDescription(m_category)}.";
        m_row.Mark = isActive ? Theme.Positive : null;
        m_buttonLook.Caption!.Value = UiTextTools.Localize(isActive ? "base.time_boosts.change_boost_button_label" : "base.time_boosts.boost_button_label");
        // Counted as zero while a boost is active, which hides the amount below. An inactive
        // category with 3 items shows "× 3", and one with none shows no amount.
        int owned = isActive ? 0 : Data.ItemsDataProvider.GetAvailableBoostItemAmount(m_category);
        m_amountText.SceneObject.SetActive(owned > 0);
        m_amountText.Value = $"× {UiTextTools.FormatItemCount(owned)}";
        m_remainingTime.SceneObject.SetActive(isActive);
        m_progress.SceneObject.SetActive(isActive);
        // The item id is used only when a boost is active. Both branches fill the slot, so no
        // picture remains from the previous state.
        if (isActive) ProcessProgress(item);
        else m_itemSlot.SetBoostCategory(m_category);
    }

    void ProcessProgress(string item)
    {
        // Held at zero, so that neither the text nor the bar receives a negative time once the
        // boost has run out.
        int rest = Math.Max(0, Data.ModifierDataProvider.GetRemainingSecondsOfActiveBoostItem(m_category));
        m_itemSlot.SetItem(item, 0);
        m_remainingTime.Value = UiTextTools.FormatRemainingTime(rest, twoParts: true);
        // The bar compares the rest with the item's full duration: 900 seconds left of 3600 is a
        // quarter.
        m_progress.Value = Share.Of(rest, Data.ItemsDataProvider.GetItemModifierDuration(item));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_boostButton.SetClickCallback(OnBoostButtonClicked);
        // The one-second event keeps the countdown moving between changes of the data.
        UpdateEventType(UiLogicEventType.ModifiersData | UiLogicEventType.ItemData | UiLogicEventType.OneSecondUpdate);
    }

    bool OnBoostButtonClicked(UiButton button)
    {
        // Must come before the dispatch, whose arguments do not carry the category.
        Data.StateModel.InventoryTimeBoostsContext = m_category;
        OpenInventorySignal.Dispatch(UiInventoryContext.TimeBoostItem, UiResourceType.Invalid, false, 0);
        return true;
    }
}
