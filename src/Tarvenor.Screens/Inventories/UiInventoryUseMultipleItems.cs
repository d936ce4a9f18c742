/*
 * Runs the choice of an item count on a slider. `AddListeners` copies the opener's request from
 * `SelectionModel`, and `RemoveListeners` clears it again. Each update closes the view if the need
 * is gone; otherwise it renews the slider's limit, renews the proposed count unless the player has
 * changed it, and redraws the outcome. The `IsMode` properties, derived from the item and the
 * inventory context, select how limit and proposal are calculated. The OK button hands the count
 * to the opener's delegate.
 */
using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Lets the player choose how many items to use. The proposed number follows the remaining time until the player changes it.</summary>
public sealed class UiInventoryUseMultipleItems : UiServerDrivenView
{
    static readonly UiInventoryContext[] s_speedUpContexts =
    [
        UiInventoryContext.SpeedUpBuilding, UiInventoryContext.SpeedUpTrain, UiInventoryContext.SpeedUpHeal,
        UiInventoryContext.SpeedUpCeremony, UiInventoryContext.SpeedUpDivinePower, UiInventoryContext.SpeedUpCrafting,
    ];

    ISpeedUpProgress? m_optionalProgress;
    UiUseMultipleItemsOverlayData.UseItemsDelegate? m_useItemsDelegate;
    /// <summary>
    /// The slider's value after the last proposal. As long as the slider still has it, the player
    /// counts as not having chosen.
    /// </summary>
    long m_sliderDefaultValue;
    /// <summary>
    /// Whether the resource was short when the view opened. Only then does a sufficient stock close
    /// the view, so it can also be opened with enough in stock.
    /// </summary>
    bool m_wasMissing;

    [Authored] public UiItemSlot m_item;
    [Authored] public AmountPart m_slider;
    /// <summary>The total effect, the work or stock before and after, and the time until the work is free.</summary>
    [Authored] public StatPart m_total, m_present, m_untilFree;
    /// <summary>The level that the guardian would reach.</summary>
    [Authored] public UiGuardianXpGainPreview m_guardianProgress;
    [Authored] public UiButton m_btCancel, m_btOk;
    [Authored] public Animator[] m_flashAnimators = [];

