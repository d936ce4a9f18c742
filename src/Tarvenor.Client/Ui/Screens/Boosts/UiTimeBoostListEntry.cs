/*
 * Shows one boost category as a list row and redraws it when modifiers change and once a second
 * for the countdown. Initialize stores the category and marks the row dirty; UpdateContent then
 * asks the modifier data whether an item is active and picks texts, mark and icon accordingly. A
 * click leaves the category in StateModel and asks for the inventory by signal, which
 * UiIngameMediator answers.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Boosts;

/// One kind of boost: the item that is active and how long yet, or what this kind is good for. The button leads to its items.
public sealed class UiTimeBoostListEntry : UiListEntry
{
    UiBoostCategory m_category;

    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public RowPart m_row;
    [Authored] public UiItemSlot m_itemSlot;
    [Authored] public Text m_headlineType, m_description, m_remainingTime;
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
        // Without a valid category there is nothing to look up, so the row keeps its present
        // content.
        if (m_category == UiBoostCategory.INVALID) return;
        // The item id is used only where isActive is true; otherwise the category supplies text
        // and icon.
        bool isActive = Data.ModifierDataProvider.GetActiveBoostItemId(m_category, out string item);
        m_headlineType.Value = UiTextTools.GetBoostCategoryName(m_category);
        m_description.Value = isActive ? UiTextTools.GetItemName(item) : UiTextTools.GetBoostCategoryDescription(m_category);
        m_row.Mark = isActive ? Theme.Positive : null;
        m_remainingTime.SceneObject.SetActive(isActive);
        // Clamped before the cast, since a negative number would turn into a huge one: -1 would
        // become 4,294,967,295 seconds.
        m_remainingTime.Value = UiTextTools.FormatRemainingTime((uint)Math.Max(0, Data.ModifierDataProvider.GetRemainingSecondsOfActiveBoostItem(m_category)), twoParts: true);
        m_buttonLook.Caption!.Value = UiTextTools.Localize(isActive ? "base.time_boosts.change_boost_button_label" : "base.time_boosts.boost_button_label");
        if (isActive) m_itemSlot.SetItem(item, 0);
        else m_itemSlot.SetBoostCategory(m_category);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_boostButton.SetClickCallback(OnBoostButtonClicked);
        // The second flag keeps the remaining time running; with the first alone it would stand
        // still between changes of the modifiers.
        UpdateEventType(UiLogicEventType.ModifiersData | UiLogicEventType.OneSecondUpdate);
    }

    bool OnBoostButtonClicked(UiButton button)
    {
        // Set before the dispatch, because the signal says only that a time boost item is wanted,
        // not of which category.
        Data.StateModel.InventoryTimeBoostsContext = m_category;
        OpenInventorySignal.Dispatch(UiInventoryContext.TimeBoostItem, UiResourceType.Invalid, false, 0);
        return true;
    }
}