    public string ItemId { get; private set; } = "";
    UiItemCategory ItemCategory => Data.ItemsDataProvider.GetItemCategory(ItemId);
    UiResourceType Resource => Data.ItemsDataProvider.GetResourceType(ItemId);
    static UiInventoryContext Context => Data.StateModel.InventoryContext;
    bool IsModeSpeedupTarget => ItemCategory == UiItemCategory.Speedup && s_speedUpContexts.Contains(Context);
    bool IsModeMissingResources => Context == UiInventoryContext.ResourceRequired && Data.StateModel.InventoryRequiredResources.ContainsKey(Resource);
    bool IsModeGuardianXp => Context == UiInventoryContext.GuardianXp && Data.ItemsDataProvider.IsOfEffect(ItemId, UiItemEffectType.Xp);
    /// <summary>
    /// Rounded up, so that a fraction still counts as missing: 500 required and 320.5 in stock give
    /// 180. Zero or less means that there is enough.
    /// </summary>
    double Missing => Math.Ceiling(Data.StateModel.InventoryRequiredResources.GetValueOrDefault(Resource) - Data.CityResourcesDataProvider.GetValue(Resource));
    double EffectValue => Data.ItemsDataProvider.GetEffectValue(ItemId);
    int Owned => Data.ItemsDataProvider.GetAvailableAmount(ItemId);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ItemId == "") return;
        // the items are no longer needed; `UiInventory` decides whether the inventory closes, too
        if (IsModeSpeedupTarget && m_optionalProgress is not { RemainingSecondsUntilFree: >= 1 } || m_wasMissing && Missing <= 0)
        {
            // A speedup without a progress object ends here too, as does one with less than a
            // second left until it is free.
            Close();
            return;
        }
        // The field keeps its text while it is focused, so the amount must stay, too.
        bool followsProposal = m_slider.Value == m_sliderDefaultValue && !m_slider.Field.Focused;
        // `followsProposal` is determined before this call, so that it compares the value from
        // before the range changes. The proposal comes after it, to be set within the new range.
        UpdateSliderMaximum();
        if (followsProposal) UpdateSliderDefaultValue();
        // Needed even if the count is unchanged, because the remaining time and the stock behind
        // the shown outcome change between updates.
        UpdateItemCount(m_slider.Value);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btCancel.SetClickCallback(_ => Close());
        m_btOk.SetClickCallback(OnBtOk);
        m_slider.Changed += UpdateItemCount;
        m_slider.ConfirmWith(() => m_btOk.PerformClick());
        // The seconds make the proposal follow the countdown, and the item data makes the limit
        // follow the owned amount.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ItemData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        var asked = SelectionModel.UseMultipleItemsOverlayData;
        ItemId = asked.m_itemId;
        m_optionalProgress = asked.m_optionalProgress;
        m_useItemsDelegate = asked.m_useDelegate;
        foreach (var animator in m_flashAnimators) OverlayStack?.AddFlashAnimator(animator);
        if (ItemId == "") return;
        m_item.SetItem(ItemId, Owned);
        m_btOk.SetOrder(ItemOrders.KeyOf(ItemId));
        // Must come after `ItemId` is set, because `Resource` and `Missing` look up the resource
        // by it.
        m_wasMissing = IsModeMissingResources && Missing > 0;
        UpdateSliderMaximum();
        UpdateSliderDefaultValue();
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_flashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        SelectionModel.UseMultipleItemsOverlayData.Reset();
        // The empty id makes `UpdateContent` return early until `AddListeners` sets another one.
        ItemId = "";
        m_optionalProgress = null;
        m_useItemsDelegate = null;
        base.RemoveListeners();
    }

    /// <summary>Limits the choice to the items that have an effect.</summary>
    void UpdateSliderMaximum() => m_slider.SetRange(1,
        IsModeSpeedupTarget ? NeededItems.For(m_optionalProgress?.RemainingSecondsTotal ?? 0, EffectValue, Owned)
        : IsModeGuardianXp ? NeededItems.For(GetMissingExperience(), EffectValue, Owned)
        : Owned);

    /// <summary>
    /// For speedups the proposal counts the seconds until the work is free, whereas the maximum
    /// counts all remaining seconds, so the player can go beyond the proposal. Without a known need
    /// the proposal is 1.
    /// </summary>
    void UpdateSliderDefaultValue()
    {
        m_slider.SetSilently(
            IsModeSpeedupTarget ? NeededItems.Within(m_optionalProgress?.RemainingSecondsUntilFree ?? 0, EffectValue, Owned)
            : IsModeMissingResources ? NeededItems.For(Missing, EffectValue, Owned)
            : 1);
        // Read back from the slider, so that the comparison in `UpdateContent` holds for whatever
        // value the slider has taken.
        m_sliderDefaultValue = m_slider.Value;
    }

    void UpdateItemCount(long count)
    {
        long total = ItemOutcome.Total(ItemId, count);
        m_total.Show(ItemOutcome.FormatTotal(ItemId, count));
        m_present.ShowOutcome(ItemId, count, m_optionalProgress);
        m_guardianProgress.SceneObject.SetActive(IsModeGuardianXp);
        // The limit prevents an overflow in the cast: a total of 3,000,000,000 is passed as
        // 2,147,483,647 instead of wrapping to a negative number.
        if (IsModeGuardianXp) m_guardianProgress.SetXpProgress((int)Math.Min(total, int.MaxValue));
        m_untilFree.SceneObject.SetActive(IsModeSpeedupTarget && UiInventoryProgress.CanUseFree);
        // Shows the time before and after: with 900 seconds left, a total of 600 leads to 300.
        if (m_optionalProgress is { RemainingSecondsUntilFree: var rest }) m_untilFree.ShowNew(ItemOutcome.Time(rest), ItemOutcome.Time(rest - total));
    }

    static int GetMissingExperience()
    {
        long guardian = Data.GuardianDataProvider.GetUniqueId(SelectionModel.SelectedGuardian);
        return Data.GuardianDataProvider.MissingExperienceToMaxLevel(guardian, Data.GuardianDataProvider.GetGuardianName(guardian));
    }

    /// <summary>
    /// The click succeeds only if the delegate exists and returns true. Closing is left to the
    /// callback, which `WhileOpen` ties to this view.
    /// </summary>
    bool OnBtOk(UiButton button) => m_useItemsDelegate?.Invoke((int)m_slider.Value, WhileOpen(() => Close())) == true;

    static bool Close()
    {
        OverlayStack?.Close(OverlayType.UseMultipleItems, immediate: false);
        return true;
    }
}
